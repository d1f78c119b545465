import { useLocalSearchParams } from "expo-router";
import type { ReactElement } from "react";
import { StyleSheet, Text, View } from "react-native";

import { GREY, INK } from "@/ui/colors";
import { TEXT } from "@/ui/scale";

import { FiestasTradiciones } from "./FiestasTradiciones";
import { GastronomiaHispana } from "./GastronomiaHispana";
import { LiteraturaExpresiones } from "./LiteraturaExpresiones";
import { ExamScreen } from "../exams/ExamScreen";
import { examB1 } from "../exams/levels/b1";

const SCREENS: Record<string, ReactElement> = {
  FiestasTradiciones: <FiestasTradiciones />,
  LiteraturaExpresiones: <LiteraturaExpresiones />,
  GastronomiaHispana: <GastronomiaHispana />,
  ExamenFinal: <ExamScreen exam={examB1} />,
};

export function ClaseB1Screen() {
  const { id } = useLocalSearchParams();
  return typeof id === "string" && Object.hasOwn(SCREENS, id) ? SCREENS[id] : <NotFound />;
}

function NotFound() {
  return (
    <View style={styles.page}>
      <Text role="heading" aria-level={1} style={styles.title}>
        Clase no encontrada
      </Text>
      <Text style={styles.text}>La clase solicitada no existe o el identificador es incorrecto.</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: "center", justifyContent: "center", gap: 8, padding: 24 },
  title: { ...TEXT.title, fontWeight: "700", textAlign: "center", color: INK },
  text: { ...TEXT.body, textAlign: "center", color: GREY },
});
