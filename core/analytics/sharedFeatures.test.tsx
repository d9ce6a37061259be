/*
 * Checks what the shared features hand to the app's client, by rendering the real hooks inside a
 * provider with a fake sender. A helper returns the properties of one tracked event, and the cases
 * vary a single sample listing to cover location, bedrooms, products and agent facts. Screen views
 * go to the sender's other method and are tested apart.
 */
import {renderHook} from '@testing-library/react'
import type {ReactNode} from 'react'
import type {ListingEntity} from '@/core/storage/in-memory/tables/ListingEntity'
import {buildConfig} from '@/platform/build-config'
import {AnalyticsClientProvider} from './AnalyticsClientProvider'
import {useScreen} from './useScreen'
import {type ScreenEvent, useScreenEventTracker} from './useScreenEventTracker'

/**
 * Each call makes a fresh sender, so the first recorded call is the one just made. The round trip
 * through JSON removes undefined fields and keeps null ones, as a letter to the service would.
 */
function sent(event?: ScreenEvent) {
  const track = jest.fn()
  const sender = {track, screen: jest.fn()}
  const wrapper = ({children}: {children: ReactNode}) => <AnalyticsClientProvider value={sender}>{children}</AnalyticsClientProvider>
  renderHook(useScreenEventTracker, {wrapper}).result.current('Click', event)
  return JSON.parse(JSON.stringify(track.mock.calls[0][1]))
}

const level = (levelName: string, id: string) => ({levelName, id, value: `${levelName} ${id}`})
/**
 * It has both a township and an area but no district, so one sample shows the preferred name
 * winning and the city standing in. Having no region or state, it reports no region fields.
 */
const flat: Partial<ListingEntity> = {
  listingId: 7,
  listingTypeCode: 'RENT',
  isRent: true,
  unitDetailsBedroomsValue: 3,
  locationLevels: [level('township', 't1'), level('area', 'a1'), level('city', 'c1')],
  agentId: 5,
  offeringsTier: 2,
}

test('an event about a listing carries its facts and its agent', () => {
  expect(sent({action: 'Click_SeeMore', listing: flat as ListingEntity, totalRating: 12})).toEqual({
    action: 'Click_SeeMore',
    listingData: {
      area: 'a1',
      areaName: 'area a1',
      district: 'c1',
      districtName: 'city c1',
      adProduct: 'PL',
      bedroom: 3,
      intentType: 'RENT',
      isNewProject: false,
      listingId: 7,
      plOffset: null,
    },
    agentData: {agentId: 5, reviewCount: 12},
  })
  // Without a listing, neither listingData nor agentData is sent.
  expect(sent({action: 'Open'})).toEqual({action: 'Open'})
})

// Each row changes the sample and names only the fields it is about; toMatchObject ignores the
// rest.
test.each<[string, Partial<ListingEntity>, ScreenEvent['listingSearchInfo'], object]>([
  ['a room', {unitDetailsRentalTypeCode: 'ROOM'}, {}, {bedroom: '-1'}],
  [
    'two products at once',
    {isDeveloperProject: true},
    {isHeroVideoProjectListing: true, isPromoted: true, promotedType: 'Type 1'},
    {adProduct: null, listingProduct: ['hero_video_project_listing', 'dsl_type1'], plOffset: 'Type 1'},
  ],
  ['a featured agent', {isFeaturedAgent: true, offeringsIsTurbo: true}, {faInfoCode: 'FA1'}, {listingProduct: ['FA1', 'Turbo']}],
])('%s', (_, change, listingSearchInfo, expected) => {
  const listing = {...flat, ...change} as ListingEntity
  expect(sent({listing, listingSearchInfo}).listingData).toMatchObject(expected)
})

test('what no route leads to is counted with the page below', () => {
  const screen = jest.fn()
  const wrapper = ({children}: {children: ReactNode}) => (
    <AnalyticsClientProvider value={{track: jest.fn(), screen}}>{children}</AnalyticsClientProvider>
  )
  const {result} = renderHook(useScreen, {wrapper})
  result.current({pageType: 'MapPoi', pageRefererType: 'ListingDetail', listing: flat as ListingEntity})
  // The whole list of calls is compared, so a second count of the same view would fail here.
  expect(screen.mock.calls).toEqual([['MapPoi', {locale: 'en', intentType: 'RENT', pageRefererType: 'ListingDetail'}]])
})

test('the second app sells tiers', () => {
  // This works after the import because listingDataOf reads the profile at each call. Tier 2 then
  // becomes "Featured", while the first test, with the same listing, expects no product.
  jest.replaceProperty(buildConfig, 'BUILD_PROFILE', 'kvt')
  expect(sent({listing: flat as ListingEntity}).listingData.listingProduct).toEqual(['Featured'])
})
