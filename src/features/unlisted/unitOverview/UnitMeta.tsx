import AsyncStorage from "@react-native-async-storage/async-storage";
import BookOpen from "icons/book-open";
import Globe from "icons/globe";
import MessageCircleMore from "icons/message-circle-more";
import Palette from "icons/palette";
import Users from "icons/users";
import { StyleSheet, Text, View } from "react-native";

import { COURSE_UNITS_TABLE } from "@/content/unlisted/courseUnits";
import { showAlert } from "@/device/alerts";
import { ActionButton } from "@/ui/ActionButton";
import { BLUE, GREEN, INK, LINE } from "@/ui/colors";
import { Icon } from "@/ui/Icon";
import { Page } from "@/ui/Page";
import { SupportText } from "@/ui/SupportText";

type Props = {
  nivel?: string;
  unidad?: number;
  /** The device key that holds the highest unit marked as done. */
  storageKey?: string;
};

/** The first topic with a word that occurs in the text. */
const TOPICS = [
  {
    icon: MessageCircleMore,
    color: BLUE,
    words: ["hola", "adiós", "buenos días", "buenas tardes", "buenas noches", "gracias", "por favor"],
  },
  {
    icon: Globe,
    color: "#2e7d32",
    words: [
      ...["país", "españa", "marruecos", "méxico", "francia", "alemania", "italia", "portugal", "inglaterra"],
      ...["estados unidos", "nací", "nacionalidad"],
    ],
  },
  {
    icon: Users,
    color: "#6a1b9a",
    words: ["padre", "madre", "herman", "abuelo", "familia", "amigo", "hijo", "hija", "primo", "prima"],
  },
  { icon: Palette, color: "#f57f17", words: ["color", "rojo", "verde", "azul", "amarillo", "negro", "blanco"] },
];
const OTHER_TOPIC = { icon: BookOpen, color: "#455a64" };

function topicOf(text: string) {
  const lowerCase = text.toLowerCase();
  return TOPICS.find(({ words }) => words.some((word) => lowerCase.includes(word))) ?? OTHER_TOPIC;
}

/** A single group of words is shown word by word. */
function rowsOf(groups: string[] = []) {
  const [only] = groups;
  if (groups.length !== 1 || !/[,،]/.test(only)) return groups;
  return only
    .split(/[,،]/)
    .map((word) => word.trim())
    .filter(Boolean);
}

function pairUp(spanish: string[] = [], arabic: string[] = []) {
  return Array.from({ length: Math.max(spanish.length, arabic.length) }, (_, index) => [spanish[index], arabic[index]]);
}

async function markAsDone({ nivel, unidad, storageKey }: Props) {
  if (!nivel || !unidad || !storageKey) throw new Error("No unit given");
  const highest = Number.parseInt((await AsyncStorage.getItem(storageKey)) ?? "", 10) || 0;
  await AsyncStorage.setItem(storageKey, String(Math.max(highest, unidad)));
}

export function UnitMeta({ nivel, unidad, storageKey }: Props) {
  const units = nivel && Object.hasOwn(COURSE_UNITS_TABLE, nivel) ? COURSE_UNITS_TABLE[nivel].unidades : [];
  const unit = units.find((candidate) => candidate.unidad === unidad);

  const marcarCompletada = () =>
    markAsDone({ nivel, unidad, storageKey }).then(
      () => showAlert("", `تم حفظ التقدم: تم إكمال الوحدة ${unidad}.\nProgreso guardado: Unidad ${unidad} completada.`),
      () => showAlert("", "No se pudo guardar el progreso de la unidad."),
    );

  return (
    <Page contentStyle={styles.content}>
      <Text role="heading" style={styles.heading}>
        Gramática / شرح القواعد
      </Text>
      {pairUp(unit?.gramatica, unit?.gramatica_ar).map(([spanish, arabic], index) => (
        <View key={index} style={styles.point}>
          {spanish ? <Text style={styles.text}>• {spanish}</Text> : null}
          {arabic ? <SupportText text={`• ${arabic}`} lang="ar" style={styles.text} /> : null}
        </View>
      ))}

      <Text role="heading" style={styles.heading}>
        Vocabulario / المفردات
      </Text>
      <View style={styles.table}>
        <View style={[styles.row, styles.header]}>
          <Text style={[styles.spanishCell, styles.headerText]}>Español</Text>
          <SupportText text="العربية" lang="ar" style={[styles.arabicCell, styles.headerText]} />
        </View>
        {pairUp(rowsOf(unit?.vocabulario), rowsOf(unit?.vocabulario_ar)).map(([spanish = "", arabic = ""], index) => {
          const { icon, color } = topicOf(spanish);
          return (
            <View key={index} style={[styles.row, index % 2 === 0 && styles.grey]}>
              <View style={[styles.spanishCell, styles.word]}>
                <Icon of={icon} size={20} color={color} />
                <Text style={[styles.text, styles.wordText]}>{spanish}</Text>
              </View>
              <SupportText text={arabic || " "} lang="ar" style={[styles.arabicCell, styles.text]} />
            </View>
          );
        })}
      </View>

      <ActionButton text="✔️ marcar unidad como completada" onPress={marcarCompletada} />
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { gap: 12 },
  heading: { marginTop: 12, fontSize: 20, fontWeight: "700", color: GREEN },
  point: { gap: 4 },
  text: { fontSize: 16, lineHeight: 24, color: INK },
  table: { borderWidth: 1, borderColor: LINE, borderRadius: 12, overflow: "hidden" },
  row: { flexDirection: "row", gap: 12, padding: 12, backgroundColor: "#fff" },
  header: { backgroundColor: "#dfe9e2" },
  grey: { backgroundColor: "#f5f5f5" },
  headerText: { fontSize: 16, fontWeight: "700", color: GREEN },
  spanishCell: { flex: 1 },
  arabicCell: { flex: 1.1 },
  word: { flexDirection: "row", gap: 8 },
  wordText: { flex: 1 },
});
