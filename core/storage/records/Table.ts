import {asyncScheduler, defer, distinctUntilChanged, filter, from, map, Observable, startWith, Subject, switchMap, throttleTime} from 'rxjs'
import {randomUuid} from '@/platform/random'
import {newRecord, rowOf, setRow, valuesFrom, type Builder, type RecordClass, type Row} from './StoredRecord'
import {matcher, type Where} from './where'

export interface Change<R> {
  readonly record: R
  readonly type: 'created' | 'updated' | 'destroyed'
}

/** A change for a batch to make, with the values that it sets. */
export interface PreparedChange<R> extends Change<R> {
  readonly values: Row
}

/** Makes all changes or, when one of them fails, none. Observers hear of them once. */
export type Batch<R> = (changes: readonly PreparedChange<R>[]) => Promise<void>

/** A change that was made, with the rows before and after it. */
interface RowChange<R> extends Change<R> {
  readonly before?: Row
  readonly after?: Row
}

/** What becomes of rows, by record id; undefined for those that go. */
export type StagedRows = ReadonlyMap<string, Row | undefined>

/** What a table needs of its database. */
interface Database {
  readonly isOpen: boolean
  open(): Promise<void>
  write<Result>(work: () => Promise<Result>): Promise<Result>
  save(table: string, rows: StagedRows): Promise<void>
}

/** Counts that only decide whether to fetch need not follow each change of a busy table. */
const COUNT_PAUSE = 250

/** The records of one table. All of them are in memory, so that screens get theirs at once. */
export class Table<R = unknown> {
  private readonly records = new Map<string, R>()
  private readonly commits = new Subject<readonly RowChange<R>[]>()
  private readonly batches = new Subject<readonly Change<R>[]>()

  private readonly emptyRow: Row

  constructor(
    private readonly recordClass: RecordClass<R>,
    private readonly database: Database,
  ) {
    this.emptyRow = Object.fromEntries(Object.entries(recordClass.scheme.columns).map(([field, {empty}]) => [field, empty]))
  }

  /** Fails when there is no such record. */
  async find(id: string): Promise<R> {
    await this.database.open()
    return this.get(id)
  }

  async fetch(where: Where<R> = {}): Promise<R[]> {
    await this.database.open()
    return this.select(matcher(where, this.recordClass.scheme))
  }

  async count(where?: Where<R>): Promise<number> {
    return (await this.fetch(where)).length
  }

  /** The records found: now, and whenever one joins or leaves them. */
  observe(where: Where<R> = {}): Observable<R[]> {
    const matches = matcher(where, this.recordClass.scheme)
    const joinsOrLeaves = ({before, after}: RowChange<R>) => (!!before && matches(before)) !== (!!after && matches(after))
    return this.whenOpen(() =>
      this.commits.pipe(
        filter(changes => changes.some(joinsOrLeaves)),
        startWith(undefined),
        map(() => this.select(matches)),
      ),
    )
  }

  /** All records: now, and after every change, also of a single one. */
  observeAll(): Observable<R[]> {
    return this.whenOpen(() =>
      this.commits.pipe(
        startWith(undefined),
        map(() => [...this.records.values()]),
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

  /** Writes run one after another, in the order in which they were asked for. One that waits for another one of its own asking never ends. */
  write<Result>(work: (batch: Batch<R>) => Promise<Result>): Promise<Result> {
    return this.database.write(() => work(this.batch))
  }

  /** The builder may set another id. */
  prepareCreate(builder: Builder<R>, id = randomUuid()): PreparedChange<R> {
    const row = {...this.emptyRow, id}
    const values = Object.assign(row, valuesFrom(this.recordClass, row, builder))
    return {type: 'created', record: newRecord(this.recordClass, values), values}
  }

  /** The record keeps its id, whatever the builder says. */
  prepareUpdate(record: R, builder: Builder<R>): PreparedChange<R> {
    const {id: _, ...values} = valuesFrom(this.recordClass, rowOf(record), builder)
    return {type: 'updated', record, values}
  }

  prepareDelete(record: R): PreparedChange<R> {
    return {type: 'destroyed', record, values: {}}
  }

  /** One write that runs each builder on the record with its id or, when there is none, on a new one. */
  upsert(items: readonly {id: string; builder: Builder<R>}[]): Promise<Change<R>[]> {
    return this.write(async batch => {
      const changes = items.map(({id, builder}) => {
        const stored = this.records.get(id)
        return stored ? this.prepareUpdate(stored, builder) : this.prepareCreate(builder, id)
      })
      await batch(changes)
      return changes
    })
  }

  /** One write that runs the builder on the record with the id. Without one nothing happens. */
  updateStored(id: string, builder: Builder<R>): Promise<void> {
    return this.write(async batch => {
      const stored = this.records.get(id)
      if (stored) await batch([this.prepareUpdate(stored, builder)])
    })
  }

  /** Used by the database: takes over the rows of earlier runs, and what another tab has made of them. */
  load(rows: readonly Row[]) {
    const stored = new Map(rows.map(row => [String(row.id), row]))
    const gone = [...this.records.values()].filter(record => !stored.has(String(rowOf(record).id)))
    const changes = gone.map((record): RowChange<R> => ({type: 'destroyed', record, before: rowOf(record)}))
    for (const [id, after] of stored) {
      const known = this.records.get(id)
      const record = known ?? newRecord(this.recordClass, after)
      changes.push({type: known ? 'updated' : 'created', record, before: known && rowOf(known), after})
    }
    this.show(changes)
  }

  /** Used by the database. Not reported among the changes, for nobody has deleted anything. */
  async clear() {
    await this.database.save(this.recordClass.table, new Map([...this.records.keys()].map(id => [id, undefined])))
    const changes = [...this.records.values()].map(record => ({record, type: 'destroyed' as const, before: rowOf(record)}))
    this.records.clear()
    this.commits.next(changes)
  }

  private readonly batch: Batch<R> = async changes => {
    if (changes.length === 0) return
    const staged = new Map<string, Row | undefined>()
    const made = changes.map(change => this.stage(change, staged))
    await this.database.save(this.recordClass.table, staged)
    this.show(made)
    this.batches.next(made)
  }

  private show(made: readonly RowChange<R>[]) {
    for (const {record, type, before, after} of made) {
      if (after) setRow(record, after)
      if (type === 'created') this.records.set(String(after?.id), record)
      if (type === 'destroyed') this.records.delete(String(before?.id))
    }
    this.commits.next(made)
  }

  private stage({record, type, values}: PreparedChange<R>, staged: Map<string, Row | undefined>): RowChange<R> {
    const id = String(rowOf(record).id)
    const stored = this.records.get(id)
    const before = staged.has(id) ? staged.get(id) : stored && rowOf(stored)
    if (type === 'created' && before) throw new Error(`There is already a record "${id}" in "${this.recordClass.table}"`)
    if (type !== 'created' && !before) throw new Error(`The record "${id}" is no longer in "${this.recordClass.table}"`)
    const after = type === 'destroyed' ? undefined : before ? {...before, ...values} : values
    staged.set(id, after)
    return {record, type, before, after}
  }

  private get(id: string): R {
    const record = this.records.get(id)
    if (!record) throw new Error(`There is no record "${id}" in "${this.recordClass.table}"`)
    return record
  }

  private select(matches: (row: Row) => boolean): R[] {
    return [...this.records.values()].filter(record => matches(rowOf(record)))
  }

  private whenOpen<T>(stream: () => Observable<T>): Observable<T> {
    return defer(() => (this.database.isOpen ? stream() : from(this.database.open()).pipe(switchMap(stream))))
  }
}
