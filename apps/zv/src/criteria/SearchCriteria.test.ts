import {reaction} from 'mobx'
import type {LocaleCode} from '@/core/config/markets'
import {buildConfig} from '@/platform/build-config'
import {AutoSuggestionItem} from './AutoSuggestionItem'
import type {WebSearchParameters} from './criteriaOfWebSearch'
import {SearchCriteria, type CriteriaRecord} from './SearchCriteria'

const {fromDistricts, fromLocation, fromPlace, fromState, fromStreet, fromZones, fromHDBEstates, fromFreeText, fromProperty} =
  AutoSuggestionItem

function searchFrom(country: 'sg' | 'my' | 'th', filters: CriteriaRecord) {
  buildConfig.COUNTRY = country
  return new SearchCriteria({...SearchCriteria.newResidential(), ...filters})
}

afterEach(() => {
  buildConfig.COUNTRY = 'sg'
})

const feet = {_floorAreaUnits: 'sqft', _landAreaUnits: 'sqft', _floorLengthUnits: 'ft', _landLengthUnits: 'ft'}
const metres = {_floorAreaUnits: 'sqm', _landAreaUnits: 'thai', _floorLengthUnits: 'm', _landLengthUnits: 'm'}
const home = {listingType: 'sale', isCommercial: false, _includePhotos: true, brand: 'zv'}

test.each<[string, 'sg' | 'my' | 'th', LocaleCode, CriteriaRecord, object]>([
  ['anything in Singapore', 'sg', 'en-SG', {}, {...feet, ...home}],
  [
    'public housing by flat type',
    'sg',
    'en-SG',
    {property_type: 'H', property_type_code: ['-1', '3A'], _autoSuggestionItem: fromHDBEstates([{code: 'AMK', description: 'Ang Mo Kio'}])},
    {...feet, ...home, propertyTypeGroup: 'H', hdb_type: ['3A'], hdbEstate: ['AMK']},
  ],
  [
    'shops to rent in two districts',
    'sg',
    'en-SG',
    {
      property_type: SearchCriteria.PROPERTY_TYPE_GROUP_ALL_COMMERCIAL,
      listing_type: 'rent',
      lease_term: ['3MoreYR'],
      _autoSuggestionItem: fromDistricts([
        {code: 'D01', description: 'Raffles Place'},
        {code: 'D02', description: 'Tanjong Pagar'},
      ]),
    },
    {
      ...feet,
      ...home,
      listingType: 'rent',
      isCommercial: true,
      brand: 'wdx',
      districtCode: ['D01', 'D02'],
      tracker: 'D01,D02',
      lease_term: Array.from({length: 18}, (_, index) => `${index + 3}YR`),
    },
  ],
  [
    'around a station and its sister line',
    'sg',
    'en-SG',
    {_autoSuggestionItem: {...fromPlace('NS1 / EW24', 'Jurong East', 'MRT_STATION'), latitude: 1.33, longitude: 103.74}},
    {...feet, ...home, center_lat: 1.33, center_long: 103.74, distanceFromCentre: '1', mrtStations: 'NS1,,,EW24', isPoiSearch: true},
  ],
  [
    'a neighbourhood and a part of another',
    'sg',
    'en-SG',
    {
      _autoSuggestionItem: fromZones([
        {code: '1', description: 'Bedok', typeCode: 'N'},
        {code: '2', description: 'Siglap', typeCode: 'SN'},
      ]),
    },
    {...feet, ...home, zoneIds: ['1'], subZoneIds: ['2']},
  ],
  [
    'a street by its id, not by its name',
    'sg',
    'en-SG',
    {_autoSuggestionItem: fromStreet('77', 'Orchard Road')},
    {...feet, ...home, street: '77', isPoiSearch: true},
  ],
  [
    'a whole flat with any number of bedrooms',
    'sg',
    'en-SG',
    {listing_type: 'rent', rentalType: 'ent', availability: ['2', '3'], tenancyConditions: ['hasWifi', 'ownerStays']},
    {
      ...feet,
      ...home,
      listingType: 'rent',
      bedrooms: [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11],
      minAvailabilityFrom: 30,
      maxAvailabilityTo: 90,
      hasWifi: true,
      ownerStays: false,
    },
  ],
  [
    'Malaysian offices in one district of a state, cheapest first',
    'my',
    'en-MY',
    {
      property_type: 'D',
      property_type_code: ['OFF'],
      market: 'commercial',
      sort: 'price_low_to_high',
      order: 'desc',
      minprice: 0,
      maxprice: 900000,
      _autoSuggestionItem: fromState({code: 'MY14', description: 'Kuala Lumpur'}, {code: 'KLC', description: 'KLCC'}),
    },
    {
      ...feet,
      ...home,
      isCommercial: true,
      propertyTypeGroup: 'D',
      propertyTypeCode: ['OFF'],
      regionCode: 'MY14',
      districtCode: ['KLC'],
      minPrice: 0,
      maxPrice: 900000,
      sort: 'price',
      order: 'asc',
    },
  ],
  [
    'a Thai project finished or almost, in two of a district’s areas',
    'th',
    'th-TH',
    {
      newProject: true,
      completionYear: ['completed', '2026', '2024'],
      beds: ['1', '5'],
      baths: ['2'],
      _autoSuggestionItem: fromState({code: 'TH10', description: 'กรุงเทพ'}, {code: 'WAT', description: 'วัฒนา'}, [
        {code: 'A1', description: 'ทองหล่อ'},
        {code: 'A2', description: 'เอกมัย'},
      ]),
    },
    {
      ...metres,
      ...home,
      listingSubType: 'PROJ',
      maxTopYear: 2026,
      bedrooms: [1, 5, 6, 7, 8, 9, 10, 11],
      bathrooms: [2],
      regionCode: 'TH10',
      districtCode: ['WAT'],
      areaCode: ['A1', 'A2'],
    },
  ],
  [
    'typed words with a keyword within a drawn circle',
    'th',
    'en-TH',
    {freetext: 'river view', keyword: 'corner', distance: '2.5', _autoSuggestionItem: fromLocation('Pin', 13.7, 100.5)},
    {
      ...metres,
      ...home,
      freetext: 'river view corner',
      center_lat: 13.7,
      center_long: 100.5,
      distanceFromCentre: '2.5',
      isPoiSearch: true,
    },
  ],
])('asks for %s', (_name, country, locale, filters, expected) => {
  expect(searchFrom(country, filters).toSearchCriteriaParam({locale})).toEqual(expected)
})

test('asks the older services in their own words, featured listings included', () => {
  const query = searchFrom('my', {beds: ['2'], include_featured: undefined}).toSearchCriteriaParam({
    locale: 'en-MY',
    excludeListingIds: [5],
    transformSearchCriteria: false,
  })
  expect(query).toEqual({
    ...feet,
    listing_type: 'sale',
    market: 'residential',
    _includePhotos: true,
    beds: ['2'],
    exclude_listing_id: [5],
    include_featured: true,
    check_spotlight: true,
    check_premium: true,
  })
})

test('lays a new place over the old one, and tells who watches', () => {
  const criteria = searchFrom('sg', {listing_id: 12})
  const labels: string[] = []
  const stop = reaction(
    () => criteria.getLocationLabel(),
    label => labels.push(label),
  )
  criteria.setAutoSuggestionItemAndResetRelatedFields(fromLocation('Here', 1.3, 103.8, undefined, true))
  criteria.setAutoSuggestionItem(fromDistricts([{code: 'D01', description: 'Raffles Place'}]))
  stop()
  expect(labels).toEqual(['Here', 'D01 Raffles Place'])
  expect(criteria.getListingId()).toBeUndefined()
  expect(criteria.autoSuggestionItem).toMatchObject({objectType: 'OSTREL_DISTRICT', latitude: 1.3, longitude: 103.8})
  expect(criteria.isPoiSearch).toBe(true)
})

test('words without a district are words alone', () => {
  expect(fromFreeText('garden', [])).toEqual(fromFreeText('garden'))
})

test.each([
  ['-1', undefined],
  ['-1, D01, D02', ['D01', 'D02']],
])('the districts "%s" are sent as %j', (objectId, districts) => {
  const place = {...fromDistricts([]), objectId}
  expect(searchFrom('sg', {_autoSuggestionItem: place}).toSearchCriteriaParam({locale: 'en-SG'}).districtCode).toEqual(districts)
})

test('going from rent to sale drops what only rent offers', () => {
  const criteria = searchFrom('sg', {
    listing_type: 'rent',
    beds: ['-1', '2'],
    baths: ['2'],
    minprice: 900,
    lease_term: ['1YR'],
    availability: ['1'],
    isDiversityFriendly: true,
  })
  criteria.changeListingTypeIfNeeded('sale', true)
  expect(criteria).toMatchObject({listing_type: 'sale', beds: ['2'], baths: ['2']})
  expect([criteria.minprice, criteria.lease_term, criteria.availability, criteria.isDiversityFriendly].filter(Boolean)).toEqual([])

  const launches = SearchCriteria.forNewLaunches()
  launches.changeListingTypeIfNeeded('rent', true)
  expect(launches.listing_type).toBe('sale')
})

test.each([
  [{listing_type: 'rent', beds: ['-1'], rentalType: 'room'}, 'room'],
  [{listing_type: 'rent', rentalType: 'ent'}, 'ent'],
])('takes over the filters of %j but not its place', (filters, rentalType) => {
  const target = searchFrom('sg', {listing_type: 'rent', sort: 'date_new_to_old'})
  const source = searchFrom('sg', {
    ...filters,
    sort: 'price_low_to_high',
    floorLevel: ['HIGH'],
    maxprice: 4000,
    tenure: ['F'],
    _autoSuggestionItem: fromFreeText('garden'),
  })
  target.cloneAnotherSearchCriteria(source, 'sg')
  expect(target).toMatchObject({rentalType, floorLevel: ['HIGH'], maxprice: 4000, sort: 'date_new_to_old'})
  expect(target.tenure ?? target.autoSuggestionItem).toBeUndefined()
})

test('looks for more like a listing', () => {
  buildConfig.COUNTRY = 'sg'
  const launch = SearchCriteria.fromListingDetails({
    locale: 'en-SG',
    listing: {
      typeCode: 'SALE',
      isNewLaunch: true,
      propertyTypeGroup: 'N',
      propertyId: 40,
      propertyName: 'The Reef',
      unitTypes: [1, 2, 2, 6].map((bedroom, id) => ({id, unitTypeId: id, bedroom, amenities: []})),
    },
  })
  expect(launch).toMatchObject({beds: ['1', '2', '5'], newProject: true, listing_type: 'sale'})
  expect(launch.autoSuggestionItem).toMatchObject({objectType: 'PROPERTY', objectId: '40', displayText: 'The Reef'})

  const like = (listing: Parameters<typeof SearchCriteria.fromListingDetails>[0]['listing']) =>
    SearchCriteria.fromListingDetails({locale: 'en-SG', listing: {typeCode: 'RENT', propertyTypeGroup: 'L', bedsCount: 0, ...listing}})
  const house = like({districtCode: 'D10', districtText: 'Tanglin'})
  expect(house).toMatchObject({beds: ['0'], listing_type: 'rent'})
  expect(house.autoSuggestionItem).toMatchObject({objectType: 'OSTREL_DISTRICT', objectId: 'D10', displayText: 'D10'})
  buildConfig.COUNTRY = 'my'
  expect(like({districtCode: '1001', districtText: 'Petaling Jaya'}).autoSuggestionItem).toMatchObject({
    objectId: '1001',
    displayText: 'Petaling Jaya',
  })
})

test('reads a search of the web site', () => {
  const criteria = SearchCriteria.fromDeeplinkParameters({
    listing_type: 'rent',
    beds: '2,3',
    maxprice: '4500',
    isVerifiedListing: 'true',
    zone_ids: '11',
    sub_zone_ids: ['12'],
    location_display_text: 'Bedok, Siglap',
  })
  expect(criteria).toMatchObject({listing_type: 'rent', beds: ['2', '3'], maxprice: 4500, isVerifiedListing: true})
  expect(criteria.autoSuggestionItem).toMatchObject({
    displayText: 'Bedok, Siglap',
    objectData: [
      {code: '11', typeCode: 'N'},
      {code: '12', typeCode: 'SN'},
    ],
  })
  expect(SearchCriteria.fromDeeplinkParameters({property_id: 8}).autoSuggestionItem).toEqual(fromProperty('8', ''))
})

test.each<[WebSearchParameters, CriteriaRecord]>([
  [
    {minbed: '4', maxbed: '99999999', minbath: '2'},
    {beds: ['4', '5'], baths: ['2']},
  ],
  [
    {listing_type: 'rent', beds: '-1'},
    {beds: ['-1'], rentalType: 'room'},
  ],
  [{with_floorplans: '1', with_stream: '0'}, {listingFeatures: ['with_floorplans']}],
  [{listing_type: 'rent', minAvailabilityFrom: '-1', maxAvailabilityTo: '30'}, {availability: ['0', '1']}],
  [
    {agent: '7', isVerified: '1'},
    {agent_id: '7', isVerifiedListing: true},
  ],
  [{sort: 'price', order: 'desc'}, {sort: 'price_high_to_low'}],
  [{property_type: 'O'}, {market: 'commercial'}],
  [
    {listingType: 'rent', propertyType: 'H', propertySubType: '3A', district: 'D09'},
    {
      listing_type: 'rent',
      market: 'residential',
      property_type: 'H',
      property_type_code: ['3A'],
      _autoSuggestionItem: fromDistricts([{code: 'D09', description: ''}]),
    },
  ],
  [{region: 'MY14', district: '1401'}, {_autoSuggestionItem: fromPlace(['1401', 'MY14'], '1401, MY14', 'STATE')}],
  [{region: 'MY14', area: '140102'}, {_autoSuggestionItem: fromPlace('140102', '140102', 'AREA')}],
])('understands the words of a link: %j', (words, fields) => {
  expect(SearchCriteria.fromDeeplinkParameters(words)).toMatchObject(fields)
})

test('districts are named in their own order, whichever was pressed first', () => {
  const [orchard, katong] = [
    {code: 'D09', description: 'Orchard'},
    {code: 'D15', description: 'Katong'},
  ]
  expect(fromDistricts([katong, orchard]).displayText).toBe('D09 Orchard, D15 Katong')
})
