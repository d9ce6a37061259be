import {observable, runInAction} from 'mobx'
import {initializeI18n} from '@/core/i18n/older/t'
import {Result} from '@/core/older/network/OlderResult'
import {ReferenceDataService} from './ReferenceDataService'

const geo = {
  R1: {
    region: 'Central',
    districts: [
      {k: 'D02', v: 'Chinatown', areas: [{k: 'A3', v: 'Outram'}]},
      {k: 'D01', v: 'Boat Quay'},
    ],
  },
  R2: {region: 'East', districts: [{k: 'D15', v: 'Katong'}]},
}
const listing = {
  estates: [{code: 'BEDOK', description: 'Bedok'}],
  propertyTypes: [
    {
      code: 'residential',
      description: 'Residential',
      children: [
        {code: 'N', description: 'Condominium', children: [{code: 'APT', description: 'Apartment', isHidden: true}]},
        {code: 'H', description: 'HDB', children: []},
      ],
    },
    {code: 'commercial', description: 'Commercial', children: [{code: 'R', description: 'Retail'}]},
  ],
}
const neighborhoods = {isSuccess: true, data: {results: [{areaId: '7', name: 'Tiong Bahru', typeCode: 'NB', areaType: 'zone'}]}}

const answer = (data: object) => jest.fn(async () => new Result<any>(true, data, 200))

function serviceWith({fetchGeo = answer(geo), fetchListing = answer(listing), fetchNeighborhoods = answer(neighborhoods)} = {}) {
  const appState = observable({country: 'sg' as const, locale: 'en-TH' as const, data: {locale: 'en-TH'}}) as any
  const service = new ReferenceDataService({
    geoReferenceDataRepository: {fetchReferenceData: fetchGeo, fetchNeighborhoodReferenceData: fetchNeighborhoods},
    listingReferenceDataRepository: {fetchReferenceData: fetchListing},
    appState,
  })
  return {service, appState, fetchGeo, fetchListing, fetchNeighborhoods}
}

beforeAll(() => initializeI18n('en-SG'))

test('a look-up waits for the first load', async () => {
  const {service} = serviceWith()
  const districts = service.getDistricts(undefined, true)
  await service.loadReferenceData()
  expect(await districts).toEqual([
    {code: 'D01', description: 'Boat Quay'},
    {code: 'D02', description: 'Chinatown', areas: [{code: 'A3', description: 'Outram'}]},
    {code: 'D15', description: 'Katong'},
  ])
})

test('look-ups fail at once after a failed load, until a later one succeeds', async () => {
  const fetchGeo = jest.fn(async () => new Result<any>(true, geo, 200)).mockResolvedValueOnce(new Result(false, {message: ''}, 400) as any)
  const {service} = serviceWith({fetchGeo})
  await service.loadGeoReferenceData()
  await expect(service.getRegions()).rejects.toThrow('No reference data were loaded, reference data type: geo')
  await service.loadGeoReferenceData()
  expect(await service.getRegions()).toHaveLength(2)
})

test('an empty copy of an offline start is filled by the next look-up', async () => {
  const fetchListing = answer(listing).mockResolvedValueOnce(new Result(true, {}, 200))
  const {service} = serviceWith({fetchListing})
  await service.loadListingReferenceData()
  const [estates, label] = await Promise.all([service.getEstates(), service.getReferenceDataLabel('propertyTypes.residential.N')])
  expect([estates[0].description, label]).toEqual(['Bedok', 'Condominium'])
  expect(fetchListing).toHaveBeenCalledTimes(2)
})

test('names follow the language of the app', async () => {
  const {service, appState, fetchGeo, fetchListing, fetchNeighborhoods} = serviceWith()
  await service.loadReferenceData()
  runInAction(() => (appState.data = {locale: 'en-TH'}))
  expect(fetchGeo).toHaveBeenCalledTimes(1)
  runInAction(() => (appState.data = {locale: 'th-TH'}))
  for (const fetch of [fetchGeo, fetchListing, fetchNeighborhoods]) expect(fetch).toHaveBeenCalledTimes(2)
})

test('names in the language of before, which come late, are not taken', async () => {
  const answers: ((result: Result<any>) => void)[] = []
  const fetchGeo = jest.fn(() => new Promise<any>(resolve => answers.push(resolve)))
  const {service} = serviceWith({fetchGeo})
  const loads = [service.loadGeoReferenceData(), service.loadGeoReferenceData()]
  answers[1](new Result(true, {R1: {region: 'กลาง'}}, 200))
  await loads[1]
  answers[0](new Result(true, geo, 200))
  await loads[0]
  expect(await service.getRegions()).toEqual([{code: 'R1', description: 'กลาง'}])
})

test('listing data are found by codes and by query', async () => {
  const {service} = serviceWith()
  await service.loadReferenceData()
  expect(await service.getAllReferenceDataChildrenFor('propertyTypes.residential', 2)).toEqual([
    {code: 'APT', description: 'Apartment', isHidden: true},
    {code: 'H', description: 'HDB'},
  ])
  expect(await service.getAllReferenceDataChildrenByQuery("$.propertyTypes..[?(@.code=='N')]")).toEqual([
    {code: 'APT', description: 'Apartment', isHidden: true},
  ])
  expect(await service.getAllReferenceDataChildrenByQuery('$.propertyTypes[1]')).toEqual([{code: 'R', description: 'Retail'}])
  await expect(service.getReferenceDataLabel('propertyTypes')).rejects.toThrow('No label found')
  await expect(service.getAllReferenceDataChildrenFor('propertyTypes.land')).rejects.toThrow(
    'No children reference data found for code: propertyTypes.land, depth: undefined',
  )
  await expect(service.getArea('A9')).rejects.toThrow('No area found')
})

test.each([
  ['all_r', 'All Residential', 'residential'],
  ['H', 'HDB', 'residential'],
  ['R', 'Retail', 'commercial'],
  ['X', 'All Property Types', 'residential'],
])('group %s is "%s" in the %s market', async (group, label, market) => {
  const {service} = serviceWith()
  await service.loadReferenceData()
  expect([await service.getPropertyGroupLabel(group), await service.getMarketLabel(group)]).toEqual([label, market])
})

test.each([
  ['missing', new Result(true, {isSuccess: true, data: {results: []}}, 200)],
  ['failed', new Result(false, {message: ''}, 500) as any],
])('a %s neighbourhood list is fetched before it is given', async (_, first) => {
  const fetchNeighborhoods = answer(neighborhoods).mockResolvedValueOnce(first)
  const {service} = serviceWith({fetchNeighborhoods})
  await service.loadNeighborhoodReferenceData()
  expect(await service.getNeighborhoods()).toEqual([{code: '7', description: 'Tiong Bahru', typeCode: 'NB', areaType: 'zone'}])
  expect(fetchNeighborhoods).toHaveBeenLastCalledWith(true)
})
