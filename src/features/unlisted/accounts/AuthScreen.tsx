import { useRouter } from "expo-router";
import { sendPasswordResetEmail } from "firebase/auth";
import Lock from "icons/lock";
import Mail from "icons/mail";
import X from "icons/x";
import { useState } from "react";
import { KeyboardAvoidingView, Modal, StyleSheet, Text, View } from "react-native";

import { auth, isFirebaseInitialized } from "@/cloud/firebase";
import { showAlert } from "@/device/alerts";
import { codeOf, messageFor } from "@/session/errors";
import { loginUser } from "@/session/signIn";
import { ActionButton } from "@/ui/ActionButton";
import { Card } from "@/ui/Card";
import { GREEN, GREY, INK } from "@/ui/colors";
import { DARK_GROUND } from "@/ui/gradient";
import { Icon } from "@/ui/Icon";
import { EMAIL_INPUT, IconField } from "@/ui/IconField";
import { Page } from "@/ui/Page";
import { Press } from "@/ui/Press";
import { ScreenHeader } from "@/ui/ScreenHeader";
import { useBusy } from "@/ui/useBusy";
import { useGoBack } from "@/ui/useGoBack";

const RESET_ERRORS = {
  "auth/user-not-found": "No hay ninguna cuenta registrada con este correo electrónico.",
  "auth/invalid-email": "El formato del correo electrónico no es válido.",
  "auth/too-many-requests": "Demasiados intentos. Por favor, inténtalo de nuevo más tarde.",
  other: "Ocurrió un error al restablecer la contraseña. Intenta de nuevo más tarde.",
};

/** The older sign-in, in Spanish only. */
export function AuthScreen() {
  const router = useRouter();
  const goBack = useGoBack();
  const [email, setEmail] = useState("");
  const [password, setPassword] = useState("");
  const [busy, whileBusy] = useBusy();
  const [resetOpen, setResetOpen] = useState(false);
  const openRegistration = () => router.push("/RegisterScreen");

  async function handleAuth() {
    if (!email.trim() || !password.trim()) return showAlert("Error", "Por favor completa todos los campos");
    const { user, error } = await loginUser(email.trim(), password);
    if (user) {
      console.log("✅ Login exitoso");
      showAlert("Éxito", `¡Bienvenido de nuevo, ${user.firstName || user.name}!`, [
        { text: "OK", onPress: () => router.replace("/") },
      ]);
    } else {
      console.log("❌ Error en login:", error);
      showAlert("Error de inicio de sesión", error || "Email o contraseña incorrectos", [
        { text: "OK" },
        { text: "Registrarse", onPress: openRegistration },
      ]);
    }
  }

  return (
    <KeyboardAvoidingView behavior="padding" style={styles.background}>
      <Page
        background="transparent"
        header={<ScreenHeader title="Iniciar Sesión" color="transparent" onBack={goBack} />}
        contentStyle={styles.page}
      >
        <View style={styles.logo}>
          <Text style={styles.name}>Solvaria</Text>
          <Text style={styles.nameAgain}>Solvaria</Text>
        </View>
        <Card>
          <IconField
            {...EMAIL_INPUT}
            icon={Mail}
            placeholder="Correo electrónico"
            value={email}
            onChangeText={setEmail}
          />
          <IconField
            password
            icon={Lock}
            placeholder="Contraseña"
            autoComplete="current-password"
            value={password}
            onChangeText={setPassword}
            onSubmitEditing={() => whileBusy(handleAuth)}
          />
          <Press onPress={() => setResetOpen(true)} style={styles.forgot}>
            <Text style={styles.forgotText}>¿Olvidaste tu contraseña?</Text>
          </Press>
          <ActionButton
            text={busy ? "Cargando..." : "Iniciar Sesión"}
            disabled={busy}
            onPress={() => whileBusy(handleAuth)}
          />
          <ActionButton text="Registrarse" look="quiet" disabled={busy} onPress={openRegistration} />
        </Card>
      </Page>
      {resetOpen ? <ResetWindow onClose={() => setResetOpen(false)} /> : null}
    </KeyboardAvoidingView>
  );
}

function ResetWindow({ onClose }: { onClose: () => void }) {
  const [busy, whileBusy] = useBusy();
  const [email, setEmail] = useState("");

  async function handleForgotPassword() {
    if (!email) return showAlert("Error", "Por favor ingresa tu correo electrónico");
    if (!isFirebaseInitialized()) return showAlert("Error", "Servicio de autenticación no disponible.");
    try {
      await sendPasswordResetEmail(auth, email);
      showAlert(
        "Correo enviado",
        "Te hemos enviado un enlace para restablecer tu contraseña. Por favor, revisa tu correo y sigue las instrucciones. Después de cambiar tu contraseña, podrás iniciar sesión con tu nueva contraseña.",
        [{ text: "OK", onPress: onClose }],
      );
    } catch (error) {
      console.warn("Error restableciendo contraseña:", error);
      showAlert("Error", messageFor(codeOf(error), RESET_ERRORS));
    }
  }

  return (
    <Modal transparent visible onRequestClose={onClose}>
      <View style={styles.backdrop}>
        <Card role="dialog" aria-label="Recuperar Contraseña">
          <View style={styles.windowBar}>
            <Text role="heading" style={styles.windowTitle}>
              Recuperar Contraseña
            </Text>
            <Press aria-label="Cerrar" onPress={onClose} style={styles.close}>
              <Icon of={X} color={GREY} />
            </Press>
          </View>
          <Text style={styles.text}>
            Ingresa tu correo electrónico y recibirás un enlace para restablecer tu contraseña.
          </Text>
          <IconField
            {...EMAIL_INPUT}
            icon={Mail}
            placeholder="Correo electrónico"
            value={email}
            onChangeText={setEmail}
          />
          <ActionButton
            text={busy ? "Enviando..." : "Generar Nueva Contraseña"}
            disabled={busy}
            onPress={() => whileBusy(handleForgotPassword)}
          />
        </Card>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  background: { flex: 1, ...DARK_GROUND },
  page: { flexGrow: 1, maxWidth: 480, justifyContent: "center", gap: 24 },
  logo: { alignItems: "center" },
  name: { fontSize: 36, fontWeight: "700", color: "#fff" },
  nameAgain: { fontSize: 18, color: "#dfe8e2" },
  forgot: { minHeight: 48, alignItems: "center", justifyContent: "center" },
  forgotText: { fontSize: 16, color: GREEN, textDecorationLine: "underline" },
  backdrop: { flex: 1, justifyContent: "center", padding: 20, backgroundColor: "rgba(0, 0, 0, 0.5)" },
  windowBar: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  windowTitle: { flexShrink: 1, fontSize: 20, fontWeight: "700", color: INK },
  close: { width: 48, height: 48, alignItems: "center", justifyContent: "center" },
  text: { fontSize: 16, lineHeight: 24, color: GREY },
});
