import {rowOf, type Builder, type RecordClass, type Row} from './StoredRecord'
import {Table, type Change, type PreparedChange, type RowChange} from './Table'

/** What becomes of a table's rows in one batch, by record id; undefined for those that go. */
export type StagedRows = ReadonlyMap<string, Row | undefined>

/** Keeps the rows of a database beyond the run. */
export interface RowStore {
  load(): Promise<ReadonlyMap<string, readonly Row[]>>
  /** Stores all changes or none. */
  save(changes: ReadonlyMap<string, StagedRows>): Promise<void>
}

/** Makes all changes or, when one of them fails, none. Observers hear of them once. */
export type Batch = (changes: readonly PreparedChange[]) => Promise<void>

/**
 * Tables of records that are read from memory. Without a store the database lasts one run;
 * with one it is loaded on first use, and every batch is stored before anybody sees it.
 */
export class RecordDatabase {
  isOpen: boolean
  private readonly tables = new Map<string, Table>()
  private opening?: Promise<void>
  private lastWrite: Promise<unknown> = Promise.resolve()

  constructor(
    readonly name: string,
    recordClasses: readonly RecordClass<unknown>[],
    private readonly store?: RowStore,
  ) {
    for (const recordClass of recordClasses) this.tables.set(recordClass.table, new Table(recordClass, this))
    this.isOpen = !store
  }

  table<R>(recordClass: RecordClass<R>): Table<R> {
    const table = this.tables.get(recordClass.table)
    if (!table) throw new Error(`Database ${this.name} has no table "${recordClass.table}"`)
    return table as Table<R>
  }

  /** Needed by nobody who reads or writes: they open the database themselves. After a failure the next call tries again. */
  async open(): Promise<void> {
    if (this.isOpen) return
    this.opening ??= this.load().finally(() => (this.opening = undefined))
    await this.opening
  }

  /** Writes run one after another, in the order in which they were asked for. A write must not wait for another one that it asks for. */
  write<Result>(work: (batch: Batch) => Promise<Result>): Promise<Result> {
    const write = this.lastWrite.then(async () => {
      await this.open()
      return work(this.batch)
    })
    this.lastWrite = write.catch(() => {})
    return write
  }

  /** One batch that runs each builder on the record with its id or, when there is none, on a new one. Gives the changes in the order of the items. */
  upsert<R>(recordClass: RecordClass<R>, items: readonly {id: string; builder: Builder<R>}[]): Promise<Change<R>[]> {
    const table = this.table(recordClass)
    return this.write(async batch => {
      const changes = items.map(({id, builder}) => {
        const stored = table.peek(id)
        if (stored) return table.prepareUpdate(stored, builder)
        return table.prepareCreate(builder, id)
      })
      await batch(changes)
      return changes
    })
  }

  /** Runs the builder on the record with the id. Without one nothing happens. */
  updateStored<R>(recordClass: RecordClass<R>, id: string, builder: Builder<R>): Promise<void> {
    const table = this.table(recordClass)
    return this.write(async batch => {
      const stored = table.peek(id)
      if (stored) await batch([table.prepareUpdate(stored, builder)])
    })
  }

  /** Empties every table. */
  reset(): Promise<void> {
    return this.write(async () => {
      const tables = [...this.tables.values()]
      await this.store?.save(new Map(tables.map(table => [table.recordClass.table, new Map(table.ids().map(id => [id, undefined]))])))
      for (const table of tables) table.clear()
    })
  }

  private readonly batch: Batch = async changes => {
    const staged = new Map<Table, Map<string, Row | undefined>>()
    const made = new Map<Table, RowChange[]>()
    for (const {table: name, record, type, values} of changes) {
      const table = this.tables.get(name)!
      if (!staged.has(table)) staged.set(table, new Map()) && made.set(table, [])
      const rows = staged.get(table)!
      const id = String(rowOf(record).id)
      const before = rows.has(id) ? rows.get(id) : table.row(id)
      if (type === 'created' && before) throw new Error(`There is already a record "${id}" in "${name}"`)
      if (type !== 'created' && !before) throw new Error(`The record "${id}" is no longer in "${name}"`)
      const after = type === 'destroyed' ? undefined : {...before, ...values}
      rows.set(id, after)
      made.get(table)!.push({record, type, before, after})
    }
    await this.store?.save(new Map([...staged].map(([table, rows]) => [table.recordClass.table, rows])))
    for (const [table, rowChanges] of made) table.apply(rowChanges)
  }

  private async load() {
    try {
      const rows = await this.store!.load()
      for (const [name, table] of this.tables) table.load(rows.get(name) ?? [])
      this.isOpen = true
    } catch (error) {
      throw new Error(`Database ${this.name}: ${error instanceof Error ? error.message : String(error)}`, {cause: error})
    }
  }
}
