import type { PreguntaExamen } from "@/engines/exams/types";

import { elige, ordena, relaciona } from "./kinds";

/**
 * The questions of the A1 exam by topic. Devices remember a question by its place in the whole
 * bank: correct a question where it stands, but never add, remove or move one.
 */
export const TEMAS_EXAMEN_A1: Record<string, PreguntaExamen[]> = {
  "Saludos y presentaciones": [
    elige("¿Qué dices para saludar por la mañana?", "Buenos días", "Buenas tardes", "Buenas noches", "Hasta luego"),
    elige('Te preguntan: "¿Cómo te llamas?". ¿Qué respondes?', "Me llamo Samir.", "Soy de Siria.", "Tengo veinte años.", "Estoy bien, gracias."),
    elige("¿Qué dices cuando conoces a una persona?", "Mucho gusto", "Hasta mañana", "De nada", "Lo siento"),
    elige('¿Cómo se dice "hola" en árabe?', "مرحبًا", "شكرًا", "مع السلامة", "عفوًا"),
    elige('¿Qué significa "¿De dónde eres?"?', "من أين أنت؟", "أين تسكن؟", "كم عمرك؟", "ما اسمك؟"),
    elige('Te preguntan: "¿Cómo estás?". ¿Qué respondes?', "Bien, gracias. ¿Y tú?", "Soy de Marruecos.", "Me llamo Laura.", "Tengo dos hermanos."),
    elige("¿Qué pregunta es formal, de usted?", "¿Cómo se llama?", "¿Cómo te llamas?", "¿De dónde eres?", "¿Dónde vives?"),
    elige("¿Qué dices cuando te vas?", "Hasta luego", "Hola", "¿Qué tal?", "Bienvenido"),
  ],

  "La familia": [
    elige("¿Quién es la madre de tu padre?", "Mi abuela", "Mi tía", "Mi hermana", "Mi hija"),
    elige("¿Quién es el hermano de tu madre?", "Mi tío", "Mi primo", "Mi abuelo", "Mi sobrino"),
    elige('¿Cómo se dice "hermano" en árabe?', "أخ", "أب", "ابن", "جد"),
    elige('¿Cómo se dice "hija" en árabe?', "ابنة", "أخت", "أم", "جدة"),
    elige("¿Quiénes son los hijos de tus tíos?", "Mis primos", "Mis sobrinos", "Mis hermanos", "Mis abuelos"),
    elige('Te preguntan: "¿Estás casado?". ¿Qué respondes?', "No, estoy soltero.", "No, estoy cansado.", "Sí, estoy en casa.", "Sí, es mi hermano."),
    elige('¿Qué significa "Tengo dos hijos"?', "عندي طفلان", "عندي أخوان", "عندي صديقان", "عندي بيتان"),
    elige("¿Cómo es una persona que mide dos metros?", "Alta", "Baja", "Joven", "Rubia"),
  ],

  "La casa": [
    elige("¿Dónde preparas la comida?", "En la cocina", "En el baño", "En el dormitorio", "En el pasillo"),
    elige("¿En qué habitación está la cama?", "En el dormitorio", "En la cocina", "En el baño", "En el comedor"),
    elige('¿Cómo se dice "puerta" en árabe?', "باب", "نافذة", "جدار", "سقف"),
    elige('¿Cómo se dice "silla" en árabe?', "كرسي", "طاولة", "سرير", "خزانة"),
    elige("¿Dónde te duchas?", "En el baño", "En el salón", "En la cocina", "En el balcón"),
    elige('¿Qué significa "El gato está debajo de la mesa"?', "القط تحت الطاولة", "القط فوق الطاولة", "القط بجانب الطاولة", "القط أمام الطاولة"),
    elige("¿Con qué abres la puerta de tu casa?", "Con la llave", "Con la lámpara", "Con la ventana", "Con el espejo"),
    elige("¿En qué mueble guardas la ropa?", "En el armario", "En la nevera", "En el sofá", "En la mesa"),
  ],

  "La comida y el tiempo libre": [
    elige("¿Qué tomas por la mañana, antes de ir a trabajar?", "El desayuno", "La cena", "La merienda", "El postre"),
    elige("¿Qué comida haces por la noche?", "La cena", "El desayuno", "La merienda", "El almuerzo"),
    elige('¿Cómo se dice "pan" en árabe?', "خبز", "أرز", "لحم", "جبن"),
    elige('¿Cómo se dice "leche" en árabe?', "حليب", "عصير", "شاي", "قهوة"),
    elige('¿Qué significa "Me gusta leer"?', "أحب القراءة", "أحب الكتابة", "أحب السباحة", "أحب الطبخ"),
    elige("¿Cuál de estos alimentos es una fruta?", "La manzana", "La zanahoria", "El queso", "El pollo"),
    elige('El camarero pregunta: "¿Qué quiere beber?". ¿Qué pides?', "Un zumo", "Una ensalada", "Un bocadillo", "Una tortilla"),
    elige("¿Para qué vas al cine?", "Para ver una película", "Para jugar al fútbol", "Para leer un libro", "Para nadar"),
  ],

  "La ciudad y las direcciones": [
    elige("¿Dónde compras medicinas?", "En la farmacia", "En la panadería", "En la librería", "En la zapatería"),
    elige("¿Dónde compras una barra de pan?", "En la panadería", "En la frutería", "En la pescadería", "En la farmacia"),
    elige('¿Cómo se dice "calle" en árabe?', "شارع", "ساحة", "جسر", "حديقة"),
    elige('¿Qué significa "Gire a la derecha"?', "انعطف يمينًا", "انعطف يسارًا", "سر إلى الأمام", "ارجع إلى الخلف"),
    elige("No sabes dónde hay un banco. ¿Qué preguntas?", "¿Hay un banco cerca?", "¿Está abierto el banco?", "¿Es grande el banco?", "¿Trabaja en el banco?"),
    elige("¿Dónde puedes leer y estudiar gratis?", "En la biblioteca", "En el cine", "En el gimnasio", "En la peluquería"),
    elige('¿Cuál es el contrario de "lejos"?', "Cerca", "Detrás", "Arriba", "Recto"),
    elige('¿Qué significa "El banco está al lado del mercado"?', "البنك بجانب السوق", "البنك خلف السوق", "البنك داخل السوق", "البنك بعيد عن السوق"),
  ],

  "La salud y los sentimientos": [
    elige('¿Cómo se dice "cabeza" en árabe?', "رأس", "يد", "قدم", "بطن"),
    elige('¿Qué significa "Me duele la espalda"?', "ظهري يؤلمني", "رأسي يؤلمني", "بطني يؤلمني", "حلقي يؤلمني"),
    elige("¿Quién cura a los enfermos?", "El médico", "El camarero", "El profesor", "El cocinero"),
    elige("Tienes fiebre y tos. ¿Cómo estás?", "Enfermo", "Contento", "Aburrido", "Enfadado"),
    elige("Es tarde y quieres dormir. ¿Qué tienes?", "Sueño", "Hambre", "Sed", "Calor"),
    elige("Quieres beber agua. ¿Qué dices?", "Tengo sed.", "Tengo hambre.", "Tengo sueño.", "Tengo frío."),
    elige('¿Cuál es el contrario de "triste"?', "Contento", "Cansado", "Nervioso", "Enfermo"),
    elige('El médico pregunta: "¿Qué le duele?". ¿Qué respondes?', "El estómago", "La farmacia", "La receta", "La consulta"),
  ],

  "El tiempo y las estaciones": [
    elige('¿Qué significa "Hace calor"?', "الجو حار", "الجو بارد", "الجو ممطر", "الجو غائم"),
    elige('¿Cómo se dice "lluvia" en árabe?', "مطر", "ثلج", "ريح", "شمس"),
    elige("¿En qué estación hace más frío en España?", "En invierno", "En verano", "En primavera", "En otoño"),
    elige("Llueve mucho y vas a salir. ¿Qué necesitas?", "Un paraguas", "Unas gafas de sol", "Un bañador", "Un ventilador"),
    elige("¿En qué mes empieza el verano en España?", "En junio", "En marzo", "En septiembre", "En diciembre"),
    elige("Nieva y hace frío. ¿Qué te pones para salir?", "El abrigo", "El bañador", "Las sandalias", "El pijama"),
    elige("El cielo está nublado. ¿Qué hay en el cielo?", "Muchas nubes", "Muchas estrellas", "Mucho sol", "Mucho calor"),
  ],

  "Los números, los días y las palabras de tiempo": [
    elige("Hoy es martes. ¿Qué día es mañana?", "Miércoles", "Lunes", "Jueves", "Viernes"),
    elige("Mañana es domingo. ¿Qué día es hoy?", "Sábado", "Viernes", "Lunes", "Jueves"),
    elige("¿Cuántos días tiene una semana?", "Siete", "Cinco", "Seis", "Diez"),
    elige('¿Cómo se dice "ayer" en árabe?', "أمس", "اليوم", "غدًا", "الآن"),
    elige('¿Cómo se dice "mes" en árabe?', "شهر", "سنة", "يوم", "أسبوع"),
    elige("¿Cuánto es diecinueve más uno?", "Veinte", "Dieciocho", "Doce", "Treinta"),
    elige("¿Cuánto es quince más quince?", "Treinta", "Trece", "Veinte", "Cuarenta"),
    elige("¿Cuántos meses tiene un año?", "Doce", "Dos", "Diez", "Quince"),
    elige('¿Qué significa "pasado mañana"?', "بعد غد", "غدًا", "أول أمس", "هذا الصباح"),
  ],

  "Las compras y el dinero": [
    elige("Quieres saber el precio. ¿Qué preguntas?", "¿Cuánto cuesta?", "¿Cuántos hay?", "¿Qué hora es?", "¿De qué color es?"),
    elige('¿Cómo se dice "barato" en árabe?', "رخيص", "غالٍ", "جديد", "جميل"),
    elige('¿Qué significa "¿Puedo pagar con tarjeta?"?', "هل يمكنني الدفع بالبطاقة؟", "هل يمكنني الدفع نقدًا؟", "هل يمكنني الدفع غدًا؟", "هل يمكنني الدفع بالهاتف؟"),
    elige("¿Qué moneda se usa en España?", "El euro", "El dólar", "La libra", "El franco"),
    elige("Algo cuesta 7 € y pagas con 10 €. ¿Cuánto te devuelven?", "3 €", "2 €", "4 €", "7 €"),
    elige("¿Dónde pagas en un supermercado?", "En la caja", "En la entrada", "En la frutería", "En el aparcamiento"),
    elige("¿Qué llevas en los pies?", "Los zapatos", "Los guantes", "El sombrero", "La camisa"),
    elige("La camisa es pequeña para ti. ¿Qué pides?", "Una talla más grande", "Una talla más pequeña", "Un color más claro", "Un precio más bajo"),
    elige('¿Cómo se dice "dinero" en árabe?', "نقود", "سوق", "هدية", "ملابس"),
  ],

  "El transporte y los viajes": [
    elige("¿Dónde coges un avión?", "En el aeropuerto", "En el puerto", "En la parada", "En la gasolinera"),
    elige("¿Dónde esperas el autobús en la calle?", "En la parada", "En el semáforo", "En el garaje", "En la rotonda"),
    elige('¿Cómo se dice "tren" en árabe?', "قطار", "حافلة", "طائرة", "سيارة"),
    elige('¿Cómo se dice "billete de tren" en árabe?', "تذكرة قطار", "محطة قطار", "رصيف القطار", "سائق القطار"),
    elige('¿Qué significa "El tren sale a las ocho"?', "يغادر القطار الساعة الثامنة", "يصل القطار الساعة الثامنة", "يغادر القطار الساعة السابعة", "يصل القطار الساعة السابعة"),
    elige("Vas a Sevilla y luego vuelves. ¿Qué billete compras?", "De ida y vuelta", "Solo de ida", "Solo de vuelta", "De metro"),
    elige("¿Qué transporte va por el mar?", "El barco", "El avión", "El metro", "El tren"),
    elige("¿Qué documento necesitas para viajar de España a Marruecos?", "El pasaporte", "El carné de conducir", "La tarjeta sanitaria", "La tarjeta del metro"),
    elige("¿Qué transporte va por debajo de las calles?", "El metro", "El autobús", "El taxi", "La bicicleta"),
  ],

  "La gramática": [
    elige('Completa: "Nosotros ___ en Madrid."', "vivimos", "viven", "vivo", "vivís"),
    elige('Completa: "Hoy yo ___ cansado."', "estoy", "soy", "tengo", "está"),
    elige('Completa: "Ella ___ treinta años."', "tiene", "es", "está", "tengo"),
    elige("¿Con qué palabra preguntas por un lugar?", "¿Dónde?", "¿Cuándo?", "¿Quién?", "¿Cuánto?"),
    elige("¿Con qué palabra preguntas por una persona?", "¿Quién?", "¿Dónde?", "¿Cuándo?", "¿Por qué?"),
  ],

  "La cortesía": [
    elige('Te dicen: "Muchas gracias". ¿Qué respondes?', "De nada", "Por favor", "Perdón", "Mucho gusto"),
    elige("¿Cómo pides un café con cortesía?", "Un café, por favor.", "Un café, de nada.", "Un café, lo siento.", "Un café, mucho gusto."),
    elige("Llegas tarde a clase. ¿Qué dices?", "Perdón", "De nada", "Felicidades", "Buen viaje"),
    elige("Es el cumpleaños de tu amiga. ¿Qué le dices?", "¡Felicidades!", "¡Buen viaje!", "¡Lo siento!", "¡Bienvenida!"),
    elige("No entiendes a una persona. ¿Qué le dices?", "¿Puede repetir?", "¿Puede pagar?", "¿Puede firmar?", "¿Puede entrar?"),
  ],

  "Los números, los precios y la hora": [
    elige("El reloj marca las 8:30. ¿Qué hora es?", "Las ocho y media", "Las ocho y cuarto", "Las nueve y media", "Las nueve menos cuarto"),
    elige("El reloj marca las 3:45. ¿Qué hora es?", "Las cuatro menos cuarto", "Las cuatro y cuarto", "Las tres menos cuarto", "Las tres y cuarto"),
    elige("¿Cómo se lee el precio 3,50 €?", "Tres euros con cincuenta", "Trece euros con cincuenta", "Treinta y cinco euros", "Tres euros con quince"),
    elige("¿Cómo se escribe el número 67?", "Sesenta y siete", "Sesenta y seis", "Setenta y siete", "Setenta y seis"),
    elige("Un café cuesta 1,20 €. ¿Cuánto cuestan dos cafés?", "2,40 €", "1,40 €", "2,20 €", "2,60 €"),
    elige("La clase es de 10:00 a 11:30. ¿Cuánto dura?", "Una hora y media", "Media hora", "Una hora", "Dos horas"),
  ],

  "En orden": [
    ordena("Ordena los meses del año, de enero a diciembre.", [
      "enero", "febrero", "marzo", "abril", "mayo", "junio",
      "julio", "agosto", "septiembre", "octubre", "noviembre", "diciembre",
    ]),
    ordena("Ordena los días de la semana, de lunes a domingo.", [
      "lunes", "martes", "miércoles", "jueves", "viernes", "sábado", "domingo",
    ]),
  ],

  Repaso: [
    elige("Quieres pagar en un restaurante. ¿Qué pides?", "La cuenta", "La carta", "Una mesa", "Una receta"),
    elige('¿Cómo se dice "médico" en árabe?', "طبيب", "معلم", "مهندس", "طباخ"),
    elige('¿Qué significa "Tengo hambre"?', "أنا جائع", "أنا عطشان", "أنا متعب", "أنا خائف"),
    elige("¿De qué color es la nieve?", "Blanca", "Negra", "Verde", "Roja"),
    elige('¿Cómo se dice "agua" en árabe?', "ماء", "ملح", "زيت", "سكر"),
    elige("¿Quién sirve la comida en un restaurante?", "El camarero", "El conductor", "El enfermero", "El cartero"),
    elige('¿Qué significa "No entiendo"?', "لا أفهم", "لا أريد", "لا أسمع", "لا أستطيع"),
    elige('Te preguntan: "¿Cuántos años tienes?". ¿Qué respondes?', "Tengo treinta años.", "Soy treinta años.", "Son treinta euros.", "Tengo treinta euros."),
    elige('¿Cómo se dice "escuela" en árabe?', "مدرسة", "مستشفى", "مطعم", "متجر"),
    elige("¿Dónde guardas la leche fría?", "En la nevera", "En el horno", "En la lavadora", "En el armario"),
    elige('Lee: "Ana es cocinera en un hotel." ¿Dónde trabaja Ana?', "En un hotel", "En una escuela", "En un hospital", "En una tienda"),
    elige("Tu hermana tiene una hija. ¿Quién es la niña?", "Mi sobrina", "Mi prima", "Mi tía", "Mi abuela"),
    elige('¿Qué significa "La tienda está cerrada"?', "المتجر مغلق", "المتجر مفتوح", "المتجر بعيد", "المتجر كبير"),
    elige('¿Cómo se dice "boca" en árabe?', "فم", "أنف", "عين", "أذن"),
    elige("¿Qué dices antes de ir a dormir?", "Buenas noches", "Buenos días", "Buenas tardes", "Bienvenidos"),
    elige("Vas a nadar a la playa. ¿Qué te pones?", "El bañador", "El abrigo", "Los guantes", "La bufanda"),
    elige('¿Qué significa "¿Qué hora es?"?', "كم الساعة؟", "كم الثمن؟", "كم عمرك؟", "أين المحطة؟"),
    elige('¿Cómo se dice "مطعم" en español?', "Restaurante", "Mercado", "Hospital", "Escuela"),
    elige('Lee: "Omar come a las dos y cena a las nueve." ¿A qué hora cena?', "A las nueve", "A las dos", "A las siete", "A las doce"),
    elige("¿Dónde envías una carta?", "En Correos", "En la farmacia", "En la biblioteca", "En la panadería"),
    elige('¿Cómo se dice "invierno" en árabe?', "الشتاء", "الصيف", "الربيع", "الخريف"),
    elige("Vas a pie y el semáforo está en rojo. ¿Qué haces?", "Esperar", "Cruzar", "Correr", "Seguir recto"),
    elige('¿Qué significa "Hasta mañana"?', "أراك غدًا", "صباح الخير", "أراك الليلة", "مساء الخير"),
    elige("¿Con qué parte del cuerpo ves?", "Con los ojos", "Con las orejas", "Con la nariz", "Con las manos"),
    elige('¿Cómo se dice "trabajo" en árabe?', "عمل", "بيت", "وقت", "سفر"),
    elige("La clase es a las 9:00 y llegas a las 9:20. ¿Cómo llegas?", "Tarde", "Pronto", "A tiempo", "Antes"),
    elige('¿Qué significa "Vivo en España"?', "أعيش في إسبانيا", "أعمل في إسبانيا", "أدرس في إسبانيا", "أسافر إلى إسبانيا"),
    elige('Lee: "Sara no tiene coche. Va al trabajo en metro." ¿Cómo va Sara?', "En metro", "En coche", "En autobús", "A pie"),
    elige('Lee: "El piso tiene dos baños y tres dormitorios." ¿Cuántos baños hay?', "Dos", "Tres", "Uno", "Cinco"),
  ],
};

export const PREGUNTAS_EXAMEN_A1: PreguntaExamen[] = Object.values(TEMAS_EXAMEN_A1).flat();

/** The matching questions; their places follow those of the first list. */
export const PREGUNTAS_RELACIONAR_A1: PreguntaExamen[] = [
  relaciona("Relaciona cada saludo o fórmula de cortesía con su traducción al árabe.", {
    hola: "مرحبًا",
    adiós: "مع السلامة",
    gracias: "شكرًا",
    "por favor": "من فضلك",
    "buenos días": "صباح الخير",
  }),
  relaciona("Relaciona cada miembro de la familia con su traducción al árabe.", {
    padre: "أب",
    madre: "أم",
    hermano: "أخ",
    hermana: "أخت",
    abuelo: "جد",
    abuela: "جدة",
  }),
  relaciona("Relaciona cada número con su forma escrita en árabe.", {
    uno: "واحد",
    dos: "اثنان",
    tres: "ثلاثة",
    cuatro: "أربعة",
    cinco: "خمسة",
    seis: "ستة",
  }),
  relaciona("Relaciona cada parte de la casa con su traducción al árabe.", {
    cocina: "مطبخ",
    baño: "حمّام",
    dormitorio: "غرفة نوم",
    puerta: "باب",
    ventana: "نافذة",
    jardín: "حديقة",
  }),
  relaciona("Relaciona cada día de la semana con su traducción al árabe.", {
    lunes: "الاثنين",
    martes: "الثلاثاء",
    miércoles: "الأربعاء",
    jueves: "الخميس",
    viernes: "الجمعة",
    sábado: "السبت",
    domingo: "الأحد",
  }),
  relaciona("Relaciona cada alimento con su traducción al árabe.", {
    pan: "خبز",
    arroz: "أرز",
    pollo: "دجاج",
    pescado: "سمك",
    huevo: "بيضة",
    manzana: "تفاحة",
  }),
  relaciona("Relaciona cada color con su traducción al árabe.", {
    rojo: "أحمر",
    azul: "أزرق",
    verde: "أخضر",
    amarillo: "أصفر",
    blanco: "أبيض",
    negro: "أسود",
  }),
  relaciona("Relaciona cada profesión con su traducción al árabe.", {
    médico: "طبيب",
    profesor: "معلم",
    cocinero: "طباخ",
    conductor: "سائق",
    policía: "شرطي",
  }),
  relaciona("Relaciona cada medio de transporte con su traducción al árabe.", {
    coche: "سيارة",
    autobús: "حافلة",
    tren: "قطار",
    avión: "طائرة",
    barco: "سفينة",
  }),
  relaciona("Relaciona cada verbo con su traducción al árabe.", {
    comer: "الأكل",
    beber: "الشرب",
    dormir: "النوم",
    leer: "القراءة",
    escribir: "الكتابة",
    hablar: "الكلام",
  }),
];
