import type { PreguntaExamen } from "@/engines/exams/types";

import { elige } from "./kinds";

/**
 * The questions of the A2 exam by topic. Devices remember a question by its place in the whole
 * bank: correct a question where it stands, but never add, remove or move one.
 */
export const TEMAS_EXAMEN_A2: Record<string, PreguntaExamen[]> = {
  "Experiencias e historia de vida": [
    elige('Completa: "Yo nunca ___ en avión."', "he viajado", "ha viajado", "he viajando", "soy viajado"),
    elige('Completa: "Cuando era niño, ___ al fútbol todos los días."', "jugaba", "he jugado", "juego", "jugaré"),
    elige("¿Qué tiempo verbal describe las costumbres del pasado?", "El pretérito imperfecto", "El pretérito perfecto", "El futuro simple", "El presente de indicativo"),
    elige('Completa: "Vivo en España ___ dos años."', "desde hace", "desde", "después de", "antes de"),
    elige('¿Qué significa "Llevo un año en esta ciudad"?', "Llegué hace un año y sigo aquí", "Estuve aquí un año y me fui", "Voy a quedarme aquí un año", "Llegaré aquí dentro de un año"),
    elige('¿Qué significa "mudarse de casa"?', "Ir a vivir a otra casa", "Limpiar a fondo toda la casa", "Pintar la casa", "Pasar el día en casa"),
    elige("¿Qué es la infancia?", "Los años en que somos niños", "Los años en que trabajamos", "Los años de la universidad", "Los años de la jubilación"),
    elige("¿Cuántos años puede tener un adolescente?", "Quince", "Cinco", "Treinta", "Sesenta"),
    elige("¿Qué expresión introduce el final de una historia?", "Al final", "Al principio", "Mientras tanto", "Antes de eso"),
    elige("¿Qué frase habla de una costumbre del pasado?", "Iba al mercado los domingos.", "He ido al mercado este domingo.", "Voy al mercado los domingos.", "Iré al mercado el domingo."),
    elige('¿Qué significa "Ya he comido"?', "He terminado de comer", "Estoy comiendo ahora", "Voy a comer enseguida", "Todavía no he comido"),
  ],

  "La salud": [
    elige("¿Qué frase da un consejo?", "Deberías descansar más.", "Me duele mucho la espalda.", "Tengo mucha tos.", "He dormido muy mal."),
    elige('¿Qué significa "estar resfriado"?', "Tener un catarro", "Tener una alergia", "Tener una herida", "Tener mucho frío"),
    elige("¿Dónde compras un medicamento con receta?", "En la farmacia", "En el supermercado", "En la perfumería", "En la frutería"),
    elige("¿Qué dices para pedir hora en el centro de salud?", "Quería una cita con mi médica.", "Quería una caja de estas pastillas.", "Quería saber qué hora es.", "Quería visitar a un enfermo."),
    elige("¿Qué es la fiebre?", "Una temperatura alta del cuerpo", "Un dolor muy fuerte en la espalda", "Una herida en la piel", "Un medicamento para la tos"),
    elige('¿Qué significa "Me encuentro mal"?', "No me siento bien", "No sé dónde estoy", "No encuentro mis cosas", "No conozco a nadie"),
    elige('Completa: "Me ___ los pies."', "duelen", "duele", "duelo", "dolor"),
    elige("¿Dónde trabaja el médico de cabecera?", "En el centro de salud", "En la farmacia del barrio", "En el ayuntamiento", "En la ambulancia"),
    elige("¿Qué es un síntoma?", "Una señal de una enfermedad", "Una medicina para el dolor", "Una visita al médico", "Una operación en el hospital"),
    elige("¿Qué costumbre es buena para tu bienestar?", "Dormir ocho horas", "Fumar después de comer", "Estar sentado todo el día", "Beber alcohol cada noche"),
  ],

  "El trabajo": [
    elige('Completa: "Trabajo en esta empresa ___ 2022."', "desde", "desde hace", "hace", "dentro de"),
    elige("¿Qué documento llevas a una entrevista de trabajo?", "El currículum", "La factura de la luz", "La receta médica", "La tarjeta de embarque"),
    elige('¿Qué significa "trabajar a jornada completa"?', "Trabajar unas ocho horas al día", "Trabajar solo por las mañanas", "Trabajar los siete días", "Trabajar unas horas a la semana"),
    elige("¿Qué es una empresa?", "Un negocio con trabajadores", "Un contrato de trabajo", "Una oferta de empleo", "Un curso para trabajadores"),
    elige("¿Qué preguntas para saber la profesión de alguien?", "¿A qué te dedicas?", "¿Cuánto ganas?", "¿Cómo te encuentras?", "¿A qué hora sales?"),
    elige("¿Qué es el sueldo?", "El dinero que ganas al trabajar", "El dinero que pagas de alquiler", "El dinero que pides al banco", "El dinero que gastas en comida"),
    elige("¿Quiénes son tus compañeros de trabajo?", "Las personas que trabajan contigo", "Las personas que viven contigo", "Las personas que compran en tu empresa", "Los vecinos de tu edificio"),
    elige('¿Qué significa "estar en paro"?', "Buscar trabajo porque no tienes", "Descansar unos días del trabajo", "No trabajar por estar enfermo", "Trabajar solo los fines de semana"),
  ],

  "Los viajes y el turismo": [
    elige("¿Qué frase habla de un lugar que ya conoces?", "He visitado Toledo dos veces.", "Voy a visitar Toledo en mayo.", "Quiero visitar Toledo.", "Nunca he visitado Toledo."),
    elige("¿Qué dices para reservar en un hotel?", "Quería una habitación doble.", "Quería una mesa para dos.", "Quería un billete de ida.", "Quería un piso de alquiler."),
    elige("¿Qué es una habitación individual?", "Una habitación para una persona", "Una habitación para dos personas", "Una habitación para una familia", "Una habitación sin ventana"),
    elige("¿Qué es un monumento?", "Una obra importante por su historia", "Un hotel en el centro de la ciudad", "Una excursión con un guía", "Un mapa para los turistas"),
    elige("¿Qué necesitas para subir a un avión?", "La tarjeta de embarque", "La tarjeta sanitaria", "La reserva del hotel", "El plano de la ciudad"),
    elige('¿Qué significa "facturar la maleta"?', "Entregarla antes del vuelo", "Recogerla después del vuelo", "Comprarla en el aeropuerto", "Llevarla contigo en el avión"),
    elige('¿Qué significa "El vuelo tiene retraso"?', "El avión va a salir más tarde", "El avión va a salir antes", "El avión ya ha salido sin ti", "El avión está completo"),
    elige("¿Dónde pide un turista un plano de la ciudad?", "En la oficina de turismo", "En la oficina de empleo", "En la comisaría", "En el centro de salud"),
  ],

  "La tecnología": [
    elige("¿Para qué sirven las redes sociales?", "Para compartir cosas con otros", "Para cargar la batería del móvil", "Para reparar el ordenador", "Para proteger la pantalla"),
    elige("¿Qué es una aplicación?", "Un programa para el móvil", "Un cable para el móvil", "Una funda para el móvil", "Una tienda que vende móviles"),
    elige("¿Para qué sirve un navegador de internet?", "Para ver páginas web", "Para imprimir documentos", "Para cargar el móvil", "Para hacer fotos"),
    elige("¿Qué signo lleva siempre una dirección de correo electrónico?", "La arroba (@)", "El asterisco (*)", "La almohadilla (#)", "El signo más (+)"),
    elige("¿Qué expresión usas para dar tu opinión?", "Me parece que...", "De vez en cuando...", "Al día siguiente...", "Desde hace tiempo..."),
    elige('¿Qué significa "Miro el correo de vez en cuando"?', "Lo miro algunas veces", "Lo miro todos los días", "No lo miro nunca", "Lo miro a todas horas"),
    elige("¿Cuál es una ventaja de internet?", "Encuentras información rápido", "Algunas noticias no son verdad", "Hay programas con virus", "Pasas mucho tiempo sentado"),
    elige("¿Qué es una desventaja?", "Un aspecto negativo", "Un aspecto positivo", "Una opinión personal", "Una solución rápida"),
  ],

  "La convivencia y la integración": [
    elige('¿Qué significa "convivir"?', "Vivir con otras personas", "Vivir solo en un piso", "Viajar con otras personas", "Invitar a otras personas"),
    elige("¿Qué es la tolerancia?", "Respetar las ideas de los demás", "Pensar igual que los demás", "Cambiar las ideas de los demás", "Olvidar las ideas propias"),
    elige("¿En qué barrio hay diversidad cultural?", "En uno con gente de muchos países", "En uno con gente de un solo país", "En uno con muchos coches", "En uno con edificios iguales"),
    elige('¿Qué significa "adaptarse a un país"?', "Acostumbrarse a vivir en él", "Visitarlo unos días como turista", "Estudiar su historia", "Irse de él para siempre"),
    elige('Completa: "En España se cena ___ tarde que en mi país."', "más", "muy", "tan", "mucho"),
    elige("¿Qué dices si una costumbre te sorprende?", "¡Qué curioso! No lo sabía.", "Claro, es lo normal en todas partes.", "Ya lo sabía, gracias.", "En mi país es igual."),
    elige("¿Qué es una norma social?", "Una regla para vivir con los demás", "Una ayuda del Estado para el alquiler", "Un grupo de amigos en internet", "Una fiesta de los vecinos"),
    elige("¿Qué hace un buen vecino?", "No hace ruido por la noche", "Deja la basura en la escalera", "Pone la música muy alta", "Aparca delante del garaje"),
  ],

  "Los carteles y avisos": [
    elige('Un cartel dice: "Prohibido fumar". ¿Qué significa?', "Aquí no se puede fumar", "Aquí se puede fumar", "Aquí se vende tabaco", "Aquí no se vende tabaco"),
    elige('Un cartel dice: "Silencio, por favor". ¿Qué tienes que hacer?', "No hacer ruido", "No hacer fotos", "No entrar", "No comer"),
    elige('Un cartel dice: "Aforo completo". ¿Qué significa?', "No puede entrar más gente", "Todavía hay sitio", "Está abierto todo el día", "La entrada es gratis"),
    elige('Un cartel dice: "Solo pago con tarjeta". ¿Qué significa?', "No puedes pagar en efectivo", "No puedes pagar con tarjeta", "Tienes que comprar una tarjeta", "Tienes que pagar otro día"),
    elige('Un cartel dice: "Cerrado por vacaciones". ¿Qué significa?', "Abre después de las vacaciones", "Abre solo durante las vacaciones", "Cierra para siempre", "Cierra solo los domingos"),
    elige('Un cartel dice: "Camisetas: 2x1". ¿Qué significa?', "Pagas una y te llevas dos", "Pagas dos y te llevas una", "Cada camiseta cuesta dos euros", "Solo puedes comprar una"),
    elige('Un cartel dice: "Solo con cita previa". ¿Qué tienes que hacer?', "Pedir hora antes de ir", "Esperar en la cola", "Pagar antes de entrar", "Ir una hora antes"),
    elige('Un cartel del museo dice: "Entrada gratuita". ¿Qué significa?', "No tienes que pagar", "No puedes entrar", "Tienes que reservar", "Solo entran los niños"),
  ],

  "Los menús y horarios": [
    elige("¿Qué es el menú del día?", "Una comida completa a precio fijo", "La lista de todos los platos y bebidas", "El plato más caro de la carta", "Una comida solo para niños"),
    elige("¿Qué pides normalmente de primer plato?", "Una sopa", "Un flan", "Un café", "Un helado"),
    elige("¿Qué pides normalmente de segundo plato?", "Pollo asado", "Sopa de verduras", "Tarta de queso", "Café con leche"),
    elige("Una tienda abre de 10:00 a 14:00 y de 17:00 a 20:00. ¿Cuándo está cerrada?", "A las 15:30", "A las 11:00", "A las 13:30", "A las 18:00"),
    elige("¿Qué dices para reservar en un restaurante?", "Quería una mesa para cuatro.", "Quería una habitación para dos.", "Quería ver la carta de postres.", "Quería pagar la cuenta."),
    elige('¿Para quién es un plato "sin gluten"?', "Para una persona celíaca", "Para una persona diabética", "Para una persona vegetariana", "Para una persona vegana"),
    elige('Una tienda avisa: "Cerramos a mediodía". ¿Qué significa?', "Cierra a la hora de comer", "Cierra a medianoche", "Cierra toda la mañana", "Cierra un día a la semana"),
    elige("Una farmacia abre a las 17:00. ¿Cómo lo dices?", "A las cinco de la tarde", "A las siete de la tarde", "A las cinco de la mañana", "A las siete de la mañana"),
  ],

  "Los trámites": [
    elige('¿Qué significa "empadronarse"?', "Registrarte en el ayuntamiento", "Abrir una cuenta en el banco", "Pedir la nacionalidad española", "Buscar un piso de alquiler"),
    elige('¿Qué es un documento "en vigor"?', "Un documento válido", "Un documento caducado", "Un documento sin firmar", "Un documento perdido"),
    elige("¿Qué es una tasa administrativa?", "El dinero que pagas por un trámite", "El tiempo que dura un trámite", "La oficina donde haces un trámite", "El papel donde pides un trámite"),
    elige("¿Qué es una copia compulsada?", "Una copia con valor oficial", "Una copia en color", "Una copia traducida a otro idioma", "Una copia más pequeña"),
    elige('¿Qué significa "presentar una solicitud"?', "Entregar un escrito para pedir algo", "Recibir la respuesta de una oficina", "Corregir los errores de un escrito", "Guardar un escrito en casa"),
    elige('Un formulario dice: "Firma del solicitante". ¿Quién firma?', "La persona que pide algo", "El empleado de la oficina", "El director de la oficina", "El traductor del documento"),
    elige("¿Para qué pone una oficina su sello en un documento?", "Para mostrar que es oficial", "Para poder enviarlo por correo", "Para traducirlo", "Para cobrar el papel"),
    elige('¿Qué significa "aportar documentos"?', "Entregar los papeles que piden", "Recoger los papeles ya hechos", "Traducir los papeles", "Perder los papeles"),
  ],

  "Los planes y metas": [
    elige("¿Qué frase habla de un plan para el futuro?", "Voy a estudiar cocina.", "Estudiaba cocina.", "He estudiado cocina.", "Estoy estudiando cocina."),
    elige("¿Qué es un objetivo?", "Algo que quieres conseguir", "Algo que ya has terminado", "Algo que has perdido", "Algo que te da miedo"),
    elige('¿Qué significa "Espero encontrar trabajo pronto"?', "Deseo tener trabajo en poco tiempo", "Empiezo a trabajar por la mañana temprano", "Ya he encontrado un trabajo", "No quiero trabajar por ahora"),
    elige('Completa: "Tengo el proyecto ___ abrir una panadería."', "de", "a", "en", "que"),
    elige("¿Qué es un plan a largo plazo?", "Un plan para dentro de unos años", "Un plan para esta tarde", "Un plan para mañana", "Un plan para el próximo fin de semana"),
    elige('¿Qué significa "estar motivado"?', "Tener ganas de hacer algo", "Tener miedo de hacer algo", "Tener prisa por terminar", "Tener sueño en clase"),
    elige('Completa: "Si apruebo el examen, ___ una fiesta."', "haré", "hacía", "hice", "he hecho"),
    elige("¿Qué frase expresa un deseo para el futuro?", "Me gustaría tener una tienda.", "Tengo una tienda de ropa para niños.", "Antes tenía una tienda.", "He tenido una tienda."),
  ],
};

export const PREGUNTAS_EXAMEN_A2: PreguntaExamen[] = Object.values(TEMAS_EXAMEN_A2).flat();
