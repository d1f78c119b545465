import { useRouter } from "expo-router";
import Award from "icons/award";

import { useSchoolLocale } from "@/lesson/SchoolLocaleProvider";
import { ActionButton } from "@/ui/ActionButton";

import type { Exam } from "../exam";

export function DiplomaButton({ exam: { level, result } }: { exam: Exam }) {
  const router = useRouter();
  const { variant } = useSchoolLocale();
  if (!result.diploma) return null;
  return (
    <ActionButton
      look="gold"
      text={result.diploma(variant)}
      icon={Award}
      onPress={() => router.push({ pathname: "/(tabs)/DiplomaGeneradoScreen", params: { nivel: level } })}
    />
  );
}
