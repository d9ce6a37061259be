import {parseJson} from '../parseJson'

/** What a row holds in a column. */
export type StoredValue = string | number | boolean | null

export interface Column<Value> {
  readonly type: 'string' | 'number' | 'boolean'
  /** The value held while nothing is set: null in an optional column, else the empty value of the type. */
  readonly empty: StoredValue
  /** Null for what doesn't fit the column. */
  readonly encode: (value: unknown) => StoredValue
  /** Needed only for columns whose readers see something else than what is stored. */
  readonly decode?: (stored: StoredValue) => Value
}

export type ValueOf<C> = C extends Column<infer Value> ? Value : never

export function text<Value extends string = string>(): Column<Value> {
  // Servers give some ids as numbers, and they are compared as texts.
  const encode = (value: unknown) => (typeof value === 'string' ? value : typeof value === 'number' ? String(value) : null)
  return {type: 'string', empty: '', encode}
}

export function number(): Column<number> {
  const encode = (value: unknown) => {
    const read = typeof value === 'string' && value.trim() !== '' ? Number(value) : value
    return typeof read === 'number' && Number.isFinite(read) ? read : null
  }
  return {type: 'number', empty: 0, encode}
}

export function boolean(): Column<boolean> {
  return {type: 'boolean', empty: false, encode: value => (typeof value === 'boolean' ? value : null)}
}

/** Lists and objects, held as JSON text. The sanitiser sees each value on its way in and out, and undefined for none or an unreadable one. */
export function json<Value>(sanitize: (value: unknown) => Value = value => (value ?? null) as Value): Column<Value> {
  return {
    type: 'string',
    empty: '',
    encode: value => JSON.stringify(sanitize(value)) ?? null,
    decode: stored => sanitize(parseJson(stored)),
  }
}

export function optional<Value>(column: Column<Value>): Column<Value | null> {
  return {...column, empty: null}
}
