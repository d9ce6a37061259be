import type {Observable} from 'rxjs'
import {reporterException} from '@/core/network/reporterException'
import type {Fate} from '../hands'
import type {RecordClass, Row, TableScheme} from './StoredRecord'
import {Table, type StagedRows} from './Table'

export interface DatabaseScheme {
  readonly tables: readonly TableScheme[]
  /**
   * What lifts stored rows from one shape to the next, by table. New tables, new fields and those that went need no step; one that changed
   * its name or meaning does. A step that people's devices may have taken is never changed.
   */
  readonly steps: readonly Readonly<Record<string, (row: Row) => Row>>[]
  /** Columns are named like the fields, or in snake case. */
  readonly columnCase?: 'snake'
}

/** Keeps the rows of a database beyond the run. */
export interface RowStore {
  load(): Promise<ReadonlyMap<string, readonly Row[]>>
  /** Stores all changes or none. */
  save(table: string, rows: StagedRows): Promise<void>
  /** Emits when another tab of the browser has stored something. */
  readonly changesElsewhere?: Observable<unknown>
}

export type OpenRows = (name: string, scheme: DatabaseScheme) => RowStore | undefined

/**
 * Tables of records that are read from memory. Without a store the database lasts one run;
 * with one it is loaded on first use, and every batch is stored before anybody sees it.
 */
export class RecordDatabase {
  isOpen: boolean
  private readonly tables = new Map<string, Table>()
  private opening?: Promise<void>
  private lastWrite: Promise<unknown> = Promise.resolve()
  private isFollowing = false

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

  /** Every read and write opens the database by itself. After a failure the next one tries again. */
  async open(): Promise<void> {
    if (this.isOpen) return
    this.opening ??= this.load().finally(() => (this.opening = undefined))
    await this.opening
  }

  /** Empties tables, all of them when none are named. */
  reset(recordClasses?: readonly RecordClass<unknown>[]): Promise<void> {
    return this.write(async () => {
      for (const table of recordClasses?.map(each => this.table(each)) ?? this.tables.values()) await table.clear()
    })
  }

  /** Has what whoever has the device in hand now may see. What lasts for one run waits for nobody. */
  changeHands(fate: Fate): Promise<void> {
    if (!this.store) return fate === 'wait' || fate === 'go' ? this.forgetUser() : Promise.resolve()
    return this.write(async () => {
      try {
        await this.read()
      } catch (error) {
        this.show(new Map())
        this.isOpen = false
        throw error
      }
    })
  }

  /** Empties what tells of the user; all of it, unless the database says otherwise. */
  protected forgetUser(): Promise<void> {
    return this.reset()
  }

  /** Used by the tables, as is `save`. */
  write<Result>(work: () => Promise<Result>): Promise<Result> {
    const write = this.lastWrite.then(() => this.open()).then(work)
    this.lastWrite = write.catch(() => {})
    return write
  }

  async save(table: string, rows: StagedRows): Promise<void> {
    await this.store?.save(table, rows)
  }

  private async load() {
    try {
      // Another tab may store something while this one reads.
      if (!this.isFollowing) this.follow()
      await this.read()
      this.isOpen = true
    } catch (error) {
      throw new Error(`Database ${this.name}: ${error instanceof Error ? error.message : String(error)}`, {cause: error})
    }
  }

  private follow() {
    this.isFollowing = true
    this.store!.changesElsewhere?.subscribe(() => void this.write(() => this.read()).catch(error => reporterException(error)))
  }

  private async read() {
    this.show(await this.store!.load())
  }

  private show(rows: ReadonlyMap<string, readonly Row[]>) {
    for (const [name, table] of this.tables) table.load(rows.get(name) ?? [])
  }
}
