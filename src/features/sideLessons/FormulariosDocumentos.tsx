import AsyncStorage from "@react-native-async-storage/async-storage";
import FileText from "icons/file-text";
import { useState } from "react";
import { Pressable, StyleSheet, Text, TextInput, View } from "react-native";

import { both } from "@/content/a1/sideLessons/bilingual";
import { EMPTY_FORM_DATA, PRACTICE_FORMS, type FormData } from "@/content/a1/sideLessons/forms";
import { showAlert } from "@/device/alerts";
import { Icon } from "@/ui/Icon";
import { RenewOnLeave } from "@/ui/RenewOnLeave";
import { useGoBack } from "@/ui/useGoBack";

import { Both } from "./Both";
import { Card, CardTitle, InfoBox, StepPage, TaskBox } from "./StepPage";

export function FormulariosDocumentos() {
  return (
    <RenewOnLeave>
      <FormsPractice />
    </RenewOnLeave>
  );
}

function FormsPractice() {
  const goBack = useGoBack("/(tabs)/A1_Acceso");
  const [step, setStep] = useState(0);
  const [data, setData] = useState(EMPTY_FORM_DATA);
  const { title, description, fields } = PRACTICE_FORMS[step];

  function handleInputChange(key: keyof FormData, text: string) {
    setData((current) => ({ ...current, [key]: text }));
  }

  function handleSubmit() {
    if (fields.some(({ key }) => !data[key].trim())) {
      showAlert("Formulario incompleto", "Por favor, completa todos los campos.", [
        { text: "Entendido / فهمت" },
      ]);
      return;
    }
    showAlert("¡Formulario completado!", "Has rellenado correctamente el formulario.", [
      { text: "Siguiente formulario", onPress: step < PRACTICE_FORMS.length - 1 ? nextForm : handleComplete },
    ]);
  }

  function nextForm() {
    setStep(step + 1);
    setData(EMPTY_FORM_DATA);
  }

  async function handleComplete() {
    try {
      await AsyncStorage.setItem("A1_Formularios_Completed", "true");
    } catch (error) {
      console.error("Error guardando progreso:", error);
      return;
    }
    showAlert("¡Felicidades!", "Has completado todos los ejercicios de formularios.", [
      { text: "Volver al menú", onPress: goBack },
    ]);
  }

  return (
    <StepPage
      title={both("Formularios y Documentos", "النماذج والوثائق")}
      step={step}
      steps={PRACTICE_FORMS.length}
      onBack={goBack}
    >
      <Card>
        <CardTitle picture={<Icon of={FileText} size={36} color="#5b8a72" />} title={title} />
        <TaskBox text={description} />
        {fields.map(({ key, label, placeholder }) => (
          <View key={key}>
            <Text style={styles.label}>{label}</Text>
            <TextInput
              aria-label={label}
              placeholder={placeholder}
              placeholderTextColor="#6b7a71"
              value={data[key]}
              onChangeText={(text) => handleInputChange(key, text)}
              style={styles.input}
            />
          </View>
        ))}
        <Pressable
          role="button"
          onPress={handleSubmit}
          style={({ pressed }) => [styles.submit, pressed && styles.pressed]}
        >
          <Both
            text={both("Enviar Formulario", "إرسال النموذج")}
            style={styles.submitText}
            arabicStyle={styles.submitArabic}
          />
        </Pressable>
      </Card>
      <InfoBox
        text={both(
          "Según el MCER nivel A1, debes poder rellenar formularios con datos personales básicos.",
          "وفقاً للإطار الأوروبي المرجعي المشترك للمستوى A1، يجب أن تكون قادراً على ملء النماذج بالبيانات الشخصية الأساسية.",
        )}
      />
    </StepPage>
  );
}

const styles = StyleSheet.create({
  label: { marginBottom: 6, fontSize: 16, lineHeight: 24, fontWeight: "600", color: "#23392d" },
  input: {
    minHeight: 52,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: "#9bb3a5",
    borderRadius: 12,
    fontSize: 17,
    color: "#1a1a1a",
  },
  submit: { minHeight: 60, justifyContent: "center", paddingVertical: 8, borderRadius: 14, backgroundColor: "#2e6b45" },
  pressed: { opacity: 0.8 },
  submitText: { fontSize: 17, lineHeight: 24, fontWeight: "700", textAlign: "center", color: "#fff" },
  submitArabic: { fontSize: 16, fontWeight: "600" },
});
