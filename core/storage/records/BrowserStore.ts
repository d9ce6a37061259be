import type {DatabaseScheme, RowStore} from './RecordDatabase'
import type {Row} from './StoredRecord'
import type {StagedRows} from './Table'

/** A row with its place among the others, which the browser would sort by id. */
interface Kept {
  place: number
  row: Row
}

/** Keeps rows in the browser's own database: no engine has to be fetched, and several tabs may use it. */
export class BrowserStore implements RowStore {
  private database?: IDBDatabase
  private readonly places = new Map<string, number>()
  private nextPlace = 0

  constructor(
    private readonly name: string,
    private readonly scheme: DatabaseScheme,
  ) {}

  async load() {
    this.database ??= await this.open()
    const rows = new Map<string, Row[]>()
    for (const {name, columns} of this.scheme.tables) {
      const kept = await answerOf<Kept[]>(this.database.transaction(name).objectStore(name).getAll())
      const empty = Object.fromEntries(Object.entries(columns).map(([field, column]) => [field, column.empty]))
      kept.sort((a, b) => a.place - b.place)
      for (const {place, row} of kept) this.places.set(`${name}/${String(row.id)}`, place)
      this.nextPlace = Math.max(this.nextPlace, 1 + (kept.at(-1)?.place ?? -1))
      rows.set(
        name,
        // A field that came with a later version is empty in older rows.
        kept.map(({row}) => ({...empty, ...row})),
      )
    }
    return rows
  }

  async save(name: string, staged: StagedRows) {
    const transaction = this.database!.transaction(name, 'readwrite')
    const table = transaction.objectStore(name)
    for (const [id, row] of staged) {
      const key = `${name}/${id}`
      if (row) {
        if (!this.places.has(key)) this.places.set(key, this.nextPlace++)
        table.put({place: this.places.get(key)!, row} satisfies Kept, id)
      } else {
        this.places.delete(key)
        table.delete(id)
      }
    }
    await new Promise<void>((resolve, reject) => {
      transaction.oncomplete = () => resolve()
      transaction.onabort = () => reject(transaction.error ?? new Error('the browser did not store it'))
    })
  }

  private open(): Promise<IDBDatabase> {
    const opening = indexedDB.open(this.name, this.scheme.migrations.length + 1)
    opening.onupgradeneeded = () => {
      const present = opening.result.objectStoreNames
      for (const {name} of this.scheme.tables) if (!present.contains(name)) opening.result.createObjectStore(name)
    }
    return answerOf(opening)
  }
}

function answerOf<T>(request: IDBRequest<T>): Promise<T> {
  return new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result)
    request.onerror = () => reject(request.error)
  })
}
