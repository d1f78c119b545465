import Play from "icons/play";
import Volume2 from "icons/volume-2";
import { useEffect, useRef, useState } from "react";
import { ActivityIndicator, StyleSheet, Text, View } from "react-native";

import { loadSound, type AudioSource, type Sound } from "@/device/sound";
import { BLUE, GREY, INK, LINE } from "@/ui/colors";
import { Icon } from "@/ui/Icon";
import { keepAsWritten } from "@/ui/keepAsWritten";
import { Press } from "@/ui/Press";
import { RADIUS, TEXT } from "@/ui/scale";
import { Verdict } from "@/ui/Verdict";

type PreguntaAuditiva = {
  audio: AudioSource;
  pregunta: string;
  opciones: string[];
  respuestaCorrecta: number;
  explicacion: string;
};

type Props = {
  preguntas?: PreguntaAuditiva[];
  /** Takes the percent of right answers. */
  onComplete?: (percent: number) => void;
};

const FEEDBACK_TIME = 2000;

export function ComprensionAuditiva({ preguntas = [], onComplete }: Props) {
  const [index, setIndex] = useState(0);
  const [chosen, setChosen] = useState<number>();
  const [correct, setCorrect] = useState(0);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const question = preguntas[index];
  const answered = chosen !== undefined;

  function manejarRespuesta(option: number) {
    if (answered) return;
    const total = correct + (option === question.respuestaCorrecta ? 1 : 0);
    setChosen(option);
    setCorrect(total);
    timer.current = setTimeout(() => {
      if (index === preguntas.length - 1) {
        onComplete?.((total / preguntas.length) * 100);
        return;
      }
      setIndex(index + 1);
      setChosen(undefined);
    }, FEEDBACK_TIME);
  }

  return (
    <View style={styles.quiz}>
      <Text role="heading" style={styles.title}>
        Comprensión Auditiva
      </Text>
      <Text style={styles.intro}>Escucha atentamente el audio y responde las preguntas.</Text>
      {question ? (
        <>
          <PlayButton key={index} audio={question.audio} />
          <Text style={styles.counter}>{`Pregunta ${index + 1} de ${preguntas.length}`}</Text>
          <Text style={styles.question}>{question.pregunta}</Text>
          {question.opciones.map((text, option) => {
            const right = answered && option === question.respuestaCorrecta;
            const wrong = answered && option === chosen && !right;
            return (
              <Press
                key={option}
                ref={keepAsWritten}
                aria-disabled={answered}
                onPress={() => manejarRespuesta(option)}
                style={[
                  styles.option,
                  right && styles.right,
                  wrong && styles.wrong,
                  option === chosen && styles.chosen,
                ]}
              >
                <Text style={[styles.optionText, wrong && styles.struck]}>{text}</Text>
              </Press>
            );
          })}
          <Verdict
            right={answered ? chosen === question.respuestaCorrecta : undefined}
            text={chosen === question.respuestaCorrecta ? "¡Correcto!" : "Respuesta incorrecta"}
          >
            <Text style={styles.explanation}>{question.explicacion}</Text>
          </Verdict>
        </>
      ) : null}
    </View>
  );
}

/** Loads the sound of one question; a new question gets a new button. */
function PlayButton({ audio }: { audio: AudioSource }) {
  const sound = useRef<Sound>(undefined);
  const [loading, setLoading] = useState(true);
  const [playing, setPlaying] = useState(false);

  useEffect(() => {
    let closed = false;
    async function cargarAudio() {
      try {
        const loaded = await loadSound(audio);
        if (closed) loaded.unload();
        else sound.current = loaded;
      } catch (error) {
        console.error("Error al cargar el audio:", error);
      }
      if (!closed) setLoading(false);
    }
    void cargarAudio();
    return () => {
      closed = true;
      sound.current?.unload();
      sound.current = undefined;
    };
  }, [audio]);

  async function reproducirAudio() {
    if (!sound.current) return;
    setPlaying(true);
    try {
      await sound.current.replay();
    } catch (error) {
      console.error("Error al reproducir el audio:", error);
    }
    setPlaying(false);
  }

  return (
    <Press aria-label="Escuchar" disabled={loading || playing} onPress={reproducirAudio} style={styles.play}>
      {loading ? (
        <ActivityIndicator size="large" color="#fff" />
      ) : (
        <Icon of={playing ? Volume2 : Play} size={44} color="#fff" />
      )}
    </Press>
  );
}

const styles = StyleSheet.create({
  quiz: { gap: 16, padding: 16 },
  title: { ...TEXT.title, fontWeight: "800", textAlign: "center", color: INK },
  intro: { ...TEXT.body, textAlign: "center", color: GREY },
  play: {
    width: 96,
    height: 96,
    alignSelf: "center",
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 48,
    backgroundColor: BLUE,
  },
  counter: { ...TEXT.body, textAlign: "center", color: GREY },
  question: { ...TEXT.large, fontWeight: "600", color: INK },
  option: {
    minHeight: 52,
    justifyContent: "center",
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderWidth: 2,
    borderColor: LINE,
    borderRadius: RADIUS.medium,
    backgroundColor: "#fff",
  },
  chosen: { borderColor: BLUE },
  right: { backgroundColor: "#c8e6c9" },
  wrong: { backgroundColor: "#ffcdd2" },
  optionText: { ...TEXT.large, color: INK },
  struck: { textDecorationLine: "line-through" },
  explanation: { ...TEXT.body, color: INK },
});
