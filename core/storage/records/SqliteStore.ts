/*
 * Loads the rows of a scheme's tables from one SQLite file and writes staged changes back in
 * transactions. Loading also compares the file's step number and column definitions with the
 * scheme; if either differs, the lifted rows are written into newly made tables. Saving relies on
 * the connection that loading opened, so load has to come first.
 */
import type {OpenSqlite, SqlDatabase, SqlValue} from '@/platform/sqlite/types'
import type {StoredValue} from './columns'
import {currentRow} from './currentRow'
import type {DatabaseScheme, RowStore} from './RecordDatabase'
import type {Row, TableScheme} from './StoredRecord'
import type {StagedRows} from './Table'

type Statement = [sql: string, ...values: SqlValue[]]

/** Keeps rows in an SQLite file. They are read once, when the database opens. */
export class SqliteStore implements RowStore {
  private connection?: SqlDatabase

  constructor(
    private readonly name: string,
    private readonly scheme: DatabaseScheme,
    private readonly open: OpenSqlite,
  ) {}

  async load() {
    this.connection ??= await this.open(this.name)
    const [{user_version: version}] = await this.connection.all('PRAGMA user_version')
    // The file holds the number of steps plus one, because SQLite starts a new file at 0. A new
    // file thus gives -1, which never equals a step count, and gets its tables built; a version of
    // 2 means one step taken.
    const taken = Number(version) - 1
    let isCurrent = taken === this.scheme.steps.length
    const rows = new Map<string, Row[]>()
    for (const table of this.scheme.tables) {
      const columns = await this.connection.all(`SELECT name, type, "notnull" FROM pragma_table_info('${table.name}')`)
      // A table without columns does not exist yet, and selecting from it would fail. The rowid
      // gives the order of insertion.
      const stored = columns.length > 0 ? await this.connection.all(`SELECT * FROM "${table.name}" ORDER BY rowid`) : []
      // Compares definitions as text, so a changed type, a changed NOT NULL or another order of
      // columns also leads to a rebuild.
      isCurrent &&= columns.map(({name, type, notnull}) => columnDefinition(name, type, notnull)).join() === this.columnsOf(table)
      rows.set(
        table.name,
        stored.map(row => currentRow(this.scheme, table.name, this.fromSql(row, columns), taken)),
      )
    }
    // Waits until every table has been read, since rebuilding drops them.
    if (!isCurrent) await this.rebuild(rows)
    return rows
  }

  async save(name: string, rows: StagedRows) {
    const table = this.scheme.tables.find(candidate => candidate.name === name)!
    await this.transaction(this.changesOf(table, rows))
  }

  /** Makes all tables anew, in today's shape. */
  private async rebuild(rows: ReadonlyMap<string, readonly Row[]>) {
    const statements = this.scheme.tables.flatMap((table): Statement[] => [
      [`DROP TABLE IF EXISTS "${table.name}"`],
      [`CREATE TABLE "${table.name}" (${this.columnsOf(table)})`],
      ...this.changesOf(table, new Map(rows.get(table.name)!.map(row => [String(row.id), row]))),
    ])
    // The version changes in the same transaction as the tables, so a failure leaves the old shape
    // with its old number.
    await this.transaction([...statements, [`PRAGMA user_version = ${this.scheme.steps.length + 1}`]])
  }

  private columnsOf({columns}: TableScheme): string {
    // A column whose empty value is null is optional and may hold NULL.
    const own = Object.entries(columns).map(([field, {type, empty}]) =>
      columnDefinition(this.columnName(field), sqlTypes[type], empty !== null),
    )
    return [columnDefinition('id', 'TEXT', true), ...own].join()
  }

  /** All rows travel as one JSON text: each statement has to cross over to the phone's own code. */
  private changesOf(table: TableScheme, staged: StagedRows): Statement[] {
    const stored = [...staged.values()].filter(row => row !== undefined)
    const deleted = [...staged].filter(([, row]) => row === undefined).map(([id]) => id)
    const fields = ['id', ...Object.keys(table.columns)]
    const columns = fields.map(field => `"${this.columnName(field)}"`)
    const statements: Statement[] = []
    if (deleted.length > 0) {
      // One bound JSON list serves for many ids, so their number does not run into SQLite's limit
      // on parameters.
      statements.push([`DELETE FROM "${table.name}" WHERE id IN (SELECT value FROM json_each(?))`, JSON.stringify(deleted)])
    }
    // Without "WHERE true" SQLite would take the ON of the conflict clause for a join condition.
    if (stored.length > 0) {
      // An update in place keeps the order of the rows.
      const sql = `INSERT INTO "${table.name}" (${columns.join()}) SELECT ${fields.map((_, i) => `value ->> ${i}`).join()}
        FROM json_each(?) WHERE true ON CONFLICT (id) DO UPDATE SET ${columns.map(column => `${column} = excluded.${column}`).join()}`
      // Values travel by position: the i-th field of each inner array is what "->> i" reads. A
      // missing field becomes null.
      statements.push([sql, JSON.stringify(stored.map(row => fields.map(field => row[field])))])
    }
    return statements
  }

  private fromSql(stored: Record<string, SqlValue>, columns: Record<string, SqlValue>[]): Row {
    // Goes by the columns found in the file, not the scheme's, because the rows may still have an
    // older shape.
    const values = columns.map(({name, type}): [string, StoredValue] => {
      const value = stored[String(name)]
      return [this.fieldName(String(name)), type === sqlTypes.boolean && value !== null ? value === 1 : value]
    })
    return Object.fromEntries(values)
  }

  private columnName(field: string): string {
    return this.scheme.columnCase === 'snake' ? field.replace(/[A-Z]/g, capital => `_${capital.toLowerCase()}`) : field
  }

  private fieldName(column: string): string {
    return this.scheme.columnCase === 'snake' ? column.replace(/_(.)/g, (_, letter: string) => letter.toUpperCase()) : column
  }

  private async transaction(statements: readonly Statement[]) {
    const connection = this.connection!
    // Stands outside the try: if the transaction never began, there is nothing to roll back.
    await connection.exec('BEGIN')
    try {
      for (const statement of statements) await connection.run(...statement)
      await connection.exec('COMMIT')
    } catch (error) {
      // A failed commit may have rolled back already.
      await connection.exec('ROLLBACK').catch(() => {})
      throw error
    }
  }
}

/**
 * Numbers are REAL even when whole, which leaves INTEGER to booleans; fromSql tells them apart by
 * that.
 */
const sqlTypes = {string: 'TEXT', number: 'REAL', boolean: 'INTEGER'}

/**
 * Serves both the CREATE statement and the comparison in load, so the two must keep producing the
 * same text.
 */
function columnDefinition(name: SqlValue, type: SqlValue, isFilled: SqlValue | boolean) {
  return `"${name}" ${type}${isFilled ? ' NOT NULL' : ''}${name === 'id' ? ' PRIMARY KEY' : ''}`
}
