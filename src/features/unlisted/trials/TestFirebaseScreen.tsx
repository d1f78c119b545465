import { useRouter } from "expo-router";
import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";

import { showAlert } from "@/device/alerts";
import { loginUser, registerUser } from "@/session/signIn";
import { ActionButton } from "@/ui/ActionButton";
import { BLUE } from "@/ui/colors";
import { EMAIL_INPUT, IconField } from "@/ui/IconField";
import { LoadingView } from "@/ui/LoadingView";
import { Press } from "@/ui/Press";
import { useBusy } from "@/ui/useBusy";

import { ORANGE, TrialPage } from "./TrialPage";

const TABS = { login: "Iniciar Sesión", register: "Registrarse" };

const LOGIN_FIELDS = [
  { name: "email", placeholder: "Correo electrónico", ...EMAIL_INPUT },
  { name: "password", placeholder: "Contraseña", password: true },
];

const REGISTER_FIELDS = [
  { name: "firstName", placeholder: "Nombre" },
  { name: "lastName", placeholder: "Apellidos" },
  ...LOGIN_FIELDS,
  { name: "confirmPassword", placeholder: "Confirmar contraseña", password: true },
];

const EMPTY = {
  login: { email: "", password: "" },
  register: { firstName: "", lastName: "", email: "", password: "", confirmPassword: "" },
};

function faultOf({ firstName, lastName, email, password, confirmPassword }: typeof EMPTY.register) {
  if (!firstName || !lastName || !email || !password) return "Completa todos los campos";
  if (password !== confirmPassword) return "Las contraseñas no coinciden";
  if (password.length < 6) return "La contraseña debe tener al menos 6 caracteres";
  return null;
}

export function TestFirebaseScreen() {
  const router = useRouter();
  const [tab, setTab] = useState<keyof typeof TABS>("login");
  const [forms, setForms] = useState(EMPTY);
  const [busy, whileBusy] = useBusy();

  const attempt = (task: () => Promise<void>) => whileBusy(task).catch(() => showAlert("Error", "Error inesperado"));

  function handleLogin() {
    const { email, password } = forms.login;
    if (!email || !password) return showAlert("Error", "Completa todos los campos");
    return attempt(async () => {
      const { user, error } = await loginUser(email, password);
      if (!user) return showAlert("Error de inicio de sesión", error);
      showAlert("¡Éxito!", `Bienvenido ${user.firstName || user.name}!`, [
        { text: "Continuar", onPress: () => router.replace("/SchoolScreen") },
      ]);
    });
  }

  function handleRegister() {
    const fault = faultOf(forms.register);
    if (fault) return showAlert("Error", fault);
    const { firstName, lastName, email, password } = forms.register;
    return attempt(async () => {
      const { error } = await registerUser({ firstName, lastName, email, password });
      if (error) return showAlert("Error de registro", error);
      showAlert("¡Registro exitoso!", "Tu cuenta ha sido creada", [
        { text: "Ir al login", onPress: () => setTab("login") },
      ]);
    });
  }

  if (busy) return <LoadingView text="Procesando..." color="#fff" background={BLUE} />;

  const fields = tab === "login" ? LOGIN_FIELDS : REGISTER_FIELDS;
  const form: Record<string, string> = forms[tab];
  return (
    <TrialPage title="Prueba Firebase" onBack={() => router.replace("/")}>
      <View role="tablist" style={styles.tabs}>
        {(Object.keys(TABS) as (keyof typeof TABS)[]).map((name) => (
          <Press
            key={name}
            role="tab"
            aria-selected={name === tab}
            onPress={() => setTab(name)}
            style={[styles.tab, name === tab && styles.activeTab]}
          >
            <Text style={[styles.tabText, name === tab && styles.activeText]}>{TABS[name]}</Text>
          </Press>
        ))}
      </View>
      {fields.map(({ name, ...input }) => (
        <IconField
          key={`${tab}-${name}`}
          {...input}
          value={form[name]}
          onChangeText={(text) => setForms((current) => ({ ...current, [tab]: { ...current[tab], [name]: text } }))}
        />
      ))}
      {tab === "login" ? (
        <>
          <ActionButton text="Iniciar Sesión" onPress={handleLogin} />
          <ActionButton
            text="Ver Información de Usuario"
            color={ORANGE}
            onPress={() => router.push("/UserInfoScreen")}
          />
        </>
      ) : (
        <ActionButton text="Crear Cuenta" onPress={handleRegister} />
      )}
    </TrialPage>
  );
}

const styles = StyleSheet.create({
  tabs: { flexDirection: "row", padding: 4, borderRadius: 16, backgroundColor: "rgba(255, 255, 255, 0.2)" },
  tab: { flex: 1, minHeight: 48, alignItems: "center", justifyContent: "center", borderRadius: 12 },
  activeTab: { backgroundColor: "#fff" },
  tabText: { fontSize: 16, fontWeight: "600", color: "#fff" },
  activeText: { color: BLUE },
});
