import { chapter, part, question, text, type ArabicRow, type GrammarBlock } from "./blocks";

// The grammar of the higher levels, for learners who read Arabic.

const explained = (ar: string): GrammarBlock => ({ kind: "arabic", ar });

const bars = (...rows: ArabicRow[]): GrammarBlock => ({ kind: "rows", lang: "ar", rows });

const examples = part("Ejemplos / أمثلة");

const A2: GrammarBlock[] = [
  chapter("A2 · Pretérito perfecto compuesto"),
  question("¿Cómo hablar de experiencias recientes?"),
  text({
    es: "Usamos este tiempo para hablar de experiencias y de acciones en un tiempo que todavía no ha terminado: hoy, esta semana, este año. Se forma con **haber (presente)** y un participio: he trabajado.",
  }),
  explained(
    "نستعمل الماضي القريب للكلام عن تجاربنا وعن أفعال حدثت في زمن لم ينتهِ بعد: اليوم، هذا الأسبوع، هذه السنة. يتكوّن من الفعل المساعد «haber» في المضارع ومن اسم المفعول: «he trabajado» (عملتُ).",
  ),
  part("Conjugación de HABER"),
  bars(
    { es: "Yo he", ar: "أنا" },
    { es: "Tú has", ar: "أنتَ، أنتِ" },
    { es: "Él/Ella/Usted ha" },
    { es: "Nosotros/as hemos" },
    { es: "Vosotros/as habéis" },
    { es: "Ellos/Ellas/Ustedes han" },
  ),
  examples,
  bars(
    { es: "Hoy he ido al médico.", ar: "ذهبتُ اليوم إلى الطبيب." },
    { es: "¿Has estado alguna vez en Granada?", ar: "هل زرتَ غرناطة من قبل؟" },
    { es: "Esta semana hemos trabajado mucho.", ar: "عملنا كثيرًا هذا الأسبوع." },
  ),

  chapter("A2 · Pronombres de objeto directo e indirecto"),
  text({
    es: "El objeto directo recibe la acción; el indirecto es la persona a la que damos o decimos algo. Los pronombres van delante del verbo, primero el indirecto. Delante de **lo**, **la**, **los** y **las**, los pronombres **le** y **les** cambian a **se**.",
  }),
  explained(
    "المفعول به المباشر هو من يقع عليه الفعل، وغير المباشر هو الشخص الذي نعطيه أو نقول له شيئًا. يأتي الضميران قبل الفعل، وغير المباشر أولًا. وقبل «lo» و«la» و«los» و«las» تتحوّل «le» و«les» إلى «se».",
  ),
  part("Objeto directo"),
  bars(
    { es: "me", ar: "إيّاي" },
    { es: "te", ar: "إيّاك" },
    { es: "lo, la", ar: "إيّاه، إيّاها" },
    { es: "nos", ar: "إيّانا" },
    { es: "os", ar: "إيّاكم" },
    { es: "los, las", ar: "إيّاهم، إيّاهنّ" },
  ),
  part("Objeto indirecto"),
  bars(
    { es: "me", ar: "لي" },
    { es: "te", ar: "لك" },
    { es: "le", ar: "له، لها، لحضرتك" },
    { es: "nos", ar: "لنا" },
    { es: "os", ar: "لكم" },
    { es: "les", ar: "لهم، لهنّ، لحضراتكم" },
  ),
  part("Combinación"),
  bars(
    { es: "¿El libro? Te lo doy mañana.", ar: "الكتاب؟ أعطيك إيّاه غدًا." },
    { es: "¿Las llaves? Me las ha dado el casero.", ar: "المفاتيح؟ أعطاني إيّاها مؤجر البيت." },
    { es: "¿La carta? Se la envío hoy a Leila.", ar: "الرسالة؟ أرسلها اليوم إلى ليلى." },
  ),

  chapter("A2 · Expresar obligación y recomendación"),
  text({
    es: "Con **tener que** hablamos de la obligación de una persona. Con **deber** damos una recomendación o recordamos un deber. Con **hay que** hablamos de una obligación para todos, sin decir quién.",
  }),
  explained(
    "نستعمل «tener que» لما يجب على شخص معيّن، و«deber» للنصيحة أو لتذكير شخص بواجبه، و«hay que» لما يجب على الجميع دون ذكر شخص. وبعدها يأتي المصدر.",
  ),
  bars(
    { es: "tener que + inf.", ar: "يجب على شخص معيّن أن" },
    { es: "deber + inf.", ar: "ينبغي أن" },
    { es: "hay que + inf.", ar: "يجب أن (على الجميع)" },
  ),
  examples,
  bars(
    { es: "Tengo que renovar el pasaporte.", ar: "يجب أن أجدّد جواز سفري." },
    { es: "Debes descansar más.", ar: "ينبغي أن ترتاح أكثر." },
    { es: "Hay que pedir cita.", ar: "يجب طلب موعد." },
  ),
];

const B1: GrammarBlock[] = [
  chapter("B1 · Pretérito imperfecto vs. indefinido"),
  text({
    es: "El **pretérito imperfecto** describe situaciones y costumbres del pasado. El **pretérito indefinido** cuenta hechos que empezaron y terminaron. Juntos forman un relato: el imperfecto pone el escenario y el indefinido dice qué pasó.",
  }),
  explained(
    "يصف الماضي المستمر («pretérito imperfecto») الأوضاع والعادات في الماضي، ويحكي الماضي البسيط («pretérito indefinido») أحداثًا بدأت وانتهت. في الحكاية يرسم الأول المشهد ويقول الثاني ما حدث.",
  ),
  part("Usos principales"),
  bars({ es: "Imperfecto", ar: "وصف وعادات في الماضي" }, { es: "Indefinido", ar: "حدث بدأ وانتهى" }),
  examples,
  bars(
    { es: "De niña vivía en un pueblo.", ar: "كنت أعيش في قرية وأنا طفلة." },
    { es: "Ayer firmé el contrato.", ar: "وقّعتُ العقد أمس." },
    { es: "Dormía cuando sonó el teléfono.", ar: "كنت نائمًا عندما رنّ الهاتف." },
  ),

  chapter("B1 · Perífrasis verbales útiles"),
  text({
    es: "Una perífrasis une dos verbos que juntos tienen un solo significado. Tres son muy frecuentes: **acabar de + infinitivo** para algo que ha pasado hace muy poco, **volver a + infinitivo** para algo que se repite y **seguir + gerundio** para algo que continúa.",
  }),
  explained(
    "التركيب الفعلي فعلان لهما معًا معنى واحد. ثلاثة منها كثيرة الاستعمال: «acabar de» مع المصدر لما حدث قبل لحظات، و«volver a» مع المصدر لما يتكرّر، و«seguir» مع صيغة الاستمرار لما لا يزال يحدث.",
  ),
  bars(
    { es: "acabar de + infinitivo", example: "Acabo de llegar.", ar: "وصلتُ قبل لحظات." },
    { es: "volver a + infinitivo", example: "He vuelto a llamar.", ar: "اتصلتُ مرة أخرى." },
    { es: "seguir + gerundio", example: "Sigo estudiando.", ar: "ما زلتُ أدرس." },
  ),

  chapter("B1 · Condicionales tipo 1"),
  text({
    es: "Estructura: **si + presente** → **futuro, presente o imperativo**. Hablamos de una condición posible y de su resultado. En la condición, después de **si**, nunca va el futuro.",
  }),
  explained(
    "نعبّر عن شرط ممكن وعن نتيجته: بعد «si» يأتي المضارع، وفي الجملة الأخرى المستقبل أو المضارع أو صيغة الأمر. في جملة الشرط لا يأتي المستقبل أبدًا بعد «si».",
  ),
  bars(
    { es: "Si llueve, iremos en autobús.", ar: "إذا أمطرت، فسنذهب بالحافلة." },
    { es: "Si tienes fiebre, llama al centro de salud.", ar: "إذا كانت عندك حمّى، فاتصل بالمركز الصحي." },
  ),
];

const B2: GrammarBlock[] = [
  chapter("B2 · Subjuntivo presente en oraciones nominales"),
  text({
    es: "Cuando el verbo principal expresa deseo, emoción, duda o necesidad y cada verbo tiene un sujeto distinto, el verbo detrás de que va en subjuntivo: **espero que vengas**, **dudo que sea verdad**.",
  }),
  explained(
    "إذا عبّر الفعل الرئيسي عن رغبة أو شعور أو شك أو ضرورة، وكان لكل فعل فاعل مختلف، جاء الفعل بعد «que» في صيغة النصب: «espero que vengas» (آمل أن تأتي)، «dudo que sea verdad» (أشك في أن يكون ذلك صحيحًا).",
  ),
  part("Desencadenantes comunes"),
  text({
    es: ["**Quiero que…**", "**Me alegra que…**", "**No creo que…**", "**Es necesario que…**"],
  }),
  examples,
  bars(
    { es: "Me alegra que hables con tus vecinos.", ar: "يسعدني أن تتكلّم مع جيرانك." },
    { es: "Es necesario que firméis los dos.", ar: "من الضروري أن توقّعا كلاكما." },
  ),

  chapter("B2 · Estilo indirecto (discurso reportado)"),
  text({
    es: "Con el estilo indirecto contamos lo que ha dicho otra persona. Si el verbo que introduce sus palabras está en pasado, los tiempos suelen cambiar: **Dijo que estaba cansada**.",
  }),
  explained(
    "بالكلام غير المباشر ننقل ما قاله شخص آخر. إذا كان فعل القول في الماضي، تتغيّر الأزمنة عادةً: «Estoy cansada» (أنا متعبة) تصير «Dijo que estaba cansada» (قالت إنها متعبة).",
  ),
  part("Transformaciones frecuentes"),
  bars(
    { es: "presente → imperfecto", example: "Dijo que trabajaba en un hotel." },
    { es: "pretérito perfecto → pluscuamperfecto", example: "Dijo que había perdido el tren." },
    { es: "futuro → condicional", example: "Dijo que llamaría por la tarde." },
  ),

  chapter("B2 · Voz pasiva perifrástica"),
  text({
    es: "Se forma con **ser + participio**, y el participio concuerda con el sujeto. Quien hace la acción va detrás de **por**. Es propia de los textos escritos y de las noticias.",
  }),
  explained(
    "يتكوّن المبني للمجهول من الفعل «ser» ومن اسم المفعول الذي يتبع ما قبله في الجنس والعدد. ويأتي القائم بالفعل بعد «por». يُستعمل في النصوص المكتوبة والأخبار خصوصًا.",
  ),
  bars(
    { es: "La ley fue aprobada por el Congreso.", ar: "أقرّ مجلس النواب القانون." },
    { es: "Los heridos fueron trasladados al hospital.", ar: "نُقل الجرحى إلى المستشفى." },
  ),
];

export const LEVEL_GRAMMAR: Record<string, GrammarBlock[]> = { A2, B1, B2 };
