/*
 * Answers a property app's requests for reference lists, homes, agents, contact forms and new
 * passwords out of the state in call.world. The exported table maps a method and path to a
 * handler, which checks what was sent before it reads or changes the world; a thrown Refusal ends
 * the request with its status. Lists of homes, whether searched, named by id or picked for
 * likeness, are cut by page, which also marks what the account has shortlisted. Reference data
 * goes through tagged instead, so an unchanged answer need not be sent twice.
 */
import {createHash, randomInt} from 'node:crypto'
import {flatTypeNames} from '../../core/market-data/flatTypes.ts'
import type {Market} from '../../core/market-data/types.ts'
import {foundAgent, isSpecialist} from '../answers/olderAgents.ts'
import {v1Listing} from '../answers/olderListing.ts'
import {agentsOf} from '../data/agents.ts'
import {kilometresBetween, placesOf} from '../data/places.ts'
import {propertyTypesOf} from '../data/projects.ts'
import {inLocale, type Locale} from '../data/texts.ts'
import type {Listing} from '../data/types.ts'
import {type Answers, type Call, Refusal} from '../http/answers.ts'
import {type Check, flag, list, oneOf, optional, plainFlag, record, recordWith, someText, text, wholeNumber} from '../http/checks.ts'
import {asForm, fromApp, fromPhone} from '../http/headers.ts'
import {criteriaOf} from '../search/criteria.ts'
import {inNewerWords} from '../search/olderWords.ts'
import {allMatching} from '../search/search.ts'
import {sortedBy} from '../search/sortedBy.ts'
import {accountByEmail} from '../state/accounts.ts'

const PAGE_SIZE = 20

/** The full answer with its tag, or 304 for who has it already. */
function tagged({context}: Call, body: object): Response {
  const json = JSON.stringify(body)
  // The hash covers the exact text that is sent, so a new name, another order or another language
  // gives a new tag. The double quotes belong to the tag and take part in the comparison below.
  const etag = `"${createHash('sha1').update(json).digest('hex')}"`
  // The header must equal the tag as a whole; anything else, such as several tags in a row, gets
  // the full answer.
  if (context.req.header('if-none-match') === etag) return context.body(null, 304, {etag})
  return context.body(json, 200, {'content-type': 'application/json', etag})
}

function geoHierarchy(market: Market, locale: Locale) {
  const named = ({code, name}: {code: string; name: {en: string; th?: string}}) => ({k: code, v: inLocale(name, locale)})
  // Regions become an object keyed by their code, while districts and areas stay lists of k and v
  // pairs.
  return Object.fromEntries(
    placesOf[market].regions.map(region => [
      region.code,
      {
        region: inLocale(region.name, locale),
        // Singapore's areas are neighbourhoods, a list of their own.
        districts: region.districts.map(district => ({...named(district), areas: market === 'sg' ? [] : district.areas.map(named)})),
      },
    ]),
  )
}

function listingReference(market: Market, locale: Locale) {
  // Called once for homes and once for commercial property, so a group lands in exactly one of the
  // two trees. Only types of group H are looked up in flatTypeNames, and that name wins in both
  // languages; a type without an entry falls back to its own name.
  const groups = (commercial: boolean) =>
    propertyTypesOf[market]
      .filter(group => group.commercial === commercial)
      .map(({code, name, types}) => ({
        code,
        description: inLocale(name, locale),
        children: types.map(type => ({
          code: type.code,
          description: (code === 'H' && flatTypeNames[type.code]) || inLocale(type.name, locale),
        })),
      }))
  return {
    propertyTypes: [
      {code: 'residential', description: locale === 'th' ? 'ที่อยู่อาศัย' : 'Residential', children: groups(false)},
      {code: 'commercial', description: locale === 'th' ? 'เชิงพาณิชย์' : 'Commercial', children: groups(true)},
    ],
    estates: placesOf[market].estates.map(({code, name}) => ({code, description: inLocale(name, locale)})),
  }
}

/**
 * Shared by both enquiry forms: the agent's form is this alone, and the one about a home spreads
 * it and adds to it. A field added here is therefore checked in both.
 */
const toAgent = {
  name: optional(someText),
  email: optional(someText),
  phone: optional(someText),
  message: optional(someText),
  agentId: wholeNumber,
  agentUserId: wholeNumber,
  reason: someText,
  communicationUs: optional(oneOf('0', '1')),
  contactLocation: oneOf('sg', 'my', 'th'),
  source: someText,
  region: oneOf('sg', 'my', 'th'),
  locale: oneOf('en', 'th'),
}

const projectInterest = record({
  INTENT: optional(text),
  adProduct: optional(text),
  pageOrigin: optional(text),
  enquiryChannel: oneOf('email'),
  platform: oneOf('MOBILE', 'MOBILE_DL'),
})

const aboutHome = {
  ...toAgent,
  listingId: wholeNumber,
  unitId: optional(wholeNumber),
  /** Only projects have one. */
  customData: ((value, name) => value === false || projectInterest(value, name)) satisfies Check<unknown>,
}

/** People's forms go to agents by mail. */
function sendForm(call: Call, form: typeof toAgent) {
  call.query({region: oneOf('sg', 'my', 'th')})
  fromApp(call)
  // What the sender left out becomes an empty string, so that the mail never reads "undefined".
  const {name = '', email = '', phone = '', message = '', agentId} = call.body(record(form))
  // This comes after the checks of query and body, so a malformed form fails on its content before
  // the missing authorization is noticed.
  if (!call.context.req.header('authorization')?.startsWith('Basic ')) throw new Refusal(401, 'Forms come from the app only')
  const agent = call.world.agent(agentId)
  if (!agent) throw new Refusal(404, 'No agent has this id')
  call.world.deliver(agent.name.en, `Enquiry of ${name}`, `${message}\n\n${email}\n${phone}`)
  return {}
}

/**
 * Pages count from 1: with 45 homes and a limit of 20, page 3 takes the slice from 40 to 60, which
 * holds 5 homes, and totalPages is 3. A page past the end is an empty list with the same totals.
 * An undefined number or limit falls back to its default.
 */
function page(call: Call, found: Listing[], number = 1, limit = PAGE_SIZE) {
  const {answering, world, account} = call
  // Without an account this stays undefined and so does the mark given to v1Listing, which keeps
  // "nobody is signed in" apart from "not shortlisted". The Set spares a walk through the
  // shortlist for each home.
  const kept = account ? new Set(world.users.all('shortlist', call.owner).map(({listingId}) => listingId)) : undefined
  return {
    listings: found.slice((number - 1) * limit, number * limit).map(listing => v1Listing(listing, answering, kept?.has(listing.id))),
    total: found.length,
    totalPages: Math.ceil(found.length / limit),
    page: number,
  }
}

/** Ids with commas between them. */
const joined: Check<number[]> = (value, name) => list(wholeNumber)(text(value, name), name)

/**
 * Smaller is more alike. Another property group costs 2, ten kilometres cost 1, and the logarithm
 * makes double and half the price cost the same, about 0.69. Prices must be above zero, and both
 * homes should be for sale or both for rent, which the callers see to.
 */
const closeness = (a: Listing, b: Listing) =>
  Number(a.project.group !== b.project.group) * 2 + Math.abs(Math.log(a.price / b.price)) + kilometresBetween(a.project, b.project) / 10

/** Homes like one of them, the most alike first: one of each other project, for variety. */
function homesLike(seen: Listing[], homes: Listing[]): Listing[] {
  // Starts with the projects already seen and grows in the filter at the end, so one set keeps out
  // both the seen projects and repeats.
  const projects = new Set(seen.map(({project}) => project))
  const others = homes.filter(home => !projects.has(home.project))
  // One with a film is worth a longer way.
  const film = (home: Listing) => (home.videos.includes('file') ? 0.8 : 0)
  // A home counts by its closest match among the seen ones, with 9 as the upper limit. That limit
  // also covers an empty list of seen homes: all get 9, and only a film, worth as much as 8
  // kilometres, moves some ahead. The filter has to follow the sorting, because it keeps the first
  // home of each project; add returns the set, which is truthy.
  return sortedBy(others, home => Math.min(...seen.map(one => closeness(home, one)), 9) - film(home)).filter(
    ({project}) => !projects.has(project) && projects.add(project),
  )
}

export const listings: Answers = {
  'GET /v1/reference/geo/hierarchy': call => {
    call.query({language: oneOf('en', 'th')})
    fromApp(call)
    return tagged(call, geoHierarchy(call.market, call.answering.locale))
  },

  'GET /v1/reference/listing': call => {
    call.query({})
    fromApp(call)
    return tagged(call, listingReference(call.market, call.answering.locale))
  },

  'GET /v1/listings': call => {
    // These parameters are taken out so that criteriaOf gets only those that describe the search.
    const {access_token, user_id: _user, similar_listing_id, listing_id, ...others} = call.sentQuery
    text(access_token, 'access_token')
    const {world, market} = call
    const criteria = criteriaOf(market, inNewerWords(others), '')
    // Named ids win over any search: the criteria have been checked by now, but only their limit
    // still counts.
    if (listing_id) {
      // An id that world.listing does not find drops out silently instead of failing the whole
      // request.
      const active = list(wholeNumber)(listing_id, 'listing_id').flatMap(id => world.listing(id) ?? [])
      return page(call, active, 1, criteria.limit)
    }
    const {listings: homes} = world.markets[market]
    const similarTo =
      similar_listing_id === undefined ? undefined : world.everListing(wholeNumber(similar_listing_id, 'similar_listing_id'))
    // With a known home to compare, the criteria give only page and limit, and the filters are not
    // applied. An id that nobody knows leaves similarTo undefined, and the ordinary search
    // answers.
    const found = similarTo
      ? homesLike(
          [similarTo],
          homes.filter(home => home !== similarTo && home.intent === similarTo.intent),
        )
      : allMatching(homes, criteria)
    return page(call, found, criteria.page, criteria.limit)
  },

  'GET /v1/listings/:id': call => {
    call.query({access_token: text})
    const listing = call.world.listing(call.id())
    if (!listing) throw new Refusal(404, 'This listing is no longer offered')
    return v1Listing(listing, call.answering)
  },

  'POST /v1/zorva-picks': call => {
    const {country, listing_type} = call.query({access_token: text, country: oneOf('sg', 'my', 'th'), listing_type: oneOf('sale', 'rent')})
    fromPhone(call)
    const {visitedListings, searchParams} = call.body(
      record({
        searchParams: recordWith({veravAridu: plainFlag}),
        brazeContext: recordWith({}),
        visitedListings: optional(joined),
      }),
    )
    // Both names are taken out before the rest is checked as search criteria.
    const {veravAridu: _picks, user_id: _user, ...params} = searchParams
    // The body is checked, and the address says which homes are meant.
    criteriaOf(country, params)
    // Looked up with everListing, as similar_listing_id is above, while single listings are read
    // with world.listing. Unknown ids drop out, and without any visits homesLike still returns
    // homes.
    const visited = (visitedListings ?? []).flatMap(id => call.world.everListing(id) ?? [])
    const others = call.world.markets[country].listings.filter(
      home => home.intent === listing_type.toUpperCase() && !home.project.commercial && !visited.includes(home),
    )
    const {listings: picked} = page(call, homesLike(visited, others), 1, 10)
    // The total is the number of homes sent, at most 10, and not the number of all that were
    // alike.
    return {total: picked.length, listings: picked, recsysVariant: 'sample'}
  },

  'GET /v3/agent': call => {
    const query = call.query({
      freetext: optional(text),
      region_code: optional(text),
      hdb_estate: optional(text),
      property_specialist_type_code: optional(text),
      property_specialist_status_code: optional(oneOf('ACT')),
      property_specialist_start_date_max: optional(text),
      property_specialist_end_date_min: optional(text),
      featured_status_code: optional(oneOf('ACT')),
      featured_start_date_max: optional(text),
      featured_end_date_min: optional(text),
      status_code: optional(oneOf('ACT')),
      show_profile: optional(flag),
      account_type: optional(list(oneOf('NORMAL', 'CORPORATE'))),
      sort: optional(oneOf('random')),
      order: optional(oneOf('asc')),
      page: wholeNumber,
      limit: wholeNumber,
      access_token: text,
    })
    const {market, world, answering} = call
    // Runs of blanks leave no empty words, and without any words every agent passes the test
    // below.
    const words = (query.freetext ?? '').toLowerCase().split(/\s+/).filter(Boolean)
    const homes = world.markets[market].listings.filter(
      ({project}) =>
        (!query.region_code || placesOf[market].regionOfDistrict(project.district).code === query.region_code) &&
        (!query.hdb_estate || project.estate === query.hdb_estate),
    )
    // Undefined means that no place was asked for, so agents without homes stay in. Once a region
    // or an estate is named, only agents with a home there remain, and an empty set finds nobody.
    const there = query.region_code || query.hdb_estate ? new Set(homes.map(({agent}) => agent.id)) : undefined
    const found = agentsOf(market).filter(({id, name, agency, license}) => {
      // Each typed word must begin some word of the name, agency or license, in any order: "tan
      // jo" finds "John Tan", but "ohn" does not. Missing names join as empty text and match
      // nothing.
      const told = [name.en, name.th, agency?.name, license].join(' ').toLowerCase().split(/\s+/)
      return (
        words.every(word => told.some(part => part.startsWith(word))) &&
        (!there || there.has(id)) &&
        (!query.featured_status_code || isSpecialist({id}, 'month'))
      )
    })
    // Page 2 with a limit of 20 has start 20 and takes 19 to 40, which makes 21 agents. On page 1
    // the lower end is held at 0, since a negative index would count from the end of the list.
    const start = (query.page - 1) * query.limit
    // The list has moved while the page before was read: its last agent comes again.
    const agents = found.slice(Math.max(0, start - 1), start + query.limit)
    return {total: found.length, records: agents.map(agent => foundAgent(agent, answering))}
  },

  'POST /v2/listing/enquiry': call => sendForm(call, aboutHome),
  'POST /v2/agent/enquiry': call => sendForm(call, toAgent),

  'POST /v1/users/resetpassword': call => {
    fromApp(call)
    asForm(call)
    const {email} = call.body(record({email: text, region: oneOf('SG', 'MY', 'TH'), locale: text}))
    // deliver is called here without its world, so it must not rely on "this".
    const {users, deliver} = call.world
    const account = accountByEmail(users, email)
    if (!account) throw new Refusal(404, 'Nobody has this address')
    // A real message leads to a page where people choose one.
    const password = `Home-${randomInt(1000, 10_000)}-key`
    users.change(account, {password})
    deliver(email, 'Your new password', password)
    return {}
  },
}
