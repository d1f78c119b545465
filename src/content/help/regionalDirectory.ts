import { inGroups, PHONES, type PhoneId } from "./phones";

export type DirectoryEntry = {
  nombre: string;
  telefono: string;
  tipo: "Administración" | "Organización Humanitaria" | "Albergue" | "Centro de Acogida";
};

type Named = [nombre: string, phone: PhoneId];

type Region = {
  name: string;
  /** The name inside a sentence, where it takes an article. */
  inText?: string;
  /** The cities of the shelter and of the reception centre. The Red Cross tells where there is a bed. */
  shelterIn: string;
  centreIn: string;
  /** Places that have a number of their own. */
  office?: Named;
  caritas?: Named;
  shelter?: Named;
  centre?: Named;
  /** Also listed, right after the office. */
  cear?: Named;
  accemFirst?: boolean;
};

const REGIONS: Region[] = [
  {
    name: "Andalucía",
    office: ["Oficina de Extranjería de Andalucía en Sevilla", "immigrationSevilla"],
    shelterIn: "Sevilla",
    centreIn: "Sevilla",
    centre: ["Centro de Acogida a Refugiados (CAR) de Sevilla", "carSevilla"],
  },
  { name: "Aragón", shelterIn: "Zaragoza", centreIn: "Zaragoza" },
  { name: "Asturias", shelterIn: "Oviedo", centreIn: "Gijón" },
  { name: "Islas Baleares", inText: "las Islas Baleares", shelterIn: "Palma", centreIn: "Palma" },
  { name: "Canarias", shelterIn: "Las Palmas de Gran Canaria", centreIn: "Santa Cruz de Tenerife" },
  { name: "Cantabria", shelterIn: "Santander", centreIn: "Santander" },
  { name: "Castilla y León", shelterIn: "Valladolid", centreIn: "Salamanca" },
  { name: "Castilla-La Mancha", shelterIn: "Albacete", centreIn: "Toledo" },
  {
    name: "Cataluña",
    cear: ["CEAR, oficina nacional (para Cataluña)", "cear"],
    shelterIn: "Barcelona",
    shelter: ["Una cama hoy en Barcelona: urgencias sociales (CUESB), 24 horas", "cuesb"],
    centreIn: "Barcelona",
  },
  {
    name: "Comunidad Valenciana",
    inText: "la Comunidad Valenciana",
    caritas: ["Cáritas Diocesana de Valencia", "caritasValencia"],
    shelterIn: "Valencia",
    shelter: ["Albergue San Juan de Dios, Valencia (hombres)", "sanJuanDeDios"],
    centreIn: "Mislata",
    centre: ["Centro de Acogida a Refugiados (CAR) de Mislata", "carMislata"],
  },
  { name: "Extremadura", shelterIn: "Badajoz", centreIn: "Mérida" },
  { name: "Galicia", shelterIn: "Vigo", centreIn: "A Coruña" },
  {
    name: "Madrid",
    accemFirst: true,
    shelterIn: "Madrid",
    shelter: ["Una cama hoy en Madrid: SAMUR Social, 24 horas", "samurSocial"],
    centreIn: "Alcobendas",
    centre: ["Centro de Acogida a Refugiados (CAR) de Alcobendas", "carAlcobendas"],
  },
  { name: "Murcia", shelterIn: "Murcia", centreIn: "Cartagena" },
  { name: "Navarra", shelterIn: "Pamplona", centreIn: "Pamplona" },
  { name: "País Vasco", inText: "el País Vasco", shelterIn: "Bilbao", centreIn: "Vitoria-Gasteiz" },
  { name: "La Rioja", shelterIn: "Logroño", centreIn: "Logroño" },
  {
    name: "Ceuta",
    shelterIn: "Ceuta",
    centreIn: "Ceuta",
    centre: ["Centro de Estancia Temporal de Inmigrantes (CETI) de Ceuta: pregunta en Cruz Roja", "cruzRoja"],
  },
  {
    name: "Melilla",
    shelterIn: "Melilla",
    centreIn: "Melilla",
    centre: ["Centro de Estancia Temporal de Inmigrantes (CETI) de Melilla: pregunta en Cruz Roja", "cruzRoja"],
  },
];

const entry = (tipo: DirectoryEntry["tipo"], [nombre, phone]: Named): DirectoryEntry => ({
  nombre,
  telefono: inGroups(PHONES[phone], 3, 2, 2, 2),
  tipo,
});

function entriesOf({
  name,
  inText = name,
  office,
  cear,
  accemFirst,
  caritas,
  shelterIn,
  shelter,
  centreIn,
  centre,
}: Region) {
  const cruzRoja: Named = [`Cruz Roja en ${inText}, atención nacional`, "cruzRoja"];
  const accem: Named = [`ACCEM, oficina nacional (para ${inText})`, "accem"];
  const organisations: Named[] = [
    ...(cear ? [cear] : []),
    ...(accemFirst ? [accem, cruzRoja] : [cruzRoja, accem]),
    caritas ?? [`Cáritas Española (para ${inText})`, "caritas"],
  ];
  return [
    // The offices' own numbers are not certain; 060 is the state's line that tells the right one.
    entry(
      "Administración",
      office ?? [`Oficina de Extranjería en ${inText}: información en el 060`, "stateInformation"],
    ),
    ...organisations.map((organisation) => entry("Organización Humanitaria", organisation)),
    entry("Albergue", shelter ?? [`Albergue en ${shelterIn}: pregunta en Cruz Roja`, "cruzRoja"]),
    entry("Centro de Acogida", centre ?? [`Centro de acogida en ${centreIn}: pide plaza en Cruz Roja`, "cruzRoja"]),
  ];
}

/** Where to turn, by region, in the order in which the regions are offered. */
export const REGIONAL_DIRECTORY: ReadonlyMap<string, DirectoryEntry[]> = new Map(
  REGIONS.map((region) => [region.name, entriesOf(region)]),
);
