import {applicationId} from 'expo-application'
import {Directory, File, Paths} from 'expo-file-system'
import {defaultDatabaseDirectory, deleteDatabaseSync, openDatabaseSync} from 'expo-sqlite'
import {Platform} from 'react-native'
import {createMMKV, deleteMMKV, existsMMKV, type MMKV} from 'react-native-mmkv'

// Earlier versions kept all that they knew in two stores that nobody had encrypted: the fast one without a name, and the phone's usual
// asynchronous one. The package for the latter answers too late for the app's first lines, so its files are read as they are.

interface FormerStore {
  read(): [key: string, text: unknown][]
  clear(): void
}

const FAST = 'mmkv.default'
let opened: MMKV | undefined

const fast: FormerStore = {
  read() {
    const mmkv = (opened = createMMKV({id: FAST}))
    return mmkv.getAllKeys().map(key => [key, mmkv.getString(key)])
  },
  // One that is open can't be deleted; the next start does it.
  clear: () => (opened ? opened.clearAll() : deleteMMKV(FAST)),
}

const TABLE = 'RKStorage'
const databases = () => defaultDatabaseDirectory.replace(/files\/SQLite$/, 'databases')

const onAndroid: FormerStore = {
  read() {
    const database = openDatabaseSync(TABLE, {}, databases())
    try {
      const rows = database.getAllSync<{key: string; value: unknown}>('SELECT key, value FROM catalystLocalStorage')
      return rows.map(({key, value}) => [key, value])
    } finally {
      database.closeSync()
    }
  },
  clear: () => deleteDatabaseSync(TABLE, databases()),
}

/** What phones do with a file, and browsers can't. */
interface PhoneFile {
  readonly md5: string | null
  create(options: {overwrite: boolean}): void
  writeSync(text: string): void
  textSync(): string
}
const fileIn = (directory: Directory, name: string) => new File(directory, name) as File & PhoneFile
const folder = () =>
  new Directory(Paths.document, '../Library/Application Support', applicationId!, 'RCTAsyncLocalStorage_V1') as Directory & {delete(): void}

const onIphones: FormerStore = {
  read() {
    const texts: Record<string, unknown> = JSON.parse(fileIn(folder(), 'manifest.json').textSync())
    return Object.entries(texts).map(([key, text]) => [key, text ?? attempt(() => longText(key))])
  },
  clear: () => folder().delete(),
}

/** It has a file of its own, called by the hash of its key. Only what lies in a file is hashed at once. */
function longText(key: string) {
  const hashed = fileIn(Paths.cache, 'key')
  hashed.create({overwrite: true})
  hashed.writeSync(key)
  return fileIn(folder(), hashed.md5!).textSync()
}

const asynchronous = Platform.OS === 'ios' ? onIphones : onAndroid

/** By the store that has their texts from now on. */
const former: Record<string, FormerStore> = {default: fast, 'async-storage': asynchronous}

export const isTakenOver = (id: string) => id in former

/** Begins the stores that go on with earlier ones. What is damaged there is lost, and keeps nobody from starting. */
export function takeOver(encryptionKey: string) {
  for (const [id, store] of Object.entries(former)) {
    deleteMMKV(id)
    const mmkv = createMMKV({id, encryptionKey})
    for (const [key, text] of attempt(() => store.read()) ?? []) if (key && typeof text === 'string') mmkv.set(key, text)
  }
}

/** At each start, as the last one may have been cut short. */
export function clearFormer() {
  if (!existsMMKV(FAST)) return
  for (const store of [asynchronous, fast]) attempt(() => store.clear())
}

function attempt<Result>(work: () => Result): Result | undefined {
  try {
    return work()
  } catch {
    return undefined
  }
}
