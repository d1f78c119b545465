import { StyleSheet, Text } from "react-native";

import { MODERN_MUSIC, MUSIC_INTRODUCTION, REGIONAL_MUSIC } from "@/content/culture/music";
import { Card } from "@/ui/Card";
import { INK } from "@/ui/colors";
import { STEP, TEXT } from "@/ui/scale";
import { SupportText } from "@/ui/SupportText";

import { cardText, CulturePage } from "./CulturePage";

export function MusicaScreen() {
  return (
    <CulturePage picture="guitar" title="Música en España" titleAr="الموسيقى في إسبانيا">
      <Card>
        <Text style={cardText.text}>{MUSIC_INTRODUCTION.es}</Text>
        <SupportText text={MUSIC_INTRODUCTION} lang="ar" />
      </Card>
      <SectionHeading text="Ejemplos de música por regiones" />
      {REGIONAL_MUSIC.map(({ region, estilo, descripcion, tema, autor }) => (
        <Card key={region}>
          <Text role="heading" aria-level={3} style={cardText.heading}>
            {region}
          </Text>
          <StyleLine estilo={estilo} descripcion={descripcion} />
          <Text style={[cardText.text, styles.piece]}>{`Tema: "${tema}" – ${autor}`}</Text>
        </Card>
      ))}
      <SectionHeading text="Música moderna" />
      <Card>
        <StyleLine {...MODERN_MUSIC} />
      </Card>
      <Card>
        <SupportText text="أمثلة على الموسيقى حسب المناطق:" lang="ar" style={cardText.heading} />
        {REGIONAL_MUSIC.map(({ region, resumenAr }) => (
          <SupportText key={region} text={resumenAr} lang="ar" />
        ))}
        <SupportText text="موسيقى حديثة: بوب، روك، راب، ريغيتون..." lang="ar" style={cardText.heading} />
      </Card>
    </CulturePage>
  );
}

function SectionHeading({ text }: { text: string }) {
  return (
    <Text role="heading" aria-level={2} style={styles.section}>
      {text}
    </Text>
  );
}

function StyleLine({ estilo, descripcion }: { estilo: string; descripcion: string }) {
  return (
    <Text style={cardText.text}>
      <Text style={styles.bold}>{estilo}</Text>
      {` ${descripcion}`}
    </Text>
  );
}

const styles = StyleSheet.create({
  section: { ...TEXT.heading, marginTop: 2 * STEP, fontWeight: "700", color: INK },
  bold: { fontWeight: "700" },
  piece: { paddingLeft: 3 * STEP, fontStyle: "italic" },
});
