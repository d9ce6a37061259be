/*
 * Turns a typed text into the places it may mean, the likeliest first. The places of each market
 * are put together once, when the module loads. For a given array of listings they are then
 * narrowed to those with homes nearby or inside, given their prepared spellings, and kept for
 * later requests. A request ranks its text against these prepared places, drops what doesn't fit,
 * and only then filters by kind, cuts to the limit and words the rows in the reader's language.
 */
import type {LocalName, Market, Point} from '../../core/market-data/types.ts'
import {kilometresBetween, placesOf} from '../data/places.ts'
import {projectsOf, propertyTypesOf} from '../data/projects.ts'
import {schoolsOf} from '../data/schools.ts'
import {inLocale, type Locale} from '../data/texts.ts'
import type {Listing, PlacedProject} from '../data/types.ts'
import type {Answers} from '../http/answers.ts'
import {list, oneOf, optional, text, wholeNumber} from '../http/checks.ts'
import {streetId} from '../search/matches.ts'
import {plain, sound, spelledOut} from '../search/typed.ts'

interface Place extends Point {
  objectType: string
  objectId: string | number
  name: LocalName
  /** What it is, and where. */
  kind: LocalName
  within?: LocalName
}

interface Suggestion extends Place {
  /** How many are on offer there. */
  homes: number
  /** What it is found by. */
  names: string[]
  /**
   * The names without their spaces, so that a text typed with other gaps still meets them.
   */
  joined: string[]
  /**
   * Made from the English name, but only for a place that has a Thai name too; elsewhere `rank`
   * skips the comparison by sound.
   */
  sound: string | undefined
  kindWords: string[]
  allWords: string[]
  withinWords: string[]
}

const kinds = {
  region: {sg: {en: 'Region'}, my: {en: 'State'}, th: {en: 'Province', th: 'จังหวัด'}},
  district: {en: 'District', th: 'เขต/อำเภอ'},
  area: {en: 'Area', th: 'ย่าน'},
  estate: {en: 'HDB Estate'},
  station: {sg: {en: 'MRT Station'}, my: {en: 'Station'}, th: {en: 'Train Station', th: 'สถานีรถไฟฟ้า'}},
  street: {en: 'Street', th: 'ถนน'},
  school: {en: 'School', th: 'โรงเรียน'},
}

/**
 * The order of the groups matters a little: sorting later is stable, so between places of equal
 * rank and equal homes the one listed first here wins.
 */
function placesToSuggest(market: Market): Place[] {
  const {regions, estates, stations, district, area} = placesOf[market]
  // The mean of the coordinates. It needs at least one point, for an empty list would divide zero
  // by zero and give NaN.
  const middle = (points: Point[]): Point => ({
    lat: points.reduce((sum, {lat}) => sum + lat, 0) / points.length,
    lon: points.reduce((sum, {lon}) => sum + lon, 0) / points.length,
  })
  const districts = regions.flatMap(region => region.districts.map(each => ({...each, region})))
  // Keyed by the English street name, so that a street with several projects is suggested once.
  // The last of those projects lends it its position and district.
  const streets = new Map(projectsOf[market].map(project => [project.street.en, project]))
  return [
    ...regions.map(region => ({
      objectType: 'REGION',
      objectId: region.code,
      name: region.name,
      kind: kinds.region[market],
      ...middle(region.districts),
    })),
    ...districts.map(({code, name, lat, lon, region}) => ({
      objectType: 'DISTRICT',
      objectId: code,
      name: market === 'sg' ? {en: `${code} ${name.en}`} : name,
      kind: kinds.district,
      within: region.name,
      lat,
      lon,
    })),
    ...districts.flatMap(({areas, name: within}) =>
      areas.map(({code, name, lat, lon}) => ({
        objectType: market === 'sg' ? 'NEIGHBOURHOOD' : 'AREA',
        objectId: code,
        name,
        kind: kinds.area,
        within,
        lat,
        lon,
      })),
    ),
    ...estates.map(({code, name, lat, lon}) => ({objectType: 'HDB_ESTATE', objectId: code, name, kind: kinds.estate, lat, lon})),
    ...stations.map(({codes, name, lat, lon}) => ({
      objectType: market === 'sg' ? 'MRT_STATION' : 'TRANSPORTATION',
      objectId: codes.join(' / '),
      name: market === 'sg' ? {en: `${name.en} MRT`} : name,
      kind: kinds.station[market],
      within: {en: codes.join(' / ')},
      lat,
      lon,
    })),
    ...projectsOf[market].map(project => ({
      objectType: 'PROPERTY',
      objectId: project.legacyId,
      name: project.name,
      kind: propertyTypesOf[market].find(({code}) => code === project.group)!.name,
      within: (area(project.area ?? '') ?? district(project.district)).name,
      lat: project.lat,
      lon: project.lon,
    })),
    ...[...streets.values()].map(project => ({
      objectType: 'STREET',
      objectId: streetId(project),
      name: project.street,
      kind: kinds.street,
      within: district(project.district).name,
      lat: project.lat,
      lon: project.lon,
    })),
    // Saved searches keep a school by its number.
    ...schoolsOf[market].map(({id: _id, ...school}, index) => ({
      ...school,
      objectType: 'SCHOOL',
      objectId: 8001 + index,
      kind: kinds.school,
    })),
  ]
}

/**
 * Shared by all requests. `suggestionsFor` spreads each place into a new object and leaves these
 * as they are.
 */
const places: Record<Market, Place[]> = {sg: placesToSuggest('sg'), my: placesToSuggest('my'), th: placesToSuggest('th')}

/** People name the railway with its station: "BTS Asok". */
const railways: Partial<Record<string, string[]>> = {TRANSPORTATION: ['bts', 'mrt', 'arl', 'lrt', 'ktm', 'monorail', 'สถานี']}

/** Searches around a point go as far. */
const AROUND_KM = 1
/**
 * These are counted by the homes around them, as no count is kept under the id of a station or a
 * school.
 */
const pointTypes = ['MRT_STATION', 'TRANSPORTATION', 'SCHOOL']

/** The places with homes, and how many. Nobody is sent to a place that has none. */
function suggestionsFor(market: Market, homes: Listing[]): Suggestion[] {
  // Holds buildings, streets and areas together. A Map tells the number 12 from the text "12", so
  // a numeric building id doesn't mix with a code in text.
  const counts = new Map<string | number, number>()
  // Homes by project, so that `around` measures the distance once for a project and not again for
  // each home in it.
  const offered = new Map<PlacedProject, number>()
  for (const {project} of homes) {
    offered.set(project, (offered.get(project) ?? 0) + 1)
    // The region comes from the district. The project is spread after it, so a region of the
    // project's own would take precedence.
    const {region, district, area, estate, legacyId} = {region: placesOf[market].regionOfDistrict(project.district).code, ...project}
    // One home adds one to every place that holds it; an id that a project lacks is skipped.
    for (const id of [region, district, area, estate, legacyId, streetId(project)]) if (id) counts.set(id, (counts.get(id) ?? 0) + 1)
  }
  const around = (point: Point) => {
    let count = 0
    for (const [project, number] of offered) {
      // The comparison of latitudes is a cheap sieve before the real distance. For 1 km it allows
      // 0.01 degrees, which is about 1.1 km, so it drops no project that the exact test would
      // keep.
      if (Math.abs(project.lat - point.lat) < AROUND_KM / 100 && kilometresBetween(project, point) <= AROUND_KM) count += number
    }
    return count
  }
  return places[market].flatMap(place => {
    const here = pointTypes.includes(place.objectType) ? around(place) : counts.get(place.objectId)
    if (!here) return []
    const {name, kind, within, objectType} = place
    const english = plain(name.en)
    // "D09" is a code, and not what a district is called.
    const names = [english, english.replace(/^d\d\d /, ''), plain(name.th ?? '')]
    // "Bedok MRT" and "Tampines HDB" name what they are as well. A building or a school is known by its name alone.
    const kindWords = ['PROPERTY', 'SCHOOL'].includes(objectType) ? [] : [...plain(kind.en).split(' '), ...(railways[objectType] ?? [])]
    return {
      ...place,
      homes: here,
      names,
      joined: names.map(each => each.replaceAll(' ', '')),
      sound: name.th && sound(english),
      kindWords,
      allWords: [...names.join(' ').split(' '), ...kindWords],
      withinWords: plain(within?.en ?? '').split(' '),
    }
  })
}

/**
 * Keyed by the array itself, so the prepared lists go when the array does. The market is no part
 * of the key: an array must belong to one market, and one that is changed in place keeps its old
 * counts.
 */
const known = new WeakMap<Listing[], Partial<Record<string, Suggestion[]>>>()

function suggestionsOf(market: Market, listings: Listing[], isCommercial: boolean): Suggestion[] {
  const lists = known.get(listings) ?? {}
  known.set(listings, lists)
  // Prepared at the first request for homes or for commercial property, and reused from then on.
  return (lists[String(isCommercial)] ??= suggestionsFor(
    market,
    listings.filter(({project}) => project.commercial === isCommercial),
  ))
}

/**
 * Gives a test for `every`: does the word begin any entry of the list? An empty list lets no word
 * through.
 */
const startsOneOf = (list: string[]) => (word: string) => list.some(each => each.startsWith(word))

/** How well a place fits what was typed: 0 is its very name, -1 not at all. */
function rank({names, joined, sound: heard, kindWords, allWords, withinWords}: Suggestion, typed: string): number {
  // The tests run from the closest fit to the loosest, and the first that holds decides.
  if (names.includes(typed)) return 0
  const together = typed.replaceAll(' ', '')
  // Spaces are gone on both sides: "bedok m" becomes "bedokm", which begins "bedokmrt".
  if (joined.some(each => each.startsWith(together))) return 1
  // Only a text that starts with a Latin letter is compared by sound.
  if (heard && /^[a-z]/.test(typed) && heard.startsWith(sound(typed))) return 1

  // Drops a plural s after four or more characters: "stations" becomes "station", while "bts"
  // stays whole and can still match the railway.
  const words = typed.split(' ').map(word => word.replace(/(?<=\w{4})s$/, ''))
  // A text of nothing but kind words, such as "station", would fit all places of that kind. This
  // has to come before the next test, because `allWords` contains the kind words too and would
  // give 2.
  if (words.every(startsOneOf(kindWords))) return -1
  // The words may stand in any order and be cut short, so "mrt bed" finds "bedok mrt".
  if (words.every(startsOneOf(allWords))) return 2
  // Here the text may begin in the middle of a word.
  if (names.some(each => each.includes(typed))) return 3
  // The surroundings count only when the text is exactly one of their words, so a text with a
  // space never gets 4.
  return withinWords.includes(typed) ? 4 : -1
}

/** The places that a typed text may mean, the likeliest first. */
export function placesMeantBy(query: string, market: Market, listings: Listing[], isCommercial = false): Place[] {
  // Every name starts with an empty text, so without this line all places would match.
  if (!plain(query)) return []
  // Some places have the short word in their own name: "KL Sentral".
  const spellings = [...new Set([spelledOut(query), plain(query)])]
  // Places of the same rank are ordered by their number of homes, the larger first.
  return suggestionsOf(market, listings, isCommercial)
    .flatMap(suggestion => {
      // Each spelling is ranked by itself and the better one counts: 3 and 1 give 1, while -1 is
      // dropped beforehand so that it can't pass for the best.
      const ranks = spellings.map(typed => rank(suggestion, typed)).filter(found => found >= 0)
      return ranks.length ? {suggestion, rank: Math.min(...ranks)} : []
    })
    .toSorted((a, b) => a.rank - b.rank || b.suggestion.homes - a.suggestion.homes)
    .map(({suggestion}) => suggestion)
}

/** Only a point has one. It stands in the row itself or beside it, there alone or in a list. */
function pointOf({objectType, lat: latitude, lon: longitude}: Place) {
  const point = {latitude, longitude}
  if (objectType === 'SCHOOL') return {properties: [point]}
  if (objectType === 'MRT_STATION') return {properties: point}
  return objectType === 'TRANSPORTATION' ? point : {}
}

function row(place: Place, locale: Locale) {
  const {objectType, objectId, name, kind, within} = place
  return {
    objectType,
    // Ids are texts, but for those of buildings.
    objectId: objectType === 'PROPERTY' ? objectId : String(objectId),
    displayText: inLocale(name, locale),
    displayDescription: within ? inLocale(within, locale) : '',
    displayType: inLocale(kind, locale),
    ...pointOf(place),
  }
}

/** What each market can be asked for. */
const objectTypes: Record<Market, string[]> = {
  sg: ['HDB_ESTATE', 'DISTRICT', 'PROPERTY', 'STREET', 'MRT_STATION', 'SCHOOL', 'NEIGHBOURHOOD', 'SUBNEIGHBOURHOOD'],
  my: ['REGION', 'DISTRICT', 'AREA', 'PROPERTY'],
  th: ['REGION', 'DISTRICT', 'AREA', 'NEIGHBOURHOOD', 'PROPERTY', 'SUBNEIGHBOURHOOD', 'TRANSPORTATION', 'SCHOOL'],
}

/** The kinds of homes that a search for offices and shops leaves out. */
const homeGroups: Record<Market, string[]> = {
  sg: ['CONDO', 'LANDED', 'HDB'],
  my: ['CONDO', 'LANDED', 'BUNGALOW', 'TERRACE', 'SEMI'],
  th: ['CONDO', 'LANDED', 'HOUSE', 'TOWNHOUSE'],
}

export const autoComplete: Answers = {
  'GET /v1/search': call => {
    const {market, answering, world} = call
    const {query, limit, objectType, propertyTypeGroupExclude} = call.query({
      query: text,
      limit: wholeNumber,
      locale: oneOf('en', 'th'),
      objectType: optional(list(oneOf(...objectTypes[market]))),
      propertyTypeGroupExclude: optional(list(oneOf('COMMERCIAL', 'OTHER', ...homeGroups[market]))),
    })
    // Leaving out condominiums is read as asking for commercial property. Without the parameter
    // this is undefined, and the default of `placesMeantBy` makes it false.
    const isCommercial = propertyTypeGroupExclude?.includes('CONDO')
    // The limit comes after the filter, so places of kinds that weren't asked for don't use it up.
    return placesMeantBy(query, market, world.markets[market].listings, isCommercial)
      .filter(place => !objectType || objectType.includes(place.objectType))
      .slice(0, limit)
      .map(place => row(place, answering.locale))
  },
}
