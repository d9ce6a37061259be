import {NonPersistentDatabase} from '@/core/storage/app/NonPersistentDatabase'
import {ListingEntity} from '@/core/storage/app/tables/ListingEntity'
import {assignListingDataToRecord} from '@/feature/ldp/src/data/assignListingDataToRecord'
import {rowOfCard} from '@/feature/ldp/src/data/rowOfCard'
import {buildConfig} from '@/platform/build-config'
// Results, listing page and what serves them are held against each other here.
// oxlint-disable no-restricted-imports
import {v5Listing} from '@/sandbox/answers/v5Listing'
import {makeListings} from '@/sandbox/data/listings'
// oxlint-enable no-restricted-imports
import {v5ToListing} from './mappers/v5ToListing'

jest.mock('@/platform/build-config', () => ({buildConfig: {}}))

const shownAtOnce = [
  'listingTitle',
  'locationAddressFormatted',
  'priceFormatted',
  'priceTypeText',
  'verificationIsVerified',
  'isRent',
  'isDeveloperProject',
  'isRoomRental',
  'isStudio',
  'isLand',
  'unitTypesJson',
  'unitDetailsBedroomsValue',
  'unitDetailsBedroomsText',
  'unitDetailsBathroomsValue',
  'unitDetailsExtraroomsValue',
  'unitDetailsRentalTypeCode',
  'unitDetailsRoomType',
  'unitDetailsMaxTenants',
  'unitDetailsTenantGender',
  'floorArea',
  'landArea',
  'mediaCover',
] as const satisfies (keyof ListingEntity)[]

const factsOf = (row: ListingEntity) => ({
  ...Object.fromEntries(shownAtOnce.map(field => [field, row[field]])),
  pages: row.medias?.map(({id, mediaType, url, viewType}) => [id, mediaType, url, viewType]),
})

test.each([
  ['sg', 'en'],
  ['my', 'en'],
  ['th', 'en'],
  ['th', 'th'],
] as const)('in %s (%s) the page of a home begins with what its card says, and keeps it when the answer comes', (market, language) => {
  Object.assign(buildConfig, {COUNTRY: market, LOCALE: language})
  const table = new NonPersistentDatabase('app').table(ListingEntity)
  for (const home of makeListings(market).listings) {
    const listing = v5Listing(home, {locale: language, origin: '', now: new Date()})
    const fill = (row: Parameters<typeof assignListingDataToRecord>[0]) =>
      assignListingDataToRecord(row, {listing, buildProfile: market, language})
    expect(factsOf(rowOfCard(v5ToListing(listing as never, language, market))!)).toEqual(factsOf(table.prepareCreate(fill).record))
  }
})
