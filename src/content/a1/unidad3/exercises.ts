import { choice, exerciseBuilder, matching, spanishPairs, translated } from "../exerciseTexts";
import { row, support } from "../texts";

export const buildUnidad3Ejercicios = exerciseBuilder(
  choice({
    question: {
      ...translated(
        row(
          "¿Cómo se llama la habitación para dormir?",
          "ما اسم الغرفة المخصصة للنوم؟",
          "Comment s’appelle la pièce où l’on dort ?",
          "What do you call the room where people sleep?",
        ),
      ),
      ar: "¿Cómo se llama la habitación para dormir?",
    },
    options: ["la cocina", "el dormitorio", "el baño", "el salón"],
    answer: 1,
    why: row(
      "En el dormitorio están las camas.",
      "توجد الأسرّة في غرفة النوم.",
      "Les lits sont dans la chambre.",
      "The beds are in the bedroom.",
    ),
  }),
  matching(
    support(
      "Relaciona cada cosa con su habitación",
      "Associe chaque chose à sa pièce",
      "Match each thing with its room",
    ),
    spanishPairs(
      ["la cama", "el dormitorio"],
      ["la nevera", "la cocina"],
      ["el sofá", "el salón"],
      ["la ducha", "el baño"],
    ),
  ),
  choice({
    question: translated(
      row(
        "¿Dónde guardas la ropa?",
        "أين تضع ملابسك؟",
        "Où ranges-tu tes vêtements ?",
        "Where do you keep your clothes?",
      ),
    ),
    options: ["En el armario", "En la nevera", "En la mesa", "En la ducha"],
    answer: 0,
    why: row(
      "El armario es el mueble para la ropa.",
      "الخزانة هي الأثاث المخصص للملابس.",
      "L’armoire est le meuble pour les vêtements.",
      "The wardrobe is the piece of furniture for clothes.",
    ),
  }),
  matching(
    support(
      "Relaciona cada objeto con su uso",
      "Associe chaque objet à son usage",
      "Match each object with what it is used for",
    ),
    spanishPairs(
      ["la cama", "para dormir"],
      ["la mesa", "para comer"],
      ["el armario", "para guardar la ropa"],
      ["la ducha", "para lavarse"],
    ),
  ),
  choice({
    question: translated(
      row(
        "¿Qué hay en una cocina?",
        "ماذا يوجد في المطبخ؟",
        "Qu’y a-t-il dans une cuisine ?",
        "What is there in a kitchen?",
      ),
    ),
    options: ["Una cama", "Una ducha", "Una nevera", "Un armario para la ropa"],
    answer: 2,
    why: row(
      "La nevera está en la cocina, porque guarda la comida.",
      "الثلاجة في المطبخ لأنها تحفظ الطعام.",
      "Le réfrigérateur est dans la cuisine, car il conserve la nourriture.",
      "The fridge is in the kitchen because it keeps the food.",
    ),
  }),
  choice({
    question: translated(
      row(
        "¿Qué mueble no es del dormitorio?",
        "أي قطعة أثاث لا توجد في غرفة النوم؟",
        "Quel meuble n’est pas un meuble de chambre ?",
        "Which piece of furniture does not belong in a bedroom?",
      ),
    ),
    options: ["La cama", "El armario", "La mesa de la cocina", "La mesilla de noche"],
    answer: 2,
    why: row(
      "La mesa de la cocina está en la cocina; los otros muebles están en el dormitorio.",
      "طاولة المطبخ توجد في المطبخ؛ أما قطع الأثاث الأخرى فتوجد في غرفة النوم.",
      "La table de la cuisine est dans la cuisine ; les autres meubles sont dans la chambre.",
      "The kitchen table is in the kitchen; the other pieces of furniture are in the bedroom.",
    ),
  }),
);
