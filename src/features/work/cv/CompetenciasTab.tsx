import { StyleSheet, View } from "react-native";

import { FormField } from "@/ui/FormField";
import { STEP } from "@/ui/scale";

import { ChoiceField, EntryCard, Heading, SmallHeadingRow } from "./parts";
import type { CvBuilder } from "./useCvBuilderPro";

const asChoice = (value: string) => ({ value, text: value });

const LANGUAGE_LEVELS = ["A1", "A2", "B1", "B2", "C1", "C2", "Nativo"].map(asChoice);

const CATEGORIES = [
  { value: "tecnica", text: "Técnica" },
  { value: "blanda", text: "Blanda" },
  { value: "digital", text: "Digital" },
  { value: "idioma", text: "Idioma" },
  { value: "otra", text: "Otra" },
];

const SKILL_LEVELS = [
  { value: "basico", text: "Básico" },
  { value: "intermedio", text: "Intermedio" },
  { value: "avanzado", text: "Avanzado" },
  { value: "experto", text: "Experto" },
];

export function CompetenciasTab({ builder }: { builder: CvBuilder }) {
  const { cvData, addIdioma, updateIdioma, removeIdioma, addCompetencia, updateCompetencia, removeCompetencia } =
    builder;
  return (
    <>
      <Heading>Idiomas</Heading>
      <SmallHeadingRow title="Gestiona tus idiomas" addLabel="Agregar idioma" onAdd={addIdioma} />
      {cvData.idiomas.map((language) => (
        <EntryCard key={language.id} title="Idioma" onRemove={() => removeIdioma(language.id)}>
          <FormField
            label="Idioma *"
            placeholder="Ej: Inglés"
            value={language.nombre}
            onChangeText={(text) => updateIdioma(language.id, "nombre", text)}
          />
          <ChoiceField
            label="Nivel *"
            choices={LANGUAGE_LEVELS}
            chosen={language.nivel}
            onChoose={(value) => updateIdioma(language.id, "nivel", value)}
          />
          <FormField
            label="Certificado (opcional)"
            placeholder="Ej: TOEFL, DELE B2"
            value={language.certificado}
            onChangeText={(text) => updateIdioma(language.id, "certificado", text)}
          />
        </EntryCard>
      ))}

      <View style={styles.second}>
        <Heading>Competencias</Heading>
      </View>
      <SmallHeadingRow title="Habilidades y competencias" addLabel="Agregar competencia" onAdd={addCompetencia} />
      {cvData.competencias.map((skill) => (
        <EntryCard key={skill.id} title="Competencia" onRemove={() => removeCompetencia(skill.id)}>
          <FormField
            label="Nombre *"
            placeholder="Ej: Soldadura, trabajo en equipo"
            value={skill.nombre}
            onChangeText={(text) => updateCompetencia(skill.id, "nombre", text)}
          />
          <ChoiceField
            label="Categoría"
            choices={CATEGORIES}
            chosen={skill.categoria}
            onChoose={(value) => updateCompetencia(skill.id, "categoria", value)}
          />
          <ChoiceField
            label="Nivel (opcional)"
            choices={SKILL_LEVELS}
            chosen={skill.nivel || "basico"}
            onChoose={(value) => updateCompetencia(skill.id, "nivel", value)}
          />
        </EntryCard>
      ))}
    </>
  );
}

const styles = StyleSheet.create({ second: { marginTop: 6 * STEP } });
