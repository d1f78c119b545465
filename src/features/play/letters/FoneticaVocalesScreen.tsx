import { useRouter } from "expo-router";
import { StyleSheet, Text, View } from "react-native";

import { FONETICA_UI } from "@/content/letters/phonetics";
import { LessonSupportText, useLessonSupport } from "@/lesson/support";
import { BackArrow } from "@/ui/BackArrow";
import { INK } from "@/ui/colors";
import { Page } from "@/ui/Page";
import { RenewOnLeave } from "@/ui/RenewOnLeave";
import { RADIUS, TEXT } from "@/ui/scale";
import { SupportText } from "@/ui/SupportText";

import { VowelFilm } from "./VowelFilm";
import { VOWELS } from "./vowels";

export function FoneticaVocalesScreen() {
  const router = useRouter();
  const { pick } = useLessonSupport();
  return (
    <Page
      header={
        <BackArrow
          label={pick(FONETICA_UI.backToPhonetics)}
          onPress={() => router.replace("/(tabs)/FoneticaMenuScreen")}
        />
      }
      contentStyle={styles.page}
    >
      <Text role="heading" aria-level={1} style={styles.title}>
        Fonética de las Vocales
      </Text>
      <LessonSupportText bundle={FONETICA_UI.vowelsScreenTitle} style={styles.support} />
      {/* No film goes on when the learner has left. */}
      <RenewOnLeave>
        {VOWELS.map(({ letra, videoLetra, videoPalabra, ejemploPalabra }) => (
          <View key={letra} style={styles.vowel}>
            <Text role="heading" aria-level={2} style={styles.letter}>
              {letra}
            </Text>
            <SupportText text={FONETICA_UI.letterPronunciation} align="center" style={styles.label} />
            <VowelFilm video={videoLetra} text={pick(FONETICA_UI.playLetter)} label={`Vídeo: ${letra}`} />
            <SupportText
              text={`${pick(FONETICA_UI.exampleLabel)} ${ejemploPalabra}`}
              align="center"
              style={[styles.label, styles.example]}
            />
            <VowelFilm video={videoPalabra} text={pick(FONETICA_UI.playWord)} label={`Vídeo: ${ejemploPalabra}`} />
          </View>
        ))}
      </RenewOnLeave>
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { gap: 12 },
  title: { ...TEXT.title, fontWeight: "700", textAlign: "center", color: INK },
  support: { ...TEXT.large, textAlign: "center" },
  vowel: { alignItems: "center", gap: 10, padding: 16, borderRadius: RADIUS.large, backgroundColor: "#eef4f0" },
  letter: { fontSize: 64, lineHeight: 74, fontWeight: "700", color: "#d32f2f" },
  label: { ...TEXT.large, color: INK },
  example: { marginTop: 12, fontWeight: "700" },
});
