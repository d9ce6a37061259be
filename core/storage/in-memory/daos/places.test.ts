/*
 * Checks that places move between the lists of listings as they are rewritten, and that answers
 * about past transactions are found again by their request key. Each test uses its own database.
 */
import {listen} from '../../testing/listen'
import {NonPersistentDatabase} from '../NonPersistentDatabase'
import {PastTransactionsDao, requestKey} from './PastTransactionsDao'
import {PoiDao} from './PoiDao'

test('places are listed by listing and category, and follow who joins or leaves', async () => {
  const places = new PoiDao(new NonPersistentDatabase('app'))
  const place = (poiId: string, listingId: string, walkingTime?: number) => ({
    poiId,
    builder: (draft: {assign(values: object): void}) => draft.assign({listingId, category: 'school', walkingTime}),
  })
  const lists = listen(places.observePoiListByCategory('7', 'school'))
  expect(await places.upsert([])).toEqual([])
  const [a, b] = await places.upsert([place('a', '7'), place('b', '7')])
  // The result follows the order of the call, b before a, and holds the same objects as the first
  // upsert.
  expect(await places.upsert([place('b', '7', 5), place('a', '7')])).toEqual([b, a])
  expect([a.walkingTime, b.walkingTime]).toEqual([null, 5])
  // Naming listing 8 takes b out of the list of listing 7.
  await places.upsert([place('b', '8')])
  // The new walking time adds no list, since nobody joined or left.
  expect(lists).toEqual([[], [a, b], [a]])
  // The same new id twice in one call is refused, and neither place reaches the list.
  await expect(places.upsert([place('c', '7'), place('c', '7')])).rejects.toThrow('already a record "c"')
  expect(lists).toHaveLength(3)
})

test('past transactions are kept once for each request', async () => {
  const transactions = new PastTransactionsDao(new NonPersistentDatabase('app'))
  const key = requestKey({b: 1, a: {d: 1, c: 2}})
  expect(key).toBe('{"a":{"d":1,"c":2},"b":1}')
  expect(requestKey({a: {d: 1, c: 2}, b: 1})).toBe(key)

  const answer = {requestParamsHash: key, lastUsedLocationLevel: 'street', transactions: [{psf: 1}], total: 1}
  await transactions.upsertPastTransactions(answer)
  await transactions.upsertPastTransactions({...answer, transactions: []})
  expect(listen(transactions.observePastTransactionsCount(key))).toEqual([1])
  const [stored] = listen(transactions.observePastTransactions(key))
  expect(stored).toMatchObject({id: key, lastUsedLocationLevel: 'street', transactions: []})
  // The total was part of the answer but is not kept on the record.
  expect(stored).not.toHaveProperty('total')
})
