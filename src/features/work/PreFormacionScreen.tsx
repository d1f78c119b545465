import { useRouter, type Href } from "expo-router";
import ArrowRight from "icons/arrow-right";
import Bell from "icons/bell";
import Briefcase from "icons/briefcase";
import Construction from "icons/construction";
import Gift from "icons/gift";
import Heart from "icons/heart";
import Medal from "icons/medal";
import Star from "icons/star";
import Users from "icons/users";
import Wine from "icons/wine";
import type { ReactNode } from "react";
import { StyleSheet, Text, View } from "react-native";

import { VOCATIONAL_COURSES, type VocationalCourseEntry } from "@/content/work/catalogue";
import { BackArrow } from "@/ui/BackArrow";
import { GOLD, GREY, INK } from "@/ui/colors";
import { Icon, type IconDrawing } from "@/ui/Icon";
import { Page } from "@/ui/Page";
import { ObjectPicture } from "@/ui/pictures/ObjectPicture";
import { Press } from "@/ui/Press";
import { RADIUS, STEP, TARGET, TEXT } from "@/ui/scale";
import { SupportText } from "@/ui/SupportText";
import { useGoBack } from "@/ui/useGoBack";

type RecommendedTrack = { title: string; items: string[]; icon: IconDrawing };

const RECOMMENDED_TRACKS: RecommendedTrack[] = [
  {
    title: "Ruta Cuidados y Salud",
    items: ["Cuidado de Personas Mayores", "Cuidado de Niños", "Auxiliar de Enfermería"],
    icon: Heart,
  },
  {
    title: "Ruta Hostelería y Turismo",
    items: ["Ayudante de Cocina", "Recepcionista Hotelera", "Camarero"],
    icon: Wine,
  },
  {
    title: "Ruta Construcción y Oficios",
    items: ["Albañilería", "Electricidad", "Soldadura"],
    icon: Construction,
  },
];

type VocationalBenefit = { icon: IconDrawing; text: string };

const VOCATIONAL_BENEFITS: VocationalBenefit[] = [
  { icon: Medal, text: "Microcertificados descargables por cada curso aprobado." },
  { icon: Briefcase, text: "Recursos para entrevistas y vocabulario laboral especializado." },
  { icon: Users, text: "Sesiones en vivo con mentores y profesionales invitados." },
  { icon: Bell, text: "Alertas de ofertas de empleo relacionadas con tus cursos." },
];

export function PreFormacionScreen() {
  return (
    <Page header={<Header />} contentStyle={styles.page}>
      <View>
        <Text role="heading" aria-level={2} style={styles.heading}>
          Cursos disponibles
        </Text>
        <SupportText lang="ar" align="left" text="الدورات المتاحة" style={styles.support} />
      </View>
      <View style={styles.grid}>
        {VOCATIONAL_COURSES.map((course) => (
          <CourseCard key={course.key} course={course} />
        ))}
      </View>
      <Panel icon={Star} title="Itinerarios recomendados">
        {RECOMMENDED_TRACKS.map(({ title, items, icon }) => (
          <View key={title} style={styles.row}>
            <View style={styles.disc}>
              <Icon of={icon} color={GOLD} size={20} />
            </View>
            <View style={styles.rowText}>
              <Text style={styles.track}>{title}</Text>
              <Text style={styles.items}>{items.join(" · ")}</Text>
            </View>
          </View>
        ))}
      </Panel>
      <Panel icon={Gift} title="¿Por qué vale la pena?">
        {VOCATIONAL_BENEFITS.map(({ icon, text }) => (
          <View key={text} style={styles.row}>
            <Icon of={icon} color={INK} />
            <Text style={[styles.rowText, styles.benefit]}>{text}</Text>
          </View>
        ))}
      </Panel>
    </Page>
  );
}

function Header() {
  const goBack = useGoBack();
  return (
    <View style={styles.band}>
      <BackArrow color={GOLD} onPress={goBack} />
      <View style={styles.titles}>
        <Text role="heading" aria-level={1} style={styles.title}>
          Pre-formación para el empleo
        </Text>
        <SupportText lang="ar" align="center" text="التدريب المهني للعمل" style={styles.titleSupport} />
      </View>
    </View>
  );
}

function CourseCard({ course: { label, screen, picture } }: { course: VocationalCourseEntry }) {
  const router = useRouter();
  return (
    <Press
      role="link"
      aria-label={`${label.es}, ${label.ar}`}
      onPress={() => router.push(screen as Href)}
      style={styles.card}
    >
      <View style={styles.badge}>
        <ObjectPicture of={picture} size={44} />
      </View>
      <Text style={styles.label}>{label.es}</Text>
      <SupportText lang="ar" align="center" text={label.ar} style={styles.labelSupport} />
      <View style={styles.arrow}>
        <Icon of={ArrowRight} color={GOLD} size={16} />
      </View>
    </Press>
  );
}

const Panel = ({ icon, title, children }: { icon: IconDrawing; title: string; children: ReactNode }) => (
  <View style={styles.panel}>
    <View style={styles.row}>
      <Icon of={icon} color={INK} />
      <Text role="heading" aria-level={2} style={[styles.heading, styles.rowText]}>
        {title}
      </Text>
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  band: {
    flexDirection: "row",
    alignItems: "center",
    // As much at the right as the arrow takes at the left, so that the title stands in the middle.
    paddingRight: TARGET + STEP,
    paddingLeft: STEP,
    paddingVertical: 3 * STEP,
    backgroundColor: "#000",
  },
  titles: { flex: 1 },
  title: { ...TEXT.large, fontWeight: "700", textAlign: "center", color: GOLD },
  titleSupport: { ...TEXT.body, color: GOLD },
  page: { gap: 5 * STEP },
  heading: { ...TEXT.heading, fontWeight: "700", color: INK },
  support: { ...TEXT.body, color: GREY },
  grid: { flexDirection: "row", flexWrap: "wrap", justifyContent: "space-between", rowGap: 3 * STEP },
  card: {
    width: "48.5%",
    alignItems: "center",
    paddingTop: 4 * STEP,
    paddingBottom: 7 * STEP,
    paddingHorizontal: 2 * STEP,
    borderWidth: 1,
    borderColor: GOLD,
    borderRadius: RADIUS.medium,
    backgroundColor: "#000",
  },
  badge: {
    width: 68,
    height: 68,
    alignItems: "center",
    justifyContent: "center",
    marginBottom: 2 * STEP,
    borderRadius: 34,
    backgroundColor: "#2b2b2b",
  },
  label: { ...TEXT.body, fontWeight: "700", textAlign: "center", color: GOLD },
  labelSupport: { ...TEXT.small, color: GOLD },
  arrow: { position: "absolute", right: 10, bottom: 8 },
  panel: { gap: 4 * STEP, padding: 4 * STEP, borderRadius: RADIUS.medium, backgroundColor: "#f6f4ea" },
  row: { flexDirection: "row", alignItems: "center", gap: 3 * STEP },
  rowText: { flex: 1 },
  disc: {
    width: 40,
    height: 40,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 20,
    backgroundColor: "#000",
  },
  track: { ...TEXT.body, fontWeight: "700", color: INK },
  items: { ...TEXT.small, color: GREY },
  benefit: { ...TEXT.body, color: INK },
});
