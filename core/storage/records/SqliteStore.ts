import type {OpenSqlite, SqlDatabase, SqlValue} from '@/platform/sqlite/types'
import type {DatabaseScheme, RowStore} from './RecordDatabase'
import type {StoredValue} from './columns'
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
    await this.setUp(this.connection)
    const rows = new Map<string, Row[]>()
    for (const table of this.scheme.tables) {
      const stored = await this.connection.all(`SELECT * FROM "${table.name}" ORDER BY rowid`)
      rows.set(
        table.name,
        stored.map(row => this.fromSql(row, table)),
      )
    }
    return rows
  }

  async save(name: string, rows: StagedRows) {
    const table = this.scheme.tables.find(candidate => candidate.name === name)!
    await this.transaction(this.changesOf(table, rows))
  }

  private async setUp(connection: SqlDatabase) {
    const stored = Number((await connection.all('PRAGMA user_version'))[0].user_version)
    const {tables, migrations} = this.scheme
    const version = migrations.length + 1
    if (stored > version) throw new Error(`it comes from a later version of the app (${stored})`)
    if (stored === version) return
    const steps = stored === 0 ? tables.map(table => this.creationOf(table)) : migrations.slice(stored - 1)
    await this.transaction([...steps, `PRAGMA user_version = ${version}`].map((sql): Statement => [sql]))
  }

  private creationOf({name, columns}: TableScheme): string {
    const definitions = Object.entries(columns).map(([field, {type, empty}]) => {
      return `${this.column(field)} ${sqlTypes[type]}${empty === null ? '' : ' NOT NULL'}`
    })
    return `CREATE TABLE "${name}" (id TEXT PRIMARY KEY NOT NULL, ${definitions.join()})`
  }

  /** All rows travel as one JSON text: each statement has to cross over to the phone's own code. */
  private changesOf(table: TableScheme, staged: StagedRows): Statement[] {
    const stored = [...staged.values()].filter(row => row !== undefined)
    const deleted = [...staged].filter(([, row]) => row === undefined).map(([id]) => id)
    const fields = ['id', ...Object.keys(table.columns)]
    const columns = fields.map(field => this.column(field))
    const statements: Statement[] = []
    if (deleted.length > 0) {
      statements.push([`DELETE FROM "${table.name}" WHERE id IN (SELECT value FROM json_each(?))`, JSON.stringify(deleted)])
    }
    if (stored.length > 0) {
      // An update in place keeps the order of the rows.
      const sql = `INSERT INTO "${table.name}" (${columns.join()}) SELECT ${fields.map((_, i) => `value ->> ${i}`).join()}
        FROM json_each(?) WHERE true ON CONFLICT (id) DO UPDATE SET ${columns.map(column => `${column} = excluded.${column}`).join()}`
      statements.push([sql, JSON.stringify(stored.map(row => fields.map(field => row[field])))])
    }
    return statements
  }

  private fromSql(stored: Record<string, SqlValue>, {columns}: TableScheme): Row {
    const row: Record<string, StoredValue> = {id: stored.id}
    for (const [field, {type}] of Object.entries(columns)) {
      const value = stored[this.columnName(field)]
      row[field] = type === 'boolean' && value !== null ? value === 1 : value
    }
    return row
  }

  private column(field: string): string {
    return `"${this.columnName(field)}"`
  }

  private columnName(field: string): string {
    return this.scheme.columnName?.(field) ?? field
  }

  private async transaction(statements: readonly Statement[]) {
    const connection = this.connection!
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

const sqlTypes = {string: 'TEXT', number: 'REAL', boolean: 'INTEGER'}
