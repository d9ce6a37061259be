export type SqlValue = string | number | null

/** One connection. Callers wait for each call before they make the next. */
export interface SqlDatabase {
  exec(statements: string): Promise<void>
  run(statement: string, ...values: SqlValue[]): Promise<void>
  all(query: string): Promise<Record<string, SqlValue>[]>
}

export type OpenSqlite = (name: string) => Promise<SqlDatabase>
