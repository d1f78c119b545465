import { sendPasswordResetEmail } from "firebase/auth";
import Mail from "icons/mail";
import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";

import { secondAuth } from "@/cloud/secondAuth";
import { ActionButton } from "@/ui/ActionButton";
import { useThemeColor } from "@/ui/colors";
import { EMAIL_INPUT, IconField } from "@/ui/IconField";
import { useBusy } from "@/ui/useBusy";

/** An older way to ask for a new password. */
export function ForgotPasswordScreen() {
  const text = useThemeColor("text");
  const background = useThemeColor("background");
  const [email, setEmail] = useState("");
  const [message, setMessage] = useState("");
  const [sending, whileSending] = useBusy();

  async function handleReset() {
    setMessage("");
    try {
      await sendPasswordResetEmail(secondAuth, email);
      setMessage("¡Revisa tu correo para restablecer tu contraseña!");
    } catch (error) {
      setMessage(`Error: ${(error as Error).message}`);
    }
  }

  return (
    <View style={[styles.page, { backgroundColor: background }]}>
      <Text role="heading" style={[styles.title, { color: text }]}>
        ¿Olvidaste tu contraseña?
      </Text>
      <IconField {...EMAIL_INPUT} icon={Mail} placeholder="Tu correo" value={email} onChangeText={setEmail} />
      <ActionButton
        text={sending ? "Enviando..." : "Enviar enlace de recuperación"}
        disabled={sending || !email}
        onPress={() => whileSending(handleReset)}
      />
      <Text role="status" style={[styles.message, { color: text }]}>
        {message}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: "center", gap: 16, padding: 24 },
  title: { fontSize: 24, fontWeight: "700", textAlign: "center" },
  message: { minHeight: 24, fontSize: 16, fontWeight: "600", textAlign: "center" },
});
