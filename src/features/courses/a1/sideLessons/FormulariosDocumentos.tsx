import AsyncStorage from "@react-native-async-storage/async-storage";
import { useNavigation } from "expo-router";
import FileText from "icons/file-text";
import { useState } from "react";
import { StyleSheet, Text, TextInput, View } from "react-native";

import { EMPTY_FORM_DATA, PRACTICE_FORMS, type FormData } from "@/content/a1/sideLessons/forms";
import { showAlert } from "@/device/alerts";
import { CardTitle, InfoBox, StepPage, TaskBox } from "@/lesson/steps/StepPage";
import { ActionButton } from "@/ui/ActionButton";
import { Card } from "@/ui/Card";
import { GREEN, INK, LINE, PLACEHOLDER } from "@/ui/colors";
import { Icon } from "@/ui/Icon";
import { RenewOnLeave } from "@/ui/RenewOnLeave";
import { RADIUS, TEXT } from "@/ui/scale";
import { useGoBack } from "@/ui/useGoBack";

export function FormulariosDocumentos() {
  return (
    <RenewOnLeave>
      <FormsPractice />
    </RenewOnLeave>
  );
}

function FormsPractice() {
  const goBack = useGoBack("/(tabs)/A1_Acceso");
  const navigation = useNavigation();
  const [step, setStep] = useState(0);
  const [data, setData] = useState(EMPTY_FORM_DATA);
  const { title, description, fields } = PRACTICE_FORMS[step];

  function handleInputChange(key: keyof FormData, text: string) {
    setData((current) => ({ ...current, [key]: text }));
  }

  function handleSubmit() {
    if (fields.some(({ key }) => !data[key].trim())) {
      showAlert("Formulario incompleto", "Por favor, completa todos los campos.", [{ text: "Entendido / فهمت" }]);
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
    await AsyncStorage.setItem("A1_Formularios_Completed", "true").catch((error) =>
      console.error("Error guardando progreso:", error),
    );
    showAlert("¡Felicidades!", "Has completado todos los ejercicios de formularios.", [
      { text: "Volver al menú", onPress: () => navigation.isFocused() && goBack() },
    ]);
  }

  return (
    <StepPage
      title={{ es: "Formularios y Documentos", ar: "النماذج والوثائق" }}
      step={step}
      steps={PRACTICE_FORMS.length}
      onBack={goBack}
    >
      <Card>
        <CardTitle picture={<Icon of={FileText} size={36} color={GREEN} />} title={title} />
        <TaskBox text={description} />
        {fields.map(({ key, label, placeholder }) => (
          <View key={key}>
            <Text style={styles.label}>{label}</Text>
            <TextInput
              aria-label={label}
              placeholder={placeholder}
              placeholderTextColor={PLACEHOLDER}
              value={data[key]}
              onChangeText={(text) => handleInputChange(key, text)}
              style={styles.input}
            />
          </View>
        ))}
        <ActionButton text="Enviar Formulario" arabic="إرسال النموذج" onPress={handleSubmit} />
      </Card>
      <InfoBox
        text={{
          es: "Según el MCER nivel A1, debes poder rellenar formularios con datos personales básicos.",
          ar: "وفقاً للإطار الأوروبي المرجعي المشترك للمستوى A1، يجب أن تكون قادراً على ملء النماذج بالبيانات الشخصية الأساسية.",
        }}
      />
    </StepPage>
  );
}

const styles = StyleSheet.create({
  label: { ...TEXT.body, marginBottom: 8, fontWeight: "600", color: INK },
  input: {
    minHeight: 52,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: LINE,
    borderRadius: RADIUS.medium,
    fontSize: 17,
    color: INK,
  },
});
