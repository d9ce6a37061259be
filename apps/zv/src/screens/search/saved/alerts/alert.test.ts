/*
 * Checks the translation between criteria and alerts, chiefly as a round trip: criteria become
 * parameters, an alert with the matching answer is opened again, and both must give the same
 * parameters and the same place. Single tests take alerts that don't fit the app's filters one to
 * one. One goes through the repository with a stubbed network, to see how districts are named.
 */
import {AutoSuggestionItem} from '@zv/criteria/AutoSuggestionItem'
import {type CriteriaRecord, SearchCriteria} from '@zv/criteria/SearchCriteria'
import {criteriaOfSaved} from '../savedSearch'
import {type Alert, alertParamsOf, savedSearchOfAlert} from './alert'
import {AlertsRemoteRepository} from './AlertsRemoteRepository'

const homes = {...SearchCriteria.newResidential()}
const selangor = AutoSuggestionItem.fromState({code: 'SEL', description: 'Selangor'}, {code: 'PJ', description: 'Petaling'})

// A row has the fields of the criteria, the parameters expected beyond the common ones, and what
// the service answers. The last two differ in shape: bedrooms go out as '1,2' and come back as
// `minBed` 1 and `maxBed` 2.
test.each<[CriteriaRecord, object, Partial<Alert>]>([
  [
    {minprice: 500_000, beds: ['1,2'], tenure: ['F']},
    {minPrice: 500_000, beds: '1,2', tenure: 'F'},
    {minPrice: 500_000, minBed: 1, maxBed: 2, tenure: 'F'},
  ],
  [{_autoSuggestionItem: selangor}, {regionCode: 'SEL', districtCodes: 'PJ'}, {regionCode: 'SEL', districtCodes: 'PJ'}],
  [
    {_autoSuggestionItem: AutoSuggestionItem.fromLocation('Here', 1.3, 103.8)},
    {latitude: 1.3, longitude: 103.8, distance: 1},
    {latitude: 1.3, longitude: 103.8, distance: 1},
  ],
  [{_autoSuggestionItem: AutoSuggestionItem.fromMRT(['EW24'], 'Jurong East')}, {freetext: 'Jurong East'}, {freetext: 'Jurong East'}],
  [
    {_autoSuggestionItem: AutoSuggestionItem.fromProperty(12, 'The Sail'), listingFeatures: ['with_stream']},
    {propertyId: '12', condo: '12', hasStream: 1},
    {propertyId: 12, hasStream: true},
  ],
  [
    {listing_type: 'rent', rentalType: 'room', beds: ['2']},
    {listingType: 'rent', beds: '-1'},
    {listingType: 'rent', minBed: -1, maxBed: -1},
  ],
  [
    {listing_type: 'rent', beds: ['0', '1']},
    {listingType: 'rent', beds: '0,1'},
    {listingType: 'rent', minBed: 0, maxBed: 1},
  ],
])('%j is kept as an alert, and opens as the same search', (fields, params, answer) => {
  const criteria = new SearchCriteria({...homes, ...fields})
  // The parameters of the row come last, so that the rows to rent can replace 'sale'.
  expect(alertParamsOf(criteria)).toEqual({
    listingType: 'sale',
    statusCode: 'ACT',
    propertyType: 'ALL_R',
    application: 'ANDRD',
    ...params,
  })
  const alert = {id: 7, statusCode: 'ACT', listingType: 'sale', propertyType: 'ALL_R', isCommercial: false, ...answer} as const
  // An alert doesn't carry the name of its place, so it is passed in, as the repository does with
  // the name it finds.
  const reopened = criteriaOfSaved(savedSearchOfAlert(alert, criteria.getLocationLabel()))
  // The parameters are compared and not the criteria, as an alert can bring back no more than
  // these.
  expect(alertParamsOf(reopened)).toEqual(alertParamsOf(criteria))
  expect(reopened.getLocationLabel()).toBe(criteria.getLocationLabel())
})

test('an alert for two districts and 5 to 7 bedrooms looks for both, and for five or more', () => {
  const alert = {id: 7, statusCode: 'ACT', listingType: 'sale', districtCodes: 'D01,D02', minBed: 5, maxBed: 7} as const
  const criteria = criteriaOfSaved(savedSearchOfAlert(alert, 'Two districts'))
  // The range from 5 to 7 ends in the one choice '5', not in three.
  expect(criteria.beds).toEqual(['5'])
  // Both codes are kept, although the first one alone settles what type of place it is.
  expect(criteria.toSearchCriteriaParam({locale: 'en-SG'}).districtCode).toEqual(['D01', 'D02'])
})

test('an alert for any home to rent has no rooms to filter by', () => {
  // No `maxBed` here: with -1 in both fields it would be a room, as in the table above.
  const anything = savedSearchOfAlert({id: 7, statusCode: 'INACT', listingType: 'rent', minBed: -1})
  expect(criteriaOfSaved(anything).beds).toBeUndefined()
})

test('an alert goes by the names of all its districts, as the search did', async () => {
  // Just what `fetchAll` reads is there, and `as never` lets such partial objects pass the type
  // check.
  const alerts = new AlertsRemoteRepository({
    networkService: {get: async () => ({data: {alerts: [{id: 1, districtCodes: 'D01,D02'}]}, status: 200})},
    urlService: {},
    authModel: {isLoggedIn: true},
    appState: {locale: 'en-SG'},
    referenceDataService: {getDistrict: async (code: string) => ({code, description: code === 'D01' ? 'Raffles Place' : 'Tanjong Pagar'})},
  } as never)
  const {data} = await alerts.fetchAll()
  // Each name has its code in front, and the two follow the order of the alert.
  expect(data).toMatchObject([{mobileParams: {locationLabel: 'D01 Raffles Place, D02 Tanjong Pagar'}}])
})

test('an alert that names no market looks for offices among offices', () => {
  // Without `isCommercial` the market is passed on as 'All', so the commercial one has to come
  // from the property type.
  const offices = savedSearchOfAlert({id: 7, statusCode: 'ACT', listingType: 'sale', propertyType: 'O'})
  expect(criteriaOfSaved(offices).market).toBe('commercial')
})
