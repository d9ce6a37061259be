/*
 * Checks that a search survives being saved and read again, and that two searches share a key just
 * when they should. Most round trips compare the query that a search sends rather than its fields,
 * since a rebuilt place may lack the names of its parts. Other cases pin the exact parameters that
 * are saved, and how parameters that the app didn't write are read. The test by country changes
 * the shared build configuration, so its order among the tests matters.
 */
import {buildConfig} from '@/platform/build-config'
import {AutoSuggestionItem, type SuggestionFields} from '@zv/criteria/AutoSuggestionItem'
import {FILTER_CONFIG} from '@zv/criteria/config/filterConfig'
import {FILTER_REFERENCE} from '@zv/criteria/config/filterReference'
import {FilterDataService} from '@zv/criteria/filters/FilterDataService'
import {type CriteriaRecord, SearchCriteria} from '@zv/criteria/SearchCriteria'
import {SuggestionObjectType as Type} from '@zv/criteria/SuggestionObjectType'
import {criteriaOfSaved, type SavedSearch, savedParamsOf, savedSearchOf, searchKeyOf} from './savedSearch'

/**
 * One fixed locale, so that two queries can differ only by their criteria.
 */
const query = (criteria: SearchCriteria) => criteria.toSearchCriteriaParam({locale: 'en-SG'})
/** By way of the service, which keeps JSON. */
const reopened = (criteria: SearchCriteria) => criteriaOfSaved(JSON.parse(JSON.stringify(savedSearchOf(criteria))))

/**
 * The comma in the name would show if a label were ever split like a list of codes.
 */
const item = (objectType: string, objectId: string, more?: Partial<SuggestionFields>) =>
  new AutoSuggestionItem({objectType, objectId, displayText: 'Somewhere, nice', ...more})
/**
 * What is left of a district when only its code was kept.
 */
const nameless = (code: string) => ({code, description: ''})
/**
 * Neither coordinate is 0, which placeOfSaved would read as missing.
 */
const point = {latitude: 1.3, longitude: 103.8}
/**
 * Two type codes, because placeOfSaved puts the zones together from two separate parameters.
 */
const zones = [
  {code: '7', description: 'Bang Na', typeCode: 'N'},
  {code: '71', description: 'Bang Na Nuea', typeCode: 'SN'},
]

// Covers the ways a place is read back: typed words with and without districts, a point, joined
// codes, and places such as schools that go by an id or a name.
test.each<SuggestionFields>([
  AutoSuggestionItem.fromFreeText('sea view'),
  AutoSuggestionItem.fromFreeText('sea view', ['D01', 'D02']),
  AutoSuggestionItem.fromLocation('Here', 1.3, 103.8),
  AutoSuggestionItem.fromProperty('12', 'The Sail'),
  AutoSuggestionItem.fromMRT(['NS1', 'EW24'], 'Jurong East'),
  AutoSuggestionItem.fromZones(zones),
  AutoSuggestionItem.fromHDBEstates([
    {code: 'AMK', description: 'Ang Mo Kio'},
    {code: 'BD', description: 'Bedok'},
  ]),
  AutoSuggestionItem.fromDistricts([
    {code: 'D01', description: 'Boat Quay, Marina'},
    {code: 'D02', description: 'Chinatown'},
  ]),
  AutoSuggestionItem.fromState({code: 'SEL', description: 'Selangor'}, {code: 'PJ', description: 'Petaling'}, [
    {code: 'A1', description: 'Ara'},
  ]),
  item(Type.Region, 'SEL'),
  item(Type.District, 'D09'),
  item(Type.Area, 'A1,A2'),
  item(Type.HdbEstate, 'AMK'),
  item(Type.Neighborhood, '7'),
  item(Type.SubNeighborhood, '71'),
  item(Type.Street, 'S77'),
  item(Type.MrtStation, 'NS1/EW24', point),
  item(Type.School, '501', point),
  item(Type.Transportation, 'BTS Nana', point),
])('a saved search opens where it was made: %j', place => {
  const criteria = new SearchCriteria({...SearchCriteria.newResidential(), _autoSuggestionItem: place})
  // The names of single districts or zones aren't saved, only their codes and one label for all,
  // so the items themselves may differ.
  expect(query(reopened(criteria))).toEqual(query(criteria))
  // The label travels in mobileParams, apart from the parameters, so it is checked on its own.
  expect(reopened(criteria).autoSuggestionItem?.displayText).toBe(place.displayText)
})

// Some of these change shape on the way. A choice such as "2A,2S" stands for two types, completion
// years become a range, and a rented room is kept as -1 beds because rentalType isn't saved.
test.each<CriteriaRecord>([
  {},
  {property_type: 'N', property_type_code: ['-1']},
  {property_type: 'H', property_type_code: ['2A,2S', '3A']},
  {market: 'commercial', property_type: 'ALL_C'},
  {minprice: 500_000, maxprice: 900_000, minsize: 700, beds: ['3', '5'], baths: ['2'], tenure: ['F'], floorLevel: ['LOW']},
  {listing_type: 'rent', rentalType: 'room', beds: ['-1']},
  {listing_type: 'rent', rentalType: 'ent'},
  {listing_type: 'rent', beds: ['-1', '2']},
  {listing_type: 'rent', rentalType: 'all', furnishing: ['FULL'], availability: ['1', '2'], maxTenants: [2], lease_term: ['3MoreYR']},
  {newProject: true, auctionProperties: true, listingFeatures: ['with_stream', 'with_floorplans'], unitFeatures: ['BALC', 'BBQ']},
  {onlyOnZorvani: ['isVerifiedListing'], isVerifiedListing: true, carPark: ['5'], keyword: 'corner', sort: 'price_low_to_high'},
  {newProject: true, completionYear: ['2027', '2028']},
])('it looks for the same: %j', fields => {
  const criteria = new SearchCriteria({...SearchCriteria.newResidential(), ...fields})
  // Sorting isn't saved, so the original has to drop it before the two can be equal.
  expect(query(reopened(criteria))).toEqual(query(new SearchCriteria({...criteria, sort: undefined})))
  // The key leaves out sorting by itself, so here the original goes in as it is.
  expect(searchKeyOf(reopened(criteria))).toBe(searchKeyOf(criteria))
})

// A district has no point to measure from, so its distance must not count. For a school, "1.0" has
// to equal no distance given. Stations differ only by the spaces between them, and the last pair
// only by order.
test.each<[CriteriaRecord, CriteriaRecord]>([
  [{_autoSuggestionItem: item(Type.District, 'D09'), distance: '1.0'}, {_autoSuggestionItem: item(Type.District, 'D09')}],
  [{_autoSuggestionItem: item(Type.School, '501', point), distance: '1.0'}, {_autoSuggestionItem: item(Type.School, '501', point)}],
  [{_autoSuggestionItem: item(Type.MrtStation, 'NS1 / EW24', point)}, {_autoSuggestionItem: item(Type.MrtStation, 'NS1/EW24', point)}],
  [
    {beds: ['2', '1'], tenure: ['L99', 'F']},
    {beds: ['1', '2'], tenure: ['F', 'L99']},
  ],
])('%j looks for the same as %j', (one, other) => {
  expect(searchKeyOf(new SearchCriteria(one))).toBe(searchKeyOf(new SearchCriteria(other)))
})

test.each(['my', 'sg', 'th'] as const)('%s has a row that shows the mark of a link or a saved search, and takes it back', country => {
  // Set before the filters are built from it. It isn't set back, so the tests below run with "th".
  buildConfig.COUNTRY = country
  const filters = new FilterDataService({
    filterConfigSource: FILTER_CONFIG,
    filterReferenceSource: FILTER_REFERENCE,
    appState: {} as never,
    referenceDataService: {listingReferenceData: {}},
  })
  const saved = criteriaOfSaved({saveSearchId: '1', status: 'ACT', searchParams: {isVerifiedListing: true}})
  // The mark comes in by two ways, from saved parameters and from a link, and both must light the
  // same row.
  for (const criteria of [saved, SearchCriteria.fromDeeplinkParameters({isVerified: 'true'})]) {
    // The row goes by a different first id depending on the country, so either beginning will do.
    // If there is none, taking its id throws and the test fails.
    const {id} = filters.getFilterComponent(criteria).find(row => /^(isVerifiedListing|onlyOn)/.test(row.id[0]))!
    expect(filters.getDefaultValue(criteria, id[0])).toBeTruthy()
    filters.updateValue(criteria, undefined, id[0])
    // Clearing the row must leave nothing that still counts as a filter.
    expect(filters.getDefaultValue(criteria, 'filter')).toBe(0)
  }
})

test('the service hears of no filter that it has no word for', () => {
  // Both the list and the single flags are set, so that neither form can slip through.
  const marks: CriteriaRecord = {onlyOnZorvani: ['isVerifiedListing', 'isVerifiedAgent'], isVerifiedListing: true, isVerifiedAgent: true}
  const params = savedParamsOf(new SearchCriteria({...SearchCriteria.newResidential(), ...marks, completionYear: ['2027']}))
  // A single year makes both ends of the range.
  expect(params).toMatchObject({isVerifiedListing: true, mintop: 2027, maxtop: 2027})
  // Looks at the names of the parameters, as empty ones are dropped altogether and not sent as
  // undefined.
  expect(Object.keys(params)).not.toEqual(expect.arrayContaining([expect.stringMatching(/^(onlyOn|isVerifiedAgent|completion)/)]))
})

test('the service gets numbers for rooms, and no codes that mean nothing', () => {
  // Starts without the residential defaults, so that the expected objects can list everything that
  // is saved.
  const params = (fields: CriteriaRecord) => savedParamsOf(new SearchCriteria(fields))
  // "-1" goes because another type stands beside it; alone it would stay. The beds "3" and "1,2"
  // are split, made numbers and sorted to 1, 2, 3.
  expect(params({property_type: 'ALL_R', property_type_code: ['-1', 'N'], beds: ['3', '1,2']})).toEqual({
    property_type_code: ['N'],
    beds: [1, 2, 3],
  })
  // A room outweighs the chosen 2 beds and is saved as -1. The flag for new projects is sent as a
  // word.
  expect(params({listing_type: 'rent', rentalType: 'room', beds: ['2'], newProject: true})).toEqual({
    listing_type: 'rent',
    beds: [-1],
    newProject: 'true',
  })
})

// A range is spelled out, so 2 to 4 gives three choices, but a minimum alone gives just itself.
// Rented with -1 beds reads as a room, and its -1 baths as no choice.
test.each<[SavedSearch['searchParams'], CriteriaRecord]>([
  [{minbed: 2, maxbed: 4}, {beds: ['2', '3', '4']}],
  [
    {minbed: 3, minbath: 2},
    {beds: ['3'], baths: ['2']},
  ],
  [
    {listing_type: 'rent', minbed: -1, minbath: -1},
    {beds: ['-1'], baths: undefined, rentalType: 'room'},
  ],
  [{district_code: ['D09', 'D10']}, {_autoSuggestionItem: AutoSuggestionItem.fromDistricts([nameless('D09'), nameless('D10')])}],
])('%j of an older search, or of one made on the web site, reads %j', (searchParams, fields) => {
  // Only the listed fields are compared. Baths that are listed as undefined must really be so.
  expect(criteriaOfSaved({saveSearchId: '1', status: 'ACT', searchParams})).toMatchObject(fields)
})
