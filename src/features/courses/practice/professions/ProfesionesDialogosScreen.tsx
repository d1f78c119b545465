import { createRef, useContext, useState } from "react";
import { StyleSheet, Text, View } from "react-native";

import { PROFESIONES, type ProfessionEntry } from "@/content/practice/professions";
import type { Translated } from "@/content/translated";
import { BLUE, GREEN, GREY, INK, LINE, PALE_GREEN } from "@/ui/colors";
import { Icon } from "@/ui/Icon";
import { Page } from "@/ui/Page";
import { Press } from "@/ui/Press";
import { RevealContext } from "@/ui/reveal";
import { RADIUS, STEP, TARGET, TEXT } from "@/ui/scale";
import { SupportText } from "@/ui/SupportText";
import { TaughtText } from "@/ui/TaughtText";

import { DRAWINGS } from "./drawings";

export function ProfesionesDialogosScreen() {
  return (
    <Page contentStyle={styles.page}>
      <Professions />
    </Page>
  );
}

function Professions() {
  const [blocks] = useState(() => PROFESIONES.map(() => createRef<View>()));
  const reveal = useContext(RevealContext);
  return (
    <>
      <Text role="heading" aria-level={1} style={styles.title}>
        Profesiones para Inmigrantes
      </Text>
      <Text style={styles.text}>
        Aquí encontrarás vocabulario, diálogos útiles e información práctica para distintas profesiones habituales entre
        inmigrantes en España.
      </Text>
      <View style={styles.index}>
        <Text style={styles.heading}>Índice:</Text>
        {PROFESIONES.map((job, i) => (
          <Press key={job.nombre} role="link" onPress={() => reveal(blocks[i])} style={styles.entry}>
            <JobIcon job={job} />
            <Text style={styles.link}>{`${i + 1}. ${job.nombre}`}</Text>
            <SupportText text={job.ar} lang="ar" style={styles.arabicTitle} />
          </Press>
        ))}
      </View>
      {PROFESIONES.map((job, i) => (
        <View key={job.nombre} ref={blocks[i]} style={styles.block}>
          <View style={styles.entry}>
            <JobIcon job={job} />
            <Text role="heading" aria-level={2} style={styles.name}>
              {job.nombre}
            </Text>
            <SupportText text={job.ar} lang="ar" style={styles.arabicTitle} />
          </View>
          <Pairs heading="Vocabulario:" pairs={job.vocabulario} />
          <Pairs heading="Ejemplos:" pairs={job.ejemplos} />
          <Pairs heading="Herramientas u objetos:" pairs={job.herramientas} />
          <Pairs heading="Diálogos útiles:" pairs={job.dialogo} color={BLUE} />
          <Text style={styles.heading}>Información útil:</Text>
          <Text style={styles.advice}>{job.info}</Text>
        </View>
      ))}
    </>
  );
}

const JobIcon = ({ job }: { job: ProfessionEntry }) => (
  <Icon of={DRAWINGS[job.icon]} color={job.color} size={job.icon === "cash-register" ? 18 : 20} />
);

function Pairs({ heading, pairs = [], color = INK }: { heading: string; pairs?: Translated[]; color?: string }) {
  if (!pairs.length) return null;
  return (
    <View style={styles.pairs}>
      <Text style={styles.heading}>{heading}</Text>
      {pairs.map(({ es, ar }) => (
        <TaughtText key={es} style={[styles.text, { color }]}>
          {`${es} — `}
          {/* Kept apart, so that the signs at its ends stay at its ends. */}
          <SupportText text={`\u2067${ar}\u2069`} lang="ar" inline />
        </TaughtText>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: 4 * STEP },
  title: { ...TEXT.title, fontWeight: "700", color: INK },
  text: { ...TEXT.body, color: INK },
  index: { padding: 4 * STEP, borderRadius: RADIUS.medium, backgroundColor: PALE_GREEN },
  entry: { minHeight: TARGET, flexDirection: "row", alignItems: "center", gap: 2 * STEP },
  link: { ...TEXT.body, flexShrink: 1, color: BLUE, textDecorationLine: "underline" },
  arabicTitle: { ...TEXT.body, fontWeight: "700", color: GREEN },
  block: { gap: 2 * STEP, paddingTop: 3 * STEP, borderTopWidth: 1, borderTopColor: LINE },
  name: { ...TEXT.heading, flexShrink: 1, fontWeight: "700", color: INK },
  pairs: { gap: STEP },
  heading: { ...TEXT.large, fontWeight: "700", color: INK },
  advice: { ...TEXT.body, fontStyle: "italic", color: GREY },
});
