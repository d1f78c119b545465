import { render, screen } from "@testing-library/react-native";

import { unidad2 } from "@/content/a1/unidad2";
import { EjerciciosInteractivos } from "@/engines/exercises/EjerciciosInteractivos";
import { SupportLanguageContext, type SupportLanguage } from "@/ui/supportLanguage";

test.each<[SupportLanguage, string, string]>([
  ["ar", "الوالدان", "الأم"],
  ["fr", "les parents", "la mère"],
  ["en", "parents", "mother"],
])("an answer in %s has that voice, and a Spanish one its own", (lang, option, half) => {
  render(
    <SupportLanguageContext value={lang}>
      <EjerciciosInteractivos ejercicios={unidad2.exercises(lang)} />
    </SupportLanguageContext>,
  );
  for (const name of [option, half]) expect(screen.getByRole("button", { name })).toHaveProp("lang", lang);
  for (const name of ["Mi abuelo", "la madre"]) expect(screen.getByRole("button", { name })).toHaveProp("lang", "es");
});
