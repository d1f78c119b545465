declare module "sql.js" {
  type Value = string | number | null;
  interface Statement {
    bind(parameters: Value[]): boolean;
    step(): boolean;
    get(): Value[];
    getColumnNames(): string[];
    free(): boolean;
  }
  class Database {
    constructor(file?: Uint8Array);
    prepare(statement: string): Statement;
    run(statement: string): Database;
  }
  export default function initSqlJs(options?: { wasmBinary?: Uint8Array }): Promise<{ Database: typeof Database }>;
}
