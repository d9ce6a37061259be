/*
 * Keeps the searches that agents watch and counts the listings that have come on offer for them.
 * The handlers reach the kept lists through `listsOf`, which turns away anyone who is no agent and
 * hides lists of other markets. Counting turns the kept criteria into an ordinary search and runs
 * it over the listings young enough to be news. The same counting is done once before a list is
 * saved, so criteria that can't be searched never get into the store. Two lists of one agent in
 * one market can't be saved with the same criteria; the second is answered with a 409 naming the
 * first.
 */
import {ANY_CODE, FIVE_OR_MORE, LISTING_TYPE_GROUP_HDB} from '../../core/market-data/codes.ts'
import type {Market} from '../../core/market-data/types.ts'
import {money} from '../answers/measures.ts'
import {propertyTypesOf} from '../data/projects.ts'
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
  plainNumber,
  record,
  text,
  wholeNumber,
} from '../http/checks.ts'
import {criteriaOf} from '../search/criteria.ts'
import {rooms} from '../search/olderWords.ts'
import {allMatching} from '../search/search.ts'
import {ownerOf} from '../state/accounts.ts'
import type {Row} from '../state/UserRecords.ts'
import type {World} from '../state/World.ts'

type WatchList = Row<'watchList'>
type Selection = WatchList['selectionCriteria']

const DAY = 86_400_000
/**
 * Bounds the numbered names tried for a new list, which run from 2 to 51.
 */
const MOST_LISTS = 50

/**
 * The texts "3YR" to "20YR" with commas between them: 18 entries, the first with index 0 and so 3
 * years, the last with index 17 and so 20.
 */
const LONG_LEASES = Array.from({length: 18}, (_, index) => `${3 + index}YR`).join()

const countries = {sg: 'Singapore', my: 'Malaysia', th: 'Thailand'}
/**
 * Checked wherever a query may carry it, but nothing is chosen by it: whose lists are meant
 * follows from the person of the call.
 */
const agentId = optional(wholeNumber)

/** A search as it is watched: lists are texts here, with commas between their entries. */
const watched = {
  market: oneOf('residential', 'commercial', 'all'),
  listingType: optional(oneOf('sale', 'rent')),
  ...members('regionCode areaCode districtCode distance freetext mrtStations zoneIds subZoneIds hdbEstate keyword', text),
  ...members('bedrooms bathrooms propertyTypeGroup propertyTypeCode floorLevel furnishing leaseTerm tenureCode', text),
  ...members('unitFeatures projectFeatures propertyUnitType carPark', text),
  ...members('propertyId centerLatitude centerLongitude minPrice maxPrice minPricePerArea maxPricePerArea', plainNumber),
  ...members('minLandSize maxLandSize minTopYear maxTopYear lastPosted distanceToMRT', plainNumber),
  ...members('minAvailabilityFrom maxAvailabilityTo with_stream isLiveTourAvailable with_floorplans', plainNumber),
  ...members('newProject auctionProperties isVerified isDiversityFriendly', plainFlag),
  searchType: optional(oneOf('street')),
  agentIds: anything,
}
const selection = record(watched)

/** These are called something else in a search. */
const searchNames: Partial<Record<string, string>> = {
  distance: 'distanceFromCentre',
  centerLatitude: 'center_lat',
  centerLongitude: 'center_long',
  minLandSize: 'minSizeLand',
  maxLandSize: 'maxSizeLand',
  agentIds: 'agent_id',
  lastPosted: 'listing_posted',
  with_stream: 'withStream',
  with_floorplans: 'withFloorplans',
}

/** What is watched, as a search. What that doesn't know is refused. */
export function searchOfWatched(market: Market, selectionCriteria: object) {
  // Taken out by name is what needs more than a new name below. `searchType` is checked and then
  // left out of the search. The others keep their values and go on under the name in
  // `searchNames`, or under their own if they have none there.
  const {
    market: kind,
    propertyTypeCode: type,
    bedrooms,
    bathrooms,
    leaseTerm,
    newProject,
    auctionProperties,
    keyword,
    freetext,
    searchType: _searchType,
    ...others
  } = selection(selectionCriteria, 'selectionCriteria')
  // In Singapore the type code of an HDB search goes under "hdb_type"; in any other case it stays
  // "propertyTypeCode".
  const isOfFlats = market === 'sg' && others.propertyTypeGroup === LISTING_TYPE_GROUP_HDB
  // "all" leaves `isCommercial` undefined, so neither kind is asked for, while "residential" makes
  // it false. A new project wins over an auction when both are set. A lease term of "1YR,3MoreYR"
  // becomes "1YR,3YR,4YR" and so on up to "20YR". The free text "pool" and the keyword "sea view"
  // are joined to "pool sea view"; when both are empty the result is undefined rather than an
  // empty text.
  return criteriaOf(market, {
    ...Object.fromEntries(Object.entries(others).map(([name, value]) => [searchNames[name] ?? name, value])),
    isCommercial: kind === 'all' ? undefined : kind === 'commercial',
    listingSubType: newProject ? 'PROJ' : auctionProperties ? 'AUC' : undefined,
    [isOfFlats ? 'hdb_type' : 'propertyTypeCode']: type === ANY_CODE ? undefined : type,
    bedrooms: bedrooms && rooms(bedrooms, 'bedrooms'),
    bathrooms: bathrooms && rooms(bathrooms, 'bathrooms'),
    // "Three years or more" names them all.
    lease_term: leaseTerm?.replace('3MoreYR', LONG_LEASES),
    freetext: [freetext, keyword].filter(Boolean).join(' ') || undefined,
  })
}

/** What has come on offer since the agent began to watch. */
function newsOf({markets, switches}: World, {market, selectionCriteria, createdOn}: WatchList): number {
  const criteria = searchOfWatched(market, selectionCriteria)
  // Age of the watch list in days, with fractions, plus the days the settings add. A list made 36
  // hours ago with `daysLater` at 2 is 3.5 days old: a listing posted 3 days ago is news, one
  // posted 4 days ago is not.
  const days = (Date.now() - Date.parse(createdOn)) / DAY + (switches.settings.daysLater ?? 0)
  return allMatching(
    markets[market].listings.filter(({postedDaysAgo}) => postedDaysAgo < days),
    criteria,
  ).length
}

/** Only agents have these. */
function ownerIn(call: Call): string {
  // Someone without any roles is refused as well. `listsOf` goes through here, so a handler that
  // calls it, directly or by `sameAs` or `ownList`, needs no check of its own.
  if (!call.person.roles?.includes('AGENT')) throw new Refusal(403, 'Only agents keep watch lists')
  return ownerOf(call.person)
}

const listsOf = (call: Call) => call.world.users.all('watchList', ownerIn(call)).filter(({market}) => market === call.market)

/** The same search, whatever order its parameters came in. */
const signature = (criteria: Selection) =>
  JSON.stringify(
    Object.entries(criteria)
      .filter(([, value]) => value !== undefined)
      .toSorted(([a], [b]) => a.localeCompare(b)),
  )

/**
 * Only the order of the parameters is evened out. The values count as they stand, so lists holding
 * the same entries in another order are two searches.
 */
const sameAs = (call: Call, criteria: Selection) => listsOf(call).find(kept => signature(kept.selectionCriteria) === signature(criteria))

const shortly = ({id, watchlistName}: WatchList) => ({watchlistId: String(id), watchlistName})

/**
 * Returned and not thrown, because the caller needs the id and the name of the list that is in the
 * way, and a refusal carries just a message.
 */
const conflict = (known: WatchList) => Response.json({data: shortly(known)}, {status: 409})

/**
 * Searches among the caller's own lists of this market. The id of somebody else's list therefore
 * gets the same 404 as one that doesn't exist.
 */
function ownList(call: Call): WatchList {
  const known = listsOf(call).find(({id}) => id === call.id())
  if (!known) throw new Refusal(404, 'No watch list has this id')
  return known
}

function described(market: Market, {listingType, propertyTypeGroup, minPrice, maxPrice, bedrooms, ...others}: Selection, place?: string) {
  const group = propertyTypesOf[market].find(({code}) => code === propertyTypeGroup)?.name.en
  // A price that is missing or 0 becomes an empty text, which the price phrase below takes as no
  // limit on that side.
  const [least, most] = [minPrice, maxPrice].map(price => (price ? money(Number(price), market) : ''))
  // A count of 0 is falsy and reads "Studio", so 0 and 2 give "Studio, 2 bedrooms". If -1 is among
  // the counts, the phrase about bedrooms is left out altogether.
  const beds = list(wholeNumber)(bedrooms ?? [], 'bedrooms').map(count => (count === Number(FIVE_OR_MORE) ? '5+' : count || 'Studio'))
  // Parts that come out false or empty are filtered away, so no stray commas remain. With only a
  // highest price the third part is "Up to" and the price; with neither price it is empty and
  // vanishes.
  return [
    `${group ?? (others.market === 'commercial' ? 'Commercial' : 'Residential')} for ${listingType === 'rent' ? 'rent' : 'sale'}`,
    place ?? `Anywhere in ${countries[market]}`,
    least && most ? `${least} to ${most}` : least ? `From ${least}` : most && `Up to ${most}`,
    beds.length && !beds.includes(-1) && `${beds.join(', ')} bedrooms`,
  ]
    .filter(Boolean)
    .join(', ')
}

const listName: Check<string> = (value, name) => {
  const given = text(value, name)
  // The pattern also bounds the length, so an empty name is refused here.
  if (!/^[^|;]{1,50}$/.test(given)) throw new BadRequest(`"${name}" is "${given}"; expected 1 to 50 characters, none of them "|" or ";"`)
  return given
}

/** Searches that agents have watched for them. */
export const agentNotifications: Answers = {
  'GET /v1/watchlists': call => {
    const {page, pageSize} = call.query({page: wholeNumber, pageSize: wholeNumber, agentId})
    const kept = listsOf(call).toReversed()
    // Pages count from 1: page 2 with 10 a page takes the entries 10 to 19. A page past the end
    // gives empty data but still the right totals.
    const data = kept.slice((page - 1) * pageSize, page * pageSize).map(watchList => {
      const {market: _market, owner: _owner, id: _id, ...shown} = watchList
      // Nothing records what was read, so the one count serves as both the total and the unread
      // number.
      const news = newsOf(call.world, watchList)
      return {...shortly(watchList), ...shown, totalNotificationsCount: news, unreadNotificationsCount: news}
    })
    return {data, pagination: {page, pageSize, totalPages: Math.ceil(kept.length / pageSize), totalItems: kept.length}}
  },

  'GET /v1/notification/marketwatch/unread/count': call => {
    call.query({getCount: flag, agentId})
    return {data: {count: listsOf(call).reduce((sum, watchList) => sum + newsOf(call.world, watchList), 0)}}
  },

  'POST /v1/watchlists/getMetaData': call => {
    call.query({agentId})
    const {
      displayTexts,
      availability: _availability,
      ...criteria
    } = call.body(record({...watched, displayTexts: optional(record({location: optional(text)})), availability: optional(text)}))
    // Cut to 40 characters so that the proposal passes `listName` later: 40, then 6 for ", sale"
    // and at most 3 for a number such as " 51" make 49 of the 50 allowed.
    const place = (displayTexts?.location ?? countries[call.market]).slice(0, 40)
    const name = `${place}, ${criteria.listingType === 'rent' ? 'rent' : 'sale'}`
    const taken = new Set(listsOf(call).map(({watchlistName}) => watchlistName))
    // The plain name is tried first. If "Singapore, sale" is taken, the next is "Singapore, sale
    // 2", and a number that has become free is given out again.
    const free = [name, ...Array.from({length: MOST_LISTS}, (_, index) => `${name} ${index + 2}`)].find(one => !taken.has(one))
    return {data: {watchlistName: free, selectionCriteriaText: described(call.market, criteria, displayTexts?.location)}}
  },

  'POST /v1/watchlists/exist': call => {
    call.query({agentId})
    const known = sameAs(call, call.body(selection))
    return known ? conflict(known) : {data: null}
  },

  'POST /v1/watchlists': call => {
    call.query({agentId})
    const {watchlistName, ...sent} = call.body(
      record({
        watchlistName: optional(listName),
        selectionCriteria: selection,
        selectionCriteriaText: optional(text),
        notifyOn: record({listingAddition: plainFlag, listingPriceChange: plainFlag}),
        locationDisplayText: text,
      }),
    )
    // Looked up before anything is stored. The name plays no part in this, only the criteria do.
    const known = sameAs(call, sent.selectionCriteria)
    if (known) return conflict(known)
    // The market comes from the call, since `listsOf` filters by it. `createdOn` is where counting
    // starts, so a new list begins with no days behind it except those the settings add.
    const watchList = {
      market: call.market,
      watchlistName: watchlistName ?? countries[call.market],
      createdOn: new Date().toISOString(),
      ...sent,
    }
    // What it can't count later is refused now.
    newsOf(call.world, {...watchList, id: 0, owner: ''})
    const id = call.world.users.add('watchList', ownerIn(call), watchList)
    return {data: {watchlistId: String(id), watchlistName: watchList.watchlistName}}
  },

  'PATCH /v1/watchlists/:id': call => {
    call.query({agentId})
    const known = ownList(call)
    const {watchlistName} = call.body(record({watchlistName: listName}))
    // The list itself is left out of the comparison, so giving it the name it already has is no
    // conflict.
    const other = listsOf(call).find(one => one.watchlistName === watchlistName && one.id !== known.id)
    if (other) return conflict(other)
    call.world.users.change(known, {watchlistName})
    return {}
  },

  'DELETE /v1/watchlists/:id': call => {
    call.query({agentId})
    // `ownList` throws before anything is removed, so a foreign or unknown id leaves the store as
    // it was.
    call.world.users.remove(ownList(call).id)
    return {}
  },
}
