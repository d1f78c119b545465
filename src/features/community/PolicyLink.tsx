import { useState } from "react";
import { StyleSheet, Text, View } from "react-native";

import { openExternal } from "@/device/links";
import { CONTACT_EMAILS } from "@/session/contact";
import { ActionButton } from "@/ui/ActionButton";
import { GREEN, INK, LINE, PALE_GREEN } from "@/ui/colors";
import { Press } from "@/ui/Press";
import { STEP, TARGET, TEXT } from "@/ui/scale";

import { Sheet } from "./Sheet";

const RULES = [
  "• No se permite contenido ilegal, violento, sexual, discriminatorio o spam.",
  "• Se prohíbe el acoso, suplantación de identidad o difusión de datos personales sin permiso.",
  "• La administración puede borrar mensajes o bloquear cuentas ante abusos.",
  "• Reporta cualquier incidente para mantener la comunidad segura.",
];

const [SCHOOL, SECOND] = CONTACT_EMAILS;

const reportIncident = () => void openExternal(`mailto:${SCHOOL}?subject=Reporte%20de%20incidente`);

/** The rules of the room, and the way to report who breaks them. */
export function PolicyLink() {
  const [open, setOpen] = useState(false);
  return (
    <View style={styles.box}>
      <Press role="link" onPress={() => setOpen(true)} style={styles.link}>
        <Text style={styles.linkText}>Política y reportes</Text>
      </Press>
      <Sheet title="Políticas y Reportes" visible={open} onClose={() => setOpen(false)}>
        <Text role="heading" aria-level={3} style={styles.heading}>
          Política y reportes
        </Text>
        {RULES.map((rule) => (
          <Text key={rule} style={styles.text}>
            {rule}
          </Text>
        ))}
        <ActionButton text={`Reportar a ${SCHOOL}`} look="danger" onPress={reportIncident} />
        <View style={styles.line} />
        <Text style={styles.text}>
          {`Para una consulta completa de la Política de Privacidad, visita "Mi Perfil > Politica" dentro de la app o escribe a ${SCHOOL} o ${SECOND}.`}
        </Text>
      </Sheet>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: "center", borderBottomWidth: 1, borderColor: LINE, backgroundColor: PALE_GREEN },
  link: { minHeight: TARGET - 4, justifyContent: "center", paddingHorizontal: 4 * STEP },
  linkText: { ...TEXT.small, fontWeight: "600", color: GREEN, textDecorationLine: "underline" },
  heading: { ...TEXT.large, fontWeight: "700", color: INK },
  text: { ...TEXT.body, color: INK },
  line: { height: 1, backgroundColor: LINE },
});
