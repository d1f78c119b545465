import Download from "icons/download";
import { useRef } from "react";
import { Platform, ScrollView, StyleSheet, type View } from "react-native";

import { showAlert } from "@/device/alerts";
import { useSchoolLocale } from "@/lesson/SchoolLocaleProvider";
import { readStoredParticipant } from "@/session/diplomaParticipant";
import { useUser } from "@/session/UserProvider";
import { ActionButton } from "@/ui/ActionButton";
import { Page } from "@/ui/Page";
import { RenewOnLeave } from "@/ui/RenewOnLeave";
import { useBusy } from "@/ui/useBusy";
import { useLoaded } from "@/ui/useLoaded";

import { DiplomaCanvas, type DiplomaLook } from "./DiplomaCanvas";
import { sharePdf } from "./exportDiploma";

const LOOK: DiplomaLook = {
  text: { fontFamily: Platform.select({ web: "Georgia, 'Times New Roman', serif", default: "serif" }) },
  title: { textShadowColor: "#fff", textShadowOffset: { width: 1, height: 1 }, textShadowRadius: 2 },
  participantTop: 140,
  participantSides: 60,
  nameSize: 26,
  lineSize: 16,
  teacherSize: 18,
  noteSize: 11,
};

export function DiplomaSoloProfesorA2() {
  return (
    <RenewOnLeave>
      <Diploma />
    </RenewOnLeave>
  );
}

function Diploma() {
  const { learnerId } = useUser();
  const { copy } = useSchoolLocale();
  const canvas = useRef<View>(null);
  const [busy, whileBusy] = useBusy();
  const { data: stored } = useLoaded(["storedParticipant", learnerId], () => readStoredParticipant(learnerId));

  async function handleDescargarPDF() {
    if (!canvas.current) return;
    try {
      await sharePdf(canvas.current, { name: "Diploma A2.pdf", imageStyle: "width:100vw;height:auto;" });
    } catch (error) {
      console.warn("Error al exportar el diploma:", error);
      showAlert("Error", copy.diplomaExportError);
    }
  }

  const name = stored && `${stored.nombre} ${stored.apellidos}`.trim();
  return (
    <Page contentStyle={styles.content}>
      <ScrollView horizontal tabIndex={0} style={styles.scroll}>
        <DiplomaCanvas
          ref={canvas}
          look={LOOK}
          title="Nivel A2"
          name={name || "Nombre del participante"}
          lines={[
            stored?.documento ? `Documento: ${stored.documento}` : "",
            stored ? `Fecha: ${new Date().toLocaleDateString()}` : "",
          ]}
          note="Este diploma es un certificado de evaluación de la Solvaria y no se considera oficial en ningún caso."
        />
      </ScrollView>
      <ActionButton
        color="#388e3c"
        icon={Download}
        text="Descargar PDF"
        disabled={busy}
        onPress={() => whileBusy(handleDescargarPDF)}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { maxWidth: 832, alignItems: "center", gap: 24 },
  scroll: { maxWidth: "100%", flexGrow: 0 },
});
