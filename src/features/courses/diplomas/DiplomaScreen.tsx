import AsyncStorage from "@react-native-async-storage/async-storage";
import { useLocalSearchParams, useRouter } from "expo-router";
import { StyleSheet, Text, TextInput, View } from "react-native";

import { readStoredParticipant } from "@/session/diplomaParticipant";
import { useUser } from "@/session/UserProvider";
import { ActionButton } from "@/ui/ActionButton";
import { GREY, INK, PLACEHOLDER } from "@/ui/colors";
import { Page } from "@/ui/Page";
import { RADIUS, TEXT } from "@/ui/scale";
import { useLoaded } from "@/ui/useLoaded";

import { LEVEL_NAMES } from "./levels";

type Level = "A2" | "B2";

/** The level whose diploma waits: the one the address names, else what the device remembers. */
async function findLevel(nivel?: string): Promise<Level | null> {
  const named = nivel?.toUpperCase();
  if (named === "A2" || named === "B2") return named;
  try {
    if ((await AsyncStorage.getItem("nivelB2")) === "true") return "B2";
    return (await AsyncStorage.getItem("nivelA2")) === "true" ? "A2" : null;
  } catch {
    return null;
  }
}

export function DiplomaScreen() {
  const { nivel, nombre = "" } = useLocalSearchParams<{ nivel?: string; nombre?: string }>();
  const { learnerId } = useUser();
  const router = useRouter();
  const { data: level } = useLoaded(["diplomaLevel", nivel], () => findLevel(nivel));
  const { data: stored } = useLoaded(["storedParticipant", learnerId], () => readStoredParticipant(learnerId));
  const name = (stored && `${stored.nombre} ${stored.apellidos}`.trim()) || nombre;

  return (
    <Page background="#e3f2fd" contentStyle={styles.content}>
      <View style={styles.box}>
        {level ? (
          <>
            <Text style={styles.label}>Diploma para:</Text>
            <TextInput
              readOnly
              multiline
              numberOfLines={name.length > 28 ? 2 : 1}
              value={name}
              placeholder="Nombre y Apellido"
              placeholderTextColor={PLACEHOLDER}
              aria-label="Diploma para:"
              style={styles.name}
            />
            {stored?.documento ? <Text style={styles.text}>Documento (NIE/Pasaporte): {stored.documento}</Text> : null}
            <Text style={styles.text}>
              Diploma disponible: {level} ({LEVEL_NAMES[level]})
            </Text>
            <ActionButton
              text="Ver Diploma Generado"
              onPress={() => router.push({ pathname: "/(tabs)/DiplomaGeneradoScreen", params: { nivel: level } })}
            />
          </>
        ) : (
          <Text style={styles.message}>
            {level === undefined ? "Cargando progreso..." : "No has aprobado ningún nivel aún."}
          </Text>
        )}
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: "center" },
  box: {
    gap: 16,
    padding: 24,
    borderRadius: RADIUS.large,
    backgroundColor: "#fff",
    boxShadow: "0 4px 16px rgba(21, 101, 192, 0.15)",
  },
  label: { ...TEXT.large, fontWeight: "700", color: "#0d47a1" },
  name: {
    minHeight: 52,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderWidth: 1,
    borderColor: "#90caf9",
    borderRadius: RADIUS.small,
    fontSize: 18,
    color: INK,
  },
  text: { ...TEXT.body, color: GREY },
  message: { ...TEXT.large, color: GREY, textAlign: "center" },
});
