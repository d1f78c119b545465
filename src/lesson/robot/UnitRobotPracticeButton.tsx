import { useRouter } from "expo-router";
import Messages from "icons/messages-square";
import Mic from "icons/mic";
import { StyleSheet, Text, View } from "react-native";

import { robotDialogOf, type Unit } from "@/content/lessons/unit";
import { LessonSupportText, useLessonSupport } from "@/lesson/support";
import { LINE } from "@/ui/colors";
import { Icon } from "@/ui/Icon";
import { Press } from "@/ui/Press";
import { TEXT } from "@/ui/scale";

import { AMBER, RobotCard, robotText } from "./look";

/** Where the learner practises; the unit waits underneath as it was left. */
export const PRACTICE = "/HablarEspanolScreen";

const LABEL = {
  ar: "التعبير الشفوي · الأستاذ الروبوتي",
  fr: "Expression orale · Professeur robot",
  en: "Oral practice · Robot teacher",
};

/** Opens the robot teacher on the unit's own dialogue. */
export function UnitRobotPracticeButton({ unit }: { unit: Unit }) {
  const router = useRouter();
  const { isRtl } = useLessonSupport();
  const { practice } = unit;
  if (!practice) return null;

  const align = { textAlign: isRtl ? "right" : "left" } as const;
  const openUnitRobot = () =>
    router.push({
      pathname: PRACTICE,
      params: { dialogId: robotDialogOf(unit.number), unitOnly: "1" },
    });
  return (
    <View style={styles.block}>
      <Text style={[robotText.label, styles.label]}>Expresión oral · Profesor robótico</Text>
      <LessonSupportText bundle={LABEL} style={[styles.supportLabel, align]} />
      <Press onPress={openUnitRobot}>
        <RobotCard style={styles.button}>
          <Icon of={Messages} size={28} color={AMBER} />
          <View style={styles.texts}>
            <Text style={styles.title}>{practice.title}</Text>
            <LessonSupportText bundle={practice.hint} style={[robotText.support, align]} />
          </View>
          <Icon of={Mic} size={26} color={AMBER} />
        </RobotCard>
      </Press>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { marginTop: 4, paddingTop: 16, borderTopWidth: 1, borderTopColor: LINE, gap: 4 },
  label: { color: "#334155" },
  supportLabel: { ...TEXT.small, color: "#475569", marginBottom: 8 },
  button: { flexDirection: "row", alignItems: "center", gap: 12 },
  texts: { flex: 1, gap: 4 },
  title: { ...TEXT.body, fontWeight: "700", color: "#f8fafc" },
});
