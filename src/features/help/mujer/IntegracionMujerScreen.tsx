import { useFocusEffect } from "expo-router";
import Banknote from "icons/banknote";
import ExternalLink from "icons/external-link";
import FileText from "icons/file-text";
import Heart from "icons/heart";
import Hourglass from "icons/hourglass";
import Languages from "icons/languages";
import Laptop from "icons/laptop";
import List from "icons/list";
import Newspaper from "icons/newspaper";
import Phone from "icons/phone";
import RefreshCw from "icons/refresh-cw";
import Star from "icons/star";
import TriangleAlert from "icons/triangle-exclamation-point";
import Users from "icons/users";
import Utensils from "icons/utensils";
import Venus from "icons/venus";
import { useCallback, useState, type ComponentType } from "react";
import { ActivityIndicator, RefreshControl, StyleSheet, Text, View } from "react-native";

import { EMERGENCY_NUMBERS } from "@/content/help/mujer/emergencyNumbers";
import { isWebAddress, openExternal } from "@/device/links";
import { LATE_NEWS, loadNews } from "@/engines/feeds/lastNews";
import { fetchRevistaArticles, type FeedArticle } from "@/engines/feeds/magazineArticles";
import { publicationTime } from "@/engines/feeds/readFeed";
import { ActionButton } from "@/ui/ActionButton";
import { BackArrow } from "@/ui/BackArrow";
import { BilingualText } from "@/ui/BilingualText";
import { GOLD, GREEN, GREY, INK, PALE_GREEN, RED } from "@/ui/colors";
import { ExpandableSection } from "@/ui/ExpandableSection";
import { Icon, type IconDrawing } from "@/ui/Icon";
import { Page } from "@/ui/Page";
import { Press } from "@/ui/Press";
import { RADIUS, STEP, TEXT } from "@/ui/scale";
import { SupportText } from "@/ui/SupportText";
import { useGoBack } from "@/ui/useGoBack";
import { useLoaded } from "@/ui/useLoaded";

import {
  Activities,
  Aids,
  DigitalAdministration,
  Guides,
  Organizations,
  Recipes,
  Resources,
  Rights,
  Stories,
  Vocabulary,
} from "./sections";

const MOST_ARTICLES = 15;

type Section = {
  title: string;
  titleAr: string;
  icon: IconDrawing;
  defaultExpanded?: boolean;
  Content: ComponentType;
};

const SECTIONS: readonly Section[] = [
  {
    title: "Derechos de la Mujer en España",
    titleAr: "حقوق المرأة في إسبانيا",
    icon: FileText,
    defaultExpanded: true,
    Content: Rights,
  },
  { title: "Actividades y Comunidad", titleAr: "الأنشطة والمجتمع", icon: Users, Content: Activities },
  { title: "Recursos y Ayudas", titleAr: "الموارد والمساعدات", icon: Heart, Content: Resources },
  { title: "Guías Prácticas Paso a Paso", titleAr: "أدلة عملية خطوة بخطوة", icon: List, Content: Guides },
  { title: "Ayudas Económicas Disponibles", titleAr: "المساعدات المالية المتاحة", icon: Banknote, Content: Aids },
  { title: "Vocabulario Útil de Emergencia", titleAr: "مفردات مفيدة للطوارئ", icon: Languages, Content: Vocabulary },
  { title: "Historias de Éxito", titleAr: "قصص نجاح", icon: Star, Content: Stories },
  { title: "Cocina y Recetas Españolas", titleAr: "المطبخ والوصفات الإسبانية", icon: Utensils, Content: Recipes },
  {
    title: "Digitalízate - Aprende a Usar la Tecnología",
    titleAr: "ادخلي العالم الرقمي - تعلمي استخدام التكنولوجيا",
    icon: Laptop,
    Content: DigitalAdministration,
  },
  { title: "Organizaciones de Apoyo", titleAr: "منظمات الدعم", icon: Users, Content: Organizations },
];

export function IntegracionMujerScreen() {
  const goBack = useGoBack();
  const { articles, late, loading, refreshing, onRefresh } = useArticles();
  return (
    <Page
      background={PALE_GREEN}
      contentStyle={styles.page}
      scroll={{
        showsVerticalScrollIndicator: false,
        refreshControl: <RefreshControl refreshing={refreshing} onRefresh={onRefresh} />,
      }}
    >
      <BackArrow labelled onPress={goBack} />
      <View style={styles.heading}>
        <Icon of={Venus} color={GOLD} size={44} />
        <Text role="heading" aria-level={1} style={styles.title}>
          Integración de la Mujer
        </Text>
        <SupportText text="اندماج المرأة" lang="ar" align="center" style={styles.titleAr} />
        <Text style={styles.subtitle}>Recursos, derechos y apoyo</Text>
        <SupportText text="الموارد والحقوق والدعم" lang="ar" align="center" style={styles.subtitle} />
      </View>
      <EmergencyNumbers />
      {SECTIONS.map(({ Content, ...section }) => (
        <ExpandableSection key={section.title} {...section}>
          <Content />
        </ExpandableSection>
      ))}
      <ExpandableSection
        title="Revista Digital - Noticias y Artículos"
        titleAr="مجلة رقمية - أخبار ومقالات"
        icon={Newspaper}
        defaultExpanded
      >
        <BilingualText
          text={{
            es: "Artículos y noticias actualizadas sobre mujeres, inmigración y derechos.",
            ar: "مقالات وأخبار محدثة حول النساء والهجرة والحقوق.",
          }}
          style={styles.text}
        />
        <ActionButton
          text={refreshing ? "Actualizando..." : "Actualizar"}
          icon={refreshing ? Hourglass : RefreshCw}
          look="outline"
          disabled={refreshing}
          onPress={onRefresh}
        />
        {loading && !refreshing ? (
          <View role="status" style={styles.centred}>
            <ActivityIndicator size="large" color={GREEN} />
            <Text style={styles.small}>Cargando artículos...</Text>
          </View>
        ) : null}
        {!loading && !articles.length ? (
          <View style={styles.centred}>
            <Icon of={Newspaper} color={GREY} size={40} />
            <Text style={[styles.text, styles.middle]}>No hay artículos disponibles en este momento</Text>
            <SupportText text="لا توجد مقالات متاحة في الوقت الحالي" lang="ar" align="center" />
          </View>
        ) : null}
        {late && articles.length ? <BilingualText text={LATE_NEWS} style={styles.text} /> : null}
        {articles.map((article, index) => (
          <ArticleCard key={`${index}${article.link}`} article={article} />
        ))}
      </ExpandableSection>
      <View style={styles.centred}>
        <Icon of={Heart} color={RED} size={32} />
        <Text style={[styles.closing, styles.middle]}>
          No estás sola. Hay recursos y personas dispuestas a ayudarte.
        </Text>
        <SupportText
          text="أنتِ لستِ وحدك. هناك موارد وأشخاص مستعدون لمساعدتك."
          lang="ar"
          align="center"
          style={styles.closing}
        />
      </View>
    </Page>
  );
}

/** Loaded at every visit; what came before stays in view meanwhile. */
function useArticles() {
  const { data, isFetching, refetch } = useLoaded(["womensArticles"], () =>
    loadNews("womens_articles", () => fetchRevistaArticles(MOST_ARTICLES)),
  );
  const [refreshing, setRefreshing] = useState(false);
  useFocusEffect(useCallback(() => void refetch(), [refetch]));

  const onRefresh = async () => {
    setRefreshing(true);
    await refetch();
    setRefreshing(false);
  };
  return { articles: data?.items ?? [], late: data?.late, loading: isFetching, refreshing, onRefresh };
}

function EmergencyNumbers() {
  return (
    <View style={styles.emergency}>
      <View style={styles.row}>
        <Icon of={TriangleAlert} color={RED} size={28} />
        <Text role="heading" aria-level={2} style={styles.emergencyTitle}>
          Teléfonos de Emergencia
        </Text>
      </View>
      <SupportText text="هواتف الطوارئ" lang="ar" style={styles.emergencyTitle} />
      {EMERGENCY_NUMBERS.map(({ name, nameAr, desc, descAr, icon, opens }) => (
        <Press key={name} role="link" onPress={() => void openExternal(opens)} style={styles.number}>
          <View style={styles.circle}>
            <Icon of={icon} color="#fff" />
          </View>
          <View style={styles.grow}>
            <BilingualText text={{ es: name, ar: nameAr }} style={styles.strong} />
            <BilingualText text={{ es: desc, ar: descAr }} style={styles.small} />
          </View>
          <Icon of={opens.startsWith("tel:") ? Phone : ExternalLink} color={RED} />
        </Press>
      ))}
    </View>
  );
}

/** As "22 sept 2026"; an unreadable date stays away. */
function dateOf({ publishedAt }: FeedArticle): string {
  const time = publicationTime(publishedAt);
  return time ? new Date(time).toLocaleDateString("es-ES", { day: "numeric", month: "short", year: "numeric" }) : "";
}

function ArticleCard({ article }: { article: FeedArticle }) {
  // A feed may not dial or write mail.
  const open = () => void (isWebAddress(article.link) && openExternal(article.link));
  return (
    <Press role="link" onPress={open} style={styles.article}>
      <View style={[styles.row, styles.apart]}>
        <View style={styles.chip}>
          <Text style={styles.chipText}>{article.categoria}</Text>
          <SupportText text={article.categoriaAr} lang="ar" align="center" style={styles.chipText} />
        </View>
        <Icon of={ExternalLink} color={GREEN} size={20} />
      </View>
      <Text style={styles.strong}>{article.title}</Text>
      <Text style={styles.text}>{article.summary}</Text>
      <View style={[styles.row, styles.apart]}>
        <Text style={[styles.small, styles.shrink]}>{article.source}</Text>
        <Text style={styles.small}>{dateOf(article)}</Text>
      </View>
    </Press>
  );
}

const styles = StyleSheet.create({
  page: { gap: 3 * STEP, paddingTop: 0 },
  heading: {
    alignItems: "center",
    gap: STEP,
    padding: 5 * STEP,
    borderWidth: 2,
    borderColor: GOLD,
    borderRadius: RADIUS.large,
    backgroundColor: "#000",
  },
  title: { ...TEXT.display, fontWeight: "800", color: GOLD, textAlign: "center" },
  titleAr: { ...TEXT.title, fontWeight: "700", color: GOLD },
  subtitle: { ...TEXT.body, color: GOLD },
  emergency: { gap: 3 * STEP, padding: 4 * STEP, borderRadius: RADIUS.large, backgroundColor: "#fdecea" },
  emergencyTitle: { ...TEXT.heading, flexShrink: 1, fontWeight: "800", color: RED },
  number: {
    flexDirection: "row",
    alignItems: "center",
    gap: 3 * STEP,
    padding: 3 * STEP,
    borderRadius: RADIUS.medium,
    backgroundColor: "#fff",
  },
  circle: {
    width: 48,
    height: 48,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 24,
    backgroundColor: RED,
  },
  row: { flexDirection: "row", alignItems: "center", gap: 3 * STEP },
  apart: { justifyContent: "space-between" },
  grow: { flex: 1, minWidth: 0, gap: STEP / 2 },
  shrink: { flexShrink: 1 },
  strong: { ...TEXT.large, fontWeight: "700", color: INK },
  text: { ...TEXT.body, color: INK },
  small: { ...TEXT.small, color: GREY },
  middle: { textAlign: "center" },
  centred: { alignItems: "center", gap: 2 * STEP, padding: 4 * STEP },
  closing: { ...TEXT.large, fontWeight: "700", color: INK },
  article: { gap: 2 * STEP, padding: 4 * STEP, borderRadius: RADIUS.medium, backgroundColor: PALE_GREEN },
  chip: { paddingHorizontal: 3 * STEP, paddingVertical: STEP, borderRadius: RADIUS.small, backgroundColor: GREEN },
  chipText: { ...TEXT.small, fontWeight: "700", color: "#fff" },
});
