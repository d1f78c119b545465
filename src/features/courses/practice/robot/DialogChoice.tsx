import GraduationCap from "icons/graduation-cap";
import Lock from "icons/lock";
import Mic from "icons/mic";
import { useEffect, useRef } from "react";
import { ScrollView, StyleSheet, Text, View } from "react-native";

import { formatHablarProgressPick, HABLAR_SCREEN_UI as UI } from "@/content/robot/screenTexts";
import type { SupportTexts } from "@/content/translated";
import { getDialogTitleForLang } from "@/engines/dialogues/supportTexts";
import type { GuidedDialog } from "@/engines/dialogues/types";
import { useLessonSupport } from "@/lesson/support";
import { Announcement } from "@/ui/Announcement";
import { Card } from "@/ui/Card";
import { GREEN, GREY, INK, LINE, PALE_GREEN } from "@/ui/colors";
import { Icon, type IconDrawing } from "@/ui/Icon";
import { Page } from "@/ui/Page";
import { Press } from "@/ui/Press";
import { RADIUS, STEP, TARGET, TEXT } from "@/ui/scale";
import { ScreenHeader } from "@/ui/ScreenHeader";
import { SupportText } from "@/ui/SupportText";

import type { PracticeMode } from "./preparedDialogs";

const CARD = { width: 156, gap: 2 * STEP };

const START = {
  gramatica: { ar: "ابدأ الدرس", fr: "Commencer la leçon", en: "Start lesson" },
  conversacion: { ar: "ابدأ الحوار", fr: "Commencer le dialogue", en: "Start dialogue" },
};

const MODES = [
  { mode: "conversacion", text: "Conversación práctica" },
  { mode: "gramatica", text: "Gramática guiada" },
] as const;

const WITHOUT_MICROPHONE = {
  es: "Permite el micrófono en los ajustes del teléfono o del navegador y pulsa otra vez el botón.",
  ar: "اسمح باستعمال الميكروفون من إعدادات الهاتف أو المتصفح، ثم اضغط الزر مرة أخرى.",
  fr: "Autorise le micro dans les réglages du téléphone ou du navigateur, puis appuie de nouveau sur le bouton.",
  en: "Allow the microphone in the settings of your phone or browser, then tap the button again.",
};

type Props = {
  dialogs: GuidedDialog[];
  index: number;
  mode: PracticeMode;
  demo: boolean;
  /** Without it, the mode is settled. */
  onMode?: (mode: PracticeMode) => void;
  isAccessible: (index: number) => boolean;
  onSelect: (index: number) => void;
  onStart: () => void;
  onCourse: () => void;
  /** The learner, or her phone, has refused it. */
  withoutMicrophone: boolean;
};

export function DialogChoice(props: Props) {
  const { dialogs, index, mode, demo, onMode, onStart, onCourse, withoutMicrophone } = props;
  const { lang, pick } = useLessonSupport();
  const grammar = mode === "gramatica";
  const word = grammar ? "lección" : "diálogo";
  const start = `Empezar ${word}`;
  const selected = dialogs.at(index) ?? dialogs[0];
  const title = selected ? getDialogTitleForLang(selected, lang) : "";

  return (
    <Page
      background={PALE_GREEN}
      header={
        <ScreenHeader
          title={demo ? "Demo profesor robótico" : "Practica con el profesor robótico"}
          support={demo ? UI.demoHeaderTitle : UI.headerTitle}
          hub={demo ? "/" : "/(tabs)/A1_Acceso"}
        />
      }
      contentStyle={styles.page}
    >
      <Bilingual
        text={
          demo
            ? "Una clase gratis para probar el robot. Para seguir dialogando, entra en Curso A1 desde la Escuela Virtual."
            : "Habla, escucha, repite y mejora tu pronunciación con diálogos cortos. El profesor robótico te guía paso a paso."
        }
        support={demo ? UI.demoHeaderSubtitle : UI.headerSubtitle}
      />
      <Card style={styles.card}>
        <Bilingual text="¿Cómo funciona?" support={UI.howItWorks} heading />
        {demo ? (
          <View style={styles.info}>
            <SupportText text={UI.demoInfoTitle} style={styles.infoTitle} />
            <SupportText text={UI.demoInfoBody} />
            <View style={styles.demoClass}>
              <Text style={styles.number}>Clase 1</Text>
              <Text style={styles.cardTitle}>{title || "Presentación en clase"}</Text>
              <SupportText text={UI.demoClassLabel} style={TEXT.small} />
            </View>
          </View>
        ) : null}
        {onMode ? (
          <View>
            <View role="radiogroup" style={styles.modes}>
              {MODES.map((choice) => (
                <Press
                  key={choice.mode}
                  role="radio"
                  aria-checked={choice.mode === mode}
                  onPress={() => onMode(choice.mode)}
                  style={[styles.mode, choice.mode === mode && styles.chosenMode]}
                >
                  <Text style={[styles.modeText, choice.mode === mode && styles.chosenText]}>{choice.text}</Text>
                </Press>
              ))}
            </View>
            <Text style={styles.note}>{`Selecciona un modo y pulsa “${start}”.`}</Text>
          </View>
        ) : null}
        {demo ? null : (
          <View style={styles.selector}>
            <Bilingual
              text={grammar ? "Elige la lección por título" : "Elige la clase por título"}
              support={grammar ? UI.chooseLessonGrammar : UI.chooseLessonDialog}
              heading
            />
            <DialogCards {...props} label={grammar ? "Lección" : "Clase"} />
            <Text style={styles.note}>{`Seleccionado: ${grammar ? "Lección" : "Clase"} ${index + 1} - ${title}`}</Text>
          </View>
        )}
        <Bilingual text={`1. Pulsa el botón “${start}”.`} support={UI.step1} />
        <Bilingual
          text={
            grammar
              ? "2. El bot explicará la regla y luego te pedirá repetir ejemplos."
              : "2. El WebView mostrará la pregunta del bot y la frase exacta que debes decir."
          }
          support={grammar ? UI.step2Grammar : UI.step2Dialog}
        />
        <Bilingual text="3. Responde con tu voz y espera la reacción del bot." support={UI.step3} />
        {demo ? (
          <Bilingual
            text="4. Al terminar la demo, entra en Curso A1 para seguir con el profesor robótico."
            support={UI.demoStep4}
          />
        ) : (
          <Bilingual
            text={`4. Al terminar cada ${word} aparecerá “Siguiente ${word}”. Completa todos.`}
            support={grammar ? UI.step4Grammar : UI.step4Dialog}
          />
        )}
        <BigButton icon={Mic} text={demo ? "Empezar demo" : start} support={START[mode]} onPress={onStart} />
        {withoutMicrophone ? (
          <Announcement>
            <Bilingual text={WITHOUT_MICROPHONE.es} support={WITHOUT_MICROPHONE} />
          </Announcement>
        ) : null}
        {demo ? (
          <BigButton icon={GraduationCap} support={UI.demoContinueBtn} onPress={onCourse} quiet />
        ) : (
          <View>
            <Text style={styles.text}>
              {`Progreso actual (${grammar ? "gramática" : "conversación"}): ${word} ${index + 1} de ${dialogs.length}.`}
            </Text>
            <SupportText
              text={formatHablarProgressPick(
                pick,
                grammar ? UI.progressGrammar : UI.progressDialog,
                index + 1,
                dialogs.length,
              )}
            />
          </View>
        )}
      </Card>
    </Page>
  );
}

function DialogCards({ dialogs, index, isAccessible, onSelect, label }: Props & { label: string }) {
  const { lang } = useLessonSupport();
  const row = useRef<ScrollView>(null);
  // The chosen one can stand far to the right.
  useEffect(() => {
    row.current?.scrollTo({ x: Math.max(0, index - 0.5) * (CARD.width + CARD.gap), animated: false });
  }, [dialogs, index]);

  return (
    <ScrollView ref={row} horizontal contentContainerStyle={styles.cards} style={styles.row}>
      {dialogs.map((dialog, i) => (
        <Press
          key={dialog.id}
          aria-pressed={i === index}
          onPress={() => onSelect(i)}
          style={[styles.dialog, i === index && styles.chosen, !isAccessible(i) && styles.closed]}
        >
          <View style={styles.numberLine}>
            <Text style={[styles.number, i === index && styles.chosenText]}>{`${label} ${i + 1}`}</Text>
            {isAccessible(i) ? null : <Icon of={Lock} size={16} color={GREY} />}
          </View>
          <Text numberOfLines={2} style={[styles.cardTitle, i === index && styles.chosenText]}>
            {getDialogTitleForLang(dialog, lang)}
          </Text>
        </Press>
      ))}
    </ScrollView>
  );
}

function Bilingual({ text, support, heading }: { text: string; support: Partial<SupportTexts>; heading?: boolean }) {
  return (
    <View>
      <Text {...(heading && { role: "heading", "aria-level": 2 })} style={heading ? styles.heading : styles.text}>
        {text}
      </Text>
      <SupportText text={support} />
    </View>
  );
}

type BigButtonProps = { icon: IconDrawing; text?: string; support: SupportTexts; onPress: () => void; quiet?: boolean };

function BigButton({ icon, text, support, onPress, quiet }: BigButtonProps) {
  const color = quiet ? GREEN : "#fff";
  return (
    <Press onPress={onPress} style={[styles.button, quiet && styles.quiet]}>
      <Icon of={icon} color={color} size={24} />
      <View style={styles.buttonTexts}>
        {text ? <Text style={[styles.buttonText, { color }]}>{text}</Text> : null}
        <SupportText text={support} align="center" style={{ color }} />
      </View>
    </Press>
  );
}

const styles = StyleSheet.create({
  page: { gap: 4 * STEP },
  card: { gap: 4 * STEP },
  text: { ...TEXT.body, color: INK },
  heading: { ...TEXT.large, fontWeight: "700", color: INK },
  note: { ...TEXT.small, color: GREY, marginTop: 2 * STEP },
  info: { gap: 2 * STEP, padding: 4 * STEP, borderRadius: RADIUS.medium, backgroundColor: PALE_GREEN },
  infoTitle: { ...TEXT.large, fontWeight: "700", color: INK },
  demoClass: { gap: STEP, padding: 3 * STEP, borderRadius: RADIUS.small, backgroundColor: "#fff" },
  modes: { flexDirection: "row", gap: 2 * STEP },
  mode: {
    flex: 1,
    minHeight: TARGET,
    alignItems: "center",
    justifyContent: "center",
    padding: 2 * STEP,
    borderWidth: 2,
    borderColor: GREEN,
    borderRadius: RADIUS.medium,
  },
  chosenMode: { backgroundColor: GREEN },
  modeText: { ...TEXT.body, fontWeight: "600", color: GREEN, textAlign: "center" },
  chosenText: { color: "#fff" },
  selector: { gap: 2 * STEP },
  row: { marginHorizontal: -4 * STEP },
  cards: { gap: CARD.gap, paddingHorizontal: 4 * STEP },
  dialog: {
    width: CARD.width,
    minHeight: 92,
    gap: STEP,
    padding: 3 * STEP,
    borderWidth: 2,
    borderColor: LINE,
    borderRadius: RADIUS.medium,
    backgroundColor: "#fff",
  },
  chosen: { borderColor: GREEN, backgroundColor: GREEN },
  closed: { opacity: 0.5 },
  numberLine: { flexDirection: "row", justifyContent: "space-between", alignItems: "center" },
  number: { ...TEXT.small, fontWeight: "700", color: GREEN },
  cardTitle: { ...TEXT.body, fontWeight: "600", color: INK },
  button: {
    minHeight: 60,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "center",
    gap: 3 * STEP,
    padding: 3 * STEP,
    borderWidth: 2,
    borderColor: GREEN,
    borderRadius: RADIUS.medium,
    backgroundColor: GREEN,
  },
  quiet: { backgroundColor: "#fff" },
  buttonTexts: { flexShrink: 1 },
  buttonText: { ...TEXT.large, fontWeight: "700", textAlign: "center" },
});
