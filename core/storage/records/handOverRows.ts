import {handOver} from '../hands'
import {currentRow} from './currentRow'
import type {Personal} from './PersonalRows'
import type {Row} from './StoredRecord'

interface Kept {
  table: string
  row: Row
  /** How many of the scheme's steps it has taken. */
  steps: number
}

type Things = Readonly<Record<string, Kept>>

const keyOf = ({table, row}: Kept) => `${table}/${row.id}`

/** Leaves in a store the rows of whoever has the device in hand now, and returns them. */
export async function handOverRows({name: database, scheme, store, nameOf}: Personal) {
  const rows = await store.load()
  const steps = scheme.steps.length

  /** What was done since counts. */
  function join(waited: Things, since: Things): Things {
    const thingOf = ({table, row}: Kept) => `${table}/${nameOf(row)}`
    const done = new Set(Object.values(since).map(thingOf))
    const lifted = Object.entries(waited).map(([key, {table, row, steps: taken}]): [string, Kept] => [
      key,
      {table, row: currentRow(scheme, table, row, taken), steps},
    ])
    return {...Object.fromEntries(lifted.filter(([, kept]) => !done.has(thingOf(kept)))), ...since}
  }

  const all = [...rows].flatMap(([table, ofTable]) => ofTable.map((row): Kept => ({table, row, steps})))
  const found = Object.fromEntries(all.map(kept => [keyOf(kept), kept]))
  const change = handOver<Kept>(database, found, join)
  if (!change) return rows
  const {things, finish} = change
  const handedOver = new Map<string, readonly Row[]>()
  for (const {name} of scheme.tables) {
    const now = Object.values(things).filter(({table}) => table === name)
    const gone = all.filter(kept => kept.table === name && !(keyOf(kept) in things))
    const changed = now.filter(kept => found[keyOf(kept)] !== kept)
    const staged = [...gone.map(({row}) => [String(row.id), undefined] as const), ...changed.map(({row}) => [String(row.id), row] as const)]
    if (staged.length) await store.save(name, new Map(staged))
    handedOver.set(
      name,
      now.map(({row}) => row),
    )
  }
  finish()
  return handedOver
}
