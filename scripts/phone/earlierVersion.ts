import {phone} from './person'

const {createHash} = jest.requireActual<typeof import('node:crypto')>('node:crypto')
const {DatabaseSync} = jest.requireActual<typeof import('node:sqlite')>('node:sqlite')

type Texts = Record<string, string>
const folder = 'file:///data/Library/Application%20Support/com.example.app/RCTAsyncLocalStorage_V1'

/** Leaves on the phone what earlier versions did: texts in the fast store and in the phone's own, neither of them encrypted. */
export function keepAsEarlier(fast: Texts, slow: Texts) {
  const {texts, databases, files} = phone.stored
  texts.set('mmkv.default', {values: new Map(Object.entries(fast))})
  if (phone.OS === 'android') {
    const database = Object.assign(new DatabaseSync(':memory:'), {isPlain: true})
    database.exec('CREATE TABLE catalystLocalStorage (key TEXT PRIMARY KEY, value TEXT NOT NULL)')
    for (const entry of Object.entries(slow)) database.prepare('INSERT INTO catalystLocalStorage VALUES (?, ?)').run(...entry)
    databases.set('/data/databases/RKStorage', database)
    return
  }
  const isLong = (text: string) => text.length > 1024
  const listed = Object.entries(slow).map(([key, text]) => [key, isLong(text) ? null : text])
  files.set(`${folder}/manifest.json`, JSON.stringify(Object.fromEntries(listed)))
  for (const [key, text] of Object.entries(slow))
    if (isLong(text)) files.set(`${folder}/${createHash('md5').update(key).digest('hex')}`, text)
}

/** What everybody could still read. */
export function unencrypted() {
  const {texts, databases, files} = phone.stored
  return [...(texts.get('mmkv.default')?.values.keys() ?? []), ...databases.keys(), ...files.keys()].filter(name =>
    /^\w+$|RK|RCT/.test(name),
  )
}
