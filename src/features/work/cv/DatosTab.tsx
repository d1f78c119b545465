import Camera from "icons/camera";
import User from "icons/user";
import { ActivityIndicator, Image, StyleSheet, View, type TextInputProps } from "react-native";

import { showAlert } from "@/device/alerts";
import { pickDocument } from "@/device/pickDocument";
import type { CvPersonal } from "@/engines/cv/record";
import { ActionButton } from "@/ui/ActionButton";
import { GREEN, LINE } from "@/ui/colors";
import { FormField } from "@/ui/FormField";
import { Icon } from "@/ui/Icon";
import { EMAIL_INPUT } from "@/ui/IconField";
import { RADIUS, STEP } from "@/ui/scale";

import { Heading, Pair } from "./parts";
import { readPhoto } from "./photo";
import type { CvBuilder } from "./useCvBuilderPro";

export function DatosTab({ builder }: { builder: CvBuilder }) {
  const { updatePersonal, setFoto, readingPhoto, whileReadingPhoto } = builder;
  const { personal } = builder.cvData;
  const field = (
    name: Exclude<keyof CvPersonal, "foto">,
    label: string,
    placeholder: string,
    rest?: TextInputProps,
  ) => (
    <FormField
      label={label}
      placeholder={placeholder}
      value={personal[name]}
      onChangeText={(text) => updatePersonal(name, text)}
      {...rest}
    />
  );

  async function handlePickPhoto() {
    try {
      const file = await pickDocument(["image/*"]);
      if (file) await whileReadingPhoto(async () => setFoto(await readPhoto(file)));
    } catch (error) {
      console.error("Error seleccionando foto", error);
      showAlert("Error", "No se pudo cargar la foto. Inténtalo nuevamente.");
    }
  }

  return (
    <>
      <Heading>Información Personal</Heading>
      <View style={styles.photoArea}>
        {personal.foto ? (
          // A camera's picture is far larger than this: unshrunk it would fill the memory of an old phone.
          <Image source={{ uri: personal.foto }} resizeMethod="resize" aria-label="Foto" style={styles.photo} />
        ) : (
          <View style={[styles.photo, styles.noPhoto]}>
            {readingPhoto ? <ActivityIndicator color={GREEN} /> : <Icon of={User} size={56} color="#6e7571" />}
          </View>
        )}
        <ActionButton
          look="outline"
          icon={Camera}
          text="Agregar foto"
          disabled={readingPhoto}
          onPress={() => void handlePickPhoto()}
        />
      </View>
      {field("nombreCompleto", "Nombre completo *", "Ej: Amina Haddad López")}
      {field("tituloProfesional", "Título profesional", "Ej: Desarrollador Full Stack")}
      {field("resumenProfesional", "Resumen profesional", "Escribe un resumen breve de tu perfil profesional...", {
        multiline: true,
        numberOfLines: 4,
      })}
      {field("email", "Email *", "nombre@example.com", EMAIL_INPUT)}
      {field("telefono", "Teléfono *", "+34 6XX XXX XXX", { keyboardType: "phone-pad" })}
      {field("direccion", "Dirección", "Calle y número")}
      <Pair>
        {field("ciudad", "Ciudad", "Madrid")}
        {field("codigoPostal", "Código postal", "28001")}
      </Pair>
      {field("pais", "País", "España")}
      {field("fechaNacimiento", "Fecha de nacimiento", "DD/MM/AAAA")}
      {field("nacionalidad", "Nacionalidad", "Española")}
      {field("linkedin", "LinkedIn (opcional)", "https://www.linkedin.com/in/tu-nombre", { autoCapitalize: "none" })}
      {field("website", "Sitio web (opcional)", "https://www.example.com", { autoCapitalize: "none" })}
    </>
  );
}

const styles = StyleSheet.create({
  photoArea: { alignSelf: "center", alignItems: "center", gap: 3 * STEP },
  photo: { width: 120, height: 150, borderRadius: RADIUS.small },
  noPhoto: { alignItems: "center", justifyContent: "center", backgroundColor: LINE },
});
