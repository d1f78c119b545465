import { useRouter, type Href } from "expo-router";
import ChevronRight from "icons/chevron-right";
import Square from "icons/square";
import Volume2 from "icons/volume-2";
import { Image, StyleSheet, Text, View } from "react-native";

import { REGION_FLAGS } from "@/content/culture/flags";
import { FACTS, REGIONS, WELCOME, type Region } from "@/content/culture/hub";
import { useQuietOnLeave } from "@/lesson/useQuietOnLeave";
import { BilingualText } from "@/ui/BilingualText";
import { Card } from "@/ui/Card";
import { GREEN, GREY, INK, LINE, PALE_GREEN } from "@/ui/colors";
import { Icon } from "@/ui/Icon";
import { Page } from "@/ui/Page";
import { ObjectPicture, type ObjectName } from "@/ui/pictures/ObjectPicture";
import { Press } from "@/ui/Press";
import { RADIUS, STEP, TARGET, TEXT } from "@/ui/scale";
import { SupportText } from "@/ui/SupportText";
import { useReadAloud } from "@/ui/useReadAloud";

import { BackButton } from "./BackButton";

const PAGES: { label: string; to: Href; picture: ObjectName }[] = [
  { label: "Autores y Poetas", to: "/AutoresPoetasScreen", picture: "books" },
  { label: "Teatro", to: "/TeatroScreen", picture: "masks" },
  { label: "Museos", to: "/MuseosScreen", picture: "classicalBuilding" },
  { label: "Fiestas", to: "/FiestasScreen", picture: "sparkles" },
  { label: "Personajes", to: "/PersonajesScreen", picture: "peopleHugging" },
  { label: "Música", to: "/MusicaScreen", picture: "guitar" },
];

export function CulturaGeneralScreen() {
  const router = useRouter();
  useQuietOnLeave();
  return (
    <Page background={PALE_GREEN} contentStyle={styles.page}>
      <BackButton text="⟵ Volver a la Pantalla de Inicio" to="/" />
      {PAGES.map(({ label, to, picture }) => (
        <Press key={label} onPress={() => router.push(to)} style={styles.door}>
          <ObjectPicture of={picture} size={32} />
          <Text style={styles.doorText}>{label}</Text>
          <Icon of={ChevronRight} size={20} color={GREEN} />
        </Press>
      ))}
      <Text role="heading" aria-level={1} style={styles.title}>
        Cultura General
      </Text>
      <SupportText text="الثقافة العامة" lang="ar" align="center" style={styles.titleAr} />
      <BilingualText text={WELCOME} style={[styles.text, styles.bold]} />
      {FACTS.map((fact) => (
        <Card key={fact.es} style={styles.wide}>
          <BilingualText text={fact} style={styles.text} arabicStyle={styles.arabic} />
        </Card>
      ))}
      {REGIONS.map((region) => (
        <RegionSection key={region.nombre} {...region} />
      ))}
    </Page>
  );
}

export function RegionSection({ nombre, texto }: Region) {
  return (
    <Card style={styles.wide}>
      <View style={styles.heading}>
        <Flag of={nombre} />
        <Text role="heading" aria-level={2} style={styles.region}>
          {nombre}
        </Text>
        <Flag of={nombre} />
      </View>
      <View style={styles.row}>
        <Text style={[styles.text, styles.rowText]}>{texto.es}</Text>
        <Speaker text={texto.es} language="es-ES" />
      </View>
      <View style={styles.row}>
        <SupportText text={texto} lang="ar" align="center" style={[styles.arabic, styles.rowText]} />
        <Speaker text={texto.ar} language="ar-SA" />
      </View>
    </Card>
  );
}

function Flag({ of: region }: { of: string }) {
  const flag = Object.hasOwn(REGION_FLAGS, region) ? REGION_FLAGS[region] : undefined;
  return flag ? <Image source={flag} resizeMode="contain" style={styles.flag} /> : null;
}

/** A text waits for the one being read; a second tap ends both. */
function Speaker({ text, language }: { text: string; language: "es-ES" | "ar-SA" }) {
  const { speaking, toggle } = useReadAloud(text, { language, queued: true });
  return (
    <Press aria-label={`${speaking ? "Detener" : "Escuchar"}: ${text}`} onPress={toggle} style={styles.speaker}>
      <Icon of={speaking ? Square : Volume2} size={22} color={GREEN} />
    </Press>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: "center", gap: 3 * STEP },
  door: {
    width: 280,
    maxWidth: "100%",
    minHeight: 52,
    flexDirection: "row",
    alignItems: "center",
    gap: 3 * STEP,
    paddingHorizontal: 4 * STEP,
    paddingVertical: 2 * STEP,
    borderRadius: RADIUS.medium,
    backgroundColor: "#fff",
  },
  doorText: { ...TEXT.large, flex: 1, fontWeight: "700", color: INK },
  title: { ...TEXT.display, marginTop: 4 * STEP, fontWeight: "700", color: INK, textAlign: "center" },
  titleAr: { ...TEXT.title, fontWeight: "700", color: GREEN },
  wide: { alignSelf: "stretch" },
  text: { ...TEXT.body, color: INK, textAlign: "center" },
  bold: { fontWeight: "700" },
  arabic: { color: GREY },
  heading: { flexDirection: "row", alignItems: "center", justifyContent: "center", gap: 3 * STEP },
  region: { ...TEXT.heading, flexShrink: 1, fontWeight: "700", color: INK, textAlign: "center" },
  flag: { width: 36, height: 24, borderWidth: 1, borderColor: LINE },
  row: { flexDirection: "row", alignItems: "center", gap: 2 * STEP },
  rowText: { flex: 1 },
  speaker: {
    width: TARGET,
    height: TARGET,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: TARGET / 2,
    backgroundColor: PALE_GREEN,
  },
});
