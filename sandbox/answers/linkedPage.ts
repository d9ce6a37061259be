/*
 * Turns a link to the web site into the app's screen and the data for it. `linkedPage` tries the
 * patterns in `pages` in order, and the first that fits builds the answer from the call, the match
 * and the link. Most of these answers carry a search, which `searchOf` reads from the path and the
 * query. A link that fits no pattern leads home.
 */
import {placesOf} from '../data/places.ts'
import {projectsOf} from '../data/projects.ts'
import type {Call} from '../http/answers.ts'
import {sameProject} from './insights.ts'
import {sized, template} from './media.ts'
import {v1Listing} from './olderListing.ts'
import {projectInsights} from './projectInsights.ts'

/**
 * The answer gets the match for the id in the path, as text, and the whole link for its query.
 */
type Page = [path: RegExp, answer: (call: Call, found: RegExpExecArray, link: URL) => object]

/** What a search on the web site can ask for. It leaves all else in an address alone. */
const words = new Set(
  [
    'market listing_type property_type property_type_code property_id region_code district_code area_code zone_ids sub_zone_ids hdb_estate',
    'mrt_stations location_display_text center_lat center_long distance distanceToMRT freetext keyword agent_id listing_id sort order',
    'minprice maxprice minPricePerArea maxPricePerArea minsize maxsize minsize_land maxsize_land mintop maxtop tenure floor_level furnishing',
    'beds baths minbed maxbed minbath maxbath newProject auctionProperties listing_posted lease_term carPark unitFeatures projectFeatures',
    'with_stream with_floorplans isLiveTourAvailable minAvailabilityFrom maxAvailabilityTo agent hdb_type isVerified',
  ].flatMap(names => names.split(' ')),
)

/** Links that others write have shorter names for some. The app knows them by itself: who checks it doesn't copy from it. */
const shortNames: Partial<Record<string, string>> = {
  listingType: 'listing_type',
  propertyType: 'property_type',
  propertySubType: 'property_type_code',
  region: 'region_code',
  district: 'district_code',
  area: 'area_code',
}

/** Kinds of homes that have pages of their own: "/condo-for-rent". */
const groups = {condo: 'N', hdb: 'H'}

function searchOf({market}: Call, link: URL, more: object = {}) {
  // The path gives the first guess, and anything without "rent" is a sale. A `listing_type` in the
  // query replaces it below, as `property_type` does for the group.
  const asked: Record<string, string | string[]> = {listing_type: link.pathname.includes('rent') ? 'rent' : 'sale'}
  const [, group] = /\/(condo|hdb)-for-/.exec(link.pathname) ?? []
  if (group) asked.property_type = groups[group as keyof typeof groups]
  // `keys()` repeats a name for each of its values. As `getAll` takes them all at once, the set
  // keeps them from being added twice.
  for (const sent of new Set(link.searchParams.keys())) {
    // Lists come with and without brackets.
    const name = sent.replace(/\[\d*\]$/, '')
    const word = shortNames[name] ?? name
    const values = link.searchParams.getAll(sent)
    // A name with brackets makes a list even of one value, and joins what is there:
    // `district[0]=D01&district[1]=D02` gives `district_code` both. A single plain value stays
    // text and replaces what was there.
    if (words.has(word)) asked[word] = values.length > 1 || sent !== name ? [asked[word] ?? [], values].flat() : values[0]
  }
  // One zone or a list of them, both become a flat list.
  const zones = [asked.zone_ids ?? [], asked.sub_zone_ids ?? []].flat()
  // A code that the market doesn't know stands for itself in the text.
  const zoneNames = zones.map(code => placesOf[market].area(code)?.name.en ?? code).join(', ')
  // Later parts win: a `location_display_text` in the link goes before the zones' names, and
  // `more`, such as the project's id from the path, before everything.
  return {
    searchParams: {...(zones.length > 0 && {location_display_text: zoneNames}), ...asked, ...more},
    campaignDetail: null,
    searchCriteriaText: link.searchParams.get('freetext') ?? '',
  }
}

/**
 * Shared by two patterns, each with the project's id as its first group.
 */
const projectSearch: Page[1] = (call, [, id], link) => ({redirectTo: 'srp', listingResults: searchOf(call, link, {property_id: id})})

/** What the web site shows, by its paths. The first that fits counts. */
const pages: Page[] = [
  [
    /\/(?:property-)?listing\/(?:[^/]*-)?(\d+)\/?$/,
    (call, [, id], link) => {
      const {world, answering} = call
      const listing = world.listing(Number(id))
      // A home that isn't on offer leads to a search instead, with a message. The search is read
      // from the same link, so "for-rent" in the listing's path still asks for rents.
      if (listing) return {redirectTo: 'ldp', listingDetails: v1Listing(listing, answering)}
      const alertMessage = answering.locale === 'th' ? 'ประกาศนี้ปิดไปแล้ว' : 'This home is no longer available.'
      return {redirectTo: 'srp', alertMessage, listingResults: searchOf(call, link)}
    },
  ],
  [/\/agent\/(?:[^/]*-)?(\d+)\/?$/, (_call, [, id]) => ({redirectTo: 'agent', agent: {agentId: Number(id) % 2 ? id : Number(id)}})],
  [
    /\/new-launch/,
    (call, _found, link) => ({
      redirectTo: 'nhl',
      listingResults: {...searchOf(call, link), campaignDetail: link.searchParams.has('utm_campaign') ? campaign(call) : null},
    }),
  ],
  [
    /\/project\/(?:[^/]*-)?(\d+)\/insights$/,
    (call, [, id], link) => {
      const {world, answering, market} = call
      // For an unknown id `projectInsights` stays undefined, but the screen and its search are
      // answered all the same.
      const project = projectsOf[market].find(({legacyId}) => legacyId === Number(id))
      const homes = sameProject(world.markets[market].listings, Number(id))
      return {
        redirectTo: 'project-insights',
        listingResults: searchOf(call, link, {property_id: id}),
        projectInsights: project && projectInsights({project, homes, isSale: true}, answering),
      }
    },
  ],
  // Each market has its own way to write these.
  [/\/(?:en\/project|โครงการ)\/(\d+)-[^/]*\/?$/, projectSearch],
  [/\/(?:project|condo)\/(?:[^/]*-)?(\d+)\/?$/, projectSearch],
  [/search|for-sale|for-rent/, (call, _found, link) => ({redirectTo: 'srp', listingResults: searchOf(call, link)})],
  [/\/picks$/, () => ({redirectTo: 'veravaridu'})],
  [/\/my-enquiries$/, () => ({redirectTo: 'enquiries'})],
  [/\/sell$/, () => ({redirectTo: 'homeseller'})],
]

/** For the app to show what the web site does. */
export function linkedPage(call: Call, link: URL): object {
  // The order matters, as some later patterns fit anywhere in a path: "/listing/flat-for-sale-12"
  // has to meet the listing's pattern before the one for searches.
  for (const [path, answer] of pages) {
    // A URL keeps its path percent-encoded, so Thai letters have to be decoded before a pattern
    // can find them. The patterns have no `g` flag and start from the beginning at each call.
    const found = path.exec(decodeURI(link.pathname))
    if (found) return answer(call, found, link)
  }
  return {redirectTo: 'home'}
}

/** What a developer has to say above the new launches. */
function campaign({answering, world, market}: Call) {
  const [home] = world.markets[market].listings
  // The picture is that of the market's first listing; a market without any leaves it undefined.
  const imageUrl = home && sized(template(answering.origin, home.id, 'pool-1'), 'V800').V800
  if (answering.locale === 'th') {
    return {
      title: 'ชมโครงการเปิดใหม่ปีนี้ก่อนใคร',
      headline: 'ถึงสิ้นเดือนนี้',
      imageUrl,
      description: `<p>ห้องตัวอย่างเปิดให้ชมทุกวัน <b>10.00–19.00 น.</b> รวมเสาร์อาทิตย์ ชวนคนที่จะอยู่ด้วยกันมาดูด้วย
เจ้าหน้าที่ตอบคำถามเรื่องการผ่อนชำระ และมีธนาคารช่วยดูงบประมาณให้ที่โครงการ</p>
<p>มาไม่ได้ใช่ไหม <a href="https://www.zorvani.example/new-launches">ดูห้องตัวอย่างทั้งหมดออนไลน์</a></p>`,
    }
  }
  // Every locale but Thai gets the English text, whatever the market.
  return {
    title: 'A first look at this year’s new launches',
    headline: 'Until the end of the month',
    imageUrl,
    description: `<p>Show flats are open from <b>10 am to 7 pm</b>, also at weekends. Bring whoever will live with you: the floor plans make
more sense when you stand in them. Agents on site answer questions about payment plans, and a bank looks at your budget on the spot.</p>
<p>Can’t come? <a href="https://www.zorvani.example/new-launches">See all show flats online</a>.</p>`,
  }
}
