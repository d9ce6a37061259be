import type {NetworkService} from '@/core/older/network/NetworkService'
import type {UrlService} from '@/core/older/network/UrlService'
import {MapsRepository} from './MapsRepository'

const webPage = '<html>Down for maintenance</html>'
const bounds = {northEast: {latitude: 1.4, longitude: 103.9}, southWest: {latitude: 1.3, longitude: 103.8}}
const corners = {NE: {lat: 1.4, lng: 103.9}, SW: {lat: 1.3, lng: 103.8}}

function repository(answer: unknown) {
  const asked: any[] = []
  const get = async ({data}: {data: object}) => (asked.push(data), {data: answer, status: 200})
  const maps = new MapsRepository({
    networkService: {get} as unknown as NetworkService,
    urlService: {zvsfURL: 'zvsf'} as UrlService,
    appState: {locale: 'en-SG'},
  })
  return {maps, asked}
}

test.each([
  [2.5, 4],
  [12.3, 12.3],
  [19, 17],
])('at zoom %d the service is asked for %d', async (zoom, sent) => {
  const {maps, asked} = repository({clusters: []})
  await maps.getMapCluster({searchCriteriaParam: {zoom: 1}, zoom, bounds})
  expect(asked).toMatchObject([{zoom: sent, ne: '1.4,103.9', sw: '1.3,103.8', region: 'sg', status_code: 'ACT'}])
})

const rent = {listing_type: 'rent', market: 'residential'}
test.each([
  ['homes for rent', rent, {...rent, maxbed: 5}],
  ['homes for rent, up to two bedrooms', {...rent, maxbed: 2}, {...rent, maxbed: 2}],
  ['shops for rent', {...rent, market: 'commercial'}, {maxbed: undefined}],
  ['homes for sale', {...rent, listing_type: 'sale'}, {maxbed: undefined}],
  ['what the map doesn’t know', {agent_id: 7, hdb_type: ['3R']}, {agent_id: undefined, hdb_type: undefined}],
])('asks for %s', async (_, searchCriteriaParam, sent) => {
  const {maps, asked} = repository({})
  await maps.getMapBound(searchCriteriaParam)
  expect(asked[0]).toMatchObject(Object.fromEntries(Object.entries(sent).filter(([, value]) => value !== undefined)))
  for (const [name, value] of Object.entries(sent)) expect(asked[0][name]).toBe(value)
})

test('tells clusters to go into from homes to list', async () => {
  const sent = {n: 4, lat: 1.35, lng: 103.85, bounds: {hash: 'h', ...corners}}
  const {maps} = repository({
    clusters: [
      {...sent, ids: []},
      {...sent, ids: [1, 2, 3, 4]},
    ],
  })
  const {data} = await maps.getMapCluster({searchCriteriaParam: {}, zoom: 12, bounds})
  expect(data).toMatchObject({
    clusters: [
      {canBeExpanded: true, bounds},
      {canBeExpanded: false, id: 'h1.35103.85', count: 4},
    ],
  })
})

test('a service that answers with a web page has failed', async () => {
  const {maps} = repository(webPage)
  expect(await maps.getMapBound({})).toMatchObject({isSuccessful: false})
  expect(await maps.getMapCluster({searchCriteriaParam: {}, zoom: 12, bounds})).toMatchObject({isSuccessful: false})
})
