import Download from "icons/download";
import FileText from "icons/file-text";
import Library from "icons/library";
import Mic from "icons/mic";
import { ScrollView, StyleSheet, Text, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { DOWNLOADABLE_BOOKS, type DownloadableBook } from "@/content/culture/downloads";
import { openExternal } from "@/device/links";
import { GradientPress } from "@/ui/GradientPress";
import { Icon } from "@/ui/Icon";
import { MainLayout } from "@/ui/MainLayout";
import { RADIUS, STEP, TEXT } from "@/ui/scale";
import { SupportText } from "@/ui/SupportText";

const ICONS = { pdf: FileText, microphone: Mic, books: Library };

function handleDownload(url: string) {
  void openExternal(url);
}

export function LibrosDescargablesScreen() {
  return (
    <MainLayout>
      <LibrosDescargables />
    </MainLayout>
  );
}

export function LibrosDescargables() {
  const insets = useSafeAreaInsets();
  return (
    <ScrollView
      style={styles.page}
      contentContainerStyle={[styles.content, { paddingBottom: insets.bottom + 8 * STEP }]}
    >
      <Text role="heading" aria-level={1} style={styles.heading}>
        Libros Descargables
      </Text>
      <SupportText text="كتب قابلة للتحميل" lang="ar" align="center" style={styles.headingAr} />
      {DOWNLOADABLE_BOOKS.map((book) => (
        <BookCard key={book.titulo} {...book} />
      ))}
    </ScrollView>
  );
}

function BookCard(book: DownloadableBook) {
  return (
    <GradientPress role="link" color={book.color} onPress={() => handleDownload(book.url)} style={styles.card}>
      <Icon of={ICONS[book.icon]} size={40} color="#fff" />
      <View style={styles.texts}>
        <Text style={styles.title}>{book.titulo}</Text>
        <SupportText text={book.tituloAr} lang="ar" style={styles.title} />
        <Text style={styles.text}>{book.nivel}</Text>
        <SupportText text={book.nivelAr} lang="ar" style={styles.text} />
        <Text style={styles.text}>{book.descripcion}</Text>
        <SupportText text={book.descripcionAr} lang="ar" style={styles.text} />
        <View style={styles.download}>
          <Icon of={Download} size={18} color="#fff" />
          <Text style={styles.downloadText}>Descargar</Text>
        </View>
      </View>
    </GradientPress>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: "#1a1a1a" },
  content: { width: "100%", maxWidth: 720, alignSelf: "center", gap: 4 * STEP, padding: 4 * STEP },
  heading: { ...TEXT.title, fontWeight: "700", color: "#fff", textAlign: "center" },
  headingAr: { ...TEXT.heading, marginTop: -2 * STEP, fontWeight: "700", color: "#fff" },
  card: { flexDirection: "row", alignItems: "center", gap: 4 * STEP, padding: 4 * STEP, borderRadius: RADIUS.large },
  texts: { flex: 1, gap: STEP },
  title: { ...TEXT.large, fontWeight: "700", color: "#fff" },
  text: { ...TEXT.body, color: "#fff" },
  download: {
    alignSelf: "flex-start",
    flexDirection: "row",
    alignItems: "center",
    gap: 2 * STEP,
    marginTop: STEP,
    paddingHorizontal: 3 * STEP,
    paddingVertical: STEP,
    borderRadius: RADIUS.small,
    backgroundColor: "rgba(255, 255, 255, 0.2)",
  },
  downloadText: { ...TEXT.small, fontWeight: "700", color: "#fff" },
});
