/*
 * Checks what the API classes send, with `fetch` replaced and the real container, modules and
 * client in use. Each test starts a container for a build profile, gets an API class from it and
 * calls it; the replaced `fetch` writes the request into `sent`, and the test compares that
 * record. One table covers paths, queries and bodies, one test the headers of the maps proxy, and
 * a last table the address chosen by regular and internal builds.
 */
import {Platform} from 'react-native'
import {login} from '@/core/account/login'
import {buildProfileId, type BuildProfile} from '@/core/config/BuildProfile'
import {EnvModule} from '@/core/config/EnvModule'
import {Container} from '@/core/container/Container'
import {type Newable} from '@/core/container/injectable'
import {NetworkModule} from '@/core/network/NetworkModule'
import {debugMMKV, DebugApiEnvironmentKey} from '@/core/storage/key-value/DebugApiEnvironmentRecord'
import {KeyValueStore} from '@/platform/key-value'
import {apiModules, internalApiModules} from './apiModules'
import {JwtApi} from './auth/JwtApi'
import {EnquiriesTokenApi} from './enquiry-bot/EnquiriesTokenApi'
import {FintechApi} from './fintech/FintechApi'
import {ListingFeedbackApi} from './listing-feedback/ListingFeedbackApi'
import {ListingHideApi} from './listing-hide/ListingHideApi'
import {PlacesAutoCompleteApi} from './maps/PlacesAutoCompleteApi'
import {PlacesNearbyApi} from './maps/PlacesNearbyApi'
import {AgentProfileApi} from './marketplace-bff/AgentProfileApi'
import {EnquiryApi, type UnifiedEnquiry} from './marketplace-bff/EnquiryApi'
import {ListingsApi} from './marketplace-bff/ListingsApi'
import {ShortlistApi} from './marketplace-bff/ShortlistApi'
import {MobileBffApi} from './mobile-bff/MobileBffApi'
import {PastTransactionsApi} from './mobile-bff/PastTransactionsApi'
import {PriceInsightsApi} from './mobile-bff/PriceInsightsApi'

// Jest lifts this call above the imports, so the factory has to fetch `buildConfigOf` itself and
// can't lean on constants of the module.
jest.mock('@/platform/build-config', () => {
  const {buildConfigOf} = jest.requireActual('@/platform/build-config/buildConfigs')
  // Keys run from the service alone to service, profile and environment.
  // `marketplaceBff.kvt.Staging` is left out on purpose of the last table: that case has to fall
  // back to `marketplaceBff.Staging`.
  const SERVICE_ADDRESSES = JSON.stringify({
    marketplaceBff: 'https://market.example',
    'marketplaceBff.kvt': 'https://second.example',
    'marketplaceBff.Staging': 'https://staging.example',
    'marketplaceBff.kvt.Integration': 'https://second-integration.example',
  })
  return {buildConfig: buildConfigOf({SERVICE_ADDRESSES})}
})

/**
 * The profile is replaced after the modules are loaded and before anything is resolved, because
 * endpoints take the profile in their constructor and live as singletons.
 */
function start(profile: BuildProfile, modules = apiModules) {
  const container = new Container()
  container.load(EnvModule, NetworkModule, ...modules)
  container.bind(KeyValueStore).toConstantValue(new KeyValueStore())
  container.rebind(buildProfileId).toConstantValue(profile)
  return container
}

/**
 * Two entries per request: first the method, address and query in one line, then the body, which
 * is empty for a GET.
 */
const sent: string[] = []

beforeEach(() => {
  // Emptied in place, since the constant array is shared by all tests here.
  sent.length = 0
  jest.spyOn(globalThis, 'fetch').mockImplementation(async input => {
    const {method, url} = input as Request
    const {origin, pathname, searchParams} = new URL(url)
    // Pairs are dropped only when they match whole, so `region=my` stays visible in the rows for
    // other markets. Values appear decoded here, while the path keeps its escapes.
    const query = [...searchParams].map(pair => pair.join('=')).filter(pair => pair !== 'region=sg' && pair !== 'locale=en')
    // The body is awaited before `push` runs, so a line and its body land side by side. Services
    // without an address above end up on localhost and are recorded by path alone.
    sent.push([method, origin === 'http://localhost' ? pathname : origin + pathname, ...query].join(' '), await (input as Request).text())
    // A DELETE and an enquiry get an empty answer, which their methods must cope with; the others
    // get an object with `data` to read as JSON.
    return method === 'DELETE' || pathname.endsWith('/enquiry') ? new Response(null) : Response.json({data: {}})
  })
})
afterEach(() => jest.restoreAllMocks())

/**
 * The empty `minSize` must vanish from the query, while `sale` goes out as `sales` and each list
 * becomes numbered keys such as `bedrooms[0]=2`.
 */
const filter = {transactionType: 'sale', minSize: null, maxSize: '900', bedroom: [2, 3], hdbFlatType: ['3 Room']}
const context = {leadIntent: 'BUY', leadSourcePlatform: 'ZV_IOS'}

function call<Api>(api: Newable<Api>, run: (api: Api) => PromiseLike<unknown>, profile: BuildProfile = 'sg') {
  return {profile, run: (container: Container) => run(container.get(api))}
}

// Each row holds a call, the expected line and the expected body. Some rows pass values that must
// lose: a `limit` of 50 goes out as 1, and the brand `zv` becomes `kvt` in that build.
test.each([
  [call(JwtApi, api => api.login({grant_type: 'password', scope: 'a b'})), 'POST /v1/jwt/login', 'grant_type=password&scope=a+b'],
  [
    call(MobileBffApi, api => api.getProject({id: 'a/../b?c', propertyId: '1', hdbEstateText: '', language: 'en'})),
    'GET /v1/projects/a%2F..%2Fb%3Fc propertyId=1 isResidential=false language=en',
    '',
  ],
  [
    call(MobileBffApi, api => api.getProjectListings({searchParams: {brand: 'x', limit: 9}, products: ['P'], zvutId: 'z'})),
    'POST /v2/search',
    '{"searchParams":{"statusCode":"ACT","brand":"x","_includePhotos":true,"limit":9},"products":["P"],"user":{"umstid":"","zvutId":"z"}}',
  ],
  // Each market lends another share of the price.
  [
    call(MobileBffApi, api => api.verifyPreQualification({propertyPrice: 9} as never), 'my'),
    'POST /v1/pre/qualification/results region=my',
    '{"propertyPrice":9}',
  ],
  [
    call(PastTransactionsApi, api => api.getPastTransactions({name: 'The Peak', areaName: '', transactionFilter: filter})),
    'GET /v1/property-transactions/transactions propertyIdZorva= projectName=The Peak transactionType=sales maxSize=900 bedrooms[0]=2 bedrooms[1]=3 hdbFlatType[0]=3 Room',
    '',
  ],
  [
    call(PriceInsightsApi, api =>
      api.getPastTransactionPriceInsights({minTransactionCount: 2, transactionFilter: {hdbFlatType: ['Executive']}}),
    ),
    'GET /v1/property-transactions/aggregated minTransactionCount=2 transactionType=rental flatTypeName[0]=Executive',
    '',
  ],
  [
    call(FintechApi, api => api.getPackages({limit: 50} as never)),
    'GET /v2/sg/packages limit=1 loanType=New Purchase isDeviated=false',
    '',
  ],
  [
    call(ListingFeedbackApi, api => api.getFeedback({listingId: 1, brand: 'zv'}), 'kvt'),
    'GET /v1/feedback region=my listingId=1 brand=kvt',
    '',
  ],
  [
    call(ListingHideApi, api => api.restoreListing({user: {umstId: '7'}, listings: [1]})),
    'POST /v1/listing-hide/restore',
    '{"user":{"umstId":"7"},"listings":[1]}',
  ],
  [
    call(EnquiriesTokenApi, api => api.getEnquiryToken({type: 'listing', targetId: '1', context, brand: 'wdx'}), 'kvt'),
    'POST /v1/enquiries/tokens region=my country=my brand=wdx',
    `{"type":"listing","targetId":"1","context":${JSON.stringify(context)},"brand":"wdx"}`,
  ],
  [
    call(PlacesAutoCompleteApi, api => api.getPlacesAutoComplete('x'), 'kvt'),
    'GET /v2/placesAutoComplete region=my input=x components=country:MY',
    '',
  ],
  [
    call(AgentProfileApi, api => api.getAgentProfile({agentId: 5}), 'th'),
    'GET https://market.example/bff/agent-profile/5 marketplace=zv',
    '',
  ],
  [
    call(ShortlistApi, api => api.delete(9), 'kvt'),
    'DELETE https://second.example/bff/listing-service/shortlist region=my country=my brand=kvt',
    '{"listingIds":[9]}',
  ],
  [
    call(EnquiryApi, api => api.enquiry({listingId: '1'} as UnifiedEnquiry)),
    'POST https://market.example/bff/unified/enquiry',
    '{"listingId":"1"}',
  ],
])('asks as the service expects: %#', async ({profile, run}, line, body) => {
  await run(start(profile))
  // Comparing the whole array also proves that the call sent exactly one request.
  expect(sent).toEqual([line, body])
})

test('the maps proxy hears which app is asking, and never who', async () => {
  const {OS} = Platform
  // Set before the container makes the maps client, because the referer is worked out from the
  // platform at that moment.
  Platform.OS = 'android'
  // Somebody is logged in, so the missing authorization header below shows that the maps client
  // leaves the user out.
  login.keep({accessToken: 'mine', refreshToken: 'once'})
  await start('my').get(PlacesNearbyApi).getPlacesNearby({location: '1,2', type: 'park'})
  Platform.OS = OS
  // A partial match, as the radius follows in the query.
  expect(sent[0]).toContain('GET /placesNearby region=my language=en location=1,2 type=park')
  const {headers} = jest.mocked(fetch).mock.lastCall![0] as Request
  // The country in the referer comes from the build configuration and not from the profile, hence
  // `SG` although the container runs as `my`.
  expect([headers.get('referer'), headers.get('authorization')]).toEqual(['https://1.android.app.consumer.SG', null])
})

test.each([
  ['sg', 'Production', 'https://market.example'],
  ['kvt', 'Production', 'https://second.example'],
  ['sg', undefined, 'https://staging.example'],
  ['kvt', 'Staging', 'https://staging.example'],
  ['kvt', 'Integration', 'https://second-integration.example'],
] as const)('an internal build (%s) follows the developer options: %s', async (profile, environment, address) => {
  // The storage outlives a row, so the key is removed when no environment is given; the internal
  // endpoint then falls back to Staging.
  if (environment) debugMMKV.set(DebugApiEnvironmentKey, environment)
  else debugMMKV.delete(DebugApiEnvironmentKey)
  // The internal modules follow the regular ones and precede `get`, because a client keeps the
  // address it was made with.
  await start(profile, [...apiModules, ...internalApiModules])
    .get(ListingsApi)
    .getListing({listingId: 1})
  // The same stored environment must leave a build without the internal modules on its production
  // address.
  await start(profile).get(ListingsApi).getListing({listingId: 1})
  const regular = profile === 'kvt' ? 'https://second.example' : 'https://market.example'
  // Dropping the empty bodies leaves two lines, and the second word of each is its full address.
  expect(sent.filter(Boolean).map(line => new URL(line.split(' ')[1]).origin)).toEqual([address, regular])
})
