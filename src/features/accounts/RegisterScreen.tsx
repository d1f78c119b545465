import { useRouter } from "expo-router";
import Lock from "icons/lock";
import Mail from "icons/mail";
import Person from "icons/user-round";
import AddPerson from "icons/user-round-plus";
import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { showAlert } from "@/device/alerts";
import { registerUser } from "@/session/signIn";
import { GOLD } from "@/ui/colors";
import { Icon } from "@/ui/Icon";
import { EMAIL_INPUT } from "@/ui/IconField";
import { useBusy } from "@/ui/useBusy";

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
import { AUTH_LOCALE, authAlertButtonText, authAlertMessage, authAlertTitle } from "./authLocale";
import { AuthLocaleText } from "./AuthLocaleText";
import { GoogleSignInButton } from "./GoogleSignInButton";

const TEXT = AUTH_LOCALE.register;
const MIN_PASSWORD = 6;

const EMPTY_FORM = { nombre: "", email: "", password: "", confirmPassword: "" };

function validate({ email, password, confirmPassword }: typeof EMPTY_FORM) {
  if (!email.trim().includes("@")) return TEXT.errors.invalidEmail;
  if (password.length < MIN_PASSWORD) return TEXT.errors.shortPassword;
  if (password !== confirmPassword) return TEXT.errors.passwordMismatch;
  return null;
}

export function RegisterScreen() {
  const router = useRouter();
  const start = useStart();
  const enter = useEnter();
  const [form, setForm] = useState(EMPTY_FORM);
  const [busy, whileBusy] = useBusy();
  const field = (name: keyof typeof EMPTY_FORM) => ({
    value: form[name],
    onChangeText: (text: string) => setForm((current) => ({ ...current, [name]: text })),
  });

  function handleRegister() {
    const fault = validate(form);
    if (fault) return showAuthError(authAlertMessage(fault));
    return whileBusy(register);
  }

  async function register() {
    try {
      const [firstName = "Estudiante", ...lastNames] = form.nombre.split(/\s+/).filter(Boolean);
      const { error, wasThere } = await registerUser({
        firstName,
        lastName: lastNames.join(" "),
        email: form.email.trim(),
        password: form.password,
      });
      if (error) return showAlert(authAlertTitle(TEXT.errors.registerFailed), error);
      if (wasThere) return enter();
      showAlert(
        authAlertTitle(TEXT.errors.successTitle),
        authAlertMessage(TEXT.errors.successBody),
        [{ text: authAlertButtonText(TEXT.errors.enter), onPress: start }],
        { cancelable: false },
      );
    } catch {
      showAuthError(authAlertMessage(TEXT.errors.unexpected));
    }
  }

  if (busy) return <AuthBusy text={TEXT.loading} />;

  return (
    <AuthPage onBack={() => router.dismissTo("/LoginScreen")}>
      <View style={styles.heading}>
        <Icon of={AddPerson} size={56} color={GOLD} />
        <View role="heading" aria-level={1}>
          <AuthLocaleText text={TEXT.title} variant="title" />
        </View>
        <AuthLocaleText text={TEXT.hint} variant="hint" style={styles.hint} />
      </View>
      <AuthCard>
        <GoogleSignInButton label={TEXT.google} onSuccess={enter} />
        <AuthDivider text={TEXT.divider} />
        <AuthField
          label={TEXT.nameLabel}
          icon={Person}
          placeholder={TEXT.namePlaceholder.ar}
          autoComplete="name"
          {...field("nombre")}
        />
        <AuthField
          {...EMAIL_INPUT}
          label={TEXT.emailLabel}
          icon={Mail}
          placeholder={TEXT.emailPlaceholder.ar}
          {...field("email")}
        />
        <AuthField password label={TEXT.passwordLabel} icon={Lock} autoComplete="new-password" {...field("password")} />
        <AuthField
          password
          label={TEXT.confirmPasswordLabel}
          icon={Lock}
          autoComplete="new-password"
          onSubmitEditing={handleRegister}
          {...field("confirmPassword")}
        />
        <AuthSubmit text={TEXT.submit} onPress={handleRegister} />
        <AuthSwitch
          question={TEXT.hasAccount}
          answer={TEXT.loginLink}
          onPress={() => router.dismissTo("/LoginScreen")}
        />
      </AuthCard>
    </AuthPage>
  );
}

const styles = StyleSheet.create({
  heading: { alignItems: "center", gap: 12 },
  hint: { maxWidth: 320 },
});
