import Mic from "icons/mic";
import Play from "icons/play";
import School from "icons/school";
import Volume2 from "icons/volume-2";
import { useCallback, useState, type PropsWithChildren } from "react";
import { StyleSheet, Text, View } from "react-native";

import {
  COMBINACIONES_LETRAS,
  EXPLICACIONES,
  GRAMATICA_BASICA,
  LETRAS_ALFABETO,
  MOTIVO_ORDEN,
  REGLAS_ORDEN,
  VOCALES_ALFABETO,
  type LetraAlfabeto,
} from "@/content/letters/literacy";
import { showAlert } from "@/device/alerts";
import { tellAccessRefused } from "@/device/accessRefused";
import { requestMicrophonePermission } from "@/device/microphone";
import { speak } from "@/device/speak";
import { Card } from "@/ui/Card";
import { GREEN, GREY, INK, PALE_GREEN } from "@/ui/colors";
import { DrawnInFront } from "@/ui/DrawnInFront";
import { Icon } from "@/ui/Icon";
import { Page } from "@/ui/Page";
import { ObjectPicture } from "@/ui/pictures/ObjectPicture";
import { Press } from "@/ui/Press";
import { RADIUS, TARGET, TEXT } from "@/ui/scale";
import { ScreenHeader } from "@/ui/ScreenHeader";
import { SupportText } from "@/ui/SupportText";
import { TaughtText } from "@/ui/TaughtText";

import { highlight } from "./highlight";
import { PracticePanel, type PracticeMode } from "./PracticePanel";
import { WordOrderExercise } from "./WordOrderExercise";

const playLetterPronunciation = ({ pronunciacion }: LetraAlfabeto) => speak(pronunciacion, { pitch: 1, rate: 0.8 });
const playWordPronunciation = ({ palabra }: LetraAlfabeto) => speak(palabra, { pitch: 1, rate: 0.7 });
const playCombinacionPronunciation = (combinacion: string) => speak(combinacion, { pitch: 1, rate: 0.8 });
const playCombinacionEjemplo = (ejemplo: string) => speak(ejemplo, { pitch: 1, rate: 0.7 });

export function AlfabetizacionScreen() {
  const [selected, setSelected] = useState<LetraAlfabeto>();
  const [panelShown, setPanelShown] = useState(false);
  const [mode, setMode] = useState<PracticeMode>("letter");
  const [score, setScore] = useState<number>();
  const closePanel = useCallback(() => setPanelShown(false), []);

  async function handlePracticePronunciation(letter: LetraAlfabeto, practiceMode: PracticeMode) {
    try {
      if (!(await requestMicrophonePermission())) {
        tellAccessRefused("Necesitas conceder permiso al micrófono para practicar la pronunciación.");
        return;
      }
      setSelected(letter);
      setMode(practiceMode);
      setScore(undefined);
      setPanelShown(true);
    } catch (error) {
      console.error("El permiso del micrófono falló:", error);
      showAlert("Error", "No se pudo iniciar el reconocimiento de voz.");
    }
  }

  return (
    <Page
      header={
        <ScreenHeader
          title="Alfabetización"
          support="محو الأمية"
          lang="ar"
          subtitle="Aprende a leer y escribir en español"
        />
      }
      background={PALE_GREEN}
      contentStyle={styles.page}
    >
      <Card style={styles.welcome}>
        <Icon of={School} size={44} color={GREEN} />
        <Text style={styles.welcomeTitle}>Bienvenido a Alfabetización</Text>
        <Text style={[styles.text, styles.centred]}>
          Aprende el alfabeto español letra por letra. Escucha la pronunciación y práctica hablando.
        </Text>
        <SupportText text="تعلم الحروف الأسبانية حرفًا بحرف. استمع إلى النطق وتمرن على الكلام." lang="ar" />
      </Card>

      <Section title="Alfabeto Español">
        <DrawnInFront>
          <View style={styles.letters}>
            {LETRAS_ALFABETO.map((letter) => (
              <LetterCard
                key={letter.letra}
                letter={letter}
                selected={letter === selected}
                onPress={() => {
                  setSelected(letter);
                  playLetterPronunciation(letter);
                }}
                onPractice={() => handlePracticePronunciation(letter, "letter")}
              />
            ))}
          </View>
        </DrawnInFront>
      </Section>

      <Section title="Vocales" arabic="حروف العلة">
        <WithBold text={EXPLICACIONES.vocales.es} bold={EXPLICACIONES.vocales.negrita} />
        <View style={styles.vowels}>
          {VOCALES_ALFABETO.map((vowel) => (
            <View key={vowel} style={styles.vowel}>
              <TaughtText style={styles.vowelText}>{vowel}</TaughtText>
            </View>
          ))}
        </View>
        <Text style={styles.text}>{EXPLICACIONES.vocales.silaba}</Text>
        <SupportText text={EXPLICACIONES.vocales.ar} lang="ar" />
      </Section>

      <Section title="Consonantes" arabic="الحروف الساكنة">
        <WithBold text={EXPLICACIONES.consonantes.es} bold={EXPLICACIONES.consonantes.negrita} />
        <Text style={styles.text}>{EXPLICACIONES.consonantes.ejemplos}</Text>
        <SupportText text={EXPLICACIONES.consonantes.ar} lang="ar" />
      </Section>

      <Section title="Combinaciones de Letras" arabic="تركيبات الحروف">
        <Text style={styles.text}>{EXPLICACIONES.combinaciones.es}</Text>
        <SupportText text={EXPLICACIONES.combinaciones.ar} lang="ar" />
        {COMBINACIONES_LETRAS.map(({ combinacion, ejemplo, explicacion, pronunciacion }) => (
          <View key={combinacion} style={styles.box}>
            <View style={styles.row}>
              <TaughtText style={styles.badge}>{combinacion}</TaughtText>
              <Press
                aria-label={`Escuchar ${combinacion}`}
                onPress={() => playCombinacionPronunciation(combinacion)}
                style={styles.speaker}
              >
                <Icon of={Volume2} size={28} color={GREEN} />
              </Press>
            </View>
            <Text style={styles.text}>
              Ejemplo: <TaughtText style={styles.bold}>{ejemplo}</TaughtText>
            </Text>
            <Press
              aria-label={`Escuchar palabra: ${ejemplo}`}
              onPress={() => playCombinacionEjemplo(ejemplo)}
              style={styles.listen}
            >
              <Icon of={Play} size={20} color="#fff" />
              <Text style={styles.listenText}>Escuchar palabra</Text>
            </Press>
            <Text style={[styles.text, styles.italic]}>{explicacion}</Text>
            <Text style={styles.text}>
              Se pronuncia: <TaughtText style={styles.bold}>{`"${pronunciacion}"`}</TaughtText>
            </Text>
          </View>
        ))}
      </Section>

      <Section title="Gramática Básica" arabic="النحو الأساسي">
        {GRAMATICA_BASICA.map(({ categoria, categoriaAr, explicacion, explicacionAr, ejemplos }) => (
          <View key={categoria} style={styles.box}>
            <Text role="heading" aria-level={3} style={styles.boxTitle}>
              {categoria}
            </Text>
            <SupportText text={categoriaAr} lang="ar" style={styles.boxTitle} />
            <Text style={styles.text}>{explicacion}</Text>
            <SupportText text={explicacionAr} lang="ar" />
            <Text style={[styles.text, styles.bold]}>Ejemplos / أمثلة:</Text>
            {ejemplos.map(({ es, ar, palabraDestacada }) => (
              <View key={es}>
                <TaughtText style={styles.example}>
                  {highlight(es, palabraDestacada).map(({ text, highlighted }, index) => (
                    <Text key={index} style={highlighted && styles.highlighted}>
                      {index ? ` ${text}` : text}
                    </Text>
                  ))}
                </TaughtText>
                <SupportText text={ar} lang="ar" />
              </View>
            ))}
          </View>
        ))}
      </Section>

      <Section title="Orden de las Palabras en Español" arabic="ترتيب الكلمات في الإسبانية">
        {REGLAS_ORDEN.map(({ titulo, regla, clave, ejemplo }) => (
          <View key={titulo} style={styles.box}>
            <Text style={styles.boxTitle}>{titulo}</Text>
            <Text style={styles.text}>
              {regla} <Text style={styles.highlighted}>{clave}</Text>
            </Text>
            <TaughtText style={styles.example}>{ejemplo.es}</TaughtText>
            <SupportText text={ejemplo.ar} lang="ar" />
          </View>
        ))}
        <View style={styles.box}>
          <Text style={styles.boxTitle}>{MOTIVO_ORDEN.titulo}</Text>
          <Text style={styles.text}>{MOTIVO_ORDEN.texto.es}</Text>
          <SupportText text={MOTIVO_ORDEN.texto.ar} lang="ar" />
        </View>
      </Section>

      <Section title="Practica: Ordena las Palabras" arabic="تمرين: رتب الكلمات">
        <Text style={styles.text}>
          Toca las palabras en el orden correcto para formar una oración. Usa las reglas que aprendiste arriba.
        </Text>
        <SupportText text="المس الكلمات بالترتيب الصحيح لتكوين جملة. استعمل القواعد التي تعلمتها أعلاه." lang="ar" />
        <WordOrderExercise />
      </Section>

      <Section title="¿Cómo usar?">
        <Text style={styles.text}>1. Toca una letra para escuchar su pronunciación</Text>
        <Text style={styles.text}>2. Toca el ícono 🎤 en cada letra para practicar</Text>
        <Text style={styles.text}>3. El sistema te dirá qué tan bien pronunciaste</Text>
      </Section>

      {panelShown && selected ? (
        <PracticePanel
          letter={selected}
          mode={mode}
          score={score}
          onMode={(next) => {
            setMode(next);
            setScore(undefined);
          }}
          onScore={setScore}
          onListen={() => (mode === "letter" ? playLetterPronunciation(selected) : playWordPronunciation(selected))}
          onClose={closePanel}
        />
      ) : null}
    </Page>
  );
}

function Section({ title, arabic, children }: PropsWithChildren<{ title: string; arabic?: string }>) {
  return (
    <Card>
      <View>
        <Text role="heading" aria-level={2} style={styles.title}>
          {title}
        </Text>
        {arabic ? <SupportText text={arabic} lang="ar" style={styles.title} /> : null}
      </View>
      {children}
    </Card>
  );
}

function WithBold({ text, bold }: { text: string; bold: string }) {
  const [before, after] = text.split(bold);
  return (
    <Text style={styles.text}>
      {before}
      <Text style={styles.bold}>{bold}</Text>
      {after}
    </Text>
  );
}

type LetterCardProps = { letter: LetraAlfabeto; selected: boolean; onPress: () => void; onPractice: () => void };

function LetterCard({ letter: { letra, palabra, icono }, selected, onPress, onPractice }: LetterCardProps) {
  return (
    <View style={styles.cell}>
      <Press aria-label={`${letra}, ${palabra}`} onPress={onPress} style={[styles.letter, selected && styles.selected]}>
        <TaughtText style={styles.letterText}>{letra}</TaughtText>
        <ObjectPicture of={icono} size={56} />
        <TaughtText style={styles.letterWord}>{palabra}</TaughtText>
      </Press>
      <Press aria-label={`Practicar la letra ${letra}`} onPress={onPractice} style={styles.practice}>
        <View style={styles.microphone}>
          <Icon of={Mic} size={18} color="#fff" />
        </View>
      </Press>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: 16 },
  welcome: { alignItems: "center" },
  welcomeTitle: { ...TEXT.heading, fontWeight: "700", textAlign: "center", color: INK },
  title: { ...TEXT.heading, fontWeight: "700", color: GREEN },
  text: { ...TEXT.body, color: INK },
  centred: { textAlign: "center" },
  bold: { fontWeight: "700" },
  italic: { fontStyle: "italic", color: GREY },
  letters: { flexDirection: "row", flexWrap: "wrap", marginHorizontal: -8 },
  cell: { width: "33.33%", padding: 4 },
  letter: {
    alignItems: "center",
    gap: 4,
    paddingTop: 4,
    paddingBottom: 8,
    borderWidth: 2,
    borderColor: "#d5e3da",
    borderRadius: RADIUS.medium,
    backgroundColor: "#fff",
  },
  selected: { borderColor: GREEN },
  // The microphone stands at the right of it.
  letterText: { alignSelf: "flex-start", paddingLeft: 12, fontSize: 34, lineHeight: 42, fontWeight: "700", color: INK },
  letterWord: { ...TEXT.body, color: INK },
  practice: { position: "absolute", top: 4, right: 4, width: 44, height: 44, alignItems: "center", paddingTop: 6 },
  microphone: {
    width: 32,
    height: 32,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 16,
    backgroundColor: GREEN,
  },
  vowels: { flexDirection: "row", justifyContent: "space-between" },
  vowel: {
    width: 48,
    height: 48,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 24,
    backgroundColor: "#d32f2f",
  },
  vowelText: { ...TEXT.title, fontWeight: "700", color: "#fff" },
  box: { gap: 8, padding: 12, borderRadius: RADIUS.medium, backgroundColor: "#f4f7f5" },
  boxTitle: { ...TEXT.large, fontWeight: "700", color: INK },
  row: { flexDirection: "row", alignItems: "center", gap: 8 },
  badge: {
    ...TEXT.title,
    paddingHorizontal: 16,
    paddingVertical: 4,
    borderRadius: RADIUS.small,
    overflow: "hidden",
    fontWeight: "700",
    color: "#fff",
    backgroundColor: "#263238",
  },
  speaker: { width: TARGET, height: TARGET, alignItems: "center", justifyContent: "center" },
  listen: {
    alignSelf: "flex-start",
    minHeight: TARGET,
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    paddingHorizontal: 16,
    borderRadius: RADIUS.medium,
    backgroundColor: GREEN,
  },
  listenText: { ...TEXT.body, fontWeight: "700", color: "#fff" },
  example: { ...TEXT.large, color: INK },
  highlighted: { fontWeight: "700", color: "#e53935" },
});
