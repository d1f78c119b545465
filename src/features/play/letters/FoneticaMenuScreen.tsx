import { useRouter } from "expo-router";
import EighthNotes from "icons/eighth-notes";
import Gamepad2 from "icons/gamepad-2";
import { StyleSheet } from "react-native";

import { FONETICA_UI } from "@/content/letters/phonetics";
import { Gated } from "@/lesson/ads/Gated";
import { useA1MenuScreenGate } from "@/lesson/ads/useScreenGates";
import { useLessonSupport } from "@/lesson/support";
import { BackArrow } from "@/ui/BackArrow";
import { INK } from "@/ui/colors";
import { Door } from "@/ui/Door";
import { Page } from "@/ui/Page";
import { TEXT } from "@/ui/scale";
import { SupportText } from "@/ui/SupportText";

export function FoneticaMenuScreen() {
  const router = useRouter();
  const { pick } = useLessonSupport();

  return (
    <Gated {...useA1MenuScreenGate("fonetica")}>
      <Page
        header={<BackArrow label={pick(FONETICA_UI.backToA1)} onPress={() => router.replace("/A1_Acceso")} />}
        contentStyle={styles.page}
      >
        <SupportText text={FONETICA_UI.menuTitle} align="center" role="heading" aria-level={1} style={styles.title} />
        <Door
          icon={Gamepad2}
          title="Juego Fonética"
          support={FONETICA_UI.gameTitle}
          onPress={() => router.push("/(tabs)/FoneticaJuegoReconocimientoScreen")}
        />
        <Door
          icon={EighthNotes}
          title="Fonética Vocales"
          support={FONETICA_UI.vowelsTitle}
          onPress={() => router.push("/(tabs)/FoneticaVocalesScreen")}
        />
      </Page>
    </Gated>
  );
}

const styles = StyleSheet.create({
  page: { gap: 16 },
  title: { ...TEXT.title, marginBottom: 8, fontWeight: "700", color: INK },
});
