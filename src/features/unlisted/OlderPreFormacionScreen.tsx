import { useRouter, type Href } from "expo-router";
import Box from "icons/box";
import BrickWall from "icons/brick-wall";
import ChevronRight from "icons/chevron-right";
import Droplet from "icons/droplet";
import FileText from "icons/file-text";
import Grid from "icons/grid-3x3";
import Hammer from "icons/hammer";
import Info from "icons/info";
import Laptop from "icons/laptop";
import Leaf from "icons/leaf";
import ShoppingCart from "icons/shopping-cart";
import Sparkles from "icons/sparkles";
import Users from "icons/users";
import Utensils from "icons/utensils";
import Zap from "icons/zap";
import { StyleSheet, Text, View } from "react-native";

import { VOCATIONAL_COURSES } from "@/content/work/catalogue";
import { BackArrow } from "@/ui/BackArrow";
import { gradient } from "@/ui/gradient";
import { Icon, type IconDrawing } from "@/ui/Icon";
import { Page } from "@/ui/Page";
import { Press } from "@/ui/Press";
import { RADIUS, STEP, TARGET, TEXT } from "@/ui/scale";
import { SupportText } from "@/ui/SupportText";

/** The first fifteen courses of the catalogue, in its order. */
const STRIPS: [color: string, icon: IconDrawing][] = [
  ["#9C27B0", Users],
  ["#E91E63", Utensils],
  ["#4CAF50", Leaf],
  ["#2196F3", Droplet],
  ["#FF9800", Zap],
  ["#E91E63", Utensils],
  ["#4CAF50", Sparkles],
  ["#795548", Hammer],
  ["#607D8B", BrickWall],
  ["#2B579A", FileText],
  ["#217346", Grid],
  ["#9C27B0", ShoppingCart],
  ["#00BCD4", Laptop],
  ["#FF5722", Box],
  ["#8BC34A", Leaf],
];

/** An earlier look of the courses' hub, kept at its address. */
export function PreFormacionScreen() {
  const router = useRouter();
  return (
    <View style={styles.ground}>
      <Page
        background="transparent"
        contentStyle={styles.page}
        header={
          <View style={styles.band}>
            <BackArrow color="#fff" onPress={() => router.replace("/")} />
            <Text role="heading" aria-level={1} style={styles.title}>
              Formación Profesional
            </Text>
          </View>
        }
      >
        <Text role="heading" aria-level={2} style={styles.heading}>
          Selecciona un curso para comenzar
        </Text>
        <View style={styles.grid}>
          {STRIPS.map(([backgroundColor, icon], index) => {
            const { key, label, screen } = VOCATIONAL_COURSES[index];
            return (
              <Press
                key={key}
                role="link"
                aria-label={`${label.es}, ${label.ar}`}
                onPress={() => router.push(screen as Href)}
                style={[styles.strip, { backgroundColor }]}
              >
                <Icon of={icon} color="#fff" size={22} />
                <View style={styles.labels}>
                  <Text style={styles.label}>{label.es}</Text>
                  <SupportText lang="ar" text={label.ar} style={styles.support} />
                </View>
                <Icon of={ChevronRight} color="#fff" size={16} />
              </Press>
            );
          })}
        </View>
        <View style={styles.info}>
          <Icon of={Info} color="#2E7D32" />
          <Text style={styles.infoText}>
            Estos cursos están diseñados para ayudarte a prepararte para el mercado laboral español. Cada curso incluye
            vocabulario específico y conocimientos prácticos.
          </Text>
        </View>
      </Page>
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: "#2E7D32", ...gradient(["#4CAF50", "#2E7D32"], "to bottom right") },
  band: { flexDirection: "row", alignItems: "center", paddingLeft: STEP, paddingRight: TARGET + STEP },
  title: { ...TEXT.heading, flex: 1, fontWeight: "700", textAlign: "center", color: "#fff" },
  page: { gap: 4 * STEP },
  heading: { ...TEXT.large, textAlign: "center", color: "#fff" },
  grid: { flexDirection: "row", flexWrap: "wrap", justifyContent: "space-between", rowGap: 3 * STEP },
  strip: {
    width: "48.5%",
    minHeight: 72,
    flexDirection: "row",
    alignItems: "center",
    gap: STEP,
    padding: 2 * STEP,
    borderRadius: RADIUS.medium,
  },
  labels: { flex: 1 },
  label: { ...TEXT.small, fontWeight: "700", color: "#fff" },
  support: { fontSize: TEXT.small.fontSize, color: "#fff" },
  info: {
    flexDirection: "row",
    alignItems: "center",
    gap: 3 * STEP,
    padding: 4 * STEP,
    borderRadius: RADIUS.medium,
    backgroundColor: "#fff",
  },
  infoText: { ...TEXT.small, flex: 1, color: "#333" },
});
