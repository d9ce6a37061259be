/*
 * Runs the mappers on `fullListing`, the newer form, and on `V1Listing` objects built here, the
 * older form, and compares what comes out. Many tests change one part of a sound listing and look
 * at the few fields that depend on it. They share the mappers and two global settings,
 * `buildConfig.COUNTRY` and `appLanguage.current`. The country is set back after every test, while
 * the language test has to leave the language at `en` itself.
 */
import type {ListingAnswer} from '@/core/listing/ListingAnswer'
import {fullListing} from '@/core/listing/testing/fullListing.fixture'
import {SubTypeCodes} from '@/core/market-data/codes'
import {appLanguage} from '@/platform/app-language'
import {buildConfig} from '@/platform/build-config'
import {MRTDataService} from '../stations/MRTDataService'
import {ListingDetailsMapper} from './ListingDetailsMapper'
import {MortgageMapper} from './MortgageMapper'
import {PaginatedListingsMapper} from './PaginatedListingsMapper'
import {PaginatedMapPinListingsMapper} from './PaginatedMapPinListingsMapper'
import {toOwnListing} from './toOwnListing'
import type {V1Listing} from './V1Listing'
import {V5PaginatedListingsMapper} from './V5PaginatedListingsMapper'

/**
 * `id` holds the codes of the lines that stop there, parted by a slash and in the same order as
 * `colors`; `poiId` is the key that a listing's stations are matched by.
 */
const station = (id: string, poiId: string, colors: string[]) => ({
  id,
  poiId,
  colors,
  name: `${id} Reef`,
  location: {latitude: 1, longitude: 2},
})
/**
 * The first two share their line codes but not their `poiId`, like two exits of one station, so
 * they test that it is shown once.
 */
const stations = [
  station('NS1/EW24', 'reef', ['red', 'green']),
  station('NS1/EW24', 'reef-exit-b', ['red', 'green']),
  station('NS9', 'far', ['red']),
]
/**
 * The station service is the real one over a tiny source; only the group label is stubbed, which
 * is where `Group N` comes from below.
 */
const details = new ListingDetailsMapper({
  referenceDataService: {getPropertyGroupLabel: async group => `Group ${group}`},
  mrtDataService: new MRTDataService({
    appState: {locale: 'en-SG'},
    mrtReferenceSource: {'en-SG': [{id: 'NS', name: 'North South', color: 'red', stations}]},
  }),
})
const search = new V5PaginatedListingsMapper()
/**
 * The change is laid over the listing at the top level only: `offerings: {}` replaces all the
 * offerings of `fullListing` rather than merging with them. A listing that can't be read makes the
 * result undefined.
 */
const rowOf = (change: Partial<ListingAnswer>) => search.v5Map({listings: [{...fullListing, ...change}]}).items[0]

afterEach(() => {
  // The object is shared by the whole module, so a country of `my` set by one test would otherwise
  // reach the next.
  buildConfig.COUNTRY = 'sg'
})

test('a listing of its own comes with the name of its kind and with the lines near it', async () => {
  const {propertyTypeGroupText, mrtStationList, faInfo} = await details.v5ToListingDetails(fullListing, 'th', 'sg')
  expect([propertyTypeGroupText, faInfo]).toEqual(['Group N', {isFeaturedAgent: true}])
  // The code `NS1/EW24` falls into two lines, each paired with the colour at its own position.
  const lines = [
    {name: 'NS1', color: 'red'},
    {name: 'EW24', color: 'green'},
  ]
  expect(mrtStationList).toMatchObject([{id: 'reef', associatedMrtLines: 'NS1/EW24', lines}])
  expect(mrtStationList).toHaveLength(1)
})

/** The listing once for each of its parts, with null in that part's place. */
function* withOneNull(part: unknown, path: string[] = []): Generator<[path: string, broken: unknown]> {
  // The outermost call has an empty path and yields nothing for itself, so the listing as a whole
  // is never replaced by null.
  if (path.length) yield [path.join('.'), null]
  // `typeof null` is `'object'`, so null needs its own test; without it `Object.entries` would
  // throw.
  if (typeof part !== 'object' || part === null) return
  for (const [name, value] of Object.entries(part)) {
    for (const [at, broken] of withOneNull(value, [...path, name])) {
      // Rebuilds the parents one level at a time on the way out, leaving the fixture untouched.
      // For `headlines.0` the array is copied by `with(0, null)`, then the listing is spread with
      // that copy as its `headlines`. Spreading an array into an object would lose its being an
      // array.
      yield [at, Array.isArray(part) ? part.with(Number(name), broken) : {...part, [name]: broken}]
    }
  }
}

test('a null costs a listing what it stands for, and never another listing', () => {
  jest.spyOn(console, 'warn').mockImplementation()
  // The broken listing goes first and the sound one second. The sound one must come out last with
  // place 2, whether or not the first was dropped.
  const lost = [...withOneNull(fullListing)].flatMap(([at, broken]) => {
    const {items} = search.v5Map({listings: [broken as ListingAnswer, fullListing]})
    expect(items.at(-1)).toMatchObject({id: fullListing.id, analyticsInfo: {rankingInPage: 2}})
    // Two rows mean that the broken listing survived; one row means that it was lost, and the path
    // of the null is noted.
    return items.length === 2 ? [] : at
  })
  // Without these it is no listing.
  const required = ['listingType', 'project', 'location', 'location.address', 'price', 'dates', 'urls', 'urls.listing', 'offerings']
  // Compared for equality, so the test fails both when a further part becomes fatal and when one
  // of these stops being so. Sorting takes the order of the walk out of the comparison.
  expect(lost.sort()).toEqual([...required, 'headlines', 'headlines.0', 'descriptions', 'descriptions.0'].sort())
})

test('gives a result row its place, its promotion and a key of its own', () => {
  // The same listing stands in the list twice, which is the case that the random part of `listId`
  // is there for.
  const {items, ...counts} = search.v5Map({listings: [fullListing, fullListing], page: 2, total: 22, totalPages: 2})
  expect(counts).toEqual({page: 2, totalItems: 22, totalPages: 2})
  expect(items[0].listId).not.toBe(items[1].listId)
  // Place 2 is index 1 plus one, and `limit` is the 2 listings of this answer, not the total of
  // 22. The click link comes from the ad actions.
  expect(items[1]).toMatchObject({
    listId: expect.stringMatching(/^4711-[\da-f]{8}-/),
    localizedTitle: 'The Reef',
    analyticsInfo: {page: 2, rankingInPage: 2, limit: 2},
    flagType: 'specialist',
    tier: 2,
    isPromoted: true,
    isBoosted: false,
    promotedTypes: ['Type 1'],
    trackingRefTypes: ['dsl', 'type1'],
    premiumActions: {impressionUrl: 'https://ads/seen', clickUrl: 'https://kevel/click', callUrl: 'https://kevel/call'},
    projectLogo: 'https://host/22/V150.jpg',
    recycsInfo: {rankingScore: 0.7},
    explainerLabel: 'Near your search: 300 m',
  })
  // A missing list and a null one both give no rows. `total` is passed on as told, while `page`
  // and `totalPages` fall back to 1 and 0.
  for (const none of [{}, {listings: null}]) {
    expect(search.v5Map({...none, total: 3})).toEqual({items: [], page: 1, totalItems: 3, totalPages: 0})
  }
})

test('speaks the language that somebody has chosen, whatever the build began with', () => {
  appLanguage.current = 'th'
  // The title is taken out before the language changes, so the two rows compared were mapped under
  // different settings.
  const {localizedTitle} = rowOf({})
  // Also restores the language for the tests that follow, some of which expect the English title.
  appLanguage.current = 'en'
  expect([localizedTitle, rowOf({}).localizedTitle]).toEqual(['เดอะ รีฟ', 'The Reef'])
})

// In the auction case, 17:00 UTC on 3 July is 01:00 on 4 July at UTC+8, so the row must say
// Saturday the 4th; a date formatted in UTC would say Friday the 3rd. In the other case there are
// neither ad actions nor links in the offerings, so both links are empty strings rather than
// undefined.
test.each<[string, Partial<ListingAnswer>, object]>([
  [
    'an auction, on the market’s day',
    {
      listingType: {code: 'SALE', subTypeCode: SubTypeCodes.Auction},
      dates: {auction: {timestamp: Date.parse('2026-07-03T17:00:00Z') / 1000}},
    },
    {isAuction: true, auctionDate: 'Sat 4 Jul'},
  ],
  [
    'no ad server behind the promotion',
    {kevelActions: null, offerings: {isPromoted: true}},
    {premiumActions: {impressionUrl: '', clickUrl: ''}},
  ],
])('a result row of %s', (_name, change, expected) => {
  expect(rowOf(change)).toMatchObject(expected)
})

/**
 * The key `p` is arbitrary; it works because `type` names the same key.
 */
const commercial = {type: 'p', metaByType: {p: {categoryType: {code: 'C'}}}}
const account = (accountType: string, accountSubtype?: string) => ({
  type: 'agent',
  metaByType: {agent: {account: {accountType, accountSubtype}}},
})
/**
 * Called without an argument it gives undefined, called with null it gives null, and the flag
 * treats the two differently.
 */
const subType = (subTypeCode?: string | null) => ({code: 'SALE', subTypeCode})

// A commercial specialist listing is featured in `sg` but stays specialist in `my`. Where
// `offerings` is empty, the account decides: a `DEVELOPER` subtype gives the developer flag with
// `PROJ` or no subtype code, but with null it falls back to the account type, so `CORPORATE` gives
// corporate and `AGENT` gives none. `CORPORATE` and `Corporate` both count, as case is ignored.
test.each<[string, 'sg' | 'my', Partial<ListingAnswer>]>([
  ['featured', 'sg', {offerings: {isFeaturedListing: true}}],
  ['featured', 'sg', {project: commercial}],
  ['specialist', 'my', {project: commercial}],
  ['developer', 'sg', {offerings: {}, lister: account('CORPORATE', 'DEVELOPER'), listingType: subType('PROJ')}],
  ['developer', 'sg', {offerings: {}, lister: account('CORPORATE', 'DEVELOPER'), listingType: subType()}],
  ['corporate', 'sg', {offerings: {}, lister: account('CORPORATE', 'DEVELOPER'), listingType: subType(null)}],
  ['corporate', 'sg', {offerings: {}, lister: account('Corporate')}],
  ['none', 'sg', {offerings: {}, lister: account('AGENT', 'DEVELOPER'), listingType: subType(null)}],
])('shows the flag "%s" in %s', (flagType, country, change) => {
  // Must come before `rowOf`, since the country is read while the row is being mapped.
  buildConfig.COUNTRY = country
  expect(rowOf(change).flagType).toBe(flagType)
})

/**
 * The size stands in the path as `V550`, which the mapper swaps for others, such as `V800`.
 */
const old = (id: number) => ({id, V550: `https://host/a/b/V550/${id}.jpg`})
/**
 * Its parts are chosen to tell cases apart. The price has no text of its own, so its type has to
 * show; two names hold HTML entities; prices come in two units; and the second unit type has the
 * status `DEL`. Floor plans name their unit type in two ways: under `listing` by its `id` 1, under
 * `property` by its `unitTypeId` 100.
 */
const v1Listing: V1Listing = {
  id: 9,
  typeCode: 'SALE',
  subTypeCode: 'PROJ',
  propertyTypeGroup: 'L',
  localizedTitle: 'Old Mill',
  propertyName: 'Miller&#39;s',
  price: {value: 900000, type: {pretty: 'Guide'}, pricePerArea: {reference: 'floorArea'}},
  pricePerArea: {
    floorArea: [
      {unit: 'sqft', value: '900', text: 'S$ 900 psf'},
      {unit: 'sqm', value: '9700', text: 'S$ 9,700 psm'},
    ],
    landArea: [{unit: 'sqft', value: '600', text: 'S$ 600 psf'}],
  },
  sizes: {
    floorArea: [{unit: 'sqft', value: 1000, text: '1,000 sqft'}],
    landArea: [{unit: 'sqft', value: 1500, text: '1,500 sqft'}],
  },
  _user: {shortlisted: true},
  unitTypes: [
    {id: 1, unitTypeId: 100, statusCode: 'ACT', bedroom: 2, minFloorArea: [{text: '700 sqft'}]},
    {id: 2, unitTypeId: 200, statusCode: 'DEL'},
  ],
  agent: {id: 3, name: 'Tan', badges: {verification: {code: 'VA'}}},
  agency: {id: 4, name: 'Mill &amp; Co'},
  media: {
    cover: old(1),
    listing: [{id: 2, V550: 'https://host/V550/short.jpg'}],
    unitTypes: {
      listing: [{unitTypeId: 1, floorPlans: [old(5)]}],
      property: [
        {unitTypeId: 100, floorPlans: [old(6)]},
        {unitTypeId: 200, floorPlans: [old(7)]},
      ],
    },
  },
}

test('reads the older service’s listings too', () => {
  const {items, ...counts} = new PaginatedListingsMapper().map({listings: [v1Listing], total: 1, totalPages: 1, page: 1})
  expect(counts).toEqual({page: 1, totalItems: 1, totalPages: 1})
  // The price by area is the one per sqm, though sqft comes first in the list. The cover's address
  // changes size to `V800`, whereas the shorter address of `short.jpg` stays as it is. The unit
  // type with status `DEL` is gone.
  expect(items[0]).toMatchObject({
    localizedTitle: 'Old Mill',
    propertyName: "Miller's",
    prettyPrice: 'Guide',
    rawPrice: '900000',
    pricePerArea: 'S$ 9,700 psm',
    floorArea: {sqft: {area: 1000, prettyArea: '1,000 sqft', pricePerArea: 900}},
    landArea: {sqft: {area: 1500, prettyArea: '1,500 sqft', pricePerArea: 600}},
    isShortListed: true,
    isDeveloperProject: true,
    isLanded: true,
    unitTypes: [{unitTypeId: 100, bedroom: 2, minFloorArea: '700 sqft'}],
    agent: {name: 'Tan', agencyName: 'Mill & Co', verified: true},
    coverImageUrl: 'https://host/a/b/V550/1.jpg',
    projectListingMedia: {
      coverMedia: {resizeUrl: {'400x300': 'https://host/a/b/V800/1.jpg', '80X60': 'https://host/a/b/C80X60/1.jpg'}},
      listingMedia: [{resizeUrl: {v800: 'https://host/V550/short.jpg'}}],
    },
  })
  const plans = items[0].projectListingMedia?.unitTypeFloorPlanMedia
  // Plan 5, filed under `id` 1, and plan 6, filed under `unitTypeId` 100, belong to the same unit
  // type and end in one list. Plan 7 goes with the unit type that was dropped.
  expect(Object.fromEntries(Object.entries(plans ?? {}).map(([type, list]) => [type, list.map(({id}) => id)]))).toEqual({100: [5, 6]})
})

test.each([
  ['floorArea', 900, undefined],
  ['landArea', undefined, 900],
  ['LAND', undefined, 900],
  ['sqft', 900, undefined],
])('a price by area that is told as "%s" alone belongs to that area', (reference, floor, land) => {
  // The reference and the only key of `pricePerArea` are set to the same name. `landArea` and
  // `LAND` put the 900 on the land, `floorArea` and `sqft` on the floor, and the other area gets
  // no price. The overall price stays the same in all four cases.
  const price = {...v1Listing.price, pricePerArea: {reference}}
  const pricePerArea = {[reference]: v1Listing.pricePerArea!.floorArea}
  const home = new PaginatedListingsMapper().toListing({...v1Listing, price, pricePerArea})
  expect(home.pricePerArea).toBe('S$ 9,700 psm')
  expect([home.floorArea?.sqft?.pricePerArea, home.landArea?.sqft?.pricePerArea]).toEqual([floor, land])
})

test('a home of the user’s own lists is read in the form in which it comes', () => {
  // Unlike `v1Listing`, this one nests its facts under `property`, `propertyUnit`, `location` and
  // `lcv3Fields`, and the auction date is an ISO text instead of a timestamp.
  const older: V1Listing = {
    id: 9,
    typeCode: 'SALE',
    subTypeCode: 'AUC',
    localizedTitle: 'Old Mill',
    price: {value: 900000, pretty: 'S$ 900,000', type: {pretty: 'Guide'}},
    location: {fullAddress: '1 Mill Road', maskLocation: true},
    property: {typeText: 'Condominium', topYear: 1999, tenureText: 'Freehold'},
    propertyUnit: {furnishingText: 'Fully furnished', parkingSpaces: 2},
    sizes: {bedrooms: {value: 3, text: '3'}, bathrooms: {value: 2}, extrarooms: {value: 1}},
    lcv3Fields: {auctionDate: {date: '2026-07-03T17:00:00Z'}},
    agent: {id: 3, name: 'Mill', account: {accountType: 'CORPORATE'}},
  }
  // The numbers are page, index and limit, so index 0 becomes place 1. The ISO date has to come
  // out in seconds, hence the division by 1000.
  expect(toOwnListing(older, 2, 0, 20)).toMatchObject({
    id: 9,
    isSale: true,
    isAuction: true,
    auctionTimestamp: Date.parse('2026-07-03T17:00:00Z') / 1000,
    localizedTitle: 'Old Mill',
    prettyPrice: 'S$ 900,000',
    fullAddress: '1 Mill Road',
    isMaskedLocation: true,
    propertyTypeText: 'Condominium',
    propertyTopYear: 1999,
    propertyTenure: 'Freehold',
    furnishingText: 'Fully furnished',
    parkingSpaces: 2,
    bedsCount: 3,
    bathsCount: 2,
    extraBedCount: 1,
    isCorporateListing: true,
    analyticsInfo: {page: 2, rankingInPage: 1, limit: 20},
  })
  // A listing of the newer form goes through the same function, and index 1 becomes place 2.
  expect(toOwnListing(fullListing, 2, 1, 20)).toMatchObject({id: 4711, localizedTitle: 'The Reef', analyticsInfo: {rankingInPage: 2}})
})

test('a pin needs little, and a project is one without unit types', () => {
  const pins = new PaginatedMapPinListingsMapper()
  const project = {listingType: {code: 'SALE', subTypeCode: SubTypeCodes.Project}}
  // `toEqual` fails on any further field with a value, so this also guards that a pin stays small.
  // The project has no unit types to show, yet `isDeveloperProject` must be true and `unitTypes`
  // an empty list.
  expect(pins.v5Map({listings: [{...fullListing, ...project}]}).items).toEqual([
    {
      id: 4711,
      unitTypes: [],
      isDeveloperProject: true,
      rawPrice: '4500',
      prettyPrice: 'S$ 4,500 /mo',
      isNewLaunch: false,
      isMaskedLocation: false,
    },
  ])
  expect(pins.map({listings: [v1Listing]}).items[0]).toMatchObject({id: 9, isShortListed: true, prettyPrice: 'Guide'})
})

// The lent share is what the deposit leaves: 100 − 20 = 80 percent, which fits 800,000 out of
// 1,000,000. The answer's `principle` comes out as `principal`.
test('a loan is flattened with the share that the bank lends, and is none without its sums', () => {
  const calculator = {
    price: {currencySymbol: 'S$', value: 1_000_000},
    deposit: {percentage: 20},
    loan: {value: 800_000},
    tenure: {value: 30},
    interestRate: {value: '2.6'},
    monthlyRepayment: {value: 3203},
    principle: {value: 1470},
    interest: {value: 1733},
  }
  const mapper = new MortgageMapper()
  expect(mapper.map({widget: {title: 'Your loan', button: {label: 'Ask a bank'}}, calculator})).toEqual({
    title: 'Your loan',
    currencySymbol: 'S$',
    price: 1_000_000,
    depositPercentage: 20,
    loanPercentage: 80,
    loan: 800_000,
    tenure: 30,
    interestRate: '2.6',
    monthlyRepayment: 3203,
    principal: 1470,
    interest: 1733,
    buttonLabel: 'Ask a bank',
  })
  // Both halves are needed: sums without the widget give undefined, and so does a widget without
  // sums.
  expect([mapper.map({calculator}), mapper.map({widget: {}})]).toEqual([undefined, undefined])
})
