import { Asset } from "expo-asset";
import { File, Paths } from "expo-file-system";
import { openDatabaseSync, type SQLiteDatabase } from "expo-sqlite";

import { missingFile, type OpenPackagedDatabase, type PackagedDatabaseFile } from "./packagedDatabase.types";

function hasRows(database: SQLiteDatabase, table: string) {
  try {
    return database.getFirstSync(`SELECT 1 FROM ${table} LIMIT 1`) !== null;
  } catch {
    // No such table, or no database at all.
    return false;
  }
}

/** Opening makes an empty file where there is none, so only what is there is opened. */
function openCopy(copy: File, table: string): SQLiteDatabase | null {
  if (!copy.exists) return null;
  const database = openDatabaseSync(copy.name, {}, Paths.document.uri);
  if (hasRows(database, table)) return database;
  database.closeSync();
  return null;
}

/** Names the packaged file that a copy was made of: an update of the app may bring another. */
const originOf = ({ name }: PackagedDatabaseFile) => new File(Paths.document, `${name}.origin`);

async function isOutdated(file: PackagedDatabaseFile) {
  const origin = originOf(file);
  return !origin.exists || (await origin.text()) !== `${Asset.fromModule(file.source).hash}`;
}

/** The copy gets its name when it is complete. */
async function copyOut(file: PackagedDatabaseFile, copy: File) {
  const { source, name } = file;
  const { localUri, hash } = await Asset.fromModule(source).downloadAsync();
  if (!localUri) throw missingFile(name);
  const part = new File(Paths.document, `${name}.part`);
  if (part.exists) part.delete();
  await new File(localUri).copy(part);
  if (copy.exists) copy.delete();
  await part.move(copy);
  originOf(file).write(`${hash}`);
}

export const openPackagedDatabase: OpenPackagedDatabase = async (file) => {
  const copy = () => new File(Paths.document, file.name);
  let database = (await isOutdated(file)) ? null : openCopy(copy(), file.table);
  if (!database) {
    const failure = await copyOut(file, copy()).catch((error: Error) => error);
    // On a full phone an older copy still serves.
    database = openCopy(copy(), file.table);
    if (!database) throw failure ?? new Error(`El archivo ${file.name} está vacío.`);
  }
  const opened = database;
  return {
    all: <Row>(statement: string, parameters: string[] = []) => opened.getAllSync<Row>(statement, parameters),
    run: (statement) => opened.execSync(statement),
  };
};
