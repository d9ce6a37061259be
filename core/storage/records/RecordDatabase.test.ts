/*
 * Exercises record databases on three footings: memory alone, an SQLite file and the browser's
 * database. The first group runs the same expectations on all three, so a store may not change how
 * records behave. The later tests cover what only stores can get wrong: order and values after
 * reopening, lifting rows to a new scheme, signals from other tabs, and failures to open or save.
 * A restart is played by building a second database over the same file opener or browser name.
 */
import 'fake-indexeddb/auto'
import {map, Subject} from 'rxjs'
import {keyValueStore} from '@/platform/key-value'
import type {OpenSqlite} from '@/platform/sqlite/types'
import {listen} from '../testing/listen'
import {nodeSqlite} from '../testing/nodeSqlite'
import {BrowserStore} from './BrowserStore'
import {boolean, json, number, optional, text} from './columns'
import {RecordDatabase, type DatabaseScheme} from './RecordDatabase'
import {SqliteStore} from './SqliteStore'
import {recordOf, type Row, tableScheme} from './StoredRecord'

/**
 * Has a column of each type, both required and optional, so that the empty value of each can be
 * checked.
 */
const shopTable = tableScheme('shops', {
  name: text(),
  floor: number(),
  isOpen: boolean(),
  tags: json(value => (Array.isArray(value) ? (value as string[]) : [])),
  note: optional(text()),
  rating: optional(number()),
  hours: optional(json<{from: number}>()),
})

class Shop extends recordOf(shopTable) {}

const scheme: DatabaseScheme = {tables: [shopTable], steps: []}

/**
 * Shares the table name with shopTable but not its shape: title replaces name through a step, area
 * is new, and the other fields are dropped without one.
 */
const stallTable = tableScheme('shops', {title: text(), floor: number(), isOpen: boolean(), area: number()})
class Stall extends recordOf(stallTable) {}
class Owner extends recordOf(tableScheme('owners', {name: text()})) {}

/** What a later version makes of shops. */
const laterScheme: DatabaseScheme = {
  tables: [stallTable, Owner.scheme],
  steps: [{shops: ({name, ...row}) => ({...row, title: `${name}!`})}],
}
const inMemory = () => new RecordDatabase('shops', [Shop])
const inFile = (open: OpenSqlite) => new RecordDatabase('shops', [Shop], new SqliteStore('shops', scheme, open))
let browsers = 0
/**
 * Without a name each call gets a fresh one, since databases of the same name would share their
 * rows. Tests that reopen a database pass the name themselves.
 */
const inBrowser = (name = `shops ${browsers++}`) => new RecordDatabase('shops', [Shop], new BrowserStore(name, scheme))

describe.each([
  ['in memory', inMemory],
  ['in a file', () => inFile(nodeSqlite())],
  ['in a browser', () => inBrowser()],
])('records %s', (_, create) => {
  test('hold empty values until they are set, and text where a number was given', async () => {
    const shops = create().table(Shop)
    // The builder puts a number into a text field and NaN into an optional number. They are read
    // back as "12" and null, while untouched fields show the empty value of their column.
    const [{record}] = await shops.upsert([{id: 'a', builder: shop => shop.assign({name: 12 as never, rating: Number.NaN})}])
    expect(record).toMatchObject({id: 'a', name: '12', floor: 0, isOpen: false, tags: [], note: null, rating: null, hours: null})
  })

  test('are found by equal values and by lists of them', async () => {
    const shops = create().table(Shop)
    const floors = {a: 1, b: 1, c: 2, d: 3}
    await shops.upsert(Object.entries(floors).map(([id, floor]) => ({id, builder: shop => shop.assign({floor, isOpen: id !== 'b'})})))
    const idsWhere = async (where: Parameters<typeof shops.fetch>[0]) => (await shops.fetch(where)).map(({id}) => id).join()
    expect(await idsWhere({})).toBe('a,b,c,d')
    // Conditions on several fields must hold together: a and b are both on floor 1, but b is
    // closed.
    expect(await idsWhere({floor: 1, isOpen: true})).toBe('a')
    // A list matches a row that has one of its values, and the result keeps the order of
    // insertion, not of the list.
    expect(await idsWhere({floor: [1, 3]})).toBe('a,b,d')
    expect(await idsWhere({id: ['c', 'x']})).toBe('c')
    await expect(shops.find('x')).rejects.toThrow('no record "x"')
  })

  test('change in one batch or not at all', async () => {
    const shops = create().table(Shop)
    const [{record}] = await shops.upsert([{id: 'a', builder: shop => shop.assign({name: 'Old'})}])
    const heard = listen(shops.changes)
    // The second creation of b makes the batch invalid after a valid update and a valid creation,
    // so neither of those may leave a trace in the record, the count or the change stream.
    const batch = shops.write(write =>
      write([
        shops.prepareUpdate(record, shop => shop.assign({name: 'New'})),
        shops.prepareCreate(() => {}, 'b'),
        shops.prepareCreate(() => {}, 'b'),
      ]),
    )
    await expect(batch).rejects.toThrow('already a record "b"')
    expect(record.name).toBe('Old')
    expect(await shops.count()).toBe(1)
    expect(heard).toEqual([])
  })

  test('are written in the order of asking, and a failed write holds up none', async () => {
    const database = create()
    const shops = database.table(Shop)
    const order: string[] = []
    // The first write is still waiting on its timer when the second is asked for, and then fails.
    // The second must wait for it all the same, and must run despite the failure.
    const slow = shops.write(async () => {
      await new Promise(resolve => setTimeout(resolve, 5))
      order.push('slow')
      throw new Error('failed')
    })
    const quick = shops.write(async () => order.push('quick'))
    await expect(slow).rejects.toThrow('failed')
    await quick
    expect(order).toEqual(['slow', 'quick'])
  })

  test('tell observers what concerns them', async () => {
    const shops = create().table(Shop)
    // The void drops the value of the assignment, so the builder returns nothing.
    const fill = (floor: number) => (shop: {floor: number | null | undefined}) => void (shop.floor = floor)
    const [{record: a}] = await shops.upsert([{id: 'a', builder: fill(1)}])
    const ground = listen(shops.observe({floor: 1}))
    const count = listen(shops.observeCount({floor: 1}))
    const one = listen(shops.observeRecord('a'))
    // Observing a record that does not exist fails at once, and the creation of b further down
    // does not revive it.
    const none = listen(shops.observeRecord('b'))
    const changes = listen(shops.changes)

    await shops.upsert([{id: 'a', builder: shop => shop.assign({name: 'A'})}])
    await shops.upsert([{id: 'b', builder: fill(1)}])
    const b = await shops.find('b')
    await shops.upsert([{id: 'a', builder: fill(2)}])
    await shops.write(batch => batch([shops.prepareDelete(a)]))

    // The list is told again only when its members change. Renaming a is silent, b joins, a leaves
    // for floor 2, and deleting a no longer matters because it had already left.
    expect(ground).toEqual([[a], [a, b], [b]])
    expect(count).toEqual([1, 2, 1])
    // A single record is told at the start, after the new name and after the new floor, and the
    // stream ends with the deletion.
    expect(one).toEqual([a, a, a, 'ended'])
    expect(none).toEqual(['failed'])
    expect(changes.map(batch => (batch as readonly {type: string}[]).map(({type}) => type).join())).toEqual([
      'updated',
      'created',
      'updated',
      'destroyed',
    ])
  })

  test('are gone after a reset, which nobody takes for deletions by the user', async () => {
    const database = create()
    const shops = database.table(Shop)
    await shops.upsert([{id: 'a', builder: () => {}}])
    const count = listen(shops.observeCount())
    const changes = listen(shops.changes)
    await database.reset()
    expect(await shops.fetch()).toEqual([])
    // Observers of the data do learn that the rows are gone. Only the stream of changes stays
    // silent, so whoever acts on deletions there is not set off by a reset.
    expect(count).toEqual([1, 0])
    expect(changes).toEqual([])
  })
})

test('counts that only decide whether to fetch are told once for changes close together', async () => {
  jest.useFakeTimers()
  const shops = inMemory().table(Shop)
  const counts = listen(shops.observeThrottledCount())
  for (const id of ['a', 'b', 'c']) await shops.upsert([{id, builder: () => {}}])
  // Has to come before real timers return, because the throttled count waits on a fake one. The 0
  // is told on subscribing, and the three insertions then arrive as a single 3.
  await jest.advanceTimersByTimeAsync(1000)
  jest.useRealTimers()
  expect(counts).toEqual([0, 3])
})

test('a record is written in builders only, and JSON values keep their identity until they change', async () => {
  const shops = inMemory().table(Shop)
  const [{record}] = await shops.upsert([{id: 'a', builder: shop => shop.assign({tags: ['x']})}])
  expect(() => Object.assign(record, {name: 'B'})).toThrow('outside a builder')
  // Updating another field must leave the same array in place, so that comparing by identity shows
  // whether tags changed.
  const {tags} = record
  await shops.upsert([{id: 'a', builder: shop => shop.assign({name: 'B'})}])
  expect(record.tags).toBe(tags)
})

describe('a database in a file', () => {
  // Values that are easily lost on the way: quotes and Thai letters, a negative fraction, and an
  // empty string and a zero that must not come back as null.
  const values = {name: 'ร้าน "1"', floor: -1.5, isOpen: true, tags: ['a', 'b'], note: '', rating: 0, hours: {from: 9}}

  test.each([
    [
      'file',
      (
        open => () =>
          inFile(open)
      )(nodeSqlite()),
    ],
    ['browser', () => inBrowser('kept')],
  ])('finds its rows again, in their order (%s)', async (_, start) => {
    const first = start().table(Shop)
    await first.upsert(['a', 'b', 'c'].map(id => ({id, builder: shop => shop.assign(values)})))
    // Rewriting a must not move it behind c, though it is now the row stored last.
    await first.upsert([{id: 'a', builder: shop => shop.assign({note: null})}])
    await first.write(async batch => batch([first.prepareDelete(await first.find('b'))]))

    const second = start().table(Shop)
    expect((await second.fetch()).map(({id}) => id)).toEqual(['a', 'c'])
    expect(await second.find('a')).toMatchObject({...values, note: null})
    expect(await second.find('c')).toMatchObject(values)
  })

  // Shared by every database of the file case below, so the older and the later scheme meet the
  // same rows.
  const file = nodeSqlite()
  test.each([
    ['file', (later: DatabaseScheme) => new SqliteStore('shops', later, file)],
    ['browser', (later: DatabaseScheme) => new BrowserStore('lifted', later)],
  ])('lifts its rows to a new shape, and refuses those of a later version (%s)', async (_, storeOf) => {
    const shops = () => new RecordDatabase('shops', [Shop], storeOf(scheme)).table(Shop)
    const stalls = () => new RecordDatabase('shops', [Stall, Owner], storeOf(laterScheme)).table(Stall)
    await shops().upsert(['b', 'a'].map(id => ({id, builder: shop => shop.assign(values)})))
    // The step turns the name into a title with "!" added, area starts at the empty value 0, and b
    // stays before a as inserted.
    const lifted = ['b', 'a'].map(id => ({id, title: `${values.name}!`, floor: -1.5, isOpen: true, area: 0}))
    expect(await stalls().fetch()).toMatchObject(lifted)

    // The browser store notes the steps taken on each row as it saves it, so a rewritten row may
    // stand further on than its neighbour. Both must still read alike, and no row may take the
    // step twice.
    await stalls().upsert([{id: 'a', builder: () => {}}])
    expect(await stalls().fetch()).toMatchObject(lifted)
    // The older scheme knows no steps, but the stored rows have taken one. Reading them as they
    // are would misread their fields.
    await expect(shops().count()).rejects.toThrow('Database shops: it comes from a later version')
  })

  test('shows what another tab has made of it', async () => {
    const [shops, elsewhere] = [inBrowser('tabs').table(Shop), inBrowser('tabs').table(Shop)]
    const name = (id: string, text: string) => ({id, builder: (shop: {assign(values: object): void}) => shop.assign({name: text})})
    await shops.upsert([name('a', 'A'), name('b', 'B')])
    const shown = listen(shops.observeAll().pipe(map(all => all.map(shop => shop.name).join())))
    // Stored, but not yet shown in the first database, which rereads only when the signal below
    // arrives.
    await elsewhere.upsert([name('b', 'New'), name('c', 'C')])
    await elsewhere.write(async batch => batch([elsewhere.prepareDelete(await elsewhere.find('a'))]))
    ;(keyValueStore.changesElsewhere as Subject<string>).next('stored/tabs')
    // The signal queues a reread, and this write waits behind it. Hence "New,C" is shown first,
    // and d then lands after c.
    await shops.upsert([name('d', 'D')])
    expect(shown).toEqual(['A,B', 'New,C', 'New,C,D'])
  })

  test('misses nothing that another tab stores while it is read', async () => {
    const changesElsewhere = new Subject<void>()
    const stored: Row[] = []
    async function load() {
      const rows = new Map([['shops', [...stored]]])
      // The row is added after the copy was taken, so the first reading misses it. Only the first
      // push makes the length 1, so the reread sends no further signal and the loading comes to
      // rest.
      if (stored.push({id: `${stored.length}`}) === 1) changesElsewhere.next()
      return rows
    }
    const shops = new RecordDatabase('shops', [Shop], {load, save: async () => {}, changesElsewhere}).table(Shop)
    const counts = listen(shops.observeCount())
    // An empty write waits its turn behind the reread, so both counts are in once it is done.
    await shops.write(async () => {})
    expect(counts).toEqual([0, 1])
  })

  test('goes on storing after the browser has dropped it', async () => {
    const shops = inBrowser('dropped').table(Shop)
    await shops.upsert([{id: 'a', builder: () => {}}])
    // Deletion can succeed because the store closes its connection when asked to make way. The
    // next save finds that connection unusable and connects again, which creates the tables anew.
    await new Promise(resolve => (indexedDB.deleteDatabase('dropped').onsuccess = resolve))
    await shops.upsert([{id: 'b', builder: () => {}}])
    expect((await inBrowser('dropped').table(Shop).fetch()).map(({id}) => id)).toEqual(['b'])
  })

  test('that cannot be opened says why, and tries again at the next call', async () => {
    const open = jest.fn(nodeSqlite()).mockRejectedValueOnce(new Error('disk full'))
    const shops = inFile(open).table(Shop)
    // Building the database and taking a table from it must not touch the file.
    expect(open).not.toHaveBeenCalled()
    await expect(shops.count()).rejects.toThrow('Database shops: disk full')
    expect(await shops.count()).toBe(0)
  })

  test('shows nothing that it could not store', async () => {
    const files = nodeSqlite()
    const shops = inFile(async name => {
      const file = await files(name)
      return {
        ...file,
        // Only insertions fail. Creating the tables still works, so the error strikes in the
        // middle of a save.
        run: (sql, ...given) => (sql.startsWith('INSERT') ? Promise.reject(new Error('disk full')) : file.run(sql, ...given)),
      }
    }).table(Shop)
    await expect(shops.upsert([{id: 'a', builder: () => {}}])).rejects.toThrow('disk full')
    expect(await shops.count()).toBe(0)
    // A second database on the same files shows that the transaction was rolled back, not just
    // that memory was left alone.
    expect(await inFile(files).table(Shop).count()).toBe(0)
  })
})
