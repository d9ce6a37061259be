/*
 * Checks that a listing page can open with what the search card knows and still agree with the
 * full answer. For each sandbox home one answer is turned into a stored row in two ways, from the
 * page's data and from the card, and the rows are compared.
 */
import {NonPersistentDatabase} from '@/core/storage/in-memory/NonPersistentDatabase'
import {ListingEntity} from '@/core/storage/in-memory/tables/ListingEntity'
import {rowOf} from '@/core/storage/records/StoredRecord'
import {assignListingDataToRecord} from '@/feature/ldp/data/assignListingDataToRecord'
import {rowOfCard} from '@/feature/ldp/data/rowOfCard'
import {buildConfig} from '@/platform/build-config'
// Results, listing page and what serves them are held against each other here.
// oxlint-disable no-restricted-imports
import {v5Listing} from '@/sandbox/answers/v5Listing'
import {makeListings} from '@/sandbox/data/listings'
// oxlint-enable no-restricted-imports
import {v5ToListing} from './mappers/v5ToListing'

// An empty object that each case fills with its market and language before anything is mapped.
jest.mock('@/platform/build-config', () => ({buildConfig: {}}))

test.each([
  ['sg', 'en'],
  ['my', 'en'],
  ['th', 'en'],
  ['th', 'th'],
] as const)('in %s (%s) the page of a home begins with what its card says, and keeps it when the answer comes', (market, language) => {
  Object.assign(buildConfig, {COUNTRY: market, LOCALE: language})
  const table = new NonPersistentDatabase('app').table(ListingEntity)
  for (const home of makeListings(market).listings) {
    // The trip through JSON drops undefined fields and turns dates into texts, as a real response
    // would.
    const listing = JSON.parse(JSON.stringify(v5Listing(home, {locale: language, origin: '', now: new Date()})))
    const {record} = table.prepareCreate(row => assignListingDataToRecord(row, {listing, buildProfile: market, language}), String(home.id))
    const known = Object.entries(rowOf(rowOfCard(v5ToListing(listing, language, market)))).filter(([column]) => column !== 'medias')
    // Guards against a comparison that passes because the card's row is nearly empty.
    expect(known.filter(([, value]) => value).length).toBeGreaterThan(40)
    expect(rowOf(record)).toMatchObject(Object.fromEntries(known.filter(([, value]) => value)))
  }
})
