import { ActivityIndicator, StyleSheet, View } from "react-native";

import type { SupportTexts } from "@/content/translated";
import { showAlert } from "@/device/alerts";
import { signInWithGoogle } from "@/session/signIn";
import { INK, LINE } from "@/ui/colors";
import { Icon, type IconDrawing } from "@/ui/Icon";
import { Press } from "@/ui/Press";
import { SupportText } from "@/ui/SupportText";
import { useBusy } from "@/ui/useBusy";

import { AUTH_GATE, AUTH_LOCALE, authAlertMessage } from "./authLocale";
import { FrenchAndEnglish } from "./AuthLocaleText";

const GOOGLE_RED = "#db4437";
const LOGO: IconDrawing = [["path", { d: "M12.5 12h8.3a8.8 8.8 0 1 1-2.6-6.2", strokeWidth: "3.4" }]];

type Props = { onSuccess?: () => void | Promise<void>; disabled?: boolean; label?: SupportTexts };

export function GoogleSignInButton({ onSuccess, disabled = false, label = AUTH_LOCALE.login.google }: Props) {
  const [busy, whileBusy] = useBusy();

  async function signIn() {
    try {
      const { error } = await signInWithGoogle();
      if (error) showAlert("Google", error);
      else await onSuccess?.();
    } catch {
      showAlert("Google", authAlertMessage(AUTH_GATE.googleError));
    }
  }

  return (
    <Press
      aria-busy={busy}
      disabled={disabled || busy}
      onPress={() => whileBusy(signIn)}
      style={[styles.button, disabled && styles.disabled]}
    >
      {busy ? (
        <ActivityIndicator size="small" color={GOOGLE_RED} aria-label="Google" />
      ) : (
        <>
          <Icon of={LOGO} size={24} color={GOOGLE_RED} />
          <View>
            <SupportText text={label.ar} lang="ar" style={styles.arabic} />
            <FrenchAndEnglish text={label} style={styles.latin} frenchStyle={styles.french} />
          </View>
        </>
      )}
    </Press>
  );
}

const styles = StyleSheet.create({
  button: {
    minHeight: 72,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 14,
    padding: 10,
    borderWidth: 1,
    borderColor: LINE,
    borderRadius: 16,
    backgroundColor: "#fff",
  },
  disabled: { opacity: 0.6 },
  arabic: { fontSize: 13, fontWeight: "600", color: INK, textAlign: "center" },
  latin: { fontSize: 11, color: "#455a64", textAlign: "center" },
  french: { color: "#1a3c6e" },
});
