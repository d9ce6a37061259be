/*
 * Checks that a search survives being watched: it is turned into the service's parameters, sent
 * through JSON, opened again and compared with the first. Each row of the table gives the fields
 * of a search and the parameters that matter for it. The last test is about a street, which can't
 * be told by its code, and about filters that are left out.
 */
import {AutoSuggestionItem, type SuggestionFields} from '@zv/criteria/AutoSuggestionItem'
import {type CriteriaRecord, SearchCriteria} from '@zv/criteria/SearchCriteria'
import {SuggestionObjectType as Type} from '@zv/criteria/SuggestionObjectType'
import {criteriaOfWatchList, watchedParamsOf, type WatchedParams} from './watchList'

/**
 * The defaults as plain fields, so that a row need only name what it changes.
 */
const homes = {...SearchCriteria.newResidential()}
/**
 * The name has a comma in it, so a name wrongly split like a list of codes would show.
 */
const item = (objectType: string, objectId: string, more?: Partial<SuggestionFields>) =>
  new AutoSuggestionItem({objectType, objectId, displayText: 'Somewhere, nice', ...more})
const point = {latitude: 1.3, longitude: 103.8}
const districts = [
  {code: 'D01', description: 'Marina'},
  {code: 'D02', description: 'Chinatown'},
]

// The rows also fix how lists are written: beds of '1,2' and '3' become '1,2,3', and the station
// 'NS1/EW24' becomes 'NS1,EW24'. Combined places matter too, as free text within a district must
// keep both parts.
test.each<[CriteriaRecord, WatchedParams]>([
  [{_autoSuggestionItem: AutoSuggestionItem.fromDistricts(districts)}, {districtCode: 'D01,D02'}],
  [{_autoSuggestionItem: item(Type.School, '7', point)}, {centerLatitude: 1.3, centerLongitude: 103.8, distance: '1'}],
  [{_autoSuggestionItem: item(Type.MrtStation, 'NS1/EW24', point)}, {mrtStations: 'NS1,EW24', centerLatitude: 1.3, distance: '1'}],
  [{_autoSuggestionItem: AutoSuggestionItem.fromProperty('12', 'The Sail')}, {propertyId: 12}],
  [{_autoSuggestionItem: item(Type.HdbEstate, 'AMK')}, {hdbEstate: 'AMK'}],
  [{_autoSuggestionItem: item(Type.Area, 'A1,A2')}, {areaCode: 'A1,A2'}],
  [{_autoSuggestionItem: AutoSuggestionItem.fromFreeText('sea view', ['D01'])}, {freetext: 'sea view', districtCode: 'D01'}],
  [{_autoSuggestionItem: AutoSuggestionItem.fromState({code: 'SEL', description: 'Selangor'})}, {regionCode: 'SEL'}],
  [
    {beds: ['1,2', '3'], baths: ['5'], property_type: 'N', property_type_code: ['-1', 'CONDO', 'APT']},
    {bedrooms: '1,2,3', bathrooms: '5', propertyTypeGroup: 'N', propertyTypeCode: 'CONDO,APT'},
  ],
  [
    {listing_type: 'rent', rentalType: 'ent', availability: ['2', '3'], furnishing: ['FULL']},
    {bedrooms: '0,1,2,3,4,5', minAvailabilityFrom: 30, maxAvailabilityTo: 90, furnishing: 'FULL'},
  ],
  [
    {newProject: true, isVerifiedListing: true, listingFeatures: ['with_stream'], unitFeatures: ['BALC', 'BBQ'], listing_posted: 3},
    {newProject: true, isVerified: true, with_stream: 1, unitFeatures: 'BALC,BBQ', lastPosted: 3},
  ],
])('%j is watched, and opens as the same search', (fields, expected) => {
  const criteria = new SearchCriteria({...homes, ...fields})
  const watched = watchedParamsOf(criteria)
  // A loose match, since the defaults may add parameters that a row doesn't name.
  expect(watched).toMatchObject({market: 'residential', ...expected})
  // By way of the service, which keeps JSON.
  const reopened = criteriaOfWatchList(
    JSON.parse(JSON.stringify({selectionCriteria: watched, locationDisplayText: criteria.getLocationLabel()})),
  )
  // Three comparisons, as each can fail alone: what would be watched again, what a search would
  // ask for, and the place as the user reads it.
  expect(watchedParamsOf(reopened)).toEqual(watched)
  expect(reopened.toSearchCriteriaParam({locale: 'en-SG'})).toEqual(criteria.toSearchCriteriaParam({locale: 'en-SG'}))
  expect(reopened.getLocationLabel()).toBe(criteria.getLocationLabel())
})

test('a street is told by its name, and filters that the service doesn’t know stay out', () => {
  // `minsize` and `sort` are set here and missing from the expected parameters below. The match
  // there is exact, so either would fail the test if it slipped through.
  const street = {...homes, _autoSuggestionItem: item(Type.Street, 'S77'), minsize: 700, sort: 'price_low_to_high'}
  const watched = {market: 'residential', listingType: 'sale', freetext: 'Somewhere, nice'}
  expect(watchedParamsOf(new SearchCriteria(street))).toEqual({...watched, searchType: 'street'})
  // A keyword takes the street's mark away: `searchType` must be missing here, though the street's
  // name still goes as free text.
  expect(watchedParamsOf(new SearchCriteria({...street, keyword: 'corner'}))).toEqual({...watched, keyword: 'corner'})
})
