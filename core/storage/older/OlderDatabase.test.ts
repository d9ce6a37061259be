/*
 * Runs the older layer's models through a real write and read, with rows supplied by `nodeRows`.
 * Most tests go through `stored`, which applies builders to one id and hands back the row; the
 * last one sets up its databases itself, since it begins with an earlier scheme.
 */
import {RecordDatabase} from '../records/RecordDatabase'
import type {Draft, RecordClass} from '../records/StoredRecord'
import {nodeRows} from '../testing/nodeSqlite'
import {EnquiriesModel} from './EnquiriesModel'
import {type HideItem, ListingHideModel} from './ListingHideModel'
import {OlderDatabase} from './OlderDatabase'
import {ShortlistModel} from './ShortlistModel'
import {StoriesModel} from './StoriesModel'

/** The record after it was stored and read again. */
async function stored<R>(model: RecordClass<R>, ...builders: ((record: Draft<R>) => void)[]): Promise<R> {
  const files = nodeRows()
  // Each builder gets a newly opened database over the same `files`, so the second one updates the
  // row that the first inserted, and the final `find` can't be answered from an earlier instance.
  for (const builder of builders) await new OlderDatabase('older', files).table(model).upsert([{id: 'a', builder}])
  return new OlderDatabase('older', files).table(model).find('a')
}

test.each<[HideItem]>([
  [{id: 7, hiddenReason: {tags: ['A', 'B'], freetext: 'text'}, createdOn: '1', updatedOn: '2'}],
  [{id: 7, hiddenReason: {tags: ['A', 'B']}, createdOn: '1', updatedOn: '2'}],
  [{id: 7, createdOn: '1', updatedOn: '2'}],
])('a hidden listing comes back as it was stored: %j', async item => {
  const row = await stored(ListingHideModel, record => record.mapToField(item, 'sg'))
  // Without `hiddenReason` the model assigns undefined to `reason`, and the column gives back ''.
  expect(row).toMatchObject({action: 1, country: 'sg', reason: item.hiddenReason ? 'A,B' : ''})
  expect(row.toHideItem()).toEqual(item)
})

test('a hidden listing without reasons has none, whatever was written about it', async () => {
  // An empty list of tags joins to '', which `toHideItem` takes as no reason at all.
  const item = {id: 7, hiddenReason: {tags: [], freetext: 'text'}}
  const row = await stored(ListingHideModel, record => record.mapToField(item, 'sg'))
  expect(row.feedback).toBe('text')
  expect(row.toHideItem()).not.toHaveProperty('hiddenReason')
})

test.each([
  [true, 1],
  [undefined, 2],
])('a shortlisted listing keeps its stored shortlist id when told so (%s)', async (keeps, shortlistId) => {
  const item = {id: 7, listing: {id: 7}}
  // Both writes go to the same row. With `keeps` true the second leaves out the id, so 1 stays;
  // with undefined the parameter falls back to false and 2 replaces it.
  const row = await stored(
    ShortlistModel,
    record => record.mapToField({...item, shortlistId: 1}, 'sg'),
    record => record.mapToField({...item, shortlistId: 2}, 'sg', keeps),
  )
  expect(row).toMatchObject({listingId: 7, shortlistId, listing: {id: 7}})
})

test('an enquiry comes back as it was stored', async () => {
  const listing = {id: 7}
  const enquiry = {listingId: 7, actions: ['CALL'], actionFrom: 'x', metadata: {enquiryType: 'y'}, createdOn: 1, updatedOn: 2, listing}
  expect((await stored(EnquiriesModel, record => record.mapToField(enquiry, 'sg'))).toEnquiry()).toEqual(enquiry)
})

test('stories are there after an update from the version that had no other table, and the others are ready', async () => {
  const files = nodeRows()
  // Same name and same `files` as the `OlderDatabase` below, which therefore meets a database that
  // has only the `stories` table.
  const earlier = files('older', {tables: [StoriesModel.scheme], steps: [], columnCase: 'snake'})
  const listing = {id: 7, typeCode: 'SALE'}
  // The two times are equal on purpose: the row keeps one, so different values would not come
  // back.
  const story = {
    id: 7,
    listingId: 7,
    parentListingId: 6,
    listing,
    lastSeenIndex: -1,
    seenState: 1,
    priority: 3,
    fetchedOn: 5,
    lastSeenTime: 5,
  }
  await new RecordDatabase('older', [StoriesModel], earlier)
    .table(StoriesModel)
    .upsert([{id: 'a', builder: row => row.mapToField(story, 'my')}])
  const database = new OlderDatabase('older', files)
  const row = await database.table(StoriesModel).find('a')
  expect(row.toStory()).toEqual(story)
  expect(row).toMatchObject({country: 'my', listingType: 'SALE'})
  await database.table(ListingHideModel).upsert([{id: 'b', builder: hide => hide.mapToField({id: 7}, 'my')}])
  // Reading through another instance shows that the added table was really stored.
  expect((await new OlderDatabase('older', files).table(ListingHideModel).find('b')).listingId).toBe(7)
})
