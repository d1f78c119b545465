import { useRouter } from "expo-router";
import { StyleSheet, View } from "react-native";

import { LineText } from "@/ui/LineText";
import { Ticker } from "@/ui/Ticker";
import { TickerLink } from "@/ui/TickerLine";

type Phrase = { text: string; isArabic?: boolean; target: "escuela" | "preformacion" };

const PROMO_PHRASES: Phrase[] = [
  { text: "🤖 Curso A1 gratis — Profesor robótico automático para practicar español", target: "escuela" },
  { text: "🤖 دورة A1 مجانية — أستاذ روبوتي آلي لممارسة الإسبانية", isArabic: true, target: "escuela" },
  {
    text: "🎓 Oferta A1 — Formación gratuita: alfabeto, unidades, gramática y robot. Vídeo corto cada 2 secciones",
    target: "escuela",
  },
  {
    text: "🎓 عرض A1 — تدريب مجاني: أبجدية، وحدات، قواعد وروبوت. فيديو قصير كل قسمين",
    isArabic: true,
    target: "escuela",
  },
  {
    text: "💼 Pre-formación SEPE — Prepárate para formarte: peluquería, cuidado de mayores, electricista, fontanería, cocina y más",
    target: "preformacion",
  },
  {
    text: "💼 التدريب المهني SEPE — جهّز نفسك للتأهيل: تصفيف شعر، رعاية مسنين، كهربائي، سباكة، مطبخ والمزيد",
    isArabic: true,
    target: "preformacion",
  },
];

export function PromoA1Banner() {
  const router = useRouter();
  return (
    <View style={styles.strip}>
      <Ticker periodMs={16} endless>
        {PROMO_PHRASES.map(({ text, isArabic, target }) => (
          <TickerLink
            key={text}
            onPress={() => router.push(target === "preformacion" ? "/PreFormacionScreen" : "/(tabs)/SchoolScreen")}
          >
            <LineText text={text} numberOfLines={1} style={[styles.phrase, isArabic && styles.arabic]} />
          </TickerLink>
        ))}
      </Ticker>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    minHeight: 34,
    justifyContent: "center",
    overflow: "hidden",
    borderWidth: 1,
    borderColor: "#e3e6e8",
    borderRadius: 10,
    backgroundColor: "#fff",
  },
  phrase: { marginRight: 28, fontSize: 12, lineHeight: 32, fontWeight: "600", color: "#2c3e50" },
  arabic: { color: "#1b5e20" },
});
