import AsyncStorage from "@react-native-async-storage/async-storage";

export type DiplomaParticipant = {
  nombre: string;
  apellido1: string;
  apellido2: string;
  documento: string;
  email: string;
};

/** What a diploma reads of the learner's profile. */
type Profile = {
  id?: string;
  firstName?: string;
  lastName?: string;
  name?: string;
  documento?: string | null;
  email?: string;
};

const KEYS = {
  nombre: "nombreParticipante",
  apellido1: "apellido1Participante",
  apellidos: "apellidoParticipante",
  apellido2: "apellido2Participante",
  documento: "documentoParticipante",
  email: "emailParticipante",
};

/** The account whose data the keys hold: what a profile leaves out must never come from another learner. */
const OWNER_KEY = "participanteId";

const words = (text = "") => text.split(/\s+/).filter(Boolean);

let lastSync: Promise<void> = Promise.resolve();

/** Keeps the learner's data for the diplomas on the device. One sync at a time, so that two accounts never mix. */
export function syncDiplomaParticipantFromUser(profile?: Profile | null): Promise<void> {
  if (!profile) return Promise.resolve();
  const sync = lastSync.then(() => storeParticipant(profile));
  lastSync = sync.catch(() => {});
  return sync;
}

async function storeParticipant({ id, firstName, lastName, name, documento, email }: Profile) {
  if (id) {
    const owner = await AsyncStorage.getItem(OWNER_KEY);
    if (owner && owner !== id) await AsyncStorage.multiRemove(Object.values(KEYS));
    if (owner !== id) await AsyncStorage.setItem(OWNER_KEY, id);
  }

  const [firstOfName, ...restOfName] = words(name);
  const nombre = firstName?.trim() || firstOfName;
  const apellidos = lastName?.trim() || restOfName.join(" ");
  const [apellido1, ...moreApellidos] = words(apellidos);

  if (nombre) await AsyncStorage.setItem(KEYS.nombre, nombre);
  if (apellido1) {
    await AsyncStorage.setItem(KEYS.apellido1, apellido1);
    await AsyncStorage.setItem(KEYS.apellidos, apellidos);
  }
  if (moreApellidos.length) await AsyncStorage.setItem(KEYS.apellido2, moreApellidos.join(" "));
  else await AsyncStorage.removeItem(KEYS.apellido2);
  if (documento) await AsyncStorage.setItem(KEYS.documento, documento);
  if (email) await AsyncStorage.setItem(KEYS.email, email);
}

/** The keys as they are stored; `apellidos` holds all surnames in one text. */
export async function readStoredParticipant() {
  const read = async (key: string) => (await AsyncStorage.getItem(key)) ?? "";
  const [nombre, apellido1, apellidos, apellido2, documento, email] = await Promise.all(Object.values(KEYS).map(read));
  return { nombre, apellido1, apellidos, apellido2, documento, email };
}

/** The sync has put all that a given profile knows into the keys, so they alone are read. */
export async function loadDiplomaParticipantData(profile?: Profile | null): Promise<DiplomaParticipant> {
  await syncDiplomaParticipantFromUser(profile);
  const { nombre, apellido1, apellidos, apellido2, documento, email } = await readStoredParticipant();
  return { nombre, apellido1: apellido1 || apellidos, apellido2, documento, email };
}

export function formatParticipantFullName({ nombre, apellido1, apellido2 }: DiplomaParticipant): string {
  return [nombre, apellido1, apellido2].filter(Boolean).join(" ") || "Participante";
}
