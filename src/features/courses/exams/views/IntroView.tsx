import { useRouter } from "expo-router";
import GraduationCap from "icons/graduation-cap";
import Lock from "icons/lock";
import Mic from "icons/mic";
import PencilLine from "icons/pencil-line";
import { StyleSheet, Text, View } from "react-native";

import { showAlert } from "@/device/alerts";
import { ActionButton } from "@/ui/ActionButton";
import { BackArrow } from "@/ui/BackArrow";
import { GOLD } from "@/ui/colors";
import { Icon } from "@/ui/Icon";
import { Page } from "@/ui/Page";
import { RADIUS, TEXT } from "@/ui/scale";
import { SupportText } from "@/ui/SupportText";

import type { Exam, ExamStatus } from "../exam";
import { DiplomaButton } from "./DiplomaButton";

const STAY = {
  ar: "لا تخرج من التطبيق أثناء الامتحان، وإلا أُلغي الامتحان وخسرته.",
  fr: "Ne quittez pas l’application pendant l’examen : il serait annulé et perdu.",
  en: "Don't leave the app during the exam: it would be cancelled and lost.",
};

type Props = { exam: Exam; status: ExamStatus; ready: boolean; onStart: () => void; onStartOral: () => void };

export function IntroView({ exam, status, ready, onStart, onStartOral }: Props) {
  const router = useRouter();
  const { intro, oral } = exam;
  const open = !oral || status.oralPassed;
  const start = () => {
    if (open) onStart();
    else if (oral.pending) showAlert(oral.pending.title, oral.pending.message, [{ text: "Entendido" }]);
  };

  return (
    <Page
      background="#000"
      header={<BackArrow color={GOLD} onPress={() => router.replace(exam.hub)} />}
      contentStyle={styles.content}
    >
      <Icon of={GraduationCap} size={64} color={GOLD} />
      <Text role="heading" aria-level={1} style={styles.title}>
        {intro.title}
      </Text>
      {status.diplomaReady ? <DiplomaButton exam={exam} /> : null}
      <View style={styles.box}>
        <Text style={styles.heading}>{intro.heading ?? "Instrucciones"}</Text>
        {intro.lines(status).map((line) => (
          <Text key={line} style={styles.line}>
            {line}
          </Text>
        ))}
      </View>
      {intro.withoutWarning ? null : (
        <View style={[styles.box, styles.warning]}>
          <Text style={[styles.heading, styles.warningText]}>⚠️ Advertencia Importante</Text>
          <Text style={[styles.line, styles.warningText]}>
            Si sales de la aplicación durante el examen (cambiar de app, cerrar la app, etc.), el examen se cancelará
            automáticamente y lo perderás.
          </Text>
          <Text style={[styles.line, styles.warningText, styles.bold]}>
            Mantén la aplicación abierta durante todo el examen.
          </Text>
          <SupportText text={STAY} style={[styles.line, styles.warningText]} />
        </View>
      )}
      <ActionButton
        look="gold"
        text={intro.start?.(status.oralPassed) ?? "Comenzar Examen"}
        icon={open ? PencilLine : Lock}
        dimmed={!open}
        disabled={open ? !ready : !oral?.pending}
        onPress={start}
      />
      {oral ? <ActionButton text={oral.button} icon={Mic} look="black" onPress={onStartOral} /> : null}
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: "center", gap: 16 },
  title: { ...TEXT.title, fontWeight: "800", textAlign: "center", color: GOLD },
  box: { alignSelf: "stretch", gap: 8, padding: 16, borderRadius: RADIUS.medium, backgroundColor: "#1c1c1c" },
  heading: { ...TEXT.large, fontWeight: "700", color: GOLD },
  line: { ...TEXT.body, color: "#f3f3f3" },
  warning: { backgroundColor: "#fff4d6" },
  warningText: { color: "#5b3d00" },
  bold: { fontWeight: "700" },
});
