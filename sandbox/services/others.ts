/*
 * Answers for the smaller services that the apps use: tokens for enquiries, featured projects, the
 * country of a device, and reports of ads and usage. Tokens are stored with world.users, under the
 * owner of the call, and reports are added to world.events through one shared function. The other
 * answers are worked out from the request and the listings of a market.
 */
import {randomBytes} from 'node:crypto'
import type {Answers, Call} from '../http/answers.ts'
import {anything, BadRequest, type Check, list, members, number, oneOf, optional, record, recordWith, text} from '../http/checks.ts'
import {markets} from '../state/World.ts'

const brand = oneOf('zv', 'wdx')
/** As some services call the markets. */
const countries = ['singapore', 'malaysia', 'thailand']

/** What renters tell about themselves. */
const preferences = {
  ...members('leaseTerm moveInDate occupation furnishingPreference typeOfPass tenantType messageFromEnquirer', text),
  ...members('minPrice maxPrice occupantAdults occupantChildren', number),
  hasPets: anything,
}

/**
 * Preferences may stand at the top level, inside consumerSharedPreferences, or in both, with the
 * same checks.
 */
const tokenContext = record({
  leadIntent: oneOf('BUY', 'RENT', 'SELL', 'LET', 'OTHER', ''),
  leadSourcePlatform: oneOf('ZV_ANDROID', 'ZV_IOS'),
  leadSourcePage: optional(text),
  ...preferences,
  consumerSharedPreferences: optional(record(preferences)),
})

export const enquiryBot: Answers = {
  'POST /v1/enquiries/tokens': call => {
    const asked = call.query({country: oneOf('sg', 'my', 'th'), brand})
    const sent = call.body(
      record({
        type: oneOf('listing', 'agent'),
        targetId: text,
        brand: optional(brand),
        context: tokenContext,
      }),
    )
    // The body may leave the brand out. If it names one, it has to agree with the query.
    if (sent.brand && sent.brand !== asked.brand) throw new BadRequest(`"brand" is "${asked.brand}" here and "${sent.brand}" there`)
    // Six bytes give twelve hex characters. The token is stored together with what was sent for
    // it.
    const token = randomBytes(6).toString('hex')
    call.world.users.add('enquiryToken', call.owner, {token, createdOn: new Date().toISOString(), sent})
    return {enquiryAuthorizationToken: token}
  },
}

const BOOKED_ON_HOME_PAGE = 6

/**
 * The pattern covers the whole text, so a day followed by a time is refused.
 */
const day: Check<string> = (value, name) => {
  const given = text(value, name)
  if (!/^\d{4}-\d\d-\d\d$/.test(given)) throw new BadRequest(`"${name}" is "${given}"; expected a day such as 2027-01-31`)
  return given
}

export const developerMarketplace: Answers = {
  'GET /v1/featured-project-listings/listings': call => {
    const {country, bookingType} = call.query({
      bookingType: oneOf('HOME', 'HEROW'),
      typeCode: oneOf('HOMES', 'NEWHS'),
      statusCode: oneOf('ACT'),
      country: oneOf(...countries),
      end_date_from: day,
      start_date_to: day,
    })
    // Works because countries stands in the same order as markets: "malaysia" has index 1 and
    // picks markets[1]. The check above rules out an unknown country, so the index is never -1.
    const market = markets[countries.indexOf(country)]
    const {listings, named} = call.world.markets[market]
    if (call.world.switches.isOn('empty', 'developerMarketplace')) return {listings: []}
    const launches = listings.filter(({project}) => project.launch)
    // Anything but the home page gets the market's one named project, and so does the home page
    // when nothing is being launched.
    if (bookingType !== 'HOME' || !launches.length) return {listings: [{id: named.project}]}
    return {listings: launches.slice(0, BOOKED_ON_HOME_PAGE).map(({id}) => ({id}))}
  },
}

/** Not every address is known to the town. */
const places = {
  sg: {city: 'Singapore', country: 'Singapore'},
  my: {city: 'Kuala Lumpur', country: 'Malaysia'},
  th: {city: '', country: 'Thailand'},
}

/** Every device is on this machine: people are where their app is for. */
export const ipGeolocation: Answers = {
  'GET /geoip': ({context: {req}}) => {
    const [host = '', app = ''] = [req.header('host'), req.header('user-agent')]
    // Either sign is enough: a host such as "my.localhost", or an app whose user agent starts with
    // "malaysia;". If neither fits, BUILD_PROFILE decides when it names a market, and otherwise it
    // is Singapore.
    const market = markets.find((each, index) => host.startsWith(`${each}.`) || app.startsWith(`${countries[index]};`))
    return places[market ?? markets.find(each => each === process.env.BUILD_PROFILE) ?? 'sg']
  },
}

/**
 * The event is spread last, so an "at" of its own replaces the time of arrival. Analytics relies
 * on this to keep the time at which the app recorded something.
 */
const report = (call: Call, kind: string, event: object) => {
  call.world.events.push({kind, at: new Date().toISOString(), ...event})
}

/** Reports of ads seen and touched. */
export const premiumSearch: Answers = {
  'POST /v1/kevel/track': call => {
    report(call, 'ad', call.body(record({pixelUrl: text, action: oneOf('impression', 'click', 'ldpLead', 'call', 'whatsapp', 'email')})))
    return {isSuccess: true}
  },
  'GET /ads/:id/:action': call => {
    report(call, 'pixel', {listingId: call.id(), action: call.param('action')})
    return {}
  },
}

const ofEveryEvent = {
  type: text,
  messageId: text,
  timestamp: text,
  anonymousId: text,
  userId: optional(text),
  context: optional(recordWith({})),
}
/**
 * What differs by kind: track needs "event", screen needs "name", and identify has neither.
 */
const eventKinds = {
  track: record({...ofEveryEvent, event: text, properties: optional(recordWith({}))}),
  screen: record({...ofEveryEvent, name: text, properties: optional(recordWith({}))}),
  identify: record({...ofEveryEvent, traits: optional(recordWith({}))}),
}
type SentEvent = ReturnType<(typeof eventKinds)['track' | 'screen' | 'identify']>

const analyticsEvent: Check<SentEvent> = (value, name) => {
  if (JSON.stringify(value).length > 32_000) throw new BadRequest(`"${name}" is larger than 32 KB`)
  // Reads just the type, loosely, to choose the full check that follows.
  const {type} = recordWith({type: oneOf('track', 'screen', 'identify')})(value, name)
  return eventKinds[type](value, name)
}

/**
 * Segment's HTTP API. What it is sent ends here and nowhere else; GET /sandbox/events lists it. The real one says 200 to an event without
 * its name and drops it; here somebody is to notice.
 */
export const analytics: Answers = {
  'POST /v1/batch': call => {
    const {batch} = call.body(record({writeKey: optional(text), batch: list(analyticsEvent)}))
    // Comes before the loop, so a batch that is refused leaves no events behind.
    if (JSON.stringify(batch).length > 500_000) throw new BadRequest('The batch is larger than 500 KB')
    // Copies the "event" of a track to "name", so that tracks and screens can both be found by
    // name. For identify, the spread of false adds nothing.
    for (const {timestamp: at, ...sent} of batch) report(call, 'analytics', {at, ...sent, ...('event' in sent && {name: sent.event})})
    return {success: true}
  },
}
