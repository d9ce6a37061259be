import {number} from '../records/columns'
import {RecordDatabase} from '../records/RecordDatabase'
import {tableScheme} from '../records/StoredRecord'
import {nodeRows} from '../testing/nodeSqlite'
import {OlderDatabase} from './OlderDatabase'
import {StoriesModel} from './StoriesModel'

const others = ['listing_hides', 'shortlist', 'enquiries'].map(name => tableScheme(name, {listingId: number()}))

test('stories are there after an update from the version that had a table for hidden, kept and contacted homes, too', async () => {
  const files = nodeRows()
  const earlier = files('older', {tables: [...others, StoriesModel.scheme], steps: [], columnCase: 'snake'})
  const listing = {id: 7, typeCode: 'SALE'}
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
  const row = await new OlderDatabase('older', files).table(StoriesModel).find('a')
  expect(row.toStory()).toEqual(story)
  expect(row).toMatchObject({country: 'my', listingType: 'SALE'})
})
