/*
 * Answers the phone app's requests for searches, listings, projects, loan sizes, accounts,
 * enquiries, shortlists and agents. A handler typically checks the query and body first, then
 * looks things up in call.world, and leaves the shape of the answer to functions of ../answers.
 * The market comes from the call, or in a few routes from the query, and decides which listings
 * are looked through. Changes by the user go through world.users, where the later requests for
 * enquiries, shortlist and profile find them. What can't be answered is thrown as a Refusal with
 * its status, or as a BadRequest.
 */
import {mortgageConfigs} from '../../core/finance/mortgageConfig.ts'
import {PV} from '../../core/finance/payments.ts'
import {MediaViewTypeSlug} from '../../core/market-data/codes.ts'
import {enquiriesOf} from '../answers/enquiries.ts'
import {escaped} from '../answers/escaped.ts'
import {askedFor, paidFor, priceInsight, similarHomes} from '../answers/insights.ts'
import {linkedPage} from '../answers/linkedPage.ts'
import {sized, template} from '../answers/media.ts'
import {consumerAgentProfile, directoryAgent, isSpecialist} from '../answers/olderAgents.ts'
import {consumerListing, shortListing} from '../answers/olderListing.ts'
import {queries, recentTransactions, transactionsAround} from '../answers/transactionSearch.ts'
import {v5Details, v5Result} from '../answers/v5Listing.ts'
import {agentsOf} from '../data/agents.ts'
import {walkBetween} from '../data/places.ts'
import {projectsOf} from '../data/projects.ts'
import {inLocale, type Locale} from '../data/texts.ts'
import type {PlacedProject} from '../data/types.ts'
import {type Answers, type Call, Refusal} from '../http/answers.ts'
import {
  anything,
  BadRequest,
  type Check,
  flag,
  list,
  members,
  oneOf,
  optional,
  plainFlag,
  plainList,
  plainNumber,
  record,
  recordWith,
  text,
  wholeNumber,
} from '../http/checks.ts'
import {fromPhone} from '../http/headers.ts'
import {criteriaOf} from '../search/criteria.ts'
import {search} from '../search/search.ts'
import {sortedBy} from '../search/sortedBy.ts'
import {accountByEmail, userOf} from '../state/accounts.ts'

/**
 * Checked apart from the search parameters, and handed to search as an argument of its own rather
 * than as one of the criteria.
 */
const products = plainList(
  oneOf(
    'ORGANIC_LISTING',
    'FEATURED_AGENT',
    'FEATURED_LISTING',
    'PROMOTED_LISTING',
    'PROJECT_LISTING',
    'FEATURED_DEVELOPER_LISTING',
    'FEATURED_DEVELOPER_LISTING_VARIANT',
  ),
)

/** Asks for the homes of one project. */
const inProject = record({
  statusCode: oneOf('ACT'),
  brand: oneOf('zv'),
  _includePhotos: plainFlag,
  page: plainNumber,
  limit: plainNumber,
  propertyId: optional(plainNumber),
  locale: oneOf('en', 'th'),
  region: oneOf('sg', 'my', 'th', 'kvt'),
  isCommercial: plainFlag,
  listingType: oneOf('sale', 'rent'),
  _floorAreaUnits: oneOf('sqft', 'sqm'),
  _floorLengthUnits: oneOf('ft', 'm'),
  _landAreaUnits: oneOf('sqft', 'thai'),
  _landLengthUnits: oneOf('ft', 'm'),
})

/**
 * The part that both search routes share. The body's searchParams go through the check that the
 * route passes in: v5 passes none, so criteriaOf gets them as they were sent, while v2 lets
 * through only what inProject describes.
 */
function searched(call: Call, params: Check<unknown> = anything) {
  call.query({})
  const user = record({umstid: text, zvutId: text})
  const sent = call.body(record({searchParams: params, products, user, newSRPCards: optional(plainFlag)}))
  // Has to follow the body check, since the id that it is given stands in the body and not in a
  // header.
  fromPhone(call, sent.user.zvutId)
  // Only a missing header is refused. One that is there but empty gets through.
  if (call.context.req.header('x-user-ip') === undefined) throw new BadRequest('The header "x-user-ip" is missing')
  const {market, world} = call
  return search(world.markets[market].listings, criteriaOf(market, sent.searchParams), sent.products)
}

/** Where there are none, nothing is said of them. */
const listed = <Entry>(listings: Entry[]) => (listings.length > 0 ? {listings} : {})

/** The picture that a result's card opens with, in the size it asks for. */
const coverOf = ({media, kevelActions}: ReturnType<typeof v5Result>) =>
  media.cover.map(({urlTemplate}) => urlTemplate.split('/pictures/')[1].replace(MediaViewTypeSlug, kevelActions ? 'V550' : 'V800'))

/**
 * The app writes latitude and longitude in full, while walkBetween takes lat and lon, so the route
 * table renames them before it measures.
 */
const point = record({latitude: plainNumber, longitude: plainNumber})

/** Metres a second. */
const WALKING = 4500 / 3600
const DRIVING = 8.5

/**
 * Serves twice. Spread beneath what a renter has told, it makes the profile answer name every
 * field, with null for those left open. Its keys are also the fields that userProfile may have in
 * an enquiry, so a field added here is both answered and accepted.
 */
const nothingTold = {
  budgetMin: null,
  budgetMax: null,
  furnishingPreference: null,
  hasPets: null,
  leaseTerm: null,
  messageFromEnquirer: null,
  moveInDate: null,
  occupation: null,
  occupantAdults: null,
  occupantChildren: null,
  tenantType: null,
  typeOfPass: null,
}

/**
 * The body of POST /v1/consumer/enquiries. One request can carry several enquiries, while
 * userProfile and name are sent once for all of them. An empty enquiryType or leadIntent is
 * accepted. The ids come as text and are turned into numbers when the enquiry is stored.
 */
const consumerEnquiries = record({
  actionFrom: oneOf('ANDROID', 'IOS'),
  enquiries: plainList(
    record({
      listingId: text,
      agentId: text,
      enquiryType: oneOf('WhatsApp', 'WhatsApp2', 'Line', 'Call', 'SaveContact', 'contact_form', 'NativeAd_email', 'phone_reveal', ''),
      createdOn: plainNumber,
      leadIntent: oneOf('BUY', 'RENT', 'SELL', 'LET', 'OTHER', ''),
      marketplace: oneOf('zv'),
      isEnquiryV2Enabled: plainFlag,
      isSendEnquiryFormStart: plainFlag,
      actionScreen: optional(text),
      adProductCode: optional(plainList(text)),
    }),
  ),
  userProfile: optional(record(members(Object.keys(nothingTold).join(' '), anything))),
  name: optional(text),
})

/** A block is named after its street, and nothing more is said of where it stands. */
function describe({name, street, units, floors, isNew}: PlacedProject, locale: Locale) {
  // Both have to be in the same language, because the name is searched for the street further
  // down.
  const [called, on] = [name, street].map(each => inLocale(each, locale))
  const isThai = locale === 'th'
  const place = isThai ? `${isNew ? 'จะ' : ''}ตั้งอยู่ที่${on}` : `${isNew ? 'will stand' : 'stands'} on ${on}`
  // Unknown or zero units drop out, and so do three floors or fewer. With 120 units, 12 floors
  // give "120 units on 12 floors" and 3 floors give just "120 units".
  const sizes = [units && `${units} ${isThai ? 'ยูนิต' : 'units'}`, floors > 3 && `${floors} ${isThai ? 'ชั้น' : 'floors'}`].filter(Boolean)
  const size = isThai ? `มี ${sizes.join(' ')}` : `${isNew ? 'will have' : 'has'} ${sizes.join(' on ')}`
  // The street is left out where the name already has it. "12 Elm Road" on Elm Road becomes "12
  // Elm Road has 120 units on 12 floors.", while "Elm Court" there becomes "Elm Court stands on
  // Elm Road and has 120 units on 12 floors."
  const facts = [!called.includes(on) && place, sizes.length > 0 && size].filter(Boolean)
  // Without this, a house with nothing to tell would be described by its bare name and a full
  // stop.
  if (facts.length === 0) return undefined
  return escaped(isThai ? `${called} ${facts.join(' ')}` : `${called} ${facts.join(' and ')}.`)
}

/**
 * The keys are method and path. What a handler returns is the answer; checkByEmail builds its
 * response itself, because it has to choose the status.
 */
export const mobileBff: Answers = {
  'POST /v5/search': call => {
    // Everything that search returns beside the listings stays in page and is passed on as it is,
    // even when nothing was found and "listings" is left out.
    const {listings, ...page} = searched(call)
    const results = listings.map(listing => v5Result(listing, call.answering))
    // Names the cover pictures to the picture store before the answer leaves. Nothing waits for
    // the result, so the answer doesn't depend on it.
    call.world.pictures.getReady(results.flatMap(coverOf))
    return {...listed(results), ...page}
  },

  'POST /v2/search': call => {
    // Here "listings" is there even when it is empty, unlike in v5, and the figures about the page
    // are dropped.
    const {listings} = searched(call, inProject)
    return {listings: listings.map(listing => shortListing(listing, call.answering, 'V150'))}
  },

  'GET /v5/listings/:id': call => {
    call.query({access_token: text})
    // world.listing finds only homes still on offer, while everListing also finds those withdrawn.
    // So a withdrawn home ends in a 404 here, yet stays on a shortlist as INACT.
    const listing = call.world.listing(call.id())
    if (!listing) throw new Refusal(404, 'This listing is no longer offered')
    return v5Details(listing, call.answering)
  },

  'GET /v2/listings/count': call => {
    const {market, world} = call
    // This route sends the excluded home under another name than criteriaOf reads, so it is taken
    // out and put back as exclude_listing_id. The other parameters go on unchanged.
    const {excludeListingId, ...criteria} = call.sentQuery
    const found = search(world.markets[market].listings, criteriaOf(market, {...criteria, exclude_listing_id: excludeListingId}, ''))
    return {listings_count: found.total}
  },

  'GET /v2/deeplink': call => {
    const {url} = call.query({url: text})
    // The query is not escaped, and a "+" of the Base64 text arrives as a blank.
    const link = new URL(decodeURIComponent(Buffer.from(url.replaceAll(' ', '+'), 'base64').toString()), 'https://www.zorvani.example')
    // A bare path was completed with the web site's own host above, and a full address keeps its
    // host, so linkedPage gets a complete URL either way.
    return linkedPage(call, link)
  },

  'GET /v1/projects/:id': call => {
    call.query({propertyId: optional(text), hdbEstateText: optional(text), isResidential: flag, language: oneOf('en', 'th')})
    const {answering, market} = call
    const {origin, locale} = answering
    // Looked up in the market of the call only: an id that belongs to another market gives a 404.
    const project = projectsOf[market].find(({id}) => id === call.id())
    if (!project) throw new Refusal(404, 'No project has this id')
    const page = `${origin}/pages/${locale === 'th' ? 'th-TH' : 'en-SG'}/project`
    // By those who live there.
    const isReviewed = project.group === 'N' && !project.isNew
    // The figures are worked out from the id, so a project shows the same ones at each request. Id
    // 45 is rated 3.9 (45 % 14 is 3) by 5 people (45 % 40). Ratings run from 3.6 to 4.9. In
    // Singapore the green score of id 45 is 3, out of a range from 2 to 5.
    return {
      name: inLocale(project.name, locale),
      description: describe(project, locale),
      mediaUrl: sized(template(origin, `project-${project.id}`, 'tower-1'), 'V550').V550,
      // Nobody has written about a street of houses.
      url: project.group === 'N' || project.group === 'H' || project.commercial ? page : '',
      reviews: {
        url: `${page}/reviews`,
        rating: isReviewed ? 3.6 + (project.id % 14) / 10 : 0,
        count: isReviewed ? project.id % 40 : 0,
      },
      greenScore:
        market === 'sg' && project.group === 'N'
          ? {greenScore: 2 + (project.id % 4), greenScoreDesc: 'Sample', url: `${page}/green-score`}
          : undefined,
    }
  },

  'POST /v1/pre/qualification/results': call => {
    // It may stand in the path, too.
    call.query({region: list(oneOf('sg', 'my', 'th'))})
    // "dob" has to begin with the year, because parseInt reads the leading digits only:
    // "1980-05-01" gives 1980. The age is the difference of the years, whether or not the birthday
    // has passed.
    const sent = call.body(
      record({
        dob: text,
        fixedMonthlyIncome: plainNumber,
        totalOtherLoanEmi: plainNumber,
        downpaymentCash: plainNumber,
        propertyPrice: plainNumber,
        propertyType: oneOf('HDB', 'Private'),
      }),
    )
    const income = sent.fixedMonthlyIncome * (sent.propertyType === 'HDB' ? 0.3 : 0.55)
    // What may be paid each month. An income of 10,000 allows 3,000 for HDB; other loans of 500
    // leave 2,500. Where other loans take more than the share, this stays at 0 instead of turning
    // into a negative loan.
    const payment = Math.max(0, income - sent.totalOtherLoanEmi)
    // Nobody pays back a loan beyond 65.
    const years = Math.max(0, Math.min(30, 65 - (new Date().getFullYear() - parseInt(sent.dob, 10))))
    const {defaultInterest, loanMaxPercent} = mortgageConfigs[call.market]
    // Interest is in percent a year and PV counts in months: 3 becomes 0.0025, and 25 years become
    // 300 periods.
    const affordable = PV({rate: defaultInterest / 100 / 12, periods: years * 12, payment})
    // The smaller of two limits counts: what the income can pay back, and a share of the price.
    // loanMaxPercent is used as a factor here, without the division by 100 that the interest gets.
    return {totalMaxLoanSize: Math.floor(Math.min(affordable, sent.propertyPrice * loanMaxPercent))}
  },

  'GET /users/me': call => {
    const {region = 'sg'} = call.query({})
    // These fields come after the user's own and so win over them. For "my", country is "my" and
    // countryCode "MY".
    return {...userOf(call.person), brand: 'zv', country: region, countryCode: region.toUpperCase(), region}
  },

  'GET /users/exists/checkByEmail': call => {
    const {email} = call.query({email: text, country: oneOf('singapore', 'malaysia', 'thailand'), brand: oneOf('zv'), role: oneOf('USER')})
    const account = accountByEmail(call.world.users, email)
    // showOTPFlow is true without an account too, not only for an account without a password. A
    // deleted account still counts as existing, and only userStatus tells it apart.
    const answer = {
      exists: Boolean(account),
      showOTPFlow: !account?.password,
      userStatus: !account ? 'Not_Found' : account.status === 'Deleted' ? 'Deleted' : 'Active',
    }
    // An address from elsewhere that nobody has counts as nothing found, with the same answer.
    return call.context.json(answer, account || email.endsWith('@zorvani.example') ? 200 : 404)
  },

  'PATCH /users': call => {
    // Both parts are merged into one flat change. Where they share a field, contact wins; a part
    // that wasn't sent adds nothing.
    const {profile, contact} = call.body(record({profile: optional(recordWith({})), contact: optional(recordWith({}))}))
    call.world.users.change(call.person, {...profile, ...contact})
  },

  'POST /v1/consumer/updatePassword': call => {
    call.query({})
    const {email, password} = call.body(record({email: text, password: text}))
    // The typed address is put in lower case and the stored one is not, so this relies on accounts
    // keeping theirs in lower case.
    if (email.toLowerCase() !== call.person.email) throw new Refusal(403, 'This is the address of somebody else')
    call.world.users.change(call.person, {password})
    return {}
  },

  'POST /v1/communication-preference': call => {
    // The address is split off so that only the two consents are stored.
    const {emailId: _email, ...consents} = call.body(record({emailId: text, privacyConsent: plainFlag, subscriptionConsent: plainFlag}))
    call.world.users.change(call.person, {consents})
  },

  'GET /v1/user/profile': call => {
    call.query({})
    const {renting, shareProfile} = call.person
    return {renting: {...nothingTold, ...renting}, shareProfile}
  },

  'PATCH /v1/user/profile': call => {
    call.query({})
    const {shareProfile} = call.body(record({shareProfile: plainFlag}))
    call.world.users.change(call.person, {shareProfile})
    // Has the same shape as the answer to GET, with shareProfile taken from what was just sent.
    return {renting: {...nothingTold, ...call.person.renting}, shareProfile}
  },

  'DELETE /v1/user/profile/withdraw/lead-consent': call => {
    const {umstId} = call.query({umstId: text, userId: wholeNumber})
    if (umstId !== call.owner) throw new Refusal(403, 'This is somebody else’s consent')
    return {}
  },

  'POST /v1/route/table': call => {
    call.query({})
    const {source, destinations, modes} = call.body(
      record({modes: plainList(oneOf('foot', 'car')), source: point, destinations: plainList(point)}),
    )
    const place = ({latitude, longitude}: typeof source) => ({lat: latitude, lon: longitude})
    return destinations.map(destination => {
      // Both modes get the same distance, and the time is worked out from the rounded metres: 1.2
      // km is 1200 m, so 960 s on foot and 141 s by car.
      const distanceInMeters = Math.round(walkBetween(place(source), place(destination)).km * 1000)
      const speeds = {foot: WALKING, car: DRIVING}
      return Object.fromEntries(
        modes.map(mode => [mode, {distanceInMeters, durationInSeconds: Math.round(distanceInMeters / speeds[mode])}]),
      )
    })
  },

  'GET /v1/property-transactions/transactions': call => transactionsAround(call, call.query(queries.list)),

  'GET /v1/property-transactions/aggregated': call => {
    // The minimum isn't part of the question about the place, so it is kept back for
    // recentTransactions.
    const {minTransactionCount, ...asked} = call.query(queries.figures)
    // The app names the place that it asks about, and hears of no other.
    const {transactions} = transactionsAround(call, {...asked, withFallback: false})
    const {rows, lastUsedDuration} = recentTransactions(transactions, minTransactionCount, call.answering.now)
    return {...priceInsight(rows.map(paidFor)), lastUsedDuration}
  },

  'GET /v1/price-insights': call => {
    const {listingId, minTransactionCount} = call.query({
      listingId: wholeNumber,
      propertyTypeGroup: optional(text),
      propertyType: optional(text),
      minTransactionCount: wholeNumber,
      propertyId: optional(wholeNumber),
    })
    const {market, world} = call
    // A home that is no longer offered still gets its insight, measured against those on offer in
    // the market.
    const listing = world.everListing(listingId)
    if (!listing) throw new Refusal(404, 'No listing has this id')
    const {homes, lastUsedFilterLevel} = similarHomes(listing, world.markets[market].listings, minTransactionCount)
    return {...priceInsight(homes.map(askedFor)), lastUsedFilterLevel, similarListingIds: homes.map(({id}) => id)}
  },

  'GET /v1/consumer/enquiries': call => {
    const {limit, page} = call.query({limit: wholeNumber, page: wholeNumber})
    const enquiries = enquiriesOf(call)
    // Pages count from 1: page 2 with a limit of 10 takes entries 10 to 19. The enquiries are
    // functions, so only those on the page are worked out, while total counts them all.
    return {total: enquiries.length, page, listings: enquiries.slice((page - 1) * limit, page * limit).map(answer => answer())}
  },

  'DELETE /v1/consumer/enquiry': call => {
    const {listingId} = call.query({listingId: wholeNumber})
    const {users} = call.world
    // One home may have been asked about several times, and all of these enquiries go together.
    const gone = users.all('enquiry', call.owner).filter(enquiry => enquiry.listingId === listingId)
    if (!gone.length) throw new Refusal(404, 'Nobody has asked about this home')
    users.remove(...gone.map(({id}) => id))
    return {}
  },

  'POST /v1/consumer/enquiries': call => {
    call.query({})
    const {owner, world} = call
    const {enquiries, actionFrom, userProfile, name} = call.body(consumerEnquiries)
    for (const {listingId, agentId, enquiryType, leadIntent, ...sent} of enquiries) {
      // An id that is empty, zero or no number is stored as undefined. The others must be stored
      // as numbers, since the DELETE route compares them with ===. The stored createdOn is the
      // time here; the app's own stays in "sent".
      world.users.add('enquiry', owner, {
        listingId: Number(listingId) || undefined,
        agentId: Number(agentId) || undefined,
        enquiryType,
        leadIntent,
        actionFrom,
        createdOn: new Date().toISOString(),
        sent: {...sent, userProfile, name},
      })
    }
    return {success: true}
  },

  'GET /v1/consumer/shortlist': call => {
    call.query({})
    const {owner, world, market, answering} = call
    // Turns the stored order round in a copy, leaving the store's list as it is. Entries from
    // another market, or whose listing can't be found, drop out, so total counts only what is
    // shown.
    const listings = world.users
      .all('shortlist', owner)
      .toReversed()
      .flatMap(({id, listingId, market: of}) => {
        const listing = world.everListing(listingId)
        const statusCode = world.listing(listingId) ? 'ACT' : 'INACT'
        return listing && of === market ? [{...consumerListing(listing, answering), statusCode, shortlistId: id}] : []
      })
    return {total: listings.length, ...listed(listings)}
  },

  'GET /v1/consumer/agentProfile': call => {
    const {agentId} = call.query({agentId: wholeNumber})
    const agent = call.world.agent(agentId)
    if (!agent) throw new Refusal(404, 'No agent has this id')
    const homes = call.world.markets[call.market].listings.filter(listing => listing.agent.id === agentId)
    return consumerAgentProfile(agent, homes, call.market, call.answering)
  },

  'GET /agents-directory/search': call => {
    const {specialities, districtCodes, page, limit, country} = call.query({
      specialities: optional(text),
      districtCodes: optional(list(text)),
      intent: optional(oneOf('sell')),
      showMostActiveAgents: optional(flag),
      page: wholeNumber,
      limit: wholeNumber,
      country: oneOf('sg', 'my', 'th'),
    })
    const agents = agentsOf(country).filter(agent => !specialities || isSpecialist(agent, specialities))
    // How many homes each agent has in the districts asked for. It stays empty when none were
    // named.
    const homesThere = new Map<number, number>()
    for (const {agent, project} of call.world.markets[country].listings) {
      if (districtCodes?.includes(project.district)) homesThere.set(agent.id, (homesThere.get(agent.id) ?? 0) + 1)
    }
    // The count is negated to put the agents with the most homes first: 7 and 3 sort as -7 and -3.
    // The filter before it guarantees that the map has each id.
    const found = districtCodes
      ? sortedBy(
          agents.filter(({id}) => homesThere.has(id)),
          ({id}) => -homesThere.get(id)!,
        )
      : agents
    return {
      total: String(found.length),
      agents: found.slice((page - 1) * limit, page * limit).map(agent => directoryAgent(agent, call.answering)),
    }
  },
}
