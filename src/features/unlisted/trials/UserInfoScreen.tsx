import { useRouter } from "expo-router";
import Cloud from "icons/cloud";
import ShieldCheck from "icons/shield-check";
import Person from "icons/user-round";
import type { PropsWithChildren } from "react";
import { StyleSheet, Text, View } from "react-native";

import { showAlert } from "@/device/alerts";
import { fullName } from "@/session/fullName";
import { useUser } from "@/session/UserProvider";
import { ActionButton } from "@/ui/ActionButton";
import { BLUE, GREY, INK } from "@/ui/colors";
import { Icon, type IconDrawing } from "@/ui/Icon";
import { LoadingView } from "@/ui/LoadingView";

import simpleUserService from "./simpleUserService";
import { ORANGE, TrialPage } from "./TrialPage";

export function UserInfoScreen() {
  const router = useRouter();
  const { user, firebaseUser, isAuthenticated, loading, logout } = useUser();
  const stateColor = isAuthenticated ? "#4CAF50" : "#f44336";

  async function handleRefreshUser() {
    try {
      const current = await simpleUserService.getCurrentUser();
      if (current) showAlert("Usuario actualizado", `Usuario: ${current.email}`);
      else showAlert("No hay usuario", "No se encontró usuario autenticado");
    } catch {
      showAlert("Error", "Error al obtener usuario actual");
    }
  }

  async function handleLogout() {
    try {
      await logout();
      showAlert("Sesión cerrada", "Has cerrado sesión correctamente");
      router.replace("/");
    } catch {
      showAlert("Error", "Error al cerrar sesión");
    }
  }

  if (loading) return <LoadingView text="Cargando información..." />;

  return (
    <TrialPage title="Información de Usuario" onBack={() => router.replace("/")}>
      <Card icon={ShieldCheck} color={stateColor} title="Estado de Autenticación">
        <Text style={[styles.line, { color: stateColor }]}>{isAuthenticated ? "Autenticado" : "No autenticado"}</Text>
      </Card>
      <Card icon={Cloud} title="Usuario Firebase">
        <Text style={styles.line}>{firebaseUser ? firebaseUser.email : "No hay usuario Firebase"}</Text>
        {firebaseUser ? <Text style={styles.line}>UID: {firebaseUser.uid}</Text> : null}
      </Card>
      <Card icon={Person} title="Datos de Usuario">
        {user ? (
          <>
            <Text style={styles.line}>{fullName(user.firstName, user.lastName)}</Text>
            <Text style={styles.line}>Email: {user.email}</Text>
            <Text style={styles.line}>Nivel: A1</Text>
            <Text style={styles.line}>Puntuación: 0</Text>
          </>
        ) : (
          <Text style={styles.line}>No hay datos de usuario</Text>
        )}
      </Card>
      <ActionButton text="Actualizar Datos" onPress={handleRefreshUser} />
      {isAuthenticated ? <ActionButton text="Cerrar Sesión" look="danger" onPress={handleLogout} /> : null}
      <ActionButton text="Probar Firebase" color={ORANGE} onPress={() => router.push("/TestFirebaseScreen")} />
    </TrialPage>
  );
}

type CardProps = PropsWithChildren<{ icon: IconDrawing; title: string; color?: string }>;

function Card({ icon, title, color = BLUE, children }: CardProps) {
  return (
    <View style={styles.card}>
      <Icon of={icon} size={28} color={color} />
      <View style={styles.texts}>
        <Text role="heading" aria-level={2} style={styles.title}>
          {title}
        </Text>
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: "row", gap: 14, padding: 18, borderRadius: 20, backgroundColor: "#fff" },
  texts: { flex: 1, gap: 4 },
  title: { fontSize: 17, fontWeight: "700", color: INK },
  line: { fontSize: 16, lineHeight: 22, color: GREY },
});
