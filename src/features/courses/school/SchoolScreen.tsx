import { useRouter } from "expo-router";

import { SCHOOL_COPY, type SchoolVariant } from "@/content/schoolCopy";

import { HubButton, HubPage } from "./HubPage";
import { LEVELS } from "./levels";

export function SchoolScreen() {
  const router = useRouter();
  return (
    <HubPage variant="ar-full">
      {LEVELS.map(({ code, title, route }) => (
        <HubButton key={code} title={`Nivel ${code} ${title}`} onPress={() => router.push(route)} />
      ))}
    </HubPage>
  );
}

function CourseHub({ variant }: { variant: SchoolVariant }) {
  const router = useRouter();
  const { courseButton, courseSupportTitle } = SCHOOL_COPY[variant];
  return (
    <HubPage variant={variant}>
      <HubButton title={courseButton} support={courseSupportTitle} onPress={() => router.push("/(tabs)/A1_Acceso")} />
    </HubPage>
  );
}

export const SchoolScreenFR = () => <CourseHub variant="fr-course" />;
export const SchoolScreenEN = () => <CourseHub variant="en-course" />;
