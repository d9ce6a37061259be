import {lift, type Steps} from '../steps'
import type {DatabaseScheme} from './RecordDatabase'
import type {Row} from './StoredRecord'

/** A stored row as today's table has it. A field that came since is empty. */
export function currentRow({tables, steps}: DatabaseScheme, table: string, stored: Row, taken: number): Row {
  if (taken > steps.length) throw new Error(`it comes from a later version of the app (${taken})`)
  const ofTable: Steps<Row> = steps.map(step => step[table] ?? (row => row))
  const {columns} = tables.find(({name}) => name === table)!
  const empty = Object.fromEntries(Object.entries(columns).map(([field, column]) => [field, column.empty]))
  return {...empty, ...lift(stored, taken, ofTable)}
}
