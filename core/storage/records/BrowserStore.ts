import {filter} from 'rxjs'
import {keyValueStore} from '@/platform/key-value'
import {randomUuid} from '@/platform/random'
import {currentRow} from './currentRow'
import type {DatabaseScheme, RowStore} from './RecordDatabase'
import type {Row} from './StoredRecord'
import type {StagedRows} from './Table'

/** A row with its place among the others, which the browser would sort by id. */
interface Kept {
  place: number
  row: Row
  /** How many of the scheme's steps it has taken. */
  steps?: number
}

/** Keeps rows in the browser's own database: no engine has to be fetched, and several tabs may use it. */
export class BrowserStore implements RowStore {
  readonly changesElsewhere = keyValueStore.changesElsewhere.pipe(filter(key => key === this.mark))
  private connection?: IDBDatabase
  private readonly places = new Map<string, number>()
  private nextPlace = 0

  constructor(
    private readonly name: string,
    private readonly scheme: DatabaseScheme,
  ) {}

  async load() {
    const rows = new Map<string, Row[]>()
    for (const {name} of this.scheme.tables) {
      const kept = await answerOf<Kept[]>((await this.transaction(name, 'readonly')).objectStore(name).getAll())
      kept.sort((a, b) => a.place - b.place)
      for (const {place, row} of kept) this.places.set(`${name}/${String(row.id)}`, place)
      this.nextPlace = Math.max(this.nextPlace, 1 + (kept.at(-1)?.place ?? -1))
      rows.set(
        name,
        kept.map(({row, steps = 0}) => currentRow(this.scheme, name, row, steps)),
      )
    }
    return rows
  }

  async save(name: string, staged: StagedRows) {
    const transaction = await this.transaction(name, 'readwrite')
    const table = transaction.objectStore(name)
    for (const [id, row] of staged) {
      const key = `${name}/${id}`
      if (row) {
        if (!this.places.has(key)) this.places.set(key, this.nextPlace++)
        table.put({place: this.places.get(key)!, row, steps: this.scheme.steps.length} satisfies Kept, id)
      } else {
        this.places.delete(key)
        table.delete(id)
      }
    }
    await new Promise<void>((resolve, reject) => {
      transaction.oncomplete = () => resolve()
      transaction.onabort = () => reject(transaction.error ?? new Error('the browser did not store it'))
    })
    keyValueStore.set(this.mark, randomUuid())
  }

  /** Browsers tell other tabs of changed texts, and of nothing in a database. */
  private get mark() {
    return `stored/${this.name}`
  }

  private async transaction(table: string, mode: IDBTransactionMode): Promise<IDBTransaction> {
    this.connection ??= await this.connect()
    try {
      return this.connection.transaction(table, mode)
    } catch {
      // The browser may have dropped the database meanwhile, to win space or because the user wanted it.
      this.connection = await this.connect()
      return this.connection.transaction(table, mode)
    }
  }

  /** The browser numbers databases by their tables; which steps a row has taken stands beside it. */
  private async connect(version?: number): Promise<IDBDatabase> {
    const tables = this.scheme.tables.map(({name}) => name)
    const opening = indexedDB.open(this.name, version)
    opening.onupgradeneeded = () => {
      const present = opening.result.objectStoreNames
      for (const name of tables) if (!present.contains(name)) opening.result.createObjectStore(name)
    }
    const connection = await answerOf(opening)
    // Another tab that wants to change the database waits until nobody uses it.
    connection.onversionchange = () => connection.close()
    if (tables.every(name => connection.objectStoreNames.contains(name))) return connection
    connection.close()
    return this.connect(connection.version + 1)
  }
}

function answerOf<T>(request: IDBRequest<T>): Promise<T> {
  return new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result)
    request.onerror = () => reject(request.error)
  })
}
