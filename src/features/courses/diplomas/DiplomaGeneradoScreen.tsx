import { useLocalSearchParams, useRouter } from "expo-router";
import Download from "icons/download";
import PencilLine from "icons/pencil-line";
import { useRef, useState, type RefObject } from "react";
import { StyleSheet, Text, View } from "react-native";

import { showAlert } from "@/device/alerts";
import { useSchoolLocale } from "@/lesson/SchoolLocaleProvider";
import type { LevelCode } from "@/progress/record";
import { formatParticipantFullName, hasOwnName, loadDiplomaParticipantData } from "@/session/diplomaParticipant";
import { useUser } from "@/session/UserProvider";
import { ActionButton } from "@/ui/ActionButton";
import { INK } from "@/ui/colors";
import { LoadingView } from "@/ui/LoadingView";
import { Page } from "@/ui/Page";
import { RenewOnLeave } from "@/ui/RenewOnLeave";
import { TEXT } from "@/ui/scale";
import { useBusy } from "@/ui/useBusy";
import { useLoaded } from "@/ui/useLoaded";

import { DIPLOMA_SIZE, DiplomaCanvas, type DiplomaLook } from "./DiplomaCanvas";
import { DiplomaInFull } from "./DiplomaInFull";
import { sharePdf, sharePicture } from "./exportDiploma";
import { LEVEL_NAMES, normalizeLevel } from "./levels";

const PREVIEW = { width: 340, height: 238 };

const LOOK: DiplomaLook = {
  participantTop: 120,
  participantSides: 48,
  nameSize: 24,
  lineSize: 15,
  teacherSize: 16,
  noteSize: 10,
};

export function DiplomaGeneradoScreen() {
  const level = normalizeLevel(useLocalSearchParams().nivel);
  return (
    <RenewOnLeave>
      <Diploma key={level} level={level} />
    </RenewOnLeave>
  );
}

function Diploma({ level }: { level: LevelCode }) {
  const { user, learnerId } = useUser();
  const { copy } = useSchoolLocale();
  const router = useRouter();
  const canvas = useRef<View>(null);
  // The day on which the diploma is opened, not that of the exam.
  const [date] = useState(() => new Date().toLocaleDateString("es-ES"));
  const { data, error, isLoading } = useLoaded(["diploma", learnerId, user], () =>
    loadDiplomaParticipantData(user, learnerId),
  );
  const warning = error ? "diplomaLoadError" : data && !hasOwnName(data) ? "diplomaProfileWarning" : null;

  const [busy, whileBusy] = useBusy();
  // An old phone takes seconds, and a second tap meanwhile would fail although the diploma is on its way.
  const share = (sharing: Promise<void>) =>
    void whileBusy(() => sharing.catch(() => showAlert("Error", copy.diplomaExportError)));

  function handleDescargarJPG() {
    if (!canvas.current) return showAlert("Error", "El diploma aún no está listo.");
    share(sharePicture(canvas.current, `Diploma ${level}`));
  }

  function handleDescargarPDF() {
    if (!canvas.current) return;
    const title = `Diploma ${level}`;
    share(
      sharePdf(canvas.current, {
        name: `${title}.pdf`,
        dialogTitle: `${title} PDF`,
        imageStyle: "width:100%;height:auto;",
      }),
    );
  }

  if (isLoading) return <LoadingView text={copy.diplomaLoading} />;

  const diploma = (ref?: RefObject<View | null>) => (
    <DiplomaCanvas
      ref={ref}
      look={LOOK}
      title={`Nivel ${level}`}
      name={data ? formatParticipantFullName(data) : "Participante"}
      lines={[...(data?.documento ? [`Documento: ${data.documento}`] : []), `Fecha: ${date}`]}
      certification={`La Solvaria certifica que ha superado el examen de nivel ${level} (${LEVEL_NAMES[level]}) con aprovechamiento.`}
      note="Certificado de evaluación de la Solvaria. Diploma académico de formación."
    />
  );
  return (
    <Page contentStyle={styles.content}>
      <Text role="heading" aria-level={1} style={styles.title}>{`Diploma ${level}`}</Text>
      {warning ? <Text style={styles.warning}>{copy[warning]}</Text> : null}
      {warning === "diplomaProfileWarning" ? (
        <ActionButton
          look="gold"
          icon={PencilLine}
          text="Completar perfil"
          onPress={() => router.push("/CompletarPerfilScreen")}
        />
      ) : null}
      <DiplomaInFull diploma={diploma()}>
        <View style={styles.preview}>
          <View style={styles.reduced}>{diploma(canvas)}</View>
        </View>
      </DiplomaInFull>
      <View style={styles.buttons}>
        <ActionButton icon={Download} text="Descargar JPG" disabled={busy} onPress={handleDescargarJPG} />
        <ActionButton icon={Download} text="Descargar PDF" disabled={busy} onPress={handleDescargarPDF} />
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: "center", justifyContent: "center", gap: 24 },
  title: { ...TEXT.heading, fontWeight: "700", color: INK },
  warning: {
    alignSelf: "stretch",
    padding: 12,
    borderRadius: 10,
    backgroundColor: "#ffe082",
    color: "#5b3d00",
    fontSize: 16,
    lineHeight: 22,
    fontWeight: "bold",
    textAlign: "center",
  },
  preview: { ...PREVIEW, borderRadius: 12, overflow: "hidden", boxShadow: "0 4px 16px rgba(62, 45, 10, 0.25)" },
  reduced: { ...DIPLOMA_SIZE, transformOrigin: "top left", transform: [{ scale: PREVIEW.width / DIPLOMA_SIZE.width }] },
  buttons: { alignSelf: "stretch", gap: 10 },
});
