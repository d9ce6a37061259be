/*
 * Checks the wording that a listing gets: its tags, room counts, prices and sizes, the stills of
 * its media, and the first message to the lister. The tables pair a few fields with the exact
 * result, and home adds the id to a partial listing. No real translations are loaded: the local t
 * echoes its key and parameters, so the expected texts show which key was chosen and with what
 * values.
 */
import type {LocaleCode} from '@/core/config/markets'
import type {UnitTypeRecord} from '@/core/listing/ListingFacts'
import {formatUnitPrice, formatUnitSize} from '@/core/listing/unitTypeWording'
import {constructMessage} from '@zv/actions/contact/constructMessage'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import {stillOf} from '../pictures/mediaSource'
import {createPillTags} from './pillTags'
import {roomCountsOf} from './roomCounts'

/**
 * Joins the key and the parameter values with spaces, in the order the caller wrote them, so key a
 * with {x: 1, y: 2} gives "a 1 2". Reordering the parameters in the tested code therefore changes
 * the expected texts.
 */
const t = ((key: string, params?: object) => [key, ...Object.values(params ?? {})].join(' ')) as never
const home = (change: Partial<ListingRecord>): ListingRecord => ({id: 1, ...change})

const rental = {isRent: true, propertyTypeText: 'Condo', furnishingText: 'Furnished', propertyTopYear: 2020}
const auction = {isSale: true, isAuction: true, auctionDate: 'Sat 5 Jul', propertyTypeText: 'Shop'}

// The second rental loses its year: two facts stay and the welcome tag takes the third place. The
// auction's date shows under the Malaysian locale and not under the other.
test.each<[string, Partial<ListingRecord>, LocaleCode, string[]]>([
  ['a rental', rental, 'en-SG', ['Condo', 'Furnished', 'search_results_constructed_format 2020']],
  [
    'a rental for everyone',
    {...rental, isDiversityFriendly: true},
    'en-SG',
    ['Condo', 'Furnished', 'search_results_diversity_friendly_listing'],
  ],
  ['an auction in Malaysia', auction, 'en-MY', ['auction_date_format Sat 5 Jul', 'Shop']],
  ['an auction elsewhere', auction, 'en-SG', ['Shop']],
  [
    'a new launch',
    {isNewLaunch: true, propertyTopYear: 2030, propertyTenure: 'Freehold'},
    'en-SG',
    ['new_project_constructed_format 2030', 'Freehold'],
  ],
])('the tags of %s', (_, listing, locale, tags) => {
  expect(createPillTags(home(listing), t, locale).map(({text}) => text)).toEqual(tags)
})

/**
 * Two bedrooms appear twice, so that the joined list "2, 3" proves repeats are dropped.
 */
const project = {isDeveloperProject: true, unitTypes: [{bedroom: 2, bathroom: 1}, {bedroom: 3}, {bedroom: 2}] as UnitTypeRecord[]}

test.each<[string, Partial<ListingRecord>, object, object]>([
  ['a flat', {bedsText: '3 Beds', bedsCount: 3, extraBedCount: 1, bathsCount: 2}, {}, {beds: '3+1', baths: '2'}],
  ['a flat whose bedrooms nobody has counted', {bedsText: 'Beds', bathsCount: 2}, {}, {baths: '2'}],
  ['a studio', {bedsText: 'Studio', bedsCount: 0, bathsCount: 1}, {}, {beds: 'Studio'}],
  ['an office', {isCommercial: true, bedsText: '1', bedsCount: 1, bathsCount: 1}, {}, {}],
  ['a type of home in a project', project, {index: 0}, {beds: '2', baths: '1'}],
  ['an advertised project', project, {isDslAds: true}, {beds: '2, 3'}],
  ['a project on the map', project, {isMapSearch: true}, {beds: '2, 3'}],
  [
    'a project with one type on the map',
    {isDeveloperProject: true, unitTypes: [{}] as never, bedsCount: 4},
    {isMapSearch: true},
    {beds: '4'},
  ],
])('the rooms of %s', (_, listing, card, rooms) => {
  // toEqual overlooks keys that are undefined, so a result with beds undefined still matches one
  // that names only the baths.
  expect(roomCountsOf(home(listing), card)).toEqual(rooms)
})

test('prices and sizes of a type of home', () => {
  const unit = {minPrice: 'S$ 1', maxPrice: 'S$ 2', minPricePerArea: 'S$ 9 psf', minFloorArea: '480 sqft', maxFloorArea: '537 sqft'}
  const priceOf = (priceType?: string) =>
    (['default', 'short', 'psf'] as const).map(format => formatUnitPrice({...unit, priceType} as UnitTypeRecord, t, format))
  // Rows are price types, and columns are the default, short and psf formats. In psf a starting
  // price turns into the price per area, while a range keeps its two totals. With no price type
  // the result is null, not an empty text.
  expect([priceOf('RANGE'), priceOf('START'), priceOf('ASK'), priceOf()]).toEqual([
    ['S$ 1 - S$ 2', 'S$ 1', 'S$ 1 - S$ 2'],
    ['S$ 1', 'S$ 1', 'S$ 9 psf'],
    ['price_on_ask', 'price_on_ask', 'price_on_ask'],
    [null, null, null],
  ])
  expect(formatUnitSize(unit as UnitTypeRecord)).toBe('480 - 537 sqft')
})

test.each<[string, object, string | undefined]>([
  ['a picture in the larger size', {mediaClass: 'image', url: 'a', resizeUrl: {800: 'b'}}, 'b'],
  ['a video with a picture', {mediaClass: 'video', url: '<iframe src="https://x.example/1">', thumb: 'a'}, 'a'],
  ['a video file without one', {mediaClass: 'video', url: 'a.mp4'}, 'cover'],
  [
    'a video site that offers one',
    {mediaClass: 'video', url: '<iframe src="https://player.vimeo.com/video/12">'},
    'https://vumbnail.com/12.jpg',
  ],
  ['a video site that has none', {mediaClass: 'video', url: '<iframe src="https://www.tiktok.com/@ann/video/12">'}, 'cover'],
  ['another player', {mediaClass: 'virtual_tour', url: '<iframe src="https://x.example/tour">'}, undefined],
])('the still of %s', (_, media, still) => {
  // The word cover is the fallback picture. Among these cases only videos without a still of their
  // own get it; the virtual tour gives undefined.
  expect(stillOf(media as never, 'cover')).toBe(still)
})

test('the first message names the home in few words', () => {
  const listing = home({agent: {name: 'Ann'}, typeCode: 'SALE', localizedTitle: 'A house by the sea with a garden', url: 'https://x/1?a=b'})
  // Only the body and the link are compared; slice cuts off the closing note. The price must come
  // out with its entity decoded, and the link without its query.
  expect(
    constructMessage({...listing, bedsCount: 3, prettyPrice: 'S$ 1 &amp; up'}, t)
      .split('\n')
      .slice(0, 2),
  ).toEqual(['lead_message_content_with_room lead_recipient Ann Sale A house by the sea wit... S$ 1 & up 3', 'https://x/1'])
  expect(constructMessage({...listing, prettyPrice: 'Price on request'}, t)).toMatch(/^lead_message_content_unpriced /)
})
