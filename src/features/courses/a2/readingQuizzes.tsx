import Clock from "icons/clock";
import Megaphone from "icons/megaphone";
import Utensils from "icons/utensils";

import { ADVERTS_AND_LEAFLETS, MENUS_AND_TIMETABLES } from "@/content/a2/readingQuizzes";
import { A2 } from "@/content/lessons/course";
import { GREEN } from "@/ui/colors";
import { Icon, type IconDrawing } from "@/ui/Icon";

import { ReadingQuizScreen } from "../practice/readingQuiz/ReadingQuizScreen";

const picture = (icon: IconDrawing) => <Icon of={icon} size={36} color={GREEN} />;

const shared = { hub: A2.hub, ground: ["#4CAF50", "#66BB6A"] as [string, string] } as const;

export const AnunciosProspectos = () => (
  <ReadingQuizScreen
    {...shared}
    title={{ es: "Anuncios y Prospectos", ar: "الإعلانات والنشرات" }}
    info={{
      es: "debes poder encontrar información específica en anuncios publicitarios y prospectos.",
      ar: "يجب أن تكون قادراً على العثور على معلومات محددة في الإعلانات والنشرات.",
    }}
    passed={{
      es: "¡Excelente! Puedes encontrar información específica en anuncios y prospectos.",
      ar: "ممتاز! يمكنك العثور على معلومات محددة في الإعلانات والنشرات.",
    }}
    failed={{
      es: "Sigue practicando. Es importante entender anuncios y prospectos en la vida diaria.",
      ar: "تابع التدريب. من المهم فهم الإعلانات والنشرات في الحياة اليومية.",
    }}
    items={ADVERTS_AND_LEAFLETS}
    picture={() => picture(Megaphone)}
    storageKey="A2_Anuncios_Completed"
  />
);

export const MenusHorarios = () => (
  <ReadingQuizScreen
    {...shared}
    title={{ es: "Menús y Horarios", ar: "القوائم والجداول" }}
    info={{
      es: "debes poder encontrar información específica en menús y horarios de uso cotidiano.",
      ar: "يجب أن تكون قادراً على العثور على معلومات محددة في القوائم والجداول اليومية.",
    }}
    passed={{
      es: "¡Excelente! Puedes leer y entender menús y horarios correctamente.",
      ar: "ممتاز! يمكنك قراءة وفهم القوائم والجداول بشكل صحيح.",
    }}
    failed={{
      es: "Sigue practicando. Los menús y horarios son muy útiles en la vida diaria.",
      ar: "تابع التدريب. القوائم والجداول مفيدة جداً في الحياة اليومية.",
    }}
    items={MENUS_AND_TIMETABLES}
    picture={({ type }) => picture(type === "menu" ? Utensils : Clock)}
    storageKey="A2_MenusHorarios_Completed"
  />
);
