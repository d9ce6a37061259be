/*
 * Answers the app's newer requests for homes, agent profiles, shortlists, enquiries,
 * neighbourhoods and project figures, mostly wrapped in a data field. Handlers check the request,
 * pick homes from call.world and leave the shape of the answer to the imported answer functions.
 * Shortlists and enquiries are the entries written here, stored under call.owner. Agent pages read
 * the markets of all countries, while recommendations and project figures keep to the market of
 * the call. Paths with fixed words stand above the ":id" paths of the same shape.
 */
import {getDistrictCodesFromRegion} from '../../core/agent/districts.ts'
import {sameProject} from '../answers/insights.ts'
import {highlightedListing, shortListing} from '../answers/olderListing.ts'
import {agentProfile} from '../answers/people.ts'
import {projectInsights, projectPrices} from '../answers/projectInsights.ts'
import {v5Details} from '../answers/v5Listing.ts'
import {kilometresBetween, placesOf} from '../data/places.ts'
import {projectsOf} from '../data/projects.ts'
import {inLocale} from '../data/texts.ts'
import type {Listing} from '../data/types.ts'
import {type Answers, type Call, Refusal} from '../http/answers.ts'
import {anything, BadRequest, flag, number, oneOf, optional, plainFlag, plainList, record, text, wholeNumber} from '../http/checks.ts'
import {fromApp} from '../http/headers.ts'
import {clustersOf} from '../map/clusters.ts'
import {sortedBy} from '../search/sortedBy.ts'

const marketplace = oneOf('zv')

/**
 * The list and the map of an agent's homes share these parameters, so both show the same choice;
 * each adds only its own.
 */
const agentListingsQuery = {
  agentId: wholeNumber,
  marketplace,
  isCommercial: flag,
  listingType: oneOf('sale', 'rent'),
  regionCode: optional(text),
}

/**
 * What agentListings filters by. Leaving out listingType or regionCode means any, but leaving out
 * isCommercial means homes only.
 */
interface AgentListings {
  agentId: number
  isCommercial?: boolean
  listingType?: string
  regionCode?: string
}

/** What an agent offers, newest first. */
function agentListings({world}: Call, {agentId, isCommercial = false, listingType, regionCode}: AgentListings) {
  // Without a region this result is not used, because the filter below tests regionCode first.
  const inRegion = getDistrictCodesFromRegion(regionCode ?? '')
  // An agent's homes are gathered from every market, since the request does not say in which
  // country the agent works.
  const homes = Object.values(world.markets).flatMap(({listings}) =>
    listings.filter(
      ({agent, project, intent}) =>
        agent.id === agentId &&
        project.commercial === isCommercial &&
        (!listingType || intent === listingType.toUpperCase()) &&
        (!regionCode || inRegion.includes(project.district)),
    ),
  )
  return sortedBy(homes, home => home.postedDaysAgo)
}

/** How alike two homes are; 0 is the same. */
function difference(a: Listing, b: Listing): number {
  // The same type costs nothing, another type of the same group 0.5, and another group 2.
  const kind = a.project.type === b.project.type ? 0 : a.project.group === b.project.group ? 0.5 : 2
  // Nobody who wants a plot or a room looks at houses.
  const isOther = !a.floorArea !== !b.floorArea || !a.room !== !b.room
  // The same type, 5 kilometres away, at double the price and with one more bedroom gives 0 + 1 +
  // 0.69 + 0.33, about 2. The 9 for a plot or a room against something else puts such homes behind
  // nearly all others without removing them. Missing bedrooms count as 0.
  return (
    kind +
    (isOther ? 9 : 0) +
    kilometresBetween(a.project, b.project) / 5 +
    Math.abs(Math.log(a.price / b.price)) +
    Math.abs((a.bedrooms ?? 0) - (b.bedrooms ?? 0)) / 3
  )
}

/**
 * Reading, adding and removing all demand these two, but only reading filters by the country.
 */
const shortlistQuery = {country: oneOf('sg', 'my', 'th'), brand: oneOf('zv', 'kvt')}
/**
 * Both the default and the highest limit that may be asked for.
 */
const MOST_LISTED = 200
const shortlistBody = record({listingIds: plainList(wholeNumber)})

/** The services' names for the ways to get in touch, and the app's. */
const waysToEnquire = {WHATSAPP: 'WhatsApp', CALL: 'Call', LINE: 'Line', CONTACT_FORM: 'contact_form'}

/**
 * Ids arrive here as text and become numbers in the handler. Each enquiryType allowed needs an
 * entry in waysToEnquire, or the stored enquiry would have no type.
 */
const unifiedEnquiry = record({
  actions: plainList(oneOf('ENQUIRE')),
  actionFrom: oneOf('ANDROID', 'IOS'),
  actionScreen: text,
  agentId: plainList(text),
  country: oneOf('sg', 'my', 'th'),
  enquiryType: oneOf('WHATSAPP', 'CALL', 'LINE', 'CONTACT_FORM'),
  isEnquiryV2Enabled: optional(plainFlag),
  isLeadCallOnly: plainFlag,
  leadIntent: oneOf('BUY', 'RENT'),
  locale: oneOf('en', 'th'),
  marketplace: oneOf('ZV', 'KVT'),
  listingId: text,
  userApiId: text,
  zvutId: optional(text),
  userId: optional(anything),
})

/**
 * Numbers are not checked here: a part that is not a number becomes NaN, every comparison with it
 * is false, and no cluster is in sight.
 */
const corner = (value: string) => {
  const [lat, lon] = value.split(',').map(Number)
  return {lat, lon}
}

export const marketplaceBff: Answers = {
  'GET /bff/listings/recommendations': call => {
    const {listingId, count = 8} = call.query({
      zvutId: text,
      count: optional(wholeNumber),
      floorArea: optional(text),
      price: optional(text),
      bedrooms: optional(text),
      listingId: wholeNumber,
      propertyType: optional(text),
      listingType: optional(text),
      idType: oneOf('ZVUTID'),
      marketplace,
      clientApp: oneOf('ldp'),
    })
    const {market, world, answering} = call
    const open = world.everListing(listingId)
    // An unknown home gives an empty list rather than a 404, so the page around it can still be
    // shown.
    if (!open) return {data: []}
    const others = world.markets[market].listings.filter(
      // The page shows the others of the project by themselves.
      home => home.project !== open.project && home.intent === open.intent && home.project.commercial === open.project.commercial,
    )
    // Both sides have the same intent by now, so the price part of the difference compares rents
    // with rents and sales with sales.
    const similar = sortedBy(others, home => difference(home, open))
    return {data: similar.slice(0, count).map(listing => shortListing(listing, answering, 'V550'))}
  },

  'GET /bff/listings/:id': call => {
    call.query({userId: optional(wholeNumber), marketplace: optional(marketplace)})
    const listing = call.world.listing(call.id())
    if (!listing) throw new Refusal(404, 'This listing is no longer offered')
    return {data: v5Details(listing, call.answering)}
  },

  'GET /bff/agent-profile/active-listings': call => {
    const query = call.query({...agentListingsQuery, order: oneOf('desc'), sort: oneOf('date')})
    // Only the listing type is replaced, so the two counts keep to the same region and the same
    // kind of property as the list.
    const count = (listingType: string) => agentListings(call, {...query, listingType}).length
    // The remainder of the id decides, so a listing looks the same on each request: 1004 and 1005
    // are highlighted, 1006 and 1007 are short.
    return {
      data: {
        // Some are told of as those that the agent shows first.
        listings: agentListings(call, query).map(listing =>
          listing.id % 4 < 2 ? highlightedListing(listing, call.answering) : shortListing(listing, call.answering, 'V550'),
        ),
        counts: {sale: count('sale'), rent: count('rent')},
      },
    }
  },

  'GET /bff/agent-profile/active-listing-clusters': call => {
    const {sw, ne, zoom, ...query} = call.query({...agentListingsQuery, sw: text, ne: text, zoom: number})
    const [low, high] = [corner(sw), corner(ne)]
    // Grouping comes before the cut to the view, so moving the map leaves clusters as they are.
    // Homes on the edge count as in sight.
    const inSight = clustersOf(agentListings(call, query), zoom).filter(
      ({lat, lon}) => lat >= low.lat && lat <= high.lat && lon >= low.lon && lon <= high.lon,
    )
    // Only a cluster of one home names its listing; for more, the number has to do.
    return {
      data: inSight.map(({lat, lon, homes}) => ({
        lat,
        lng: lon,
        listingId: homes.length === 1 ? homes[0].id : undefined,
        noOfListings: homes.length,
      })),
    }
  },

  'GET /bff/agent-profile/:id': call => {
    // Agents of all countries are asked for in one.
    call.query({region: oneOf('sg'), marketplace})
    const agent = call.world.agent(call.id())
    if (!agent) throw new Refusal(404, 'No agent has this id')
    // Unlike agentListings, this takes commercial and residential property together, for sale and
    // for rent.
    const homes = Object.values(call.world.markets).flatMap(({listings}) => listings.filter(listing => listing.agent.id === agent.id))
    return {data: agentProfile(agent, homes, call.answering)}
  },

  'GET /bff/listing-service/shortlist': call => {
    const {limit = MOST_LISTED, country} = call.query({...shortlistQuery, limit: optional(wholeNumber)})
    // Asking for too much is refused instead of being cut quietly, so the app does not take a part
    // for the whole.
    if (limit > MOST_LISTED) throw new BadRequest(`"limit" is ${limit}; at most ${MOST_LISTED} entries are told at once`)
    const kept = call.world.users.all('shortlist', call.owner).filter(({market}) => market === country)
    // Counted from the end of the stored entries: with 250 kept and a limit of 200, the first 50
    // are left out.
    return {data: {shortlists: kept.slice(-limit).map(({id, listingId}) => ({id, listingId}))}}
  },

  'POST /bff/listing-service/shortlist': call => {
    call.query(shortlistQuery)
    const {owner, world} = call
    // Read before anything is added, to recognise homes that are already on the list.
    const kept = world.users.all('shortlist', owner)
    const ids = call.body(shortlistBody).listingIds.map(listingId => {
      const listing = world.listing(listingId)
      if (!listing) throw new Refusal(404, `Listing ${listingId} is no longer offered`)
      const known = kept.find(entry => entry.listingId === listingId)
      // A home shortlisted before gives back the id of its old entry, so sending it again makes no
      // second one. The market is stored along with it because reading the shortlist filters by
      // it.
      return known?.id ?? world.users.add('shortlist', owner, {listingId, market: listing.market, savedAt: new Date().toISOString()})
    })
    return {data: {ids}}
  },

  'DELETE /bff/listing-service/shortlist': call => {
    call.query(shortlistQuery)
    const {listingIds} = call.body(shortlistBody)
    const {owner, world} = call
    // The app names listings, but entries are removed by ids of their own, so they are looked up
    // first. Only entries of this owner are searched, and listings not on the list are passed
    // over.
    const leaving = world.users.all('shortlist', owner).filter(({listingId}) => listingIds.includes(listingId))
    world.users.remove(...leaving.map(({id}) => id))
  },

  'POST /bff/unified/enquiry': call => {
    call.query({})
    // What is not named here is kept together in sent, so the stored enquiry loses nothing of the
    // checked form.
    const {listingId, agentId, enquiryType, leadIntent, actionFrom, ...sent} = call.body(unifiedEnquiry)
    // Of the list of agents only the first is stored. The type is written in the app's own words,
    // such as "WhatsApp" for WHATSAPP.
    call.world.users.add('enquiry', call.owner, {
      listingId: Number(listingId),
      agentId: Number(agentId[0]),
      enquiryType: waysToEnquire[enquiryType],
      leadIntent,
      actionFrom,
      createdOn: new Date().toISOString(),
      sent,
    })
  },

  'GET /bff/v1/geo/neighborhood/list': call => {
    call.query({})
    fromApp(call)
    const {locale} = call.answering
    // Neighbourhoods are those of Singapore, whatever the market of the call.
    const areas = placesOf.sg.regions.flatMap(region => region.districts).flatMap(district => district.areas)
    // People live and work in all of them.
    const areaType = 'RESIDENTIAL,COMMERCIAL'
    const results = areas.map(({code, name}) => ({areaId: code, name: inLocale(name, locale), typeCode: 'N', areaType}))
    return {isSuccess: true, data: {results}}
  },

  'GET /bff/v1/data-insights/project': call => projectInsights(askedProject(call, insightQuery), call.answering),

  'GET /bff/v1/data-insights/project/price': call => ({
    data: {data: projectPrices(askedProject(call, {...insightQuery, ...projectFacts}), call.answering)},
  }),
}

/**
 * Declared below the table that uses it, which works because the handlers read it only when a
 * request comes in. Reading it while the table is being built would throw.
 */
const insightQuery = {projectId: wholeNumber, bedrooms: optional(number), intent: oneOf('sale', 'rent')}

/** The app sends back what it was told of the project. */
const projectFacts = {
  districtCode: optional(text),
  propertyTypeCode: optional(text),
  propertyTypeGroup: optional(text),
  tenureCode: optional(text),
  completionYear: optional(number),
}

/**
 * Finds the project and its homes for both insight requests. The price request passes a wider set
 * of checks, but just the three basic values are read from it.
 */
function askedProject(call: Call, known: typeof insightQuery) {
  const {projectId, intent, bedrooms} = call.query(known)
  const {market, world} = call
  // Either number of a project is accepted, while its homes are matched by legacyId below.
  const project = projectsOf[market].find(({id, legacyId}) => id === projectId || legacyId === projectId)
  if (!project) throw new Refusal(404, 'No project has this id')
  return {project, homes: sameProject(world.markets[market].listings, project.legacyId), isSale: intent !== 'rent', bedrooms}
}
