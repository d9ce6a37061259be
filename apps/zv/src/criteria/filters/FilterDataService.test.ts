/*
 * Checks FilterDataService against the app's real filter configuration and reference lists, with
 * every switch off unless a case turns it on. The tests follow a filter through its use: which
 * rows a search gets, whether what a link has set can be seen and cleared, how a raw value is
 * stored and read back, and which choices are offered. The criteria at the top are shared between
 * cases, so a test that writes to a search makes its own.
 */
import {initializeI18n} from '@/core/i18n/older/t'
import {buildConfig} from '@/platform/build-config'
import {AutoSuggestionItem} from '../AutoSuggestionItem'
import {FILTER_CONFIG} from '../config/filterConfig'
import {FILTER_REFERENCE} from '../config/filterReference'
import type {FilterId} from '../filterFields'
import {SearchCriteria} from '../SearchCriteria'
import {FilterDataService} from './FilterDataService'

const nothing = {
  locale: 'en-SG' as const,
  isNewRoomRentalVariant: false,
  isVerifiedListingEnabled: false,
  isVerifiedAgentFilterEnabled: false,
  isDiversityFriendlyEnabled: false,
  isAuctionFilterEnabled: false,
  isCarParkFilterEnabled: false,
  isPropertyUnitTypeFilterEnabled: false,
}
/**
 * Builds a fresh service per call. The constructor picks the configuration by the country in
 * buildConfig at that moment, so a country has to be replaced before this is called.
 */
const service = (switches: object = {}, listingReferenceData = {}) =>
  new FilterDataService({
    filterReferenceSource: FILTER_REFERENCE,
    filterConfigSource: FILTER_CONFIG,
    appState: {...nothing, ...switches},
    referenceDataService: {listingReferenceData},
  })

const sale = SearchCriteria.newResidential()
const rent = SearchCriteria.newRentalResidential()
/**
 * For such a search getFilterComponent returns the new launch rows at once, without looking at the
 * switches.
 */
const newLaunch = new SearchCriteria({...sale, isNewLaunchSearch: true})

// Texts such as "Any" and "All" are translated when a value set is built, so the translations must
// be ready before the first test.
beforeAll(() => initializeI18n('en-SG'))

// The last two columns are ids that must show and ids that must not. A rental shows either beds or
// rentalType, depending on isNewRoomRentalVariant; the case for buying turns that switch on as
// well, to show that beds stays when the search is no rental.
test.each<[string, SearchCriteria | undefined, object, FilterId[], FilterId[]]>([
  ['to rent a home', rent, {}, ['beds'], ['rentalType', 'isDiversityFriendly']],
  ['to rent a home or a room', rent, {isNewRoomRentalVariant: true}, ['rentalType'], ['beds']],
  [
    'to buy',
    sale,
    {isNewRoomRentalVariant: true, isCarParkFilterEnabled: true},
    ['beds', 'carPark'],
    ['auctionProperties', 'isVerifiedListing'],
  ],
  ['among new launches', newLaunch, {}, ['completionYear'], ['baths']],
  ['for nothing yet', undefined, {}, [], ['location']],
])('a search %s has its own filters', (_, criteria, switches, shown, missing) => {
  // The id of a row is a list, as one row can serve several filters.
  const ids = service(switches)
    .getFilterComponent(criteria)
    .flatMap(({id}) => id)
  expect(ids).toEqual(expect.arrayContaining(shown))
  // Comparing the unwanted ids with an empty list makes a failure name those that slipped through.
  expect(ids.filter(id => missing.includes(id))).toEqual([])
})

// The last column holds the marks that survive the link, which differ by country, intent and
// market. Its order matters, as both comparisons below are ordered.
test.each([
  ['sg', 'to buy', {listing_type: 'sale'}, ['isVerifiedListing']],
  ['sg', 'to rent', {listing_type: 'rent'}, ['isVerifiedListing', 'isDiversityFriendly']],
  ['th', 'to rent', {listing_type: 'rent'}, ['isVerifiedListing']],
  ['my', 'to buy', {listing_type: 'sale'}, ['isVerifiedListing', 'isVerifiedAgent']],
  ['my', 'to rent', {listing_type: 'rent'}, ['isVerifiedListing', 'isDiversityFriendly', 'isVerifiedAgent']],
  ['my', 'for a shop', {listing_type: 'sale', market: 'commercial'}, []],
] as const)(
  'in %s, all that a link to homes %s asks for shows and can be taken back, also what is switched off',
  (country, _, link, kept) => {
    // Comes before the criteria and the service are made, since the service reads the country in
    // its constructor.
    const market = jest.replaceProperty(buildConfig, 'COUNTRY', country)
    const marks = {isVerified: 'true', isDiversityFriendly: 'true', isVerifiedAgent: 'true', auctionProperties: 'true', newProject: 'true'}
    const facts = {beds: '2', baths: '2', carPark: '1', tenure: 'F', floor_level: 'HIGH', minPricePerArea: '900', mintop: '2010'}
    const criteria = SearchCriteria.fromDeeplinkParameters({...link, ...marks, ...facts})
    expect(['isVerifiedListing', 'isDiversityFriendly', 'isVerifiedAgent'].filter(mark => criteria[mark as 'isVerifiedAgent'])).toEqual(
      kept,
    )
    const filters = service({})
    // No opened search is passed, so the criteria stand in for it. That keeps isVerifiedAgent
    // among the choices although its switch is off.
    const choices = filters.getValueSet({id: 'onlyOnZorvani', searchCriteria: criteria})?.map(({code}) => code)
    if (criteria.onlyOnZorvani) expect(choices).toEqual(kept)
    // The rows are worked out once, before the first value is cleared. Asking again in between
    // would drop a switched-off filter as soon as its value is gone.
    for (const {id} of filters.getFilterComponent(criteria)) for (const each of id) filters.updateValue(criteria, undefined, each)
    // A value that is set and counted but has no row to clear it would leave the count above zero.
    expect(filters.getDefaultValue(criteria, 'filter')).toBe(0)
    market.restore()
  },
)

// The columns are the filter, the value handed in and what is read back. A lone code becomes a
// list, so '2' for beds gives ['2'], while 'ALL_R' reads back as '-1', the code for any. A text
// for location changes nothing; an empty one removes the place.
test.each<[FilterId, unknown, unknown]>([
  ['newProject', false, undefined],
  ['newProject', 'yes', true],
  ['freetext', '', undefined],
  ['minprice', '500000', 500_000],
  ['maxprice', undefined, undefined],
  ['distanceToMRT', '0.5', 0.5],
  ['maxTenants', ['1', '2'], [1, 2]],
  ['property_type', 'ALL_R', '-1'],
  ['floor_level', ['LOW'], ['LOW']],
  ['beds', '2', ['2']],
  ['location', 'Bedok', 'The Reef'],
  ['location', '', undefined],
])('%s takes %j as %j', (id, value, kept) => {
  const criteria = new SearchCriteria({property_type_code: ['APT']})
  criteria.setAutoSuggestionItem(AutoSuggestionItem.fromProperty(4, 'The Reef'))
  const filters = service()
  filters.updateValue(criteria, value, id)
  expect(filters.getDefaultValue(criteria, id)).toEqual(kept)
  // Choosing a group clears the types chosen within the former one; other filters must leave them
  // alone.
  expect(criteria.getPropertyTypeCode()).toEqual(id === 'property_type' ? [] : ['APT'])
})

/**
 * Starts at zero, so a highest of 6 gives seven choices, "0 bedrooms" to "6 bedrooms".
 */
const counts = (thing: string, highest: number) =>
  Array.from({length: highest + 1}, (_, count) => ({code: String(count), description: `${count} ${thing}`}))
/**
 * Bedrooms exceed the limit of five and end in "5+". Bathrooms lose the zero, which leaves exactly
 * four and no merged choice.
 */
const reference = {
  bedrooms: counts('bedrooms', 6),
  bathrooms: counts('bathrooms', 4),
  furnishing: [{code: 'residential', description: '', children: [{code: 'X', description: 'Sparse'}]}],
}

const none = {}
// The last column lists just the first descriptions expected. A listingType in the request
// overrides that of the criteria, which is why a sale search can be offered rental prices.
test.each<[string, Parameters<FilterDataService['getValueSet']>[0], object, string[]]>([
  ['prices to buy', {id: 'minprice', searchCriteria: sale}, none, ['200,000']],
  ['prices to rent', {id: 'minprice', searchCriteria: sale, listingType: 'rent'}, none, ['500']],
  ['rooms among the homes to rent', {id: 'beds', searchCriteria: rent}, reference, ['Room', 'Entire unit']],
  ['bedrooms of the service', {id: 'beds', searchCriteria: sale}, reference, ['0', '1', '2', '3', '4', '5+']],
  ['bathrooms of the service', {id: 'baths'}, reference, ['1', '2', '3', '4']],
  ['furnishing of the service', {id: 'furnishing', searchCriteria: sale}, reference, ['Sparse']],
  ['furnishing without the service', {id: 'furnishing', searchCriteria: sale}, none, ['Unfurnished']],
  ['groups of homes', {id: 'property_type', searchCriteria: sale}, none, ['Any', 'Condo', 'Landed', 'HDB']],
  ['groups of new launches', {id: 'property_type', searchCriteria: newLaunch}, none, ['Any', 'Condo', 'Landed']],
  ['no group without a market', {id: 'property_type'}, none, ['Any']],
  ['types of a group', {id: 'property_type_code', searchCriteria: sale, propertyType: 'N'}, none, ['All', 'Condominium']],
  ['nothing within any group', {id: 'property_type_code', searchCriteria: sale, propertyType: '-1'}, none, []],
  ['marks of homes to buy', {id: 'onlyOnZorvani', searchCriteria: sale}, none, ['Verified listings']],
])('offers %s', (_, request, listingReference, choices) => {
  const offered = service({}, listingReference).getValueSet(request)!
  // Takes at least one choice, so that a case expecting none fails when something is offered; a
  // slice of length zero would match whatever came back.
  expect(offered.slice(0, Math.max(choices.length, 1)).map(({description}) => description)).toEqual(choices)
})
