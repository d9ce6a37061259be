import {tabs} from '@/platform/browser-tabs'
import {isInSameHands} from '../hands'
import type {StoredValue} from './columns'
import type {DatabaseScheme, OpenRows, RowStore} from './RecordDatabase'
import type {Row} from './StoredRecord'
import type {StagedRows} from './Table'

export interface Personal {
  name: string
  scheme: DatabaseScheme
  store: RowStore
  /** What a row stands for: there is one row of each thing. */
  nameOf: (row: Row) => StoredValue
}

/** Opens rows that belong to whoever has the device in hand: nobody else's are ever loaded. */
export function personal(
  name: string,
  scheme: DatabaseScheme,
  open: OpenRows,
  nameOf: Personal['nameOf'] = ({id}) => id,
): RowStore | undefined {
  const store = open(name, scheme)
  return store && new PersonalRows({name, scheme, store, nameOf})
}

class PersonalRows implements RowStore {
  constructor(private readonly personal: Personal) {}

  get changesElsewhere() {
    return this.personal.store.changesElsewhere
  }

  save(table: string, rows: StagedRows) {
    return this.personal.store.save(table, rows)
  }

  async load() {
    const {name, store} = this.personal
    if (isInSameHands(name)) return store.load()
    // No first screen waits for it.
    const {handOverRows} = await import('./handOverRows')
    return tabs.oneAtATime(`hands/${name}`, () => handOverRows(this.personal))
  }
}
