import { useRouter } from "expo-router";
import Calendar from "icons/calendar";
import CircleHelp from "icons/circle-question-mark";
import Mail from "icons/mail";
import Refresh from "icons/refresh-cw";
import School from "icons/school";
import Person from "icons/user-round";
import { useEffect } from "react";
import { StyleSheet, Text, View } from "react-native";

import { showAlert } from "@/device/alerts";
import { fullName } from "@/session/fullName";
import { useUser } from "@/session/UserProvider";
import { ActionButton } from "@/ui/ActionButton";
import { BackArrow } from "@/ui/BackArrow";
import { Card } from "@/ui/Card";
import { GREEN, GREY, INK, PALE_GREEN } from "@/ui/colors";
import { Icon } from "@/ui/Icon";
import { Page } from "@/ui/Page";
import { TEXT } from "@/ui/scale";
import { useGoBack } from "@/ui/useGoBack";

import { useStart } from "../AuthForm";
import { longDate } from "../longDate";
import { GoogleSignInButton } from "../GoogleSignInButton";
import { InfoRow, LinkRow } from "./rows";

/** A short summary of the account. */
export function ProfileScreen() {
  const router = useRouter();
  const goBack = useGoBack();
  const start = useStart();
  const { user, refreshUser } = useUser();

  useEffect(() => {
    void refreshUser();
  }, [refreshUser]);

  async function refresh() {
    if (await refreshUser()) showAlert("✅ Éxito", "Datos actualizados correctamente");
    else showAlert("Error", "No se pudieron actualizar los datos. Inténtalo de nuevo.");
  }

  if (!user) {
    return (
      <Page header={<BackArrow onPress={goBack} />} contentStyle={styles.welcome}>
        <Icon of={School} size={96} color={GREEN} />
        <Text role="heading" style={styles.title}>
          ¡Bienvenido a la Solvaria!
        </Text>
        <Text style={styles.text}>Para acceder al perfil, necesitas:</Text>
        <View style={styles.buttons}>
          <ActionButton text="Crear cuenta gratuita" onPress={() => router.push("/RegisterScreen")} />
          <GoogleSignInButton onSuccess={start} />
        </View>
      </Page>
    );
  }

  return (
    <Page header={<BackArrow onPress={goBack} />} background={PALE_GREEN} contentStyle={styles.page}>
      <View style={styles.header}>
        <View style={styles.circle}>
          <Icon of={Person} size={56} color={GREEN} />
        </View>
        <Text role="heading" style={styles.title}>
          {fullName(user.firstName || "Usuario", user.lastName)}
        </Text>
        <Text style={styles.text}>{user.email || "Sin email"}</Text>
      </View>
      <Card title="Información de la cuenta">
        <InfoRow icon={Mail} label="Correo electrónico" value={user.email} />
        <InfoRow icon={Calendar} label="Miembro desde" value={longDate(user.createdAt)} />
      </Card>
      <Card title="Acciones">
        <LinkRow icon={Refresh} title="Refrescar datos" onPress={refresh} />
        <LinkRow icon={CircleHelp} title="Ayuda y soporte" />
      </Card>
      <Text style={styles.version}>Versión 1.0.0</Text>
    </Page>
  );
}

const styles = StyleSheet.create({
  welcome: { flexGrow: 1, maxWidth: 480, alignItems: "center", justifyContent: "center", gap: 16, padding: 24 },
  buttons: { alignSelf: "stretch", gap: 12, marginTop: 16 },
  page: { gap: 16 },
  header: { alignItems: "center", gap: 8, paddingVertical: 16 },
  circle: {
    width: 112,
    height: 112,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 56,
    backgroundColor: "#fff",
  },
  title: { ...TEXT.title, fontWeight: "700", color: INK, textAlign: "center" },
  text: { ...TEXT.body, maxWidth: "100%", color: GREY, textAlign: "center" },
  version: { ...TEXT.small, color: GREY, textAlign: "center" },
});
