import * as ImagePicker from "expo-image-picker";
import { useFocusEffect, useNavigation } from "expo-router";
import Camera from "icons/camera";
import Volume2 from "icons/volume-2";
import { useCallback, useContext, useRef, useState } from "react";
import { ActivityIndicator, Platform, StyleSheet, Text, View } from "react-native";

import { auth } from "@/cloud/firebase";
import { HANDWRITING_TARGETS } from "@/content/letters/handwriting";
import { tellAccessRefused } from "@/device/accessRefused";
import { showAlert } from "@/device/alerts";
import { drawJpeg } from "@/device/drawJpeg";
import { readFileBase64 } from "@/device/fileBytes";
import { takePhoto } from "@/device/pictures";
import { speak } from "@/device/speak";
import { postJson } from "@/engines/request";
import { useQuietOnLeave } from "@/lesson/useQuietOnLeave";
import { BACKEND_URL } from "@/settings";
import { ActionButton } from "@/ui/ActionButton";
import { Announcement } from "@/ui/Announcement";
import { BackArrow } from "@/ui/BackArrow";
import { Card } from "@/ui/Card";
import { GREEN, INK, PALE_GREEN } from "@/ui/colors";
import { Page } from "@/ui/Page";
import { RevealContext } from "@/ui/reveal";
import { TEXT } from "@/ui/scale";
import { SupportText } from "@/ui/SupportText";
import { TaughtText } from "@/ui/TaughtText";
import { useGoBack } from "@/ui/useGoBack";
import { RIGHT, WRONG } from "@/ui/Verdict";
import { WAIT_MS } from "@/waiting";

import { NotebookPaper } from "./NotebookPaper";
import { calcSimilarityPercent, normalizeText } from "./similarity";

const INSTRUCTION =
  "porfavor coge un papel de un cuaderno con las linea, sigue el ejemplo,toma una foto y enviarla para su evaluacion";

type Result = { detected: string; matched: boolean; precision: number };

const speakSpanish = (text: string) => speak(text, { language: "es-ES", rate: 0.9 });

const lighten = async (photo: string) => readFileBase64(await drawJpeg(photo, 0.6, { width: 1024 }));

async function readHandwriting(imageBase64: string, { id, targetText }: (typeof HANDWRITING_TARGETS)[number]) {
  const reply = await postJson(
    `${BACKEND_URL}/api/ocr-aprende-escribir`,
    { imageBase64, expectedText: targetText, exerciseId: id, userId: auth?.currentUser?.uid ?? "anon" },
    WAIT_MS.handwriting,
  );
  if (!reply.ok) throw new Error(reply.text || "Error OCR");
  const { detectedText, matched } = JSON.parse(reply.text);
  const detected = normalizeText(detectedText);
  const target = normalizeText(targetText);
  return {
    detected: detectedText || "No se detectó texto en la imagen.",
    matched: matched ?? detected.includes(target),
    precision: calcSimilarityPercent(detected, target),
  };
}

export function AprendeEscribirScreen() {
  const goBack = useGoBack("/(tabs)/JuegosDeTareasScreen");
  const navigation = useNavigation();
  useQuietOnLeave();
  const [index, setIndex] = useState(0);
  const [busy, setBusy] = useState(false);
  const [result, setResult] = useState<Result>();
  const target = HANDWRITING_TARGETS[index];

  // What a photo tells belongs to the sentence for which it was taken.
  const attempt = useRef(0);
  // It may come while she looks at another page, and is told once she is back.
  const [news, setNews] = useState<() => void>();
  useFocusEffect(
    useCallback(() => {
      news?.();
      setNews(undefined);
    }, [news]),
  );

  const handleStart = () => speakSpanish(INSTRUCTION);

  async function handleTakePhoto() {
    const mine = ++attempt.current;
    const isCurrent = () => mine === attempt.current;
    // Browsers before 2023 never tell that a camera was closed without a photo.
    setBusy(Platform.OS !== "web");
    try {
      const { granted } = await ImagePicker.requestCameraPermissionsAsync();
      if (!granted) {
        tellAccessRefused("Necesitamos permiso de cámara para tomar la foto.");
        return;
      }
      setResult(undefined);
      const photo = await takePhoto({ mediaTypes: ["images"], quality: 0.3, allowsEditing: false });
      if (!photo || !isCurrent()) return;
      setBusy(true);
      const read = await readHandwriting(await lighten(photo.uri), target);
      if (!isCurrent()) return;
      setResult(read);
      setNews(() => () => speakSpanish(read.matched ? "¡Bien hecho! Continúa" : "Inténtalo de nuevo"));
    } catch (error) {
      console.error("OCR error:", error);
      if (isCurrent()) setNews(() => () => showAlert("Error", "No se pudo leer la imagen. Inténtalo de nuevo."));
    } finally {
      if (isCurrent()) setBusy(false);
    }
  }

  function show(next: number) {
    attempt.current += 1;
    setBusy(false);
    setIndex(next);
    setResult(undefined);
  }

  function finish() {
    // She may have gone elsewhere before she answered.
    if (navigation.isFocused()) goBack();
    // The screen stays behind the next one.
    show(0);
  }

  function handleNext() {
    if (index < HANDWRITING_TARGETS.length - 1) {
      show(index + 1);
      return;
    }
    speakSpanish("¡Excelente! Has terminado este nivel. Sigue avanzando");
    showAlert("¡Muy bien!", "Has completado este nivel. ¡Sigue con el siguiente!", [{ text: "OK", onPress: finish }], {
      celebrates: true,
    });
  }

  return (
    <Page header={<BackArrow onPress={goBack} />} background={PALE_GREEN} contentStyle={styles.page}>
      <View>
        <Text role="heading" aria-level={1} style={styles.title}>
          Aprende a Escribir
        </Text>
        <SupportText text="التعلّم على الكتابة" lang="ar" align="center" style={styles.arabicTitle} />
      </View>
      <NotebookPaper text={target.targetText} />
      <ActionButton icon={Volume2} text="Escuchar instrucción" look="outline" onPress={handleStart} />
      <View>
        <ActionButton icon={busy ? undefined : Camera} text="Tomar foto" disabled={busy} onPress={handleTakePhoto} />
        {busy ? <ActivityIndicator aria-label="Leyendo la foto" color={GREEN} style={styles.spinner} /> : null}
      </View>
      <Announcement>{result ? <ResultCard {...result} /> : null}</Announcement>
      <ActionButton text="Siguiente nivel" look="quiet" onPress={handleNext} />
      <SupportText
        text="من فضلك خذ ورقة من دفتر، اكتب الجملة المثال، اضغط على زر التقاط الصورة أرسلها وانتظر النتيجة"
        lang="ar"
        style={styles.instruction}
      />
    </Page>
  );
}

function ResultCard({ detected, matched, precision }: Result) {
  const place = useRef<View>(null);
  const reveal = useContext(RevealContext);
  return (
    <View ref={place} onLayout={() => reveal(place)}>
      <Card>
        <Text style={styles.label}>Texto detectado:</Text>
        <TaughtText style={styles.detected}>{detected}</TaughtText>
        <Text style={styles.label}>Precisión estimada: {precision}%</Text>
        <Text style={[styles.verdict, { color: (matched ? RIGHT : WRONG).color }]}>
          {matched ? "✅ Bien hecho" : "❌ Inténtalo de nuevo"}
        </Text>
      </Card>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: 16 },
  title: { ...TEXT.title, fontWeight: "700", textAlign: "center", color: INK },
  arabicTitle: { ...TEXT.large, fontWeight: "700", color: GREEN },
  spinner: { position: "absolute", left: 24, top: 0, bottom: 0 },
  label: { ...TEXT.body, fontWeight: "600", color: INK },
  detected: { ...TEXT.heading, color: INK },
  verdict: { ...TEXT.large, fontWeight: "700" },
  instruction: { ...TEXT.body, color: INK },
});
