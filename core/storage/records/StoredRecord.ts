import type {Column, StoredValue, ValueOf} from './columns'

/** A row by field name. It is replaced as a whole, never changed. */
export type Row = Readonly<Record<string, StoredValue>>

type Columns = Record<string, Column<unknown>>

export interface TableScheme<C extends Columns = Columns> {
  readonly name: string
  readonly columns: C
}

export function tableScheme<C extends Columns>(name: string, columns: C): TableScheme<C> {
  return {name, columns}
}

type Values<C> = {[Field in keyof C]: ValueOf<C[Field]>}

/** One object stands for a row as long as the row lives, and always shows its latest values. */
export type StoredRecord<C> = Readonly<Values<C>> & {
  readonly id: string
  /** Used by builders: takes over every value that names a column. */
  assign(values: {[Field in keyof C]?: ValueOf<C[Field]> | null}): void
}

/** A record as its builder sees it: open for writing. Null and undefined leave a field empty. */
export type Draft<R> = {
  -readonly [Field in keyof R]: Field extends 'id'
    ? string
    : R[Field] extends (...args: never[]) => unknown
      ? R[Field]
      : R[Field] | null | undefined
}

/** Values for `assign`. */
export type Fields<R extends {assign(values: never): void}> = Parameters<R['assign']>[0]

export type Builder<R> = (record: Draft<R>) => void

export interface RecordClass<R> {
  new (): R
  readonly scheme: TableScheme
  readonly table: string
}

const state = Symbol('state')

interface State {
  row: Row
  /** What a builder has set; only while it runs. */
  draft?: Record<string, StoredValue>
  decoded: Record<string, {stored: StoredValue; value: unknown}>
}

interface WithState {
  [state]: State
}

/** The class that a table's record class derives from. */
export function recordOf<C extends Columns>(scheme: TableScheme<C>): RecordClass<StoredRecord<C>> {
  class BaseRecord implements WithState {
    static readonly scheme = scheme
    static readonly table = scheme.name;
    [state]: State = {row: {}, decoded: {}}

    assign(values: Record<string, unknown>) {
      for (const field of Object.keys(values)) if (field in scheme.columns) Reflect.set(this, field, values[field])
    }
  }
  Object.defineProperty(BaseRecord.prototype, 'id', {get: readStored('id'), set: write('id', String)})
  for (const [field, column] of Object.entries(scheme.columns)) {
    const {decode, encode, empty} = column
    Object.defineProperty(BaseRecord.prototype, field, {
      enumerable: true,
      get: decode ? readDecoded(field, decode) : readStored(field),
      set: write(field, value => encode(value) ?? empty),
    })
  }
  return BaseRecord as unknown as RecordClass<StoredRecord<C>>
}

function readStored(field: string) {
  return function (this: WithState) {
    const {row, draft} = this[state]
    return draft && field in draft ? draft[field] : row[field]
  }
}

/** Decodes a value once, so that readers also get the same object until it changes. */
function readDecoded(field: string, decode: (stored: StoredValue) => unknown) {
  const read = readStored(field)
  return function (this: WithState) {
    const stored = read.call(this)
    const {decoded} = this[state]
    if (decoded[field]?.stored !== stored) decoded[field] = {stored, value: decode(stored)}
    return decoded[field].value
  }
}

function write(field: string, encode: (value: unknown) => StoredValue) {
  return function (this: WithState, value: unknown) {
    const {draft} = this[state]
    if (!draft) throw new Error(`"${field}" is set outside a builder`)
    draft[field] = encode(value)
  }
}

export const rowOf = (record: unknown): Row => (record as WithState)[state].row

export function setRow(record: unknown, row: Row) {
  ;(record as WithState)[state].row = row
}

export function newRecord<R>(recordClass: RecordClass<R>, row: Row): R {
  const record = new recordClass()
  setRow(record, row)
  return record
}

/** A picture of the row as it is now; the record itself changes under its readers. */
export const snapshotOf = <R extends object>(record: R): R => newRecord(record.constructor as RecordClass<R>, rowOf(record))

/** What the builder sets when it runs over the row. */
export function valuesFrom<R>(recordClass: RecordClass<R>, row: Row, builder: Builder<R>): Row {
  const copy = newRecord(recordClass, row)
  const draft: Record<string, StoredValue> = {}
  ;(copy as WithState)[state].draft = draft
  builder(copy as Draft<R>)
  return draft
}
