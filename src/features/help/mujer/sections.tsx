import ChefHat from "icons/chef-hat";
import Clock from "icons/clock";
import ExternalLink from "icons/external-link";
import Globe from "icons/globe";
import List from "icons/list";
import Phone from "icons/phone";
import Users from "icons/users";
import { StyleSheet, Text, View } from "react-native";

import { ADMINISTRATIONS, DIGITAL_IDENTITY, DIGITAL_INTRODUCTION } from "@/content/help/mujer/digital";
import { PRACTICAL_GUIDES, type BilingualLine } from "@/content/help/mujer/guides";
import { DISH_PICTURES, RECETAS, type Recipe } from "@/content/help/mujer/recipes";
import {
  ECONOMIC_AIDS,
  EMERGENCY_VOCABULARY,
  RESOURCE_CATEGORIES,
  SUCCESS_STORIES,
  SUPPORT_ORGANIZATIONS,
} from "@/content/help/mujer/resources";
import { COMMUNITY_ACTIVITIES, WOMEN_RIGHTS, type TopicCard } from "@/content/help/mujer/rights";
import { openExternal } from "@/device/links";
import { ActionButton } from "@/ui/ActionButton";
import { BilingualText } from "@/ui/BilingualText";
import { GOLD, GREEN, GREY, INK, PALE_GREEN } from "@/ui/colors";
import { Icon, type IconDrawing } from "@/ui/Icon";
import { ScenePicture } from "@/ui/pictures/ScenePicture";
import { Press } from "@/ui/Press";
import { RADIUS, STEP, TEXT } from "@/ui/scale";
import { SupportText } from "@/ui/SupportText";

import { BilingualLine as Line, GuideText } from "../GuideText";

/** An empty address opens nothing. */
const handleWeb = (address: string) => void openExternal(address);
const handleCall = (phone: string) => void openExternal(`tel:${phone}`);

export const Rights = () => <Topics of={WOMEN_RIGHTS} />;
export const Activities = () => <Topics of={COMMUNITY_ACTIVITIES} />;

function Topics({ of }: { of: readonly TopicCard[] }) {
  return of.map(({ title, titleAr, content, contentAr, icon }) => (
    <View key={title} style={styles.card}>
      <CardTitle icon={icon} title={title} titleAr={titleAr} />
      <Line text={{ es: content, ar: contentAr }} />
    </View>
  ));
}

function CardTitle({ icon, title, titleAr }: { icon: IconDrawing; title: string; titleAr: string }) {
  return (
    <View style={styles.row}>
      <Icon of={icon} color={GREEN} size={28} />
      <View style={styles.grow}>
        <BilingualText text={{ es: title, ar: titleAr }} style={styles.strong} />
      </View>
    </View>
  );
}

export function Resources() {
  return RESOURCE_CATEGORIES.map(({ category, categoryAr, icon, items }) => (
    <View key={category} style={styles.group}>
      <View style={[styles.row, styles.wrapping]}>
        <Icon of={icon} color={GREEN} />
        <Text role="heading" aria-level={3} style={styles.strong}>
          {category}
        </Text>
        <SupportText text={categoryAr} lang="ar" style={styles.strong} />
      </View>
      {items.map(({ name, nameAr, desc, descAr, web }) => {
        const texts = (
          <View style={styles.grow}>
            <BilingualText text={{ es: name, ar: nameAr }} style={styles.strong} />
            <Line text={{ es: desc, ar: descAr }} />
          </View>
        );
        return web ? (
          <Press key={name} role="link" onPress={() => handleWeb(web)} style={[styles.card, styles.row]}>
            {texts}
            <Icon of={ExternalLink} color={GREEN} />
          </Press>
        ) : (
          <View key={name} style={[styles.card, styles.row]}>
            {texts}
          </View>
        );
      })}
    </View>
  ));
}

export function Guides() {
  return PRACTICAL_GUIDES.map(({ title, titleAr, icon, steps }) => (
    <View key={title} style={styles.card}>
      <CardTitle icon={icon} title={title} titleAr={titleAr} />
      <Steps steps={steps} />
    </View>
  ));
}

const Steps = ({ steps }: { steps: readonly BilingualLine[] }) => (
  <GuideText blocks={[{ points: steps, mark: "numbers" }]} />
);

export function Aids() {
  return ECONOMIC_AIDS.map(({ name, nameAr, desc, descAr, requirements, requirementsAr, web }) => (
    <View key={name} style={styles.card}>
      <BilingualText text={{ es: name, ar: nameAr }} style={styles.strong} />
      <Line text={{ es: desc, ar: descAr }} />
      <View style={styles.box}>
        <Text style={styles.label}>Requisitos:</Text>
        <Line text={{ es: requirements, ar: requirementsAr }} />
      </View>
      {web ? (
        <ActionButton text="Más información" icon={ExternalLink} look="outline" onPress={() => handleWeb(web)} />
      ) : null}
    </View>
  ));
}

export function Vocabulary() {
  return (
    <View style={styles.words}>
      {EMERGENCY_VOCABULARY.map(({ es, ar, pronunciation }) => (
        <View key={es} style={[styles.card, styles.word]}>
          <Text style={[styles.strong, styles.middle]}>{es}</Text>
          <Text style={[styles.small, styles.middle]}>{`[${pronunciation}]`}</Text>
          <SupportText text={ar} lang="ar" align="center" style={styles.wordAr} />
        </View>
      ))}
    </View>
  );
}

export function Stories() {
  return SUCCESS_STORIES.map(({ name, country, countryAr, text, textAr }) => (
    <View key={name} style={styles.card}>
      <View style={styles.row}>
        <View style={styles.initial}>
          <Text style={styles.initialText}>{name[0]}</Text>
        </View>
        <View style={styles.grow}>
          <Text style={styles.strong}>{name}</Text>
          <Text style={styles.small}>
            {`${country} / `}
            <SupportText text={countryAr} lang="ar" inline style={styles.small} />
          </Text>
        </View>
      </View>
      <Line text={{ es: `"${text}"`, ar: `"${textAr}"` }} />
    </View>
  ));
}

export function Recipes() {
  return (
    <>
      <Line
        text={{
          es: "Recetas españolas tradicionales sin cerdo, adaptadas a todos los gustos.",
          ar: "وصفات إسبانية تقليدية دون لحم خنزير، تناسب جميع الأذواق.",
        }}
      />
      {RECETAS.map((recipe) => (
        <RecipeCard key={recipe.nombre} recipe={recipe} />
      ))}
    </>
  );
}

function RecipeCard({ recipe }: { recipe: Recipe }) {
  const { nombre, nombreAr, tiempo, tiempoAr, personas, personasAr, imagen, ingredientes, pasos } = recipe;
  return (
    <View style={styles.card}>
      <BilingualText text={{ es: nombre, ar: nombreAr }} style={styles.strong} />
      <Fact icon={Clock} text={tiempo} textAr={tiempoAr} />
      <Fact icon={Users} text={personas} textAr={personasAr} />
      <ScenePicture scene={DISH_PICTURES[imagen]} label={nombre} photo={`recetas/${imagen}`} />
      <RecipeHeading icon={List} text="Ingredientes" arabic="المكونات" />
      <View>
        {ingredientes.map(({ es, ar }) => (
          <View key={es}>
            <Text style={styles.text}>{`• ${es}`}</Text>
            <SupportText text={ar} lang="ar" />
          </View>
        ))}
      </View>
      <RecipeHeading icon={ChefHat} text="Preparación" arabic="التحضير" />
      <Steps steps={pasos} />
    </View>
  );
}

const Fact = ({ icon, text, textAr }: { icon: IconDrawing; text: string; textAr: string }) => (
  <View style={styles.row}>
    <Icon of={icon} color={GREY} size={20} />
    <Text style={styles.text}>{text}</Text>
    <SupportText text={textAr} lang="ar" />
  </View>
);

const RecipeHeading = ({ icon, text, arabic }: { icon: IconDrawing; text: string; arabic: string }) => (
  <View style={styles.row}>
    <Icon of={icon} color={GREEN} size={22} />
    <Text style={styles.label}>{`${text} / \u2067${arabic}:\u2069`}</Text>
  </View>
);

export function DigitalAdministration() {
  return (
    <>
      <GuideText blocks={DIGITAL_INTRODUCTION} />
      {ADMINISTRATIONS.map(({ name, nameAr, desc, descAr, icon, domain }) => (
        <Press key={name} role="link" onPress={() => handleWeb(`https://${domain}/`)} style={[styles.card, styles.row]}>
          <Icon of={icon} color={GREEN} size={28} />
          <View style={styles.grow}>
            <BilingualText text={{ es: name, ar: nameAr }} style={styles.strong} />
            <Line text={{ es: desc, ar: descAr }} />
            <Text style={styles.domain}>{domain}</Text>
          </View>
          <Icon of={ExternalLink} color={GREEN} size={20} />
        </Press>
      ))}
      <GuideText blocks={DIGITAL_IDENTITY} />
    </>
  );
}

export function Organizations() {
  return SUPPORT_ORGANIZATIONS.map(({ name, nameAr, desc, descAr, web, phone }) => (
    <View key={name} style={styles.card}>
      <BilingualText text={{ es: name, ar: nameAr }} style={styles.strong} />
      <Line text={{ es: desc, ar: descAr }} />
      <View style={styles.row}>
        {web ? (
          <View style={styles.grow}>
            <ActionButton text="Web" icon={Globe} look="outline" onPress={() => handleWeb(web)} />
          </View>
        ) : null}
        {phone ? (
          <View style={styles.phone}>
            <ActionButton text={phone} icon={Phone} onPress={() => handleCall(phone)} />
          </View>
        ) : null}
      </View>
    </View>
  ));
}

const styles = StyleSheet.create({
  card: { gap: 2 * STEP, padding: 4 * STEP, borderRadius: RADIUS.medium, backgroundColor: PALE_GREEN },
  row: { flexDirection: "row", alignItems: "center", gap: 3 * STEP },
  wrapping: { flexWrap: "wrap" },
  group: { gap: 2 * STEP },
  grow: { flex: 1, minWidth: 0, gap: STEP / 2 },
  phone: { flex: 2 },
  strong: { ...TEXT.large, fontWeight: "700", color: INK },
  text: { ...TEXT.body, color: INK },
  small: { ...TEXT.small, color: GREY },
  label: { ...TEXT.body, fontWeight: "700", color: GREEN },
  middle: { textAlign: "center" },
  box: { gap: STEP, padding: 3 * STEP, borderRadius: RADIUS.small, backgroundColor: "#fff" },
  words: { flexDirection: "row", flexWrap: "wrap", gap: 2 * STEP },
  // Two to a row.
  word: { flexBasis: "40%", flexGrow: 1, justifyContent: "center", gap: STEP, paddingHorizontal: 2 * STEP },
  wordAr: { ...TEXT.body, fontWeight: "600", color: INK },
  initial: {
    width: 48,
    height: 48,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 24,
    backgroundColor: "#000",
  },
  initialText: { ...TEXT.title, fontWeight: "800", color: GOLD },
  domain: { ...TEXT.small, color: GREEN, fontWeight: "600" },
});
