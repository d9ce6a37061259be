/*
 * Pins down the words that the mapping functions hand to events, mostly as tables of an input
 * beside its expected output. In the first two tables the mapping runs while the table is being
 * built, so a function that throws there breaks the loading of the whole suite and not a single
 * row. The rows concentrate on precedence and fallbacks: which rule wins when several apply, and
 * what comes out for unknown, empty or missing input.
 */
import {EnquiryType, ProjectEnquiryType} from '@/core/enquiry/enquiryTypes'
import {SearchCriteria} from '@zv/criteria/SearchCriteria'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import {getSearchCategory} from '../vocabulary/familyOf'
import {getEventCategory, getLeadCategory, getListingEventCategory, getScreenEngagementCategory} from './eventCategories'
import {getListingProducts} from './getListingProducts'
import {getEnquiryContent, mapNudgeLocationToAnalytics} from './leads'
import {getSavedLocationType, mapPoiCategoryToAnalytics, mapProjectInsightsModalToAnalytics} from './listingPage'
import {getAnalyticsPageType, getOriginPageType, shouldTrackEcommerce} from './pageTypes'
import {processExperimentValue} from './processExperimentValue'
import {getSearchType, mapBedBathCarPark, mapTransactionFilter} from './searches'

// Several rows set two traits at once to fix which one wins: commercial beats new home, and new
// home beats the property group 'N'.
test.each([
  ['offices before new homes', getSearchCategory({isCommercial: true, listingType: 'sale', listingSubType: 'PROJ'}), 'CommercialSaleCore'],
  ['new homes before condominiums', getSearchCategory({listingSubType: 'PROJ', propertyTypeGroup: 'N'}), 'NewHomeCore'],
  ['public flats for rent', getSearchCategory({listingType: 'rent', propertyTypeGroup: 'H'}), 'HdbRentCore'],
  ['no search', getSearchCategory(undefined), undefined],
  [
    'listings spell their intent in capitals',
    getListingEventCategory({id: 1, typeCode: 'SALE', propertyTypeGroup: 'N'}),
    'CondoSaleEngagement',
  ],
  ['searches never do', getEventCategory(false, 'SALE', undefined, false), 'RentEngagement'],
  ['a new launch on an agent’s page', getLeadCategory({isNewLaunch: true, isAgentPage: true}), 'NewHomeConversion'],
  ['a screen of a search', getScreenEngagementCategory({searchCriteria: SearchCriteria.newResidential()}), 'SaleEngagement'],
  ['a screen of nothing', getScreenEngagementCategory({}), 'OtherEngagement'],
])('family of %s', (_, family, expected) => expect(family).toBe(expected))

// Two spellings of the home page are expected on purpose: 'Homepage' is the real one, 'HomePage'
// the fallback for a page that enquiries do not know.
test.each([
  ['a page with a name of its own', getAnalyticsPageType('ListingSearch'), 'Listing Search'],
  ['a page without one', getAnalyticsPageType('Shortlist'), 'Shortlist'],
  ['the home page of an enquiry', getOriginPageType('HomePage'), 'Homepage'],
  ['a page that enquiries do not know', getOriginPageType('Shortlist'), 'HomePage'],
  ['a nudge within a page', mapNudgeLocationToAnalytics('AgentCard'), 'Agent Card'],
  ['a nudge that led from a page', mapNudgeLocationToAnalytics('HomePage'), 'Homepage'],
])('name of %s', (_, name, expected) => expect(name).toBe(expected))

// ListingDetail depends on where the user came from, and HomePage is not among the origins that
// count. ProjectListingDetail is refused even when opened from ListingSearch.
test.each([
  [{currentPage: 'MapSearch'}, true],
  [{currentPage: 'ListingDetail'}, false],
  [{currentPage: 'ListingDetail', originPage: 'HomePage'}, false],
  [{currentPage: 'ListingDetail', originPage: 'VeravAridu'}, true],
  [{currentPage: 'ProjectListingDetail', originPage: 'ListingSearch'}, false],
] as const)('%j counts as shopping: %s', (pages, expected) => expect(shouldTrackEcommerce(pages)).toBe(expected))

test('how a search came about: the last thing the user did decides', () => {
  const district = {objectType: 'DISTRICT', objectId: 'D09', displayText: 'Orchard'}
  // The item is spread over the district, so each case states just what differs from a plain
  // district suggestion.
  const typeOf = (item: object, ...origins: ['QuickFilter' | undefined, 'SavedSearch'?]) =>
    getSearchType({autoSuggestionItem: {...district, ...item}}, ...origins)
  // Both origins are given here, and the quick filter wins over the saved search.
  expect(typeOf({}, 'QuickFilter', 'SavedSearch')).toBe('Filter')
  expect(typeOf({}, undefined, 'SavedSearch')).toBe('SavedSearch')
  expect(typeOf({usesCurrentLocation: true}, undefined)).toBe('Current Location')
  expect(typeOf({}, undefined)).toBe('SuggestedDistrict')
  // REGION has no entry among the search types, so the general fallback answers, although no
  // filter was used.
  expect(typeOf({objectType: 'REGION'}, undefined)).toBe('Filter')
})

// No products gives null rather than an empty list. In the last row the hero video name replaces
// 'project_listing', and the promoted type is added after it.
test.each<[Partial<ListingRecord>, string[] | null]>([
  [{}, null],
  [{faInfo: {isFeaturedAgent: true, code: ''}, isBoosted: true}, ['Boost']],
  [{isDeveloperProject: true}, ['project_listing']],
  [{isDeveloperProject: true, isHeroVideoProjectListing: true, promotedType: 'Type 1'}, ['hero_video_project_listing', 'dsl_type1']],
])('products of %j', (listing, products) => expect(getListingProducts({id: 1, ...listing})).toEqual(products))

test('values of lists', () => {
  expect(getEnquiryContent([EnquiryType.RoomRental, ProjectEnquiryType.FloorPlan])).toEqual(['Others', 'FloorPlan'])
  // 5, 6 and 7 all become '5+', which must then appear once.
  expect(mapBedBathCarPark({bedrooms: [2, 5, 6, 7]}, 'bedrooms')).toEqual(['2', '5+'])
  // A minSize of 0 counts as not set, so the land size of 500 takes its place; the empty bedroom
  // list leaves no Bed key.
  expect(mapTransactionFilter({minSize: 0, minLandSize: 500, bedroom: []})).toEqual({MinSize: '500'})
  expect(processExperimentValue({rooms: 'test', ads: undefined})).toBe('rooms=test')
  // With no group left the result is undefined, not an empty text.
  expect(processExperimentValue({ads: undefined})).toBeUndefined()
})

test('around a listing', () => {
  // The cast merely satisfies the Country type; 'th' still reaches the function as itself.
  expect(['sg', 'th'].map(country => mapPoiCategoryToAnalytics('train', country as 'sg'))).toEqual(['Mrt', 'Train'])
  expect(mapProjectInsightsModalToAnalytics('PriceTrendMedianPsfTransacted', 'rent')).toBe('MedianPsfRented')
  // Stands in for the translator: it knows one key and returns every other key unchanged.
  const inThai = (key: string) => ({work: 'ที่ทำงาน'})[key] ?? key
  expect(getSavedLocationType('ที่ทำงาน', inThai).code).toBe('WORK')
  expect(getSavedLocationType('Gym', inThai).code).toBe('OTHER')
})
