import type { PreguntaExamenConId } from "@/engines/exams/types";

import { elige, tema } from "./kinds";

/**
 * The questions of the B2 exam. Devices remember a question by its id, which comes from its place
 * in its unit: correct a question where it stands, but never remove or move one.
 */
export const PREGUNTAS_EXAMEN_B2: PreguntaExamenConId[] = [
  ...tema("trabajo", "Mundo Laboral Avanzado", [
    elige('¿Qué significa "conciliar" la vida laboral y la familiar?', "Poder atender el trabajo y la familia", "Trabajar en el negocio de la familia", "Dejar el trabajo para cuidar a los hijos", "Separarse de la familia por el trabajo"),
    elige('¿Qué es el "teletrabajo"?', "Trabajar fuera de la oficina, conectado", "Trabajar en una cadena de televisión", "Trabajar por la noche dentro de la oficina", "Trabajar en una tienda de teléfonos"),
    elige('¿Qué es la "jornada laboral"?', "El tiempo que se trabaja cada día", "El dinero que se gana cada día", "El viaje de casa al trabajo", "El día de descanso de la semana"),
    elige('¿Qué es una "jornada partida"?', "Un horario con pausa larga a mediodía", "Un horario que cambia cada semana", "Un horario solo de mañana", "Un puesto repartido entre dos personas"),
    elige('¿Qué es un "despido"?', "El fin del contrato decidido por la empresa", "El fin del contrato decidido por el empleado", "El fin del contrato por jubilación", "La pausa del contrato por enfermedad"),
    elige('¿Qué significa "ascender" en una empresa?', "Pasar a un puesto superior", "Cobrar una paga extra", "Volver después de una baja", "Mudarse a otra oficina"),
    elige('¿Qué es un "horario flexible"?', "El que permite elegir la hora de entrada", "El que la empresa cambia sin avisar", "El que obliga a trabajar los festivos", "El que empieza siempre a la misma hora"),
    elige('¿Qué es el "clima laboral"?', "El ambiente entre los trabajadores", "La temperatura de la oficina", "La cantidad de empleo de un país", "La relación entre horas y sueldo"),
    elige('Lee: "Desde que reconocen su esfuerzo, Marta trabaja con más ganas." ¿Qué muestra la frase?', "Su motivación", "Su cansancio", "Su experiencia", "Su timidez"),
  ]),

  ...tema("vivienda", "Mercado Inmobiliario", [
    elige('¿Qué es una "hipoteca"?', "Un préstamo para comprar una vivienda", "Un seguro contra incendios y robos", "Un contrato para alquilar una vivienda", "Un impuesto por tener una vivienda"),
    elige('¿Qué es la "plusvalía" de un piso?', "El aumento de su valor con el tiempo", "La pérdida de su valor con el tiempo", "La reforma que lo hace más cómodo", "El alquiler que paga cada inquilino"),
    elige('Lee: "El alquiler se revisará cada enero según los precios." ¿Qué muestra esta cláusula?', "Que el alquiler puede subir", "Que el contrato acaba en enero", "Que el piso se puede vender", "Que la reforma será en enero"),
    elige('¿Qué es la "fianza" de un alquiler?', "El dinero que cubre posibles daños", "El dinero que cobra la agencia", "El dinero que se paga cada mes", "El descuento por pagar pronto"),
    elige('¿Qué es un "aval" bancario?', "El compromiso de pagar si otro no paga", "El permiso para hacer obras en un piso", "El informe sobre el estado de un piso", "El compromiso de vender un piso"),
    elige('¿Qué significa "subarrendar" una habitación?', "Alquilarla siendo tú también inquilino", "Alquilarla por menos de lo que vale", "Alquilarla solo durante el verano", "Alquilarla con derecho a comprarla después"),
    elige('¿Qué significa "reformar" un piso?', "Hacer obras para mejorarlo", "Ponerlo a nombre de otra persona", "Limpiarlo antes de venderlo", "Cambiar las condiciones del alquiler"),
    elige('¿Qué son los "gastos de comunidad"?', "Lo que pagan los vecinos por el edificio", "Lo que cobra la comunidad autónoma", "Lo que gasta cada vecino en su piso", "Lo que paga el ayuntamiento por la calle"),
    elige('¿Qué es un piso "amueblado"?', "El que se alquila con mesas y camas", "El que se alquila con la luz incluida", "El que se alquila recién pintado", "El que se alquila por habitaciones"),
  ]),

  ...tema("salud", "Salud Publica y Mental", [
    elige('¿Qué es la "medicina preventiva"?', "La que intenta evitar las enfermedades", "La que atiende los casos más urgentes", "La que opera a los enfermos graves", "La que cura solo con plantas"),
    elige('¿Qué es un "síntoma"?', "La señal de una enfermedad", "La causa de una enfermedad", "El nombre de una enfermedad", "El final de una enfermedad"),
    elige('¿Qué es un "diagnóstico"?', "La identificación de una enfermedad", "La curación de una enfermedad", "La prevención de una enfermedad", "La transmisión de una enfermedad a otros"),
    elige('¿Qué es un "tratamiento" médico?', "Lo que se hace para curar al paciente", "Lo que siente el paciente enfermo", "Lo que cuesta la visita al paciente", "Lo que se pregunta al paciente"),
    elige("¿Qué documento del médico permite comprar ciertos medicamentos?", "La receta", "El historial", "El parte de baja", "El informe de alta"),
    elige('¿Qué es una "cirugía"?', "Una operación en el quirófano", "Una fotografía del interior del cuerpo", "Una consulta por teléfono", "Una vacuna para los niños"),
    elige('Lee: "La ambulancia trajo al herido y lo atendieron al momento." ¿Dónde lo atendieron?', "En urgencias", "En la farmacia", "En rehabilitación", "En la sala de espera"),
    elige('¿Qué es la "rehabilitación" de un paciente?', "Recuperar capacidades tras una lesión", "Ingresar en el hospital para operarse", "Descubrir la causa de una lesión", "Cambiar de médico o de hospital"),
    elige('¿Qué es la "salud mental"?', "El bienestar emocional y psicológico", "La buena memoria para los estudios", "La capacidad de pensar deprisa", "La ausencia de dolores de cabeza"),
  ]),

  ...tema("tecnologia", "Innovacion y Ciberseguridad", [
    elige('¿Qué es la "inteligencia artificial"?', "Sistemas que imitan el pensamiento humano", "Personas que programan ordenadores", "Discos que guardan muchos archivos", "Cables que conectan muchos ordenadores entre sí"),
    elige("¿Qué describe mejor la ciberseguridad?", "La protección de los datos digitales", "La vigilancia de edificios con cámaras", "La rapidez de la conexión a internet", "La garantía de un ordenador nuevo"),
    elige('¿Qué es un "algoritmo"?', "Una serie de pasos para resolver un problema", "Una copia de seguridad de los archivos", "Un aparato que mide la velocidad de la red", "Un virus que bloquea el ordenador"),
    elige('¿Qué es el "big data"?', "El análisis de muchísimos datos", "El uso de pantallas de gran tamaño", "La venta de ordenadores muy potentes", "La pérdida de todos los datos"),
    elige('¿Qué es "la nube" en informática?', "Servidores de internet que guardan datos", "Un fallo que borra todos los datos", "Una aplicación que anuncia la lluvia y el sol", "Un cable que une dos ordenadores"),
    elige('¿Qué es un "hacker"?', "Quien sabe entrar en sistemas ajenos", "Quien vende programas y ordenadores", "Quien pasa el día con los videojuegos", "Quien graba vídeos para las redes"),
    elige('¿Qué es un "virus informático"?', "Un programa que daña los ordenadores", "Un programa que protege los ordenadores", "Una avería por exceso de calor", "Una enfermedad por mirar la pantalla"),
    elige('Lee: "Instala la nueva versión para corregir errores." ¿Qué muestra el aviso?', "Que hay una actualización", "Que falta espacio en el disco", "Que la contraseña ha caducado", "Que no hay conexión a internet"),
    elige('¿Qué es la "realidad virtual"?', "Un entorno simulado por ordenador", "Una noticia falsa en las redes", "Una videollamada entre amigos", "Una fotografía hecha con mucha calidad"),
  ]),

  ...tema("educacion", "Educacion Superior", [
    elige('¿Qué es la "educación a distancia"?', "La que se sigue sin ir al centro", "La que obliga a cambiar de ciudad", "La que se da en las zonas rurales", "La que dura más de cinco años"),
    elige('¿Qué es la "formación continua"?', "Seguir aprendiendo durante toda la vida", "Estudiar sin vacaciones de verano", "Acabar la carrera sin suspender nada", "Tener clase por la mañana y por la tarde"),
    elige('¿Qué es un "grado" universitario?', "Los estudios que se hacen antes del máster", "Los estudios que se hacen tras el máster", "La nota final de una asignatura", "El edificio donde se dan las clases"),
    elige('¿Qué es un "máster"?', "Estudios de especialización tras el grado", "Estudios que preparan para el grado", "El profesor que dirige una facultad", "El título que se obtiene en el instituto"),
    elige('Completa: "Si quieres ___ en un máster, necesitas un título universitario."', "matricularte", "matricularse", "te matriculas", "matriculado"),
    elige('¿Qué es una "beca" universitaria?', "Una ayuda económica para estudiar", "Un préstamo que se devuelve al banco", "Una tasa para hacer un examen", "Un premio para el mejor profesor"),
    elige('¿Qué es un "título oficial"?', "Un diploma reconocido por el Estado", "Un certificado de asistencia a una charla", "Un resumen de las notas de un curso", "Un permiso para entrar en la biblioteca"),
    elige('¿Qué significa "investigar" en la universidad?', "Buscar conocimientos nuevos con método", "Repasar los apuntes antes del examen", "Corregir los trabajos de los alumnos", "Explicar una materia a los alumnos"),
    elige('¿Qué es una "tesis"?', "El trabajo con que termina el doctorado", "El examen para entrar en la universidad", "La ceremonia de entrega de los títulos", "La lista de asignaturas de una carrera"),
  ]),

  ...tema("medioambiente", "Sostenibilidad y Clima", [
    elige('¿Qué es la "sostenibilidad"?', "Usar los recursos sin agotarlos", "Producir lo máximo al menor precio", "Mantener los precios sin cambios", "Vivir sin ningún tipo de energía"),
    elige('¿Qué es la "huella de carbono"?', "Los gases de efecto invernadero que emitimos", "El carbón que queda bajo la tierra", "El precio del carbón en el mercado", "Las cenizas que quedan tras un incendio"),
    elige('¿Qué es el "cambio climático"?', "La alteración del clima a largo plazo", "El paso de una estación a otra", "La diferencia entre el día y la noche", "La llegada de una tormenta inesperada"),
    elige('¿Qué es la "economía circular"?', "Reutilizar y reciclar los materiales", "Repartir el dinero a partes iguales", "Cambiar la moneda de un país por otra", "Fabricar productos de un solo uso"),
    elige('Lee: "El humo de los coches obliga a cerrar el centro al tráfico." ¿Qué problema muestra?', "La contaminación del aire", "La falta de aparcamiento", "El exceso de ruido", "El precio de la gasolina"),
    elige('¿Qué es una "energía renovable"?', "La que viene de fuentes que no se agotan", "La que se obtiene del petróleo y del gas", "La que se guarda dentro de una batería", "La que cuesta menos durante la noche"),
    elige('¿Qué es la "biodiversidad"?', "La variedad de seres vivos", "La vida en el fondo del mar", "El estudio de las células", "El cultivo sin productos químicos"),
    elige('¿Qué es la "conservación" de la naturaleza?', "Su protección para el futuro", "Su explotación para ganar dinero", "Su estudio en el laboratorio", "Su representación en la pintura"),
    elige('¿Qué es la "deforestación"?', "La desaparición de los bosques", "La plantación de árboles jóvenes", "La contaminación de los ríos", "La subida del nivel del mar"),
  ]),

  ...tema("economia", "Economia y Consumo", [
    elige('¿Qué es la "inflación"?', "La subida general de los precios", "La bajada general de los precios", "La subida general de los sueldos", "La bajada general del empleo"),
    elige('¿Qué es el "PIB" de un país?', "El valor de lo que produce en un año", "El dinero que debe a otros países", "Los impuestos que cobra en un año", "El dinero que guardan todos sus bancos"),
    elige('Lee: "Muchos jóvenes buscan trabajo y no lo encuentran." ¿Qué problema muestra la frase?', "El paro juvenil", "El fracaso escolar", "El trabajo infantil", "El exceso de trabajo"),
    elige('¿Qué es una "crisis económica"?', "Un periodo con menos producción y empleo", "Un periodo con más ventas y más empleo", "Un cambio de la moneda de un país", "Un desacuerdo entre dos bancos"),
    elige('¿Qué es un "presupuesto"?', "Un cálculo previo de ingresos y gastos", "Un recibo de lo que ya se ha pagado", "Un impuesto sobre todo lo que se compra", "Un préstamo que no tiene intereses"),
    elige('Lee: "Cada mes aparta 50 euros y los guarda." ¿Qué hábito muestra la frase?', "El ahorro", "El derroche", "El consumo", "El préstamo"),
    elige('¿Qué es una "inversión"?', "Dinero que se pone para ganar más", "Dinero que se regala sin esperar nada", "Dinero que se devuelve a un cliente", "Dinero que se pide a un familiar"),
    elige('¿Qué es el "salario mínimo"?', "El sueldo más bajo que permite la ley", "El sueldo medio de los trabajadores", "El sueldo del primer mes de trabajo", "El dinero que se cobra estando en paro"),
    elige('¿Qué es el "mercado laboral"?', "La oferta y la demanda de empleo", "La oferta y la demanda de vivienda", "Las normas de seguridad en el trabajo", "Las ayudas para quien pierde el empleo"),
  ]),

  ...tema("politica", "Instituciones Democraticas", [
    elige('Lee: "Los ciudadanos votaron ayer y eligieron un nuevo Parlamento." ¿Qué muestra la frase?', "Unas elecciones", "Una manifestación", "Una huelga general", "Una encuesta"),
    elige('¿Qué es el "sufragio universal"?', "El derecho de todos los adultos a votar", "La obligación de todos los adultos de votar", "El derecho a votar en cualquier país", "El voto que se envía por correo"),
    elige('¿Qué es una "democracia representativa"?', "El pueblo elige a quienes deciden por él", "El pueblo vota directamente cada ley", "El ejército elige a quienes gobiernan", "El rey decide todas las leyes del país"),
    elige('¿Qué es la "separación de poderes"?', "El poder se reparte entre varios órganos", "El Estado y la religión están separados", "Cada partido gobierna en una región", "Los ministros se reparten los ministerios"),
    elige("¿Qué es el Parlamento?", "La institución que aprueba las leyes", "La institución que juzga los delitos", "La institución que dirige la policía", "La institución que emite el dinero"),
    elige('¿Qué es un "partido político"?', "Una organización que se presenta a elecciones", "Una organización que defiende a los empleados", "Un debate entre varios candidatos", "Una reunión de todos los ministros"),
    elige('¿Qué es la "Constitución"?', "La ley fundamental de un país", "La sentencia de un tribunal", "El programa de un partido", "La lista de los ministros"),
    elige('¿Qué son los "derechos humanos"?', "Los que tiene toda persona desde que nace", "Los que se obtienen al cumplir dieciocho años", "Los que tiene solo quien trabaja", "Los que da una empresa a sus clientes"),
    elige('¿Qué significa "hacer justicia"?', "Dar a cada uno lo que le corresponde", "Perdonar siempre a quien es culpable", "Castigar a alguien sin un juicio", "Aprobar una ley en el Parlamento"),
  ]),

  ...tema("cultura", "Cultura y Arte", [
    elige('¿Qué es el "patrimonio cultural"?', "Los bienes que hereda una sociedad", "El dinero que un museo gasta cada año", "Las propiedades de un artista famoso", "Los impuestos sobre los espectáculos"),
    elige('¿Qué es la "diversidad cultural"?', "La existencia de culturas distintas", "La desaparición de una cultura", "La superioridad de una cultura sobre otra", "El estudio de una sola cultura"),
    elige('Lee: "La pintora colgó sus cuadros y vendió tres a los visitantes." ¿Dónde ocurre?', "En una galería de arte", "En una biblioteca pública", "En una sala de conciertos", "En un taller de teatro"),
    elige('¿Qué es una "tradición"?', "Una costumbre que pasa de padres a hijos", "Una moda que dura una temporada", "Una ley que aprueba el Gobierno", "Un texto que pasa de una lengua a otra"),
    elige('¿Qué es un "festival" de música?', "Una serie de conciertos en pocos días", "Un día en que nadie trabaja", "Una escuela donde se aprende un instrumento", "Una tienda de instrumentos"),
    elige("¿Qué caracteriza al realismo mágico?", "Lo fantástico aparece como algo cotidiano", "Los protagonistas son siempre magos", "Los hechos se cuentan como en un periódico", "La historia ocurre siempre en el futuro"),
    elige('Lee: "La obra une danza, vídeo, poesía y música." ¿Qué tipo de arte muestra la frase?', "Arte multidisciplinar", "Arte abstracto", "Arte religioso", "Arte prehistórico"),
    elige('¿Qué es el "folclore"?', "Las artes y costumbres populares", "Las obras de los pintores más famosos", "Las canciones más vendidas del año", "Las normas para hablar bien en público"),
    elige('¿Qué es una "exposición" de arte?', "Una muestra de obras abierta al público", "Una venta de obras a quien más ofrece", "Un taller donde se reparan las obras", "Una lista de las obras robadas"),
  ]),

  ...tema("ciencia", "Ciencia e Investigacion", [
    elige('¿Qué es la "biotecnología"?', "El uso de seres vivos para crear productos", "El estudio de los planetas y las estrellas", "La reparación de aparatos electrónicos", "La fabricación de robots industriales"),
    elige('¿Qué es la "investigación científica"?', "La búsqueda de conocimiento con método", "La búsqueda de un sospechoso", "La venta de material de laboratorio", "La traducción de libros de ciencia y técnica"),
    elige('¿Qué es un "experimento"?', "Una prueba para comprobar una idea", "Una opinión que no se demuestra", "Una persona con mucha experiencia", "Un libro que resume una teoría"),
    elige('¿Qué es una "hipótesis"?', "Una explicación que hay que comprobar", "Una explicación que ya está demostrada", "Un resultado que nadie esperaba", "Un instrumento para medir"),
    elige('¿Qué es una "teoría científica"?', "Una explicación con muchas pruebas", "Una idea que nadie ha comprobado todavía", "Un aparato para hacer experimentos", "Una lista de datos sin explicación"),
    elige('¿Qué es una "innovación"?', "Un cambio que aporta algo nuevo", "Una copia de un producto antiguo", "Una reparación de algo roto", "Una norma que prohíbe los cambios"),
    elige('¿Qué es un "descubrimiento"?', "El hallazgo de algo que no se conocía", "La repetición de una prueba conocida", "La desaparición de una especie", "La compra de una máquina nueva"),
    elige('¿Qué es la "tecnología"?', "El uso práctico del saber científico", "El estudio de las lenguas antiguas", "La descripción de los países", "El arte de hablar en público"),
    elige('Lee: "Un grupo tomó el fármaco y otro, una pastilla sin efecto." ¿Qué muestra la frase?', "Un experimento controlado", "Una encuesta de opinión", "Una receta equivocada", "Una operación urgente"),
  ]),

  ...tema("gramatica", "Gramática", [
    elige("Subjuntivo en oraciones sustantivas: Es importante que todos ___ (participar) en el debate.", "participen", "participan", "participarán", "participaban"),
    elige("Subjuntivo en oraciones temporales: En cuanto ella ___ (llegar), empezaremos la reunión.", "llegue", "llegué", "llega", "llegará"),
    elige("Subjuntivo de deseo: Ojalá ___ (encontrar, tú) pronto el piso que buscas.", "encuentres", "encuentras", "encontrarás", "encontraste"),
    elige("Subjuntivo de emoción: Me molesta que los vecinos ___ (hacer) ruido por la noche.", "hagan", "hacen", "harán", "hicieron"),
    elige("Subjuntivo de duda: Dudo que el Gobierno ___ (bajar) los impuestos.", "baje", "baja", "bajó", "bajaba"),
    elige("Imperfecto de subjuntivo: Mi jefa me pidió que ___ (terminar) el informe.", "terminara", "terminaba", "terminaría", "terminé"),
    elige("Imperfecto de subjuntivo de cortesía: ___ (querer, yo) pedirle un favor.", "Quisiera", "Quiera", "Querré", "Querido"),
    elige("Pluscuamperfecto de subjuntivo: Si lo ___ (saber), te habría avisado.", "hubiera sabido", "habría sabido", "haya sabido", "había sabido"),
    elige("Condicional compuesto: Con más dinero, el año pasado ___ (comprar, yo) el piso.", "habría comprado", "habré comprado", "haya comprado", "he comprado"),
    elige("Condicional compuesto: Si me hubieras llamado, ___ (ir, yo) a buscarte.", "habría ido", "habré ido", "haya ido", "he ido"),
    elige("Condicional mixto: Si hubiera estudiado Medicina, ahora ___ médico.", "sería", "seré", "fui", "sea"),
    elige("Condicional de cortesía: ¿___ ayudarme con estas cajas, por favor?", "Podrías", "Puedas", "Pudiste", "Podido"),
    elige("Pluscuamperfecto: Cuando entré en el cine, la película ya ___ (empezar).", "había empezado", "ha empezado", "habrá empezado", "haya empezado"),
    elige('Estilo indirecto: "Estoy cansada." → Ana dijo que ___ cansada.', "estaba", "estaría", "esté", "estuviera"),
    elige('Estilo indirecto: "Cierra la puerta." → Me pidió que ___ la puerta.', "cerrara", "cerraba", "cerraría", "cerré"),
    elige('Estilo indirecto con cambio de tiempo: "Vendré mañana." → Dijo que vendría ___.', "al día siguiente", "el día anterior", "ese mismo día", "la semana siguiente"),
    elige("Oraciones concesivas: ___ llueva mañana, iremos a la manifestación.", "Aunque", "Porque", "Si", "Ya que"),
    elige("Oraciones concesivas: A pesar de ___ enfermo, fue a trabajar.", "estar", "estando", "estaba", "estuviera"),
    elige("Conector de contraste: El piso es caro; ___, está muy bien situado.", "sin embargo", "por lo tanto", "es decir", "por consiguiente"),
    elige("Oraciones finales: Te lo explico otra vez para que lo ___ (entender).", "entiendas", "entiendes", "entenderás", "entender"),
    elige("Oraciones finales: Ha venido a España ___ estudiar Arquitectura.", "a fin de", "a fin de que", "a pesar de que", "debido a que"),
    elige("Perífrasis de pasado inmediato: No tengo hambre porque ___ comer.", "acabo de", "vuelvo a", "empiezo a", "tengo que"),
    elige("Perífrasis aspectual: El médico lo asustó y ___ fumar: ya no compra tabaco.", "dejó de", "volvió a", "empezó a", "se puso a"),
    elige("Perífrasis de probabilidad: No lo sé seguro, pero Ana ___ tener unos cuarenta años.", "debe de", "deja de", "acaba de", "vuelve a"),
    elige("Pasiva refleja: En esta tienda ___ (vender) productos ecológicos.", "se venden", "se vende", "es vendido", "se vendan"),
  ]),
];
