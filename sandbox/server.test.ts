/*
 * Sends requests to the sandbox server inside the test process and checks its answers, from search
 * and map to logins, codes, compression and files. The server lives in one shared variable that
 * the helpers read at each request. A hook fills it before each test, and a test that needs more
 * homes or a folder on disk puts another server in its place. Resets and switches are requests
 * too, so within a test the order of the steps decides what the later answers are.
 */
import {mkdtempSync, rmSync, writeFileSync} from 'node:fs'
import {tmpdir} from 'node:os'
import {join} from 'node:path'
import {brotliDecompressSync, gunzipSync} from 'node:zlib'
import type {Hono} from 'hono'
import type {Market} from '../core/market-data/types'
import {factsOf, type V5Listing} from './answers/v5Listing'
import {FULL_COUNT} from './data/listings'
import {createSandbox} from './server'

/**
 * Assigning another server in the middle of a test redirects the requests that follow, which is
 * how the shortlist test acts out a restart.
 */
let sandbox: Hono

/** What an app says of itself. */
const app = {'x-user-ip': '', 'x-user-zvutid': 'test', 'x-clientid': 'app', 'x-clientsecret': 'secret'}

/**
 * Headers of the caller come last and so replace those of the app. A body left out stays out,
 * while an empty object is sent as "{}".
 */
const send = (
  path: string,
  {method = 'GET', body, headers = {}}: {method?: string; body?: unknown; headers?: Record<string, string>} = {},
) =>
  sandbox.request(path, {
    method,
    headers: {'content-type': 'application/json', ...app, ...headers},
    body: body === undefined ? undefined : JSON.stringify(body),
  })

/**
 * The status isn't looked at: a refusal comes back as its parsed body, and the caller has to look
 * for an error in it.
 */
const json = async (path: string, options?: Parameters<typeof send>[1]) => (await send(path, options)).json() as Promise<any>

/**
 * Collects the homes of all pages. With 45 homes at 20 a page, three rounds add 20, 20 and 5. The
 * criteria are spread over the defaults, so they can replace the locale, but a "page" among them
 * would have the same page fetched in each round.
 */
async function search(searchParams: Record<string, unknown>, products = ['ORGANIC_LISTING', 'PROMOTED_LISTING']) {
  const found: V5Listing[] = []
  for (let page = 1; ; page++) {
    const body = {searchParams: {page, limit: 20, locale: 'en', ...searchParams}, products, user: {umstid: '', zvutId: 'test'}}
    const answer = await json('/v5/search', {method: 'POST', body})
    // Without this a refused criterion would look like a search with no homes, and a test that
    // expects none would pass for the wrong reason.
    if (answer.error) throw new Error(answer.error)
    found.push(...(answer.listings ?? []))
    // With no pages at all the first round ends the loop too, since 1 is more than 0.
    if (page >= answer.totalPages) {
      // Homes lost or repeated between pages show here, because the total is told by the server
      // and not counted from the pages.
      expect(found).toHaveLength(answer.total)
      return found
    }
  }
}

const projectOf = (listing: V5Listing) => factsOf(listing.project)
/**
 * The levels go from large to small: index 0 holds the region, which the case of the province
 * compares, and index 1 the district.
 */
const districtOf = (listing: V5Listing) => listing.location.levels[1].id
/**
 * A price on request has null here. As NaN it fails every comparison, so such a home can't slip
 * under a highest price, as it would if null counted as 0.
 */
const priceOf = (listing: V5Listing) => listing.price.min ?? NaN

// Hooks at the top run before those inside a describe, so a server is there already when a group
// begins its own preparations.
beforeEach(async () => {
  sandbox = await createSandbox({inMemory: true})
})

describe('search', () => {
  // Pictures are drawn ahead of who may look at them.
  afterEach(() => send('/sandbox/reset', {method: 'POST'}))

  // Each case has its title, the criteria as sent, and the same condition read from an answered
  // home. The values vary in form on purpose of coverage: a highest price as text, a size as a
  // number, districts as a list and a region code as text.
  const cases: [string, Record<string, unknown>, (listing: V5Listing) => boolean][] = [
    ['homes for rent', {region: 'my', listingType: 'rent'}, ({listingType}) => listingType.code === 'RENT'],
    ['offices and shops', {region: 'sg', isCommercial: true}, listing => projectOf(listing).categoryType.code === 'C'],
    ['two districts', {region: 'sg', districtCode: ['D09', 'D19']}, listing => ['D09', 'D19'].includes(districtOf(listing))],
    ['a province as text', {region: 'th', regionCode: '10'}, ({location}) => location.levels[0].id === '10'],
    ['public flats', {region: 'sg', propertyTypeGroup: 'H'}, listing => projectOf(listing).property.type.code === 'H'],
    ['room counts', {region: 'th', bedrooms: [0, 2]}, ({unitDetails}) => [0, 2].includes(unitDetails.configuration.bedrooms?.value ?? NaN)],
    ['auctions', {region: 'my', listingSubType: 'AUC'}, ({listingType}) => listingType.subTypeCode === 'AUC'],
    [
      'price and size together',
      {region: 'sg', listingType: 'sale', maxPrice: '2000000', minSize: 900},
      listing =>
        listing.listingType.code === 'SALE' && priceOf(listing) <= 2e6 && (listing.unitDetails.dimensions.floor.size[0]?.value ?? 0) >= 900,
    ],
    ['words of a name', {region: 'sg', freetext: 'tessera BAY'}, listing => projectOf(listing).name === 'Tessera Bay'],
  ]

  // Fetches the whole market first and picks the expected homes from it, so that the server's
  // filter is measured against its own unfiltered answer. The title of the case serves only the
  // name of the test.
  test.each(cases)('finds exactly: %s', async (_, criteria, fits) => {
    const all = await search({region: criteria.region})
    // A project answers with its smallest unit, but is found by all of them; a price on request stays a price.
    const plain = all.filter(({unitTypes, price}) => unitTypes.length === 0 && price.min !== null)
    const found = await search(criteria)
    const ids = found.map(({id}) => id)
    // A home that came twice, on two pages or once as promoted and once as usual, would make the
    // set smaller than the list.
    expect(new Set(ids).size).toBe(ids.length)
    const expected = plain.filter(fits).map(({id}) => id)
    // A condition that no home meets would prove nothing, as two empty sets are equal.
    expect(expected.length).toBeGreaterThan(0)
    // Found homes outside the plain ones are dropped before comparing, since the condition can't
    // judge them from their answer. Sets are used because the order is no matter here.
    expect(new Set(ids.filter(id => plain.some(listing => listing.id === id)))).toEqual(new Set(expected))
  })

  test('sorts as asked, and lifts promoted homes only where nobody asked for an order of price', async () => {
    // Homes with a price on request are taken out first, because their NaN has no place in an
    // order and would upset the comparison below.
    const byPrice = (await search({region: 'my', sort: 'price', order: 'asc'})).filter(({price}) => price.min !== null).map(priceOf)
    // The sorted copy leaves the answer as it came; sorting in place would compare the list with
    // itself.
    expect(byPrice).toEqual(byPrice.toSorted((a, b) => a - b))
    const usual = await search({region: 'my'})
    expect(usual.slice(0, 2).every(({offerings}) => offerings.isPromoted)).toBe(true)
    // The same search without promoted homes among the products has to begin with a usual one, so
    // the lift depends on what was asked for.
    expect((await search({region: 'my'}, ['ORGANIC_LISTING']))[0].offerings.isPromoted).toBe(false)
  })

  // The helper checks the total as well, so an empty list passes only if the server also says 0.
  test.each([{minPrice: '999999999999'}, {freetext: 'asdfgh'}])('may find nothing: %j', async criteria => {
    expect(await search({region: 'sg', ...criteria})).toEqual([])
  })

  test('orders houses by the price of their land, as cards show it', async () => {
    const houses = await search({region: 'sg', propertyTypeGroup: 'L', sort: 'psf', order: 'asc'})
    // A house without a price for its land adds nothing to the list, instead of leaving a gap that
    // couldn't be compared.
    const prices = houses.flatMap(({price}) => price.perArea.land[0]?.min ?? [])
    // At least three prices are needed, as an order of one or none is right by itself.
    expect(prices.length).toBeGreaterThan(2)
    expect(prices).toEqual(prices.toSorted((a, b) => a - b))
  })

  test('a station finds the homes within a walk of it', async () => {
    // Codes are parted by three commas, and a home near either station counts: the check below
    // asks for one of the two, not both.
    const found = await search({region: 'sg', mrtStations: 'TE25,,,DT27'})
    expect(found.length).toBeGreaterThan(0)
    for (const {pointOfInterest} of found)
      expect(pointOfInterest.mrt.some(({stationId}) => ['TE25', 'DT27'].includes(stationId))).toBe(true)
  })

  test('suggests what was typed first, and only where there are homes', async () => {
    // Suggestions depend on which places have homes, so the full catalogue replaces the smaller
    // one before the places below are asked for.
    sandbox = await createSandbox({inMemory: true, homes: FULL_COUNT})
    // The last column holds the rows that must come first, in order, each as its type and the text
    // shown. An empty list means that no row may come at all.
    const cases: [Market, string, string[]][] = [
      ['sg', 'tampines', ['NEIGHBOURHOOD Tampines', 'HDB_ESTATE Tampines']],
      ['sg', 'tampines hdb', ['HDB_ESTATE Tampines']],
      ['sg', 'bedok mrt', ['MRT_STATION Bedok MRT']],
      ['sg', 'selworth primary school', ['SCHOOL Selworth Primary School']],
      ['sg', 'd9', ['DISTRICT D09 Orchard / River Valley']],
      // A description is no place: the text itself is searched for.
      ['sg', '3-room flat', []],
      ['sg', 'mrt', []],
      ['my', 'PJ', ['AREA Petaling Jaya']],
      ['my', 'kl sen', ['TRANSPORTATION KL Sentral']],
      ['th', 'ทองหล่อ', ['TRANSPORTATION ทองหล่อ', 'AREA ทองหล่อ']],
      ['th', 'koh samui', ['DISTRICT เกาะสมุย']],
      ['th', 'sathorn', ['DISTRICT สาทร']],
    ]
    for (const [region, query, first] of cases) {
      // Thai answers are asked for in Thai whatever the script of the query, so "sathorn" in Latin
      // letters has to bring up the Thai name.
      const rows: any[] = await json(
        `/v1/search?${new URLSearchParams({region, query, locale: region === 'th' ? 'th' : 'en', limit: '20'})}`,
      )
      const found = rows.map(({objectType, displayText}) => `${objectType} ${displayText}`)
      // With nothing expected, one row is still looked at: a slice of length 0 would be empty even
      // if the server had suggested something. The query stands on both sides so that a failure
      // tells which one it was.
      expect([query, ...found.slice(0, first.length || 1)]).toEqual([query, ...first])
    }
    // The same word that gave two rows above gives none once the homes are gone.
    await send('/sandbox/reset', {method: 'POST', body: {homes: 0}})
    expect(await json('/v1/search?region=sg&locale=en&limit=20&query=tampines')).toEqual([])
  })

  test('the map shows each home that was found, without one pin over another', async () => {
    await send('/sandbox/reset', {method: 'POST', body: {homes: 600}})
    const query =
      'region=sg&locale=en&status_code=ACT&page=1&limit=20&access_token=test&market=residential&listing_type=sale&beds[0]=3&beds[1]=5'
    // The map is asked for 3 and 5 bedrooms, the search for 3, 5, 6, 7 and 8: on the map, 5 has to
    // stand for five or more for the counts to agree.
    const found = await search({region: 'sg', isCommercial: false, listingType: 'sale', bedrooms: [3, 5, 6, 7, 8]})
    // A latitude of 0 marks a home without a position. The search still finds it, but the map has
    // nowhere to put it.
    const placed = found.filter(({location}) => location.point.lat !== 0)
    const {bounds} = await json(`/v1/map/bounds?${query}`)
    // The south-west corner is moved out by 0.01 degrees, so that homes right on the lower or left
    // edge don't depend on how the edge is treated.
    const everywhere = `ne=${bounds.NE.lat},${bounds.NE.lng}&sw=${bounds.SW.lat - 0.01},${bounds.SW.lng - 0.01}`
    for (const zoom of [10, 13, 17]) {
      const {clusters} = await json(`/v1/map/cluster?${query}&zoom=${zoom}&${everywhere}`)
      // A pin may stand for several homes, so their numbers are added up instead of counting the
      // pins.
      const count = clusters.reduce((sum: number, {n}: {n: number}) => sum + n, 0)
      expect([zoom, count]).toEqual([zoom, placed.length])
      // Points on the screen for one degree, with a world 256 points wide at zoom 0 that doubles
      // at each step. At zoom 10 that is 262144 / 360, about 728, so 50 points are some 0.07
      // degrees. Using it for latitude too is close enough near the equator, where Singapore lies.
      const points = (256 * 2 ** zoom) / 360
      // A pin is covered if an earlier one is less than 50 points away across and less than 40 up
      // or down. Looking only at earlier ones keeps a pin from being compared with itself and
      // names each pair once.
      const covered = clusters.filter((pin: any, index: number) =>
        clusters.some(
          (other: any, at: number) =>
            at < index && Math.abs(other.lng - pin.lng) * points < 50 && Math.abs(other.lat - pin.lat) * points < 40,
        ),
      )
      // Comparing with an empty list, not a length, prints the pins in question when this fails.
      expect(covered).toEqual([])
    }
  })

  test.each([
    [{searchParams: {region: 'sg', colour: 'red'}}, 'searchParams.colour'],
    [{searchParams: {region: 'sg', minPrice: 'cheap'}}, 'searchParams.minPrice'],
    [{searchParams: {region: 'my', districtCode: ['D09']}}, 'searchParams.districtCode[0]'],
    [{searchParams: {locale: 'en'}}, 'region'],
    [{searchParams: {region: 'sg'}, products: ['EVERYTHING']}, 'products[0]'],
  ])('refuses %j by name', async (wrong, name) => {
    // The wrong part is spread last and replaces a whole field of a request that is otherwise in
    // order, so the refusal can only be about that part.
    const answer = await send('/v5/search', {method: 'POST', body: {products: [], user: {umstid: '', zvutId: 'test'}, ...wrong}})
    expect(answer.status).toBe(400)
    // The quotes belong to the check: they make the path match in full, down to the index of an
    // item in a list.
    expect((await answer.json()).error).toContain(`"${name}"`)
  })
})

test.each(['sg', 'my', 'th'] as Market[])('%s: homes open as the search found them, with pictures', async market => {
  const {homes} = await json('/sandbox/reset', {method: 'POST', body: {homes: 40}})
  // Scenes already looked at in this market. Many homes share them, and drawing each again would
  // only take time.
  const drawn = new Set<string>()
  for (const {id, media} of await search({region: market})) {
    expect((await json(`/bff/listings/${id}?region=${market}&locale=en&userId=0`)).data.id).toBe(id)
    // The reset tells which home was made without pictures, and its cover has to be an empty list.
    if (id === homes[market].withoutPictures) expect(media.cover).toEqual([])
    for (const {urlTemplate} of [...media.listingImages, ...media.listingFloorPlans, ...media.agent, ...media.developerLogos]) {
      // The placeholder in single quotes is literal text of the template, filled here with a size.
      // Only the path is kept, as the request goes straight to the server and needs no host.
      const path = new URL(urlTemplate.replace('${viewType}', 'V150')).pathname
      // The number at the end is cut off, so "living-1" and "living-2" count as one scene and only
      // the first is drawn.
      const scene = path.split('/').at(-1)!.replace(/-\d+$/, '')
      if (drawn.has(scene)) continue
      drawn.add(scene)
      const picture = await send(`${path}.svg`)
      // The drawing arrives gzipped and has to be unpacked by hand. V150 must give a width of 150,
      // and "NaN" further along the line would mean that a coordinate couldn't be worked out.
      expect(gunzipSync(await picture.arrayBuffer()).toString()).toMatch(/^<svg [^>]*width="150"(?!.*NaN)/)
    }
  }
})

// The first four bytes tell the format whatever the header claims: a WebP file begins with "RIFF",
// a drawing with its tag.
test.each([
  ['living-1', 'image/webp', 'RIFF'],
  ['living-1.svg', 'image/svg+xml', '<svg'],
])('a picture comes as a bitmap, unless its name asks for the drawing: %s', async (name, type, start) => {
  const picture = await send(`/pictures/25000008/V550/${name}`)
  const bytes = Buffer.from(await picture.arrayBuffer())
  // Requests inside the process aren't unpacked as a browser would do it, so the header decides
  // whether the bytes are gzipped.
  const content = picture.headers.has('content-encoding') ? gunzipSync(bytes) : bytes
  // Latin-1 turns each byte into one character, so even a bitmap can be compared as text.
  expect([picture.headers.get('content-type'), content.toString('latin1', 0, 4)]).toEqual([type, start])
})

/**
 * Login routes take form fields, not JSON. These requests go to the server directly, because the
 * helper above would turn the body into a JSON string.
 */
const form = (fields: Record<string, string>) => ({
  method: 'POST',
  headers: {'content-type': 'application/x-www-form-urlencoded', 'x-clientid': 'test', 'x-clientsecret': 'test'},
  body: new URLSearchParams(fields).toString(),
})

async function signIn() {
  const fields = {grant_type: 'password', scope: 'singapore', username: 'demo@zorvani.example', password: 'welcome-home'}
  return (await sandbox.request('/v1/jwt/login', form(fields))).json()
}

// The steps build on each other: the token works, the switch makes it expire, and the renewed one
// works without the switch being taken back.
test('an expired login is renewed once, unless the service refuses', async () => {
  const {accessToken, refreshToken} = await signIn()
  const me = (token: string) => send('/users/me?region=sg', {headers: {authorization: `Bearer ${token}`}})
  const renew = (token: string) => sandbox.request('/v1/jwt/refresh-token', form({grant_type: 'refresh_token', refresh_token: token}))
  expect((await me(accessToken)).status).toBe(200)
  await send('/sandbox/switches', {method: 'POST', body: {expiredToken: true}})
  expect((await me(accessToken)).status).toBe(401)
  const renewed = await (await renew(refreshToken)).json()
  expect((await me(renewed.accessToken)).status).toBe(200)
  // A refresh token is good for one renewal, so the one just used is refused.
  expect((await renew(refreshToken)).status).toBe(400)
  await send('/sandbox/switches', {method: 'POST', body: {refusedRefresh: true}})
  // This token has not been used yet, so the refusal comes from the switch and not from the rule
  // of one renewal.
  expect((await renew(renewed.refreshToken)).status).toBe(400)
})

test('a search is kept for the country that it was made in', async () => {
  const headers = {authorization: `Bearer ${(await signIn()).accessToken}`}
  // The country isn't among the criteria; it stands only in the address of the request, and that
  // is what the search must be kept under.
  const searchParams = {locale: 'en', maxprice: 900000}
  const user = {userId: 'u7001', personId: 7001}
  const body = {
    ...user,
    alertName: 'Bangsar',
    source: '',
    application: 'IOS',
    searchParams,
    status: 'ACT',
    mobileParams: {locationLabel: ''},
  }
  await send('/v2/save-search?region=my', {method: 'POST', headers, body})
  // User and statuses are the same for both countries, so nothing but the region can keep the
  // search out of the Thai list.
  const namesIn = async (region: string) =>
    (await json(`/v2/save-search?region=${region}&userId=u7001&status=ACT,INACT`, {headers})).data.map((search: any) => search.alertName)
  expect([await namesIn('my'), await namesIn('th')]).toEqual([['Bangsar'], []])
})

test('a one-time code lets in whom it was sent to, once, and nobody may guess for long', async () => {
  // The code is read from the newest message, which is the last one. Orders must therefore be
  // awaited one by one, or one person could be handed the code of another.
  const order = async (recipient: string) => {
    const {otp_id: id} = await json('/otp/generate', {method: 'POST', body: {recipient, id: 'phone'}})
    return {id, code: (await json('/sandbox/messages')).at(-1).text as string}
  }
  const enter = async (username: string, {id, code}: {id: string; code: string}) =>
    (await sandbox.request('/v1/jwt/login', form({grant_type: 'otp_login', scope: 'singapore', username, otp_token: code, otp_id: id})))
      .status
  const verify = async (id: string, otp: string) => send('/otp/verify', {method: 'POST', body: {otp, otp_id: id}})

  const anns = await order('ann@example.com')
  // Another person with the right code and the right person with a wrong code are both refused,
  // and neither attempt may use the code up: the next line still needs it.
  expect([await enter('ben@example.com', anns), await enter('ann@example.com', {...anns, code: 'x'})]).toEqual([400, 400])
  // The entries of the list are awaited in order, so the first login spends the code and the
  // second finds it spent.
  expect([await enter('ann@example.com', anns), await enter('ann@example.com', anns)]).toEqual([200, 400])

  const {id} = await order('ann@example.com')
  const answers = await Promise.all(Array.from({length: 6}, () => verify(id, 'x')))
  // Each guess is wrong, also where the status is 200: a wrong code is answered with 200 and 400
  // in turn. After five of them the sixth gets 429. Sending them together shows that the count
  // holds without waiting between guesses.
  expect(answers.map(({status}) => status)).toEqual([200, 400, 200, 400, 200, 429])
})

test('a service that is only slow to answer has done at once what it was asked to', async () => {
  // The delay comes after the work here, so the message must exist long before its sender hears of
  // it.
  await send('/sandbox/switches', {method: 'POST', body: {slow: 300, slowAfter: true}})
  const answer = Promise.resolve(send('/otp/generate', {method: 'POST', body: {recipient: 'ann@example.com', id: 'phone'}}))
  const isAnswered = jest.fn()
  void answer.then(isAnswered)
  // 100 of the 300 milliseconds: late enough for the work to be done, early enough for the answer
  // to be still held back.
  await new Promise(resolve => setTimeout(resolve, 100))
  // The messages are fetched before the calls are read, so this request must not be held up
  // itself, or the first answer would have arrived meanwhile.
  expect([(await json('/sandbox/messages')).length, isAnswered.mock.calls]).toEqual([1, []])
  expect((await answer).status).toBe(200)
  await send('/sandbox/switches', {method: 'POST', body: {}})
})

test('what was asked before a reset counts only for who is still there', async () => {
  // The delay keeps both orders waiting while the reset comes in between.
  await send('/sandbox/switches', {method: 'POST', body: {slow: 100}})
  const order = async (recipient: string, destroyed: boolean) => {
    const body = JSON.stringify({recipient, id: 'phone'})
    // The third argument is what the server sees as its surroundings. A made-up socket stands for
    // the connection, and "destroyed" says that the caller has hung up.
    return sandbox.request('/otp/generate', {method: 'POST', body}, {incoming: {socket: {destroyed}}})
  }
  // Not awaited yet: the reset has to go out while both are on their way.
  const answers = [order('ann@example.com', false), order('ben@example.com', true)]
  await send('/sandbox/reset', {method: 'POST'})
  await Promise.all(answers)
  // The lists must have the same length, so a message to the one who hung up would fail this too.
  expect(await json('/sandbox/messages')).toMatchObject([{to: 'ann@example.com'}])
})

// Each row sets one kind of trouble. The last one troubles another service, so the project must
// come as usual.
test.each([
  [{failing: ['mobileBff']}, 500, 'application/json'],
  [{blocked: true}, 403, 'text/html'],
  [{html: ['mobileBff']}, 200, 'text/html'],
  [{html: ['finance']}, 200, 'application/json'],
])('with %j a project answers %d as %s', async (switches, status, type) => {
  await send('/sandbox/switches', {method: 'POST', body: switches})
  const answer = await send('/v1/projects/710001?region=sg&locale=en&isResidential=true&language=en')
  expect(answer.status).toBe(status)
  expect(answer.headers.get('content-type')).toContain(type)
  // This header belongs only to the page that blocks a visitor, so an app can tell it from other
  // failures.
  expect(answer.headers.has('cf-ray')).toBe(status === 403)
})

// Brotli is chosen where it is accepted, even when named after gzip; otherwise gzip is used.
test.each([
  ['gzip, deflate', 'gzip', gunzipSync],
  ['gzip, br', 'br', brotliDecompressSync],
])('an answer to who accepts "%s" is sent as %s', async (accepted, encoding, unpack) => {
  const path = '/v1/reference/geo/hierarchy?region=th&language=th'
  const answer = await send(path, {headers: {'accept-encoding': accepted}})
  const bytes = Buffer.from(await answer.arrayBuffer())
  expect(answer.headers.get('content-encoding')).toBe(encoding)
  // The second request names no encoding, so its body can be parsed as it comes and serves as the
  // measure.
  expect(JSON.parse(String(unpack(bytes)))).toEqual(await json(path))
})

test.each([
  ['sg', 510000],
  ['my', 520000],
  ['th', 530000],
])('%s: an agent tells everything there is to tell, and the homes on their list and map are theirs', async (region, agentId) => {
  sandbox = await createSandbox({inMemory: true, homes: 1500})
  // The profile is asked for with "sg" for all three agents, since this route refuses "my", as the
  // table of refusals further down shows. The agent's own region is used for the list and the map.
  const {data} = await json(`/bff/agent-profile/${agentId}?region=sg&locale=en&marketplace=zv`)
  expect(data.highlightedListings).toHaveLength(8)
  expect(data.carouselImage.map(({mimeType}: any) => mimeType)).toEqual(['image/jpeg', 'video/mp4', null])
  // Four formats must occur among the events, so that a screen can be tried with each of them.
  expect(new Set(data.agentEvents.map(({eventFormat}: any) => eventFormat)).size).toBe(4)
  const query = `agentId=${agentId}&region=${region}&marketplace=zv&isCommercial=false&listingType=sale`
  const {listings, counts} = (await json(`/bff/agent-profile/active-listings?${query}&order=desc&sort=date`)).data
  // The list has to come whole and not in pages, as its length is held against the count.
  expect(listings).toHaveLength(counts.sale)
  // The box runs from 10 degrees south to 30 north and from 90 to 120 east, which takes in all
  // three countries. No home may be left out for its position, or the sum below would fall short.
  const clusters = await json(`/bff/agent-profile/active-listing-clusters?${query}&sw=-10,90&ne=30,120&zoom=6`)
  expect(clusters.data.reduce((sum: number, {noOfListings}: any) => sum + noOfListings, 0)).toBe(counts.sale)
})

test('kept and enquired homes come from the older services and the newer ones, and none without what it is kept by', async () => {
  const shortlist = ['verified', 'specialist', 'house', 'studio', 'room', 'land', 'office', 'auction']
  // One home of each of the eight kinds is kept and eight are enquired about, which gives the
  // totals below.
  await send('/sandbox/reset', {method: 'POST', body: {shortlist, enquiries: 8}})
  const headers = {authorization: `Bearer ${(await signIn()).accessToken}`}
  const kept = await json('/v1/consumer/shortlist?region=sg&locale=en', {headers})
  const enquired = await json('/v1/consumer/enquiries?region=sg&locale=en&limit=20&page=1', {headers})
  expect([kept.total, enquired.total]).toEqual([8, 8])
  for (const {listings} of [kept, enquired]) {
    const newer = listings.filter(({project}: any) => project)
    const older = listings.filter(({localizedTitle}: any) => localizedTitle)
    // A home is of the newer sort if it has a project and of the older if it has a localized
    // title. A home with both or with neither would throw the sum off eight.
    expect([newer.length > 0, older.length > 0, newer.length + older.length]).toEqual([true, true, 8])
    // The older services have their facts in groups or side by side.
    expect(new Set(older.map(({property}: any) => 'typeText' in property)).size).toBe(2)
  }
  expect(kept.listings.every(({shortlistId}: any) => shortlistId > 0)).toBe(true)
  expect(enquired.listings.every(({enquiry}: any) => enquiry.metadata.enquiryType)).toBe(true)
})

// Each reason names the field and what was wrong with it: an unknown name, a value that isn't
// taken, an item in a list by its index, or an empty text.
test.each([
  ['GET', '/v1/consumer/shortlist?region=sg&limit=20', undefined, '"limit" is not known here'],
  ['GET', '/bff/agent-profile/510000?region=my&marketplace=zv', undefined, '"region" is "my"'],
  ['GET', '/v1/listings?region=sg&locale=en&access_token=&listingType=sale', undefined, '"listingType" is not known here'],
  ['POST', '/v1/route/table?region=sg', {modes: ['bus'], source: {latitude: 1, longitude: 103}, destinations: []}, '"modes[0]" is "bus"'],
  ['POST', '/bff/unified/enquiry', {actions: ['ENQUIRE'], actionFrom: 'ANDROID', actionScreen: 'Home', agentId: [7]}, '"agentId[0]" is 7'],
  ['POST', '/v2/agent/enquiry?region=sg', {name: 'Ann', message: ''}, '"message" is ""'],
])('%s %s is refused with what is wrong', async (method, path, body, reason) => {
  const answer = await send(path, {method, body})
  expect([answer.status, (await answer.json()).error]).toEqual([400, expect.stringContaining(reason)])
})

test('a price is compared with what was paid in the place that was asked about, and no further away', async () => {
  // Both requests share these criteria word for word; only then can the count of one be held
  // against the list of the other.
  const asked = 'region=sg&locale=en&propertyIdZorva=7100033&districtCode=D10&bedrooms[0]=3&minSize=893&maxSize=1091'
  // Without the fallback the search may not widen to a larger area when the building has few
  // sales.
  const {transactions} = await json(`/v1/property-transactions/transactions?${asked}&withFallback=false`)
  const {count} = await json(`/v1/property-transactions/aggregated?${asked}&lastUsedLocationLevel=propertyIdZorva&minTransactionCount=2`)
  // With an empty list the comparison below would say little.
  expect(transactions).not.toHaveLength(0)
  // A count above the length of the list would mean that sales from beyond the building were
  // included.
  expect(count).toBeLessThanOrEqual(transactions.length)
})

test('reference data comes once', async () => {
  const path = '/v1/reference/geo/hierarchy?region=th&language=th'
  // The tag stands for the content. Sent back with the same address it saves the body, and with
  // the other language it no longer fits, so the whole answer comes again.
  const etag = (await send(path)).headers.get('etag')!
  expect((await send(path, {headers: {'if-none-match': etag}})).status).toBe(304)
  expect((await send(path.replace('=th&language=th', '=th&language=en'), {headers: {'if-none-match': etag}})).status).toBe(200)
})

describe('with files', () => {
  let folder: string
  // Each test has a folder of its own, so no files of an earlier one are found in it.
  beforeEach(() => (folder = mkdtempSync(join(tmpdir(), 'sandbox-'))))
  afterEach(() => rmSync(folder, {recursive: true}))

  test('a shortlist outlives the server', async () => {
    sandbox = await createSandbox({cacheFolder: folder})
    const {accessToken} = await signIn()
    const signedIn = {headers: {authorization: `Bearer ${accessToken}`}}
    const path = '/bff/listing-service/shortlist?region=sg&locale=en&country=sg&brand=zv'
    await send(path, {...signedIn, method: 'POST', body: {listingIds: [25000004]}})
    // The second server knows the first only through the folder. The token is used again without
    // signing in, so the login has to outlive the restart along with the shortlist.
    sandbox = await createSandbox({cacheFolder: folder})
    expect((await json(path, signedIn)).data.shortlists).toEqual([{id: expect.any(Number), listingId: 25000004}])
  })

  test('one browser build serves every product, compressed', async () => {
    // A build in miniature: a page with a head, and a script whose name carries a hash as those of
    // real builds do.
    writeFileSync(join(folder, 'index.html'), '<!doctype html><html><head></head><body>home</body></html>')
    writeFileSync(join(folder, 'entry-0123456789abcdef0123456789abcdef.js'), 'start()')
    // The cache lies inside the folder of the build, so removing that one folder afterwards clears
    // both.
    sandbox = await createSandbox({dist: folder, cacheFolder: join(folder, 'cache'), inMemory: true})
    // Only the host differs between the two calls, so the product written into the page must be
    // chosen by its name.
    const open = async (host: string) => (await send('/some/screen', {headers: {host, accept: 'text/html'}})).text()
    expect(await open('th.localhost:8090')).toContain('"BUILD_PROFILE":"th"')
    expect(await open('kvt.localhost:8090')).toContain('"BUILD_PROFILE":"kvt"')
    const script = await send('/entry-0123456789abcdef0123456789abcdef.js', {headers: {'accept-encoding': 'gzip, br'}})
    expect(brotliDecompressSync(Buffer.from(await script.arrayBuffer())).toString()).toBe('start()')
    // A changed script would get another hash and so another name, which is why this one may be
    // kept without asking again.
    expect(script.headers.get('cache-control')).toContain('immutable')
    const onPhone = await send('/entry-0123456789abcdef0123456789abcdef.js', {headers: {'accept-encoding': 'gzip'}})
    expect(gunzipSync(await onPhone.arrayBuffer()).toString()).toBe('start()')
    // This request doesn't ask for HTML, so an unknown path has to be refused and not answered
    // with the page, as a screen is.
    expect((await send('/no/such/answer')).status).toBe(404)
  })
})
