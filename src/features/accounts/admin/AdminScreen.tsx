import Send from "icons/send";
import { useState } from "react";
import { StyleSheet, Text } from "react-native";

import { isFirebaseInitialized } from "@/cloud/firebase";
import { showAlert } from "@/device/alerts";
import { PartlyTold } from "@/engines/community/telling";
import { useUser } from "@/session/UserProvider";
import { ActionButton } from "@/ui/ActionButton";
import { INK, RED } from "@/ui/colors";
import { IconField } from "@/ui/IconField";
import { Page } from "@/ui/Page";
import { TEXT } from "@/ui/scale";
import { ScreenHeader } from "@/ui/ScreenHeader";
import { useBusy } from "@/ui/useBusy";
import { useGoBack } from "@/ui/useGoBack";

import { broadcast } from "./broadcast";

export function AdminScreen() {
  const goBack = useGoBack();
  const { user, isAdmin } = useUser();
  const [title, setTitle] = useState("");
  const [message, setMessage] = useState("");
  const [sending, whileSending] = useBusy();

  async function sendNotification() {
    if (!title.trim() || !message.trim()) return showAlert("Error", "Por favor completa título y mensaje");
    if (!user || !isAdmin) return showAlert("Error", "No tienes permisos de administrador");
    if (!isFirebaseInitialized()) return showAlert("Error", "Servicio de base de datos no disponible");
    try {
      const told = await broadcast(title.trim(), message.trim(), user);
      if (!told) return showAlert("Aviso", "No se encontraron usuarios para notificar.");
      showAlert("Éxito", "Notificación enviada a todos los usuarios");
      setTitle("");
      setMessage("");
    } catch (error) {
      console.warn("Error enviando la notificación:", error);
      const told = error instanceof PartlyTold && error.told;
      const rest = `La han recibido ${told} usuarios. Los demás la recibirán cuando vuelvas a abrir la aplicación, o si la envías otra vez ahora.`;
      showAlert("Error", told ? rest : "No se pudo enviar la notificación");
    }
  }

  if (!isAdmin) {
    return (
      <Page header={<ScreenHeader title="Acceso Denegado" color={RED} onBack={goBack} />}>
        <Text style={styles.text}>No tienes permisos de administrador.</Text>
      </Page>
    );
  }

  return (
    <Page header={<ScreenHeader title="Panel de Administrador" onBack={goBack} />} contentStyle={styles.form}>
      <Text role="heading" aria-level={2} style={styles.heading}>
        Enviar Notificación a Todos los Usuarios
      </Text>
      <Text style={styles.label}>Título</Text>
      <IconField
        aria-label="Título"
        placeholder="Título de la notificación"
        maxLength={100}
        value={title}
        onChangeText={setTitle}
      />
      <Text style={styles.label}>Mensaje</Text>
      <IconField
        aria-label="Mensaje"
        placeholder="Mensaje de la notificación"
        maxLength={500}
        multiline
        value={message}
        onChangeText={setMessage}
      />
      <ActionButton
        text={sending ? "Enviando..." : "Enviar Notificación"}
        icon={Send}
        disabled={sending}
        onPress={() => whileSending(sendNotification)}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  form: { gap: 12 },
  heading: { ...TEXT.heading, marginBottom: 8, fontWeight: "700", color: INK },
  label: { ...TEXT.body, fontWeight: "600", color: INK },
  text: { ...TEXT.body, color: INK },
});
