import BookIcon from "icons/book";
import BookOpen from "icons/book-open";
import CircleX from "icons/circle-x";
import Clock from "icons/clock";
import Download from "icons/download";
import FileText from "icons/file-text";
import Heart from "icons/heart";
import Languages from "icons/languages";
import LibraryIcon from "icons/library";
import School from "icons/school";
import Search from "icons/search";
import Users from "icons/users";
import { useState } from "react";
import { FlatList, StyleSheet, Text, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";

import { LIBRARY_BOOKS, LIBRARY_CATEGORIES, type LibraryBook, type LibraryCategory } from "@/content/culture/library";
import { showAlert } from "@/device/alerts";
import { openExternal } from "@/device/links";
import { ActionButton } from "@/ui/ActionButton";
import { BackArrow } from "@/ui/BackArrow";
import { ChipRow } from "@/ui/ChipRow";
import { GREEN, GREY, INK, LINE, PALE_GREEN } from "@/ui/colors";
import { Icon, type IconDrawing } from "@/ui/Icon";
import { IconField } from "@/ui/IconField";
import { Press } from "@/ui/Press";
import { RenewOnLeave } from "@/ui/RenewOnLeave";
import { RADIUS, STEP, TARGET, TEXT } from "@/ui/scale";
import { SupportText } from "@/ui/SupportText";
import { useGoBack } from "@/ui/useGoBack";
import { useRoom } from "@/ui/useRoom";

import { filterBooks } from "./filterBooks";

const CATEGORY_ICONS: Record<LibraryCategory["id"], IconDrawing> = {
  todos: LibraryIcon,
  historia: Clock,
  espanol: School,
  literatura: BookIcon,
  inmigracion: Users,
  cultura: Heart,
};

const CHOICES = LIBRARY_CATEGORIES.map(({ id, nombre }) => ({ value: id, text: nombre, icon: CATEGORY_ICONS[id] }));

export function BibliotecaDigitalScreen() {
  return (
    <RenewOnLeave>
      <Library />
    </RenewOnLeave>
  );
}

function Library() {
  const goBack = useGoBack();
  const insets = useSafeAreaInsets();
  const isLow = useRoom() === "low";
  const [categoria, setCategoria] = useState<LibraryCategory["id"]>("todos");
  const [busqueda, setBusqueda] = useState("");
  const [soloGratis, setSoloGratis] = useState(false);
  const books = filterBooks(LIBRARY_BOOKS, { categoria, busqueda, soloGratis });

  const title = (
    <Text role="heading" aria-level={1} style={styles.title}>
      Biblioteca Digital
    </Text>
  );
  return (
    <View style={[styles.page, { paddingTop: insets.top }]}>
      <View style={styles.controls}>
        <View style={styles.top}>
          <BackArrow labelled={!isLow} onPress={goBack} />
          {isLow ? title : null}
        </View>
        {isLow ? null : (
          <View style={styles.header}>
            <Icon of={LibraryIcon} size={32} color={GREEN} />
            <View style={styles.headerTexts}>
              {title}
              <SupportText text="مكتبة رقمية" lang="ar" align="left" style={styles.titleAr} />
              <Text style={styles.note}>Descubre libros y recursos para aprender español e integrarte en España</Text>
            </View>
          </View>
        )}
        <View style={styles.search}>
          <View style={styles.field}>
            <IconField
              icon={Search}
              placeholder="Buscar libros, autores o temas..."
              value={busqueda}
              onChangeText={setBusqueda}
              autoCorrect={false}
              autoCapitalize="none"
            />
          </View>
          {busqueda ? (
            <Press aria-label="Borrar la búsqueda" onPress={() => setBusqueda("")} style={styles.cross}>
              <Icon of={CircleX} size={22} color={GREY} />
            </Press>
          ) : null}
        </View>
        <ChipRow label="Categorías" choices={CHOICES} chosen={categoria} onChoose={setCategoria} />
        <View style={styles.filterRow}>
          <Press
            role="switch"
            aria-checked={soloGratis}
            onPress={() => setSoloGratis(!soloGratis)}
            style={[styles.chip, soloGratis && styles.chipOn]}
          >
            <Icon of={Download} size={18} color={soloGratis ? "#fff" : INK} />
            <Text style={[styles.chipText, soloGratis && styles.chipTextOn]}>Solo gratis</Text>
          </Press>
          <Text aria-live="polite" style={styles.count}>
            {`${books.length} ${books.length === 1 ? "libro encontrado" : "libros encontrados"}`}
          </Text>
        </View>
      </View>
      {books.length ? (
        <FlatList
          // Each category begins at its top.
          key={categoria}
          data={books}
          keyExtractor={({ id }) => String(id)}
          renderItem={renderLibro}
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          keyboardDismissMode="on-drag"
          contentContainerStyle={[styles.list, { paddingBottom: insets.bottom + 8 * STEP }]}
        />
      ) : (
        <View style={styles.empty}>
          <Icon of={BookIcon} size={64} color="#a9b1ac" />
          <Text style={styles.emptyTitle}>No se encontraron libros</Text>
          <Text style={styles.emptyText}>Prueba cambiando los filtros de búsqueda</Text>
        </View>
      )}
    </View>
  );
}

function read(link: string) {
  // First the page: a browser opens it only while it answers the tap.
  void openExternal(link);
  showAlert("", `Abriendo: ${link}`);
}

export function renderLibro({ item }: { item: LibraryBook }) {
  const { titulo, autor, gratis, link, descripcion, paginas, idioma, nivel, precio } = item;
  return (
    <Press role="none" style={styles.book}>
      <View style={styles.bookHeader}>
        <View style={styles.bookTitles}>
          <Text role="heading" aria-level={2} style={styles.bookTitle}>
            {titulo}
          </Text>
          <Text style={styles.author}>{`por ${autor}`}</Text>
        </View>
        <View style={styles.badges}>
          {gratis ? <Badge text="Gratis" icon={Download} /> : <Badge text={precio || "Pago"} />}
          {nivel ? <Badge text={nivel} /> : null}
        </View>
      </View>
      {descripcion ? <Text style={styles.description}>{descripcion}</Text> : null}
      <View style={styles.details}>
        {paginas ? <Detail text={`${paginas} páginas`} icon={FileText} /> : null}
        {idioma ? <Detail text={idioma} icon={Languages} /> : null}
      </View>
      {gratis && link ? <ActionButton text="Leer Online" icon={BookOpen} onPress={() => read(link)} /> : null}
    </Press>
  );
}

function Badge({ text, icon }: { text: string; icon?: IconDrawing }) {
  return (
    <View style={styles.badge}>
      {icon ? <Icon of={icon} size={14} color={GREEN} /> : null}
      <Text style={styles.badgeText}>{text}</Text>
    </View>
  );
}

function Detail({ text, icon }: { text: string; icon: IconDrawing }) {
  return (
    <View style={styles.detail}>
      <Icon of={icon} size={16} color={GREY} />
      <Text style={styles.detailText}>{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: PALE_GREEN },
  controls: { width: "100%", maxWidth: 720, alignSelf: "center", gap: 2 * STEP, paddingHorizontal: 4 * STEP },
  top: { flexDirection: "row", alignItems: "center" },
  header: {
    flexDirection: "row",
    alignItems: "center",
    gap: 3 * STEP,
    padding: 3 * STEP,
    borderRadius: RADIUS.large,
    backgroundColor: "#fff",
  },
  headerTexts: { flex: 1 },
  title: { ...TEXT.heading, fontWeight: "700", color: INK },
  titleAr: { ...TEXT.body, fontWeight: "700", color: GREEN },
  note: { ...TEXT.small, color: GREY },
  search: { flexDirection: "row", alignItems: "center" },
  field: { flex: 1 },
  cross: { width: TARGET, height: TARGET, alignItems: "center", justifyContent: "center" },
  filterRow: { flexDirection: "row", alignItems: "center", justifyContent: "space-between", gap: 3 * STEP },
  chip: {
    minHeight: TARGET,
    flexDirection: "row",
    alignItems: "center",
    gap: 2 * STEP,
    paddingHorizontal: 4 * STEP,
    borderWidth: 1,
    borderColor: LINE,
    borderRadius: RADIUS.large,
    backgroundColor: "#fff",
  },
  chipOn: { borderColor: GREEN, backgroundColor: GREEN },
  chipText: { ...TEXT.body, fontWeight: "700", color: INK },
  chipTextOn: { color: "#fff" },
  count: { ...TEXT.small, flexShrink: 1, color: GREY, textAlign: "right" },
  list: { width: "100%", maxWidth: 720, alignSelf: "center", gap: 3 * STEP, padding: 4 * STEP, paddingTop: 3 * STEP },
  book: { gap: 3 * STEP, padding: 4 * STEP, borderRadius: RADIUS.large, backgroundColor: "#fff" },
  bookHeader: { flexDirection: "row", gap: 2 * STEP },
  bookTitles: { flex: 1 },
  bookTitle: { ...TEXT.large, fontWeight: "700", color: INK },
  author: { ...TEXT.body, fontStyle: "italic", color: GREY },
  badges: { maxWidth: "45%", alignItems: "flex-end", gap: STEP },
  badge: {
    flexDirection: "row",
    alignItems: "center",
    gap: STEP,
    paddingHorizontal: 2 * STEP,
    paddingVertical: STEP,
    borderRadius: RADIUS.small,
    backgroundColor: PALE_GREEN,
  },
  badgeText: { ...TEXT.small, flexShrink: 1, fontWeight: "700", color: GREEN },
  description: { ...TEXT.body, color: INK },
  details: { flexDirection: "row", flexWrap: "wrap", columnGap: 4 * STEP, rowGap: STEP },
  detail: { flexDirection: "row", alignItems: "center", gap: STEP },
  detailText: { ...TEXT.small, color: GREY },
  empty: { flex: 1, alignItems: "center", justifyContent: "center", gap: 2 * STEP, padding: 8 * STEP },
  emptyTitle: { ...TEXT.heading, fontWeight: "700", color: GREY, textAlign: "center" },
  emptyText: { ...TEXT.body, color: GREY, textAlign: "center" },
});
