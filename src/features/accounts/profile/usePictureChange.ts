import * as ImagePicker from "expo-image-picker";

import { tellAccessRefused } from "@/device/accessRefused";
import { showAlert } from "@/device/alerts";
import { shrinkPicture, takePhoto } from "@/device/pictures";
import { useUser } from "@/session/UserProvider";
import { useBusy } from "@/ui/useBusy";

const OPTIONS: ImagePicker.ImagePickerOptions = {
  mediaTypes: ["images"],
  allowsEditing: true,
  aspect: [1, 1],
  quality: 0.8,
};

const SOURCES = {
  library: {
    askPermission: () => ImagePicker.requestMediaLibraryPermissionsAsync(),
    open: async () => (await ImagePicker.launchImageLibraryAsync(OPTIONS)).assets?.[0],
    refused: "Necesitamos permisos para acceder a tu galería de fotos.",
    failed: "No se pudo seleccionar la imagen. Inténtalo de nuevo.",
  },
  camera: {
    askPermission: () => ImagePicker.requestCameraPermissionsAsync(),
    open: () => takePhoto(OPTIONS),
    refused: "Necesitamos permisos para acceder a tu cámara.",
    failed: "No se pudo tomar la foto. Inténtalo de nuevo.",
  },
};

/** Whether a new picture is on its way to the cloud, and the action that asks where one comes from and puts it in place. */
export function usePictureChange() {
  const { updateProfileImage } = useUser();
  const [saving, whileSaving] = useBusy();

  async function change(source: keyof typeof SOURCES) {
    const { askPermission, open, refused, failed } = SOURCES[source];
    try {
      if (!(await askPermission()).granted) return tellAccessRefused(refused, "Permisos requeridos");
      const picture = await open();
      if (!picture) return;
      await whileSaving(async () => {
        const isHers = await updateProfileImage(await shrinkPicture(picture, 720));
        if (isHers) showAlert("¡Éxito!", "Tu foto de perfil ha sido actualizada.");
      });
    } catch (error) {
      console.warn("Error cambiando la foto de perfil:", error);
      showAlert("Error", failed);
    }
  }

  function showImagePickerOptions() {
    showAlert("Cambiar foto de perfil", "¿Cómo quieres actualizar tu foto?", [
      { text: "Cancelar", style: "cancel" },
      { text: "Tomar foto", onPress: () => change("camera") },
      { text: "Elegir de galería", onPress: () => change("library") },
    ]);
  }
  return [saving, showImagePickerOptions] as const;
}
