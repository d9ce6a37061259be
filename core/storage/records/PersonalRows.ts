import {tabs} from '@/platform/browser-tabs'
import {handOver, isInSameHands} from '../hands'
import type {StoredValue} from './columns'
import {currentRow} from './currentRow'
import type {DatabaseScheme, OpenRows, RowStore} from './RecordDatabase'
import type {Row} from './StoredRecord'
import type {StagedRows} from './Table'

interface Kept {
  table: string
  row: Row
  /** How many of the scheme's steps it has taken. */
  steps: number
}

type Things = Readonly<Record<string, Kept>>

/** What a row stands for: there is one row of each thing. */
type NameOf = (row: Row) => StoredValue

/** Opens rows that belong to whoever has the device in hand: nobody else's are ever loaded. */
export function personal(name: string, scheme: DatabaseScheme, open: OpenRows, nameOf: NameOf = ({id}) => id): RowStore | undefined {
  const store = open(name, scheme)
  return store && new PersonalRows(name, scheme, store, nameOf)
}

class PersonalRows implements RowStore {
  constructor(
    private readonly name: string,
    private readonly scheme: DatabaseScheme,
    private readonly store: RowStore,
    private readonly nameOf: NameOf,
  ) {}

  get changesElsewhere() {
    return this.store.changesElsewhere
  }

  save(table: string, rows: StagedRows) {
    return this.store.save(table, rows)
  }

  load() {
    if (isInSameHands(this.name)) return this.store.load()
    return tabs.oneAtATime(`hands/${this.name}`, () => this.handOver())
  }

  private async handOver() {
    const rows = await this.store.load()
    const steps = this.scheme.steps.length
    const all = [...rows].flatMap(([table, ofTable]) => ofTable.map((row): Kept => ({table, row, steps})))
    const found = Object.fromEntries(all.map(kept => [keyOf(kept), kept]))
    const change = handOver<Kept>(this.name, found, (waited, since) => this.join(waited, since))
    if (!change) return rows
    const {things, finish} = change
    const handedOver = new Map<string, readonly Row[]>()
    for (const {name} of this.scheme.tables) {
      const now = Object.values(things).filter(({table}) => table === name)
      const gone = all.filter(kept => kept.table === name && !(keyOf(kept) in things))
      const changed = now.filter(kept => found[keyOf(kept)] !== kept)
      const staged = [
        ...gone.map(({row}) => [String(row.id), undefined] as const),
        ...changed.map(({row}) => [String(row.id), row] as const),
      ]
      if (staged.length) await this.store.save(name, new Map(staged))
      handedOver.set(
        name,
        now.map(({row}) => row),
      )
    }
    finish()
    return handedOver
  }

  /** What was done since counts. */
  private join(waited: Things, since: Things): Things {
    const nameOf = ({table, row}: Kept) => `${table}/${this.nameOf(row)}`
    const done = new Set(Object.values(since).map(nameOf))
    const lifted = Object.entries(waited).map(([key, {table, row, steps}]): [string, Kept] => [
      key,
      {table, row: currentRow(this.scheme, table, row, steps), steps: this.scheme.steps.length},
    ])
    return {...Object.fromEntries(lifted.filter(([, kept]) => !done.has(nameOf(kept)))), ...since}
  }
}

const keyOf = ({table, row}: Kept) => `${table}/${row.id}`
