/*
 * Checks the way of a link from raw text to opened screens: how it is cleaned and unwrapped,
 * whether it belongs to the market's site and in which language, where its visitor came from, and
 * which routes an answer yields. The tests switch markets by writing to the mocked build config,
 * which the code under test reads at each call.
 */
import {buildConfig} from '@/platform/build-config'
import {ROUTES} from '@zv/base/routes/routes'
import {getOriginFromURL} from './getOriginFromURL'
import {languageOfLink, prepareLink, processDeepLink} from './readLink'
import {routesOf} from './routesOf'

// One build has one market's site.
jest.mock('@/platform/build-config', () => {
  // Jest lifts the mock above the imports, so the factory fetches the real config builder itself.
  // The three markets share one host here and differ only by path.
  const {buildConfigOf} = jest.requireActual<typeof import('@/platform/build-config/buildConfigs')>('@/platform/build-config/buildConfigs')
  const sites = Object.fromEntries(['sg', 'my', 'th'].map(country => [`site.${country}`, `https://www.zorvani.example/${country}`]))
  return {buildConfig: buildConfigOf({SERVICE_ADDRESSES: JSON.stringify(sites)})}
})

const site = 'https://www.zorvani.example'

// The config is one shared object, so a country set by one test would carry over into the next.
afterEach(() => {
  buildConfig.COUNTRY = 'sg'
})

// "%252Fsg" is decoded twice: searchParams makes it "%2Fsg", and decodeURIComponent then "/sg". In
// the unreadable row "%25" becomes a lone "%", on which the second step throws, and the link comes
// back unchanged.
test.each([
  ['a link of the app’s own', `${buildConfig.DEEPLINK_SCHEME}://https//www.zorvani.example/sg/a`, `${site}/sg/a`],
  ['a wrapped path', `${site}/open-app?target=%252Fsg%252Flisting`, `${site}/sg/listing`],
  ['a wrapped path without a slash', `${site}/open-app?target=sg`, `${site}/sg`],
  ['a wrapper around nothing', `${site}/open-app`, `${site}/`],
  ['a wrapped page', `${site}/open-app?target=https%3A%2F%2Fother.example%2F`, 'https://other.example/'],
  ['a wrapper that can’t be read', `${site}/open-app?target=%25`, `${site}/open-app?target=%25`],
  ['no address', 'home', 'home'],
])('reads %s', (_, link, page) => {
  // The order matters: while the app's scheme is still in front and the colon is missing, the link
  // can't be parsed as the web page it means.
  expect(processDeepLink(prepareLink(link))).toBe(page)
})

// Paths are compared with a slash at the end, so "/sgx/" doesn't pass for "/sg/", while "/sg"
// itself does. Likewise "/th/english/" isn't the English site below "/th/en/".
test.each([
  ['sg', `${site}/sg/listing/a-1`, 'en'],
  ['sg', `${site}/sg`, 'en'],
  ['sg', `${site}/my/listing/a-1`, undefined],
  ['sg', `${site}/sgx`, undefined],
  ['sg', `https://other.example/?next=${site}/sg/`, undefined],
  ['sg', `${site}.other.example/sg/`, undefined],
  ['th', 'https://commercial.zorvani.example/sg/', undefined],
  ['my', 'https://commercial.zorvani.example/my/offices', 'th'],
  ['th', `${site}/th/listing/a-1`, 'th'],
  ['th', `${site}/th/en/listing/a-1`, 'en'],
  ['th', `${site}/th/english/a-1`, 'th'],
  ['th', `${site}/open-app?target=%2Fth%2Fa`, 'th'],
  ['th', `${site}/open-app?target=%2Fth%2Fen%2Fa`, 'en'],
  ['sg', `https://other.example/open-app?target=${encodeURIComponent(`${site}/sg/a`)}`, undefined],
  ['sg', `${site}/open-app?target=%2Fsg%2Fa`, 'en'],
  ['sg', 'https://other.example/open-app?target=%2Fsg%2Fa', undefined],
] as const)('in %s a link to %s is ours in %s', (country, link, language) => {
  buildConfig.COUNTRY = country
  // The current locale shows only in the row of the commercial site, which has no language of its
  // own; the others take theirs from the address.
  expect(languageOfLink(link, 'th-TH')).toBe(language)
})

test.each([
  ['https://www.google.com/search', 'SearchEngine'],
  [`${site}/sg`, 'HomePage'],
  [`${site}/sg/listing/a-1`, 'ListingDetail'],
  ['no page', 'External'],
])('who comes from %s', (referer, origin) => {
  // The referer is encoded because it is an address within the query of another.
  expect(getOriginFromURL(`${site}/sg?referer=${encodeURIComponent(referer)}`)).toBe(origin)
  expect(getOriginFromURL('no link')).toBe('External')
})

test('a link opens its page above the tabs, and nothing when the answer lacks what it needs', () => {
  const createNewHomesViewModel = (campaignDetail?: object | null) => ({campaignDetail})
  const visit = {locale: 'en-SG', isAgentProfileV2Enabled: true, campaign: {source: 'mail'}, createNewHomesViewModel} as const
  const open = (answer: object) => routesOf(answer, visit).map(({name}) => name)
  const listingResults = {searchParams: {listing_type: 'rent'}}
  expect(open({redirectTo: 'srp', listingResults})).toEqual([ROUTES.ROOT_TAB_NAVIGATOR, ROUTES.SEARCH_RESULT_HOME_STACK])
  const projectInsights = {projectId: 53, data: {overview: {}, priceInsights: {bedroom: 2}}}
  const project = {redirectTo: 'project-insights', projectInsights}
  expect(open(project)).toEqual([ROUTES.ROOT_TAB_NAVIGATOR, ROUTES.PROJECT_INSIGHT_SCREEN])
  // Search results and insights may come in one answer; both open above the tabs, the insights on
  // top.
  expect(open({...project, listingResults})).toHaveLength(3)
  buildConfig.COUNTRY = 'my'
  // Insights open only in sg. With no listing results either, not even the tabs are opened. The
  // country stays my for the rest of this test.
  expect(open(project)).toEqual([])
  expect(open({redirectTo: 'agent', agent: {agentId: '7'}})).toEqual([ROUTES.ROOT_TAB_NAVIGATOR, ROUTES.AGENT_DETAILS_HOME_STACK_V2])
  // The tabs hold a nested state, and its index must point at the focused tab, which alone has the
  // params.
  const {index, routes} = routesOf({redirectTo: 'enquiries'}, visit)[0].state!
  expect(routes[index]).toMatchObject({name: ROUTES.MY_ACTIVITIES_TAB, params: {campaignSource: 'mail'}})
  const campaign = {redirectTo: 'nhl', listingResults: {...listingResults, campaignDetail: {id: 1}}}
  expect(routesOf(campaign, visit)[1].params).toMatchObject({viewModel: {campaignDetail: {id: 1}}, searchCriteria: {newProject: true}})
  // Each answer names a page without the data for it, names an unknown page or names none.
  for (const answer of [{redirectTo: 'srp'}, {redirectTo: 'ldp'}, {redirectTo: 'agent', agent: {}}, {redirectTo: 'elsewhere'}, {}])
    expect(open(answer)).toEqual([])
  expect(routesOf({redirectTo: 'srp', listingResults}, visit)[1].params).toMatchObject({campaignSource: 'mail', isFromDeeplink: true})
})
