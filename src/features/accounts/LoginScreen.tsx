import { useRouter } from "expo-router";
import Lock from "icons/lock";
import Mail from "icons/mail";
import School from "icons/school";
import { useState } from "react";
import { StyleSheet, View } from "react-native";

import type { SupportTexts } from "@/content/translated";
import { showAlert } from "@/device/alerts";
import { loginUser, resetPassword } from "@/session/signIn";
import { GOLD } from "@/ui/colors";
import { Icon } from "@/ui/Icon";
import { EMAIL_INPUT } from "@/ui/IconField";
import { Press } from "@/ui/Press";
import { useBusy } from "@/ui/useBusy";
import { useGoHome } from "@/ui/useGoHome";

import {
  AuthBusy,
  AuthCard,
  AuthDivider,
  AuthField,
  AuthPage,
  AuthSubmit,
  AuthSwitch,
  showAuthError,
  useEnter,
  useStart,
} from "./AuthForm";
import { AUTH_LOCALE, authAlertMessage, authAlertTitle } from "./authLocale";
import { AuthLocaleText } from "./AuthLocaleText";
import { GoogleSignInButton } from "./GoogleSignInButton";

const APP_NAME: SupportTexts = { ar: "سولفاريا", fr: "Solvaria", en: "Solvaria" };
const TEXT = AUTH_LOCALE.login;

export function LoginScreen() {
  const router = useRouter();
  const goHome = useGoHome();
  const start = useStart();
  const enter = useEnter();
  const [email, setEmail] = useState("");
  const [password, setPassword] = useState("");
  const [busy, whileBusy] = useBusy();

  const attempt = (task: () => Promise<void>) =>
    whileBusy(task).catch(() => showAuthError(authAlertMessage(TEXT.errors.unexpected)));

  function signIn() {
    if (!email || !password) return showAuthError(authAlertMessage(TEXT.errors.fillAll));
    return attempt(async () => {
      const { error } = await loginUser(email.trim(), password);
      if (error) showAlert(authAlertTitle(TEXT.errors.loginFailed), error);
      else start();
    });
  }

  function sendReset() {
    const address = email.trim();
    if (!address) return showAuthError(authAlertMessage(TEXT.errors.emailFirst));
    return attempt(async () => {
      const { success, error } = await resetPassword(address);
      if (success) showAlert(authAlertTitle(TEXT.errors.resetTitle), authAlertMessage(TEXT.errors.resetSent));
      else showAuthError(error || authAlertMessage(TEXT.errors.unexpected));
    });
  }

  if (busy) return <AuthBusy text={TEXT.loading} />;

  return (
    <AuthPage onBack={goHome}>
      <View style={styles.logo}>
        <Icon of={School} size={56} color={GOLD} />
        <AuthLocaleText text={APP_NAME} variant="title" />
        <View role="heading" aria-level={1}>
          <AuthLocaleText text={TEXT.title} />
        </View>
      </View>
      <AuthCard>
        <AuthField
          {...EMAIL_INPUT}
          label={TEXT.emailPlaceholder}
          icon={Mail}
          placeholder={TEXT.emailPlaceholder.ar}
          value={email}
          onChangeText={setEmail}
        />
        <View>
          <AuthField
            password
            label={TEXT.passwordPlaceholder}
            icon={Lock}
            placeholder={TEXT.passwordPlaceholder.ar}
            autoComplete="current-password"
            value={password}
            onChangeText={setPassword}
            onSubmitEditing={signIn}
          />
          <Press onPress={sendReset} style={styles.forgot}>
            <AuthLocaleText text={TEXT.forgotPassword} variant="link" />
          </Press>
        </View>
        <AuthSubmit text={TEXT.submit} onPress={signIn} />
        <AuthDivider text={TEXT.divider} />
        <GoogleSignInButton label={TEXT.google} disabled={busy} onSuccess={enter} />
        <AuthSwitch
          question={TEXT.noAccount}
          answer={TEXT.registerLink}
          onPress={() => router.push("/RegisterScreen")}
        />
      </AuthCard>
    </AuthPage>
  );
}

const styles = StyleSheet.create({
  logo: { alignItems: "center", gap: 12 },
  forgot: { minHeight: 48, justifyContent: "center", paddingTop: 12 },
});
