// Makes the dictionary's database from its rows: npm run dictionary
import { readdirSync, readFileSync, writeFileSync } from "node:fs";
import initSqlJs from "sql.js";

import { root, say } from "./project.mjs";

/** One row a line: the Spanish word, a tab, its Arabic meanings. */
const ROWS = `${root}/src/content/reference/dictionary`;
const files = readdirSync(ROWS).filter((name) => name.endsWith(".tsv"));
const lines = files.flatMap((name) => readFileSync(`${ROWS}/${name}`, "utf8").trim().split("\n"));
const rows = lines.map((line) => line.split("\t"));

const firstOf = (words) => words.split(/[,،؛(]/)[0].trim();

/** Finds keep the table's order. Short words first, so that "sal" comes before "universal", and يد before بريد. */
const length = ([es, ar]) => firstOf(es).length + firstOf(ar).length;
rows.sort((a, b) => length(a) - length(b) || a[0].localeCompare(b[0], "es"));

const { Database } = await initSqlJs();
const database = new Database();
database.run("CREATE TABLE diccionario (id INTEGER PRIMARY KEY AUTOINCREMENT, palabra_es TEXT, palabra_ar TEXT)");
const insert = database.prepare("INSERT INTO diccionario (palabra_es, palabra_ar) VALUES (?, ?)");
for (const row of rows) insert.run(row);
insert.free();
writeFileSync(`${root}/assets/diccionario.db`, database.export());
say(`The dictionary holds ${rows.length} entries.`);
