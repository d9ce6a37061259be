import {asyncScheduler, defer, distinctUntilChanged, filter, from, map, Observable, startWith, Subject, switchMap, throttleTime} from 'rxjs'
import type {StoredValue} from './columns'
import {newRecord, rowOf, setRow, valuesFrom, type Builder, type RecordClass, type Row} from './StoredRecord'

/** Conditions that must all hold: a field equals the value, or one of the values. */
export type Where<R> = {[Field in keyof R as R[Field] extends StoredValue ? Field : never]?: R[Field] | readonly R[Field][]}

export interface Change<R> {
  readonly record: R
  readonly type: 'created' | 'updated' | 'destroyed'
}

/** A change for a batch to make, with the values that it sets. */
export interface PreparedChange<R = unknown> extends Change<R> {
  readonly table: string
  readonly values: Row
}

/** A change that was made, with the rows before and after it. */
export interface RowChange<R = unknown> extends Change<R> {
  readonly before?: Row
  readonly after?: Row
}

export interface UpsertCounts {
  updated: number
  created: number
}

export function countUpserts(changes: readonly Change<unknown>[]): UpsertCounts {
  const created = changes.filter(({type}) => type === 'created').length
  return {updated: changes.length - created, created}
}

/** Counts that only decide whether to fetch need not follow each change of a busy table. */
const COUNT_PAUSE = 250

/** The records of one table. All of them are in memory, so that screens get theirs at once. */
export class Table<R = unknown> {
  private readonly records = new Map<string, R>()
  private readonly commits = new Subject<readonly RowChange<R>[]>()
  private readonly batches = new Subject<readonly Change<R>[]>()

  constructor(
    readonly recordClass: RecordClass<R>,
    private readonly database: {readonly isOpen: boolean; open(): Promise<void>},
  ) {}

  async find(id: string): Promise<R> {
    await this.database.open()
    return this.get(id)
  }

  async fetch(where: Where<R> = {}): Promise<R[]> {
    await this.database.open()
    return this.select(this.matcher(where))
  }

  async count(where?: Where<R>): Promise<number> {
    return (await this.fetch(where)).length
  }

  /** The records found: now, and whenever one joins or leaves them. */
  observe(where: Where<R> = {}): Observable<R[]> {
    const matches = this.matcher(where)
    const joinsOrLeaves = ({before, after}: RowChange<R>) => (!!before && matches(before)) !== (!!after && matches(after))
    return this.whenOpen(() =>
      this.commits.pipe(
        filter(changes => changes.some(joinsOrLeaves)),
        startWith(undefined),
        map(() => this.select(matches)),
      ),
    )
  }

  observeCount(where?: Where<R>): Observable<number> {
    return this.observe(where).pipe(
      map(records => records.length),
      distinctUntilChanged(),
    )
  }

  observeThrottledCount(where?: Where<R>): Observable<number> {
    return this.observeCount(where).pipe(throttleTime(COUNT_PAUSE, asyncScheduler, {leading: true, trailing: true}), distinctUntilChanged())
  }

  /** The record: now, and after each of its changes. Fails when there is none, ends when it is deleted. */
  observeRecord(id: string): Observable<R> {
    const follow = new Observable<R>(subscriber => {
      const record = this.get(id)
      subscriber.next(record)
      return this.commits.subscribe(changes => {
        if (!changes.some(change => change.record === record)) return
        if (this.records.get(id) === record) subscriber.next(record)
        else subscriber.complete()
      })
    })
    return this.whenOpen(() => follow)
  }

  /** The changes of every batch that touches the table. */
  get changes(): Observable<readonly Change<R>[]> {
    return this.batches
  }

  /** The builder may set another id. */
  prepareCreate(builder: Builder<R>, id = newId()): PreparedChange<R> {
    const row: Record<string, StoredValue> = {id}
    for (const [field, {empty}] of Object.entries(this.recordClass.scheme.columns)) row[field] = empty
    const values = {...row, ...valuesFrom(this.recordClass, row, builder)}
    return {table: this.recordClass.table, type: 'created', record: newRecord(this.recordClass, values), values}
  }

  /** The record keeps its id, whatever the builder says. */
  prepareUpdate(record: R, builder: Builder<R>): PreparedChange<R> {
    const {id: _, ...values} = valuesFrom(this.recordClass, rowOf(record), builder)
    return {table: this.recordClass.table, type: 'updated', record, values}
  }

  prepareDelete(record: R): PreparedChange<R> {
    return {table: this.recordClass.table, type: 'destroyed', record, values: {}}
  }

  /** For the database only, like all that follows. */
  peek(id: string): R | undefined {
    return this.records.get(id)
  }

  row(id: string): Row | undefined {
    const record = this.records.get(id)
    return record && rowOf(record)
  }

  ids(): string[] {
    return [...this.records.keys()]
  }

  load(rows: readonly Row[]) {
    for (const row of rows) this.records.set(String(row.id), newRecord(this.recordClass, row))
  }

  apply(changes: readonly RowChange<R>[]) {
    for (const {record, type, before, after} of changes) {
      if (after) setRow(record, after)
      if (type === 'created') this.records.set(String(after?.id), record)
      if (type === 'destroyed') this.records.delete(String(before?.id))
    }
    this.commits.next(changes)
    this.batches.next(changes)
  }

  /** Empties the table. Not reported as a batch: nobody has deleted anything. */
  clear() {
    const changes = [...this.records.values()].map(record => ({record, type: 'destroyed' as const, before: rowOf(record)}))
    this.records.clear()
    this.commits.next(changes)
  }

  private get(id: string): R {
    const record = this.records.get(id)
    if (!record) throw new Error(`There is no record "${id}" in "${this.recordClass.table}"`)
    return record
  }

  private select(matches: (row: Row) => boolean): R[] {
    return [...this.records.values()].filter(record => matches(rowOf(record)))
  }

  private matcher(where: Where<R>): (row: Row) => boolean {
    const {columns} = this.recordClass.scheme
    const conditions = Object.entries(where).map(([field, wanted]) => {
      const encode = field === 'id' ? String : columns[field].encode
      return {field, values: new Set([wanted].flat().map(encode))}
    })
    return row => conditions.every(({field, values}) => values.has(row[field]))
  }

  private whenOpen<T>(stream: () => Observable<T>): Observable<T> {
    return defer(() => (this.database.isOpen ? stream() : from(this.database.open()).pipe(switchMap(stream))))
  }
}

const newId = () => Array.from({length: 16}, () => Math.floor(Math.random() * 36).toString(36)).join('')
