import X from "icons/x";
import type { ReactNode } from "react";
import { StyleSheet, Text, View } from "react-native";

import { FONETICA_UI } from "@/content/letters/phonetics";
import { Announcement } from "@/ui/Announcement";
import { GREEN, GREY, INK, LINE, PALE_GREEN, RED } from "@/ui/colors";
import { Icon } from "@/ui/Icon";
import { Press } from "@/ui/Press";
import { RADIUS, TEXT } from "@/ui/scale";
import { useSupportLanguage } from "@/ui/supportLanguage";
import { SupportText } from "@/ui/SupportText";

import type { SpeechPageMessage } from "./messages";
import { buildWebTranscriptHTML } from "./speechPage";
import { SpeechWindow } from "./SpeechWindow";

type Props = {
  visible: boolean;
  target: string;
  score?: number;
  onMessage: (message: SpeechPageMessage) => void;
  onClose: () => void;
  footer?: ReactNode;
};

export function TranscriptWindow({ visible, target, score, onMessage, onClose, footer }: Props) {
  const lang = useSupportLanguage();
  const header = (
    <>
      <View style={styles.bar}>
        <Press aria-label="Cerrar" onPress={onClose} style={styles.side}>
          <Icon of={X} size={28} color={INK} />
        </Press>
        <Text role="heading" aria-level={1} style={styles.title}>
          Reconocimiento Web (beta)
        </Text>
        <View style={styles.side} />
      </View>
      <View style={styles.target}>
        <Text style={styles.label}>Texto a leer</Text>
        <Text style={styles.sentence}>{target}</Text>
      </View>
    </>
  );
  return (
    <SpeechWindow
      visible={visible}
      html={buildWebTranscriptHTML(target, lang)}
      onMessage={onMessage}
      onClose={onClose}
      header={header}
      pageHeight={380}
      footer={footer ? <View style={styles.footer}>{footer}</View> : null}
    >
      {score === undefined ? null : <Score score={score} />}
    </SpeechWindow>
  );
}

function Score({ score }: { score: number }) {
  return (
    <Announcement style={styles.score}>
      {score === 100 ? (
        <Text style={[styles.message, { color: GREEN }]}>¡Enhorabuena!</Text>
      ) : (
        <>
          <Text style={[styles.message, { color: RED }]}>Sigue intentando</Text>
          <SupportText text={FONETICA_UI.keepTrying} align="center" style={styles.support} />
        </>
      )}
      <View style={styles.result}>
        <Text style={styles.face}>{score === 100 ? "😄" : score >= 50 ? "🙂" : "😐"}</Text>
        <Text style={[styles.percent, { color: score >= 70 ? GREEN : RED }]}>{`${score}%`}</Text>
      </View>
    </Announcement>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: "row", alignItems: "center", borderBottomWidth: 1, borderBottomColor: LINE },
  side: { width: 52, height: 52, alignItems: "center", justifyContent: "center" },
  title: { ...TEXT.large, flex: 1, fontWeight: "700", textAlign: "center", color: INK },
  target: {
    margin: 16,
    marginBottom: 0,
    padding: 16,
    gap: 2,
    borderRadius: RADIUS.medium,
    backgroundColor: PALE_GREEN,
  },
  label: { ...TEXT.small, fontWeight: "700", color: GREY },
  sentence: { ...TEXT.large, color: INK },
  score: { alignItems: "center", padding: 8 },
  message: { ...TEXT.large, fontWeight: "700", textAlign: "center" },
  support: { ...TEXT.body, fontWeight: "600", color: RED },
  result: { flexDirection: "row", alignItems: "center", gap: 16 },
  face: { fontSize: 44, lineHeight: 60 },
  footer: { padding: 16 },
  percent: { fontSize: 52, lineHeight: 64, fontWeight: "800" },
});
