/*
 * Serves the map of search results and stands in for public services that find places, directions
 * and addresses. Map requests run the ordinary home search and return its corners or its clusters.
 * The place requests draw on two lists built once on loading: areas, which tells the market and
 * address of a point, and places, which holds everything that can be found by name or id. Those
 * requests pass letIn before their own handler runs, while the map requests do not. Coordinates
 * are lat and lon inside and leave as lat and lng.
 */
import type {LocalName, Market, Point, StationLine} from '../../core/market-data/types.ts'
import {kilometresBetween, nearest, placesOf, stationsNear} from '../data/places.ts'
import {projectsOf} from '../data/projects.ts'
import {schoolsNear, schoolsOf} from '../data/schools.ts'
import {inLocale, type Locale} from '../data/texts.ts'
import {type Answers, type Call, Refusal} from '../http/answers.ts'
import {BadRequest, number, oneOf, optional, record, text, wholeNumber} from '../http/checks.ts'
import {amenitiesNear} from '../map/amenities.ts'
import {clustersOf, cornersOf, type Corners} from '../map/clusters.ts'
import {criteriaOf} from '../search/criteria.ts'
import {inNewerWords} from '../search/olderWords.ts'
import {allMatching} from '../search/search.ts'
import {sortedBy} from '../search/sortedBy.ts'
import {plain} from '../search/typed.ts'
import {markets} from '../state/World.ts'

// The public places and directions services, answered from the sandbox's own places.

const stationTypes = ['subway_station', 'light_rail_station', 'train_station']
/**
 * The values that a nearby search may ask for. The three station types are answered from the
 * stations; transit_station is not among them and goes to the amenities like the rest.
 */
const placeTypes = [
  ...stationTypes,
  'transit_station',
  'school',
  'shopping_mall',
  'supermarket',
  'hospital',
  'doctor',
  'restaurant',
  'park',
  'church',
  'hindu_temple',
  'mosque',
  'atm',
  'bank',
  'post_office',
]

const pointOf = (value: string, name: string): Point => {
  const [lat, lon] = value.split(',').map(Number)
  // A missing second half is undefined and fails here too, so "1.3" is refused while "1.3,103.8"
  // passes. Callers can rely on two finite numbers.
  if (!Number.isFinite(lat) || !Number.isFinite(lon)) throw new BadRequest(`"${name}" is "${value}"; expected a latitude and a longitude`)
  return {lat, lon}
}

/** The smallest parts of towns that have a name. */
const areas = markets.flatMap(market =>
  placesOf[market].regions.flatMap(region =>
    region.districts
      .flatMap(district => (district.areas.length > 0 ? district.areas : [district]))
      .map(({name, lat, lon}) => ({market, region, name, lat, lon})),
  ),
)

/**
 * Every point gets a market, however far away it is, because the nearest area decides. Where
 * distance matters, the caller has to check it.
 */
const marketAt = (point: Point): Market => nearest(areas, point).market

const found = (id: string, name: string, {lat, lon}: Point) => ({place_id: id, name, geometry: {location: {lat, lng: lon}}})

const countries = {sg: {en: 'Singapore'}, my: {en: 'Malaysia'}, th: {en: 'Thailand', th: 'ประเทศไทย'}}

/** The nearest area names an address, after the place itself and its street. */
function addressAt(point: Point, locale: Locale, before: LocalName[] = []): string {
  const {name: area, region, market} = nearest(areas, point)
  // From the smallest to the largest, the order in which an address is read.
  const names = [...before, area, region.name, countries[market]]
  // The Set works on the translated names, so an area called like its region, or a place that is
  // itself the nearest area, is told once.
  return [...new Set(names.map(name => inLocale(name, locale)))].join(', ')
}

/** Beyond that nothing is known here. */
const FARTHEST_KM = 80

interface Place extends Point {
  id: string
  name: LocalName
  street?: LocalName
}

/**
 * The order counts: placesFor keeps it among equally good matches, so areas and stations come
 * before projects, streets and schools. The market in the ids of areas, projects and streets keeps
 * those of different countries apart. Streets are taken from the projects on them; when several
 * share one, the Map keeps the last project, whose id and position then stand for the street.
 */
const placesIn = (market: Market): Place[] => [
  ...placesOf[market].regions
    .flatMap(region => region.districts)
    .flatMap(({areas}) => areas.map(area => ({...area, id: `${market}-area-${area.code}`}))),
  ...placesOf[market].stations.map(({name, poiId: id, ...station}) => ({
    ...station,
    id,
    name: {en: `${name.en} Station`, th: `สถานี${name.th ?? name.en}`},
  })),
  ...projectsOf[market].map(({id, name, street, lat, lon}) => ({id: `${market}-project-${id}`, name, street, lat, lon})),
  ...[...new Map(projectsOf[market].map(project => [project.street.en, project])).values()].map(({id, street: name, lat, lon}) => ({
    id: `${market}-street-${id}`,
    name,
    lat,
    lon,
  })),
  ...schoolsOf[market],
]

/**
 * Built once and shared by the suggestions and the lookup by id, so a place_id from the one is
 * found by the other.
 */
const places = {sg: placesIn('sg'), my: placesIn('my'), th: placesIn('th')}

/** People type a whole address, with the number of the house, or only the beginning of a name. */
function placesFor(market: Market, input: string): Place[] {
  // Only the part before the first comma counts; the rest of an address would match no name.
  const typed = plain(input.split(',')[0])
  // "blk 12a north road" and "12 north road" both become "north road". Text without a leading
  // number stays as it is.
  const street = typed.replace(/^(blk )?\d+\w? /, '')
  // 0 is a name that begins with the input, 1 one that contains it or begins with the street, and
  // 2 is no match, which the last step leaves out.
  const rank = ({name}: Place) => {
    const names = [name.en, name.th ?? ''].map(plain)
    if (names.some(each => each.startsWith(typed))) return 0
    return names.some(each => each.includes(typed) || each.startsWith(street)) ? 1 : 2
  }
  // Every name begins with an empty string, so without this all places would match.
  if (!typed) return []
  const ranked = places[market].map(place => ({place, rank: rank(place)}))
  // Going through the ranks one after the other keeps the order of the list within each.
  return [0, 1].flatMap(wanted => ranked.filter(({rank}) => rank === wanted)).map(({place}) => place)
}

/** The lines between the stations nearest to both ends: one or, with a change, two. None where people would walk. */
function linesBetween(from: Point, to: Point): StationLine[] {
  // The market of the start serves for both ends.
  const market = marketAt(from)
  const [start, end] = [from, to].map(point => stationsNear(market, point)[0]?.station.poiId)
  if (!start || !end || start === end) return []
  // The lines through each of the two stations. Every station has to be on at least one line,
  // because directions reads the name and colour of whatever comes back.
  const [first, last] = [start, end].map(id => placesOf[market].lines.filter(({stations}) => stations.some(({poiId}) => poiId === id)))
  const direct = first.find(line => last.includes(line))
  // Without a shared line, the first line at each end makes up the route with one change.
  return direct ? [direct] : [first[0], last[0]]
}

function directions(call: Call) {
  const query = call.query({origin: text, destination: text, mode: optional(oneOf('transit'))})
  const origin = pointOf(query.origin, 'origin')
  const destination = pointOf(query.destination, 'destination')
  // Ways are taken as 1.3 times the straight line, in metres: 10 kilometres become 13000.
  const metres = Math.round(kilometresBetween(origin, destination) * 1300)
  const steps = linesBetween(origin, destination).map(({name, color}) => ({
    transit_details: {line: {name: inLocale(name, call.answering.locale), color, text_color: '#FFFFFF'}},
  }))
  const walk = {travel_mode: 'WALKING'}
  // Five minutes plus 7 metres a second: 13000 metres take 2157 seconds. The walks to and from the
  // stations are there even when no line lies between them.
  const legs = [{duration: {value: Math.round(300 + metres / 7)}, distance: {value: metres}, steps: [walk, ...steps, walk]}]
  return {status: 'OK', routes: [{legs}]}
}

/** What comes along with each search, whatever it is for. */
const common = record({page: wholeNumber, limit: wholeNumber, status_code: oneOf('ACT'), locale: oneOf('en', 'th'), access_token: text})

/** All homes that a search finds, wherever they are. */
function searched(call: Call, {page, limit, status_code, locale, access_token, ...query}: Record<string, unknown>) {
  // The shared parameters are checked apart and kept out of the query, so that criteriaOf sees
  // only the search. Page and limit are not applied, since a map needs all homes.
  common({page, limit, status_code, locale, access_token}, '')
  // The name alone is enough to be refused, even with an empty value.
  const unknown = ['agent_id', 'hdb_type'].find(name => name in query)
  if (unknown) throw new BadRequest(`"${unknown}" is not known here: the map has all flats, of all agents`)
  return allMatching(call.world.markets[call.market].listings, criteriaOf(call.market, inNewerWords(query), ''))
}

const boundsOf = ({northEast, southWest}: Corners) => ({
  NE: {lat: northEast.lat, lng: northEast.lon},
  SW: {lat: southWest.lat, lng: southWest.lon},
})

const LOWEST_ZOOM = 4
const HIGHEST_ZOOM = 17

const mapSearch: Answers = {
  'GET /v1/map/bounds': call => {
    const corners = cornersOf(searched(call, call.sentQuery))
    // When nothing is found there may be no corners, and then bounds has no value either.
    return {bounds: corners && boundsOf(corners)}
  },

  'GET /v1/map/cluster': call => {
    const {zoom: sentZoom, ne, sw, ...query} = call.sentQuery
    const zoom = number(sentZoom, 'zoom')
    // Both ends are allowed.
    if (zoom < LOWEST_ZOOM || zoom > HIGHEST_ZOOM) throw new BadRequest(`"zoom" is ${zoom}; expected ${LOWEST_ZOOM} to ${HIGHEST_ZOOM}`)
    const northEast = pointOf(text(ne, 'ne'), 'ne')
    const southWest = pointOf(text(sw, 'sw'), 'sw')
    const isInSight = ({lat, lon}: Point) => lat <= northEast.lat && lat >= southWest.lat && lon <= northEast.lon && lon >= southWest.lon
    // Clusters are formed from all homes and only then cut to the view. Moving the map therefore
    // does not regroup them, and a cluster whose centre is in sight also counts its homes outside.
    const clusters = clustersOf(searched(call, query), zoom).filter(isInSight)
    // A cluster that can still be opened by zooming in sends no ids; otherwise they come cheapest
    // first. The hash joins the rounded zoom and the first home, as in "12-501-" for zoom 12.4 and
    // home 501.
    return {
      clusters: clusters.map(({homes, lat, lon, corners, canBeExpanded}) => ({
        ids: canBeExpanded ? [] : sortedBy(homes, ({price}) => price).map(({id}) => id),
        n: homes.length,
        lat,
        lng: lon,
        bounds: {hash: `${zoom.toFixed()}-${homes[0].id}-`, ...boundsOf(corners)},
      })),
    }
  },
}

const proxy: Answers = {
  'GET /placesNearby': call => {
    const {
      location,
      type,
      radius = 1000,
    } = call.query({
      location: text,
      type: oneOf(...placeTypes),
      radius: optional(number),
      language: optional(text),
    })
    const centre = pointOf(location, 'location')
    const market = marketAt(centre)
    if (stationTypes.includes(type)) {
      // The radius comes in metres and distances are in kilometres. For 1000, stationsNear is
      // asked with 2 and this test then keeps what lies within 1 kilometre in a straight line.
      const isWithin = ({station}: {station: Point}) => kilometresBetween(station, centre) <= radius / 1000
      // Stations are told under subway_station alone. The other two station types get an empty
      // list, and the status stays OK here, unlike for other places below.
      const stations = type === 'subway_station' ? stationsNear(market, centre, radius / 500).filter(isWithin) : []
      return {
        status: 'OK',
        results: stations.map(({station}) => ({
          ...found(station.poiId, inLocale(station.name, call.answering.locale), station),
          types: [type],
        })),
      }
    }
    const places = type === 'school' ? schoolsNear(market, centre, radius / 1000) : amenitiesNear(market, type, centre, radius / 1000)
    const results = places.map(place => ({...found(place.id, inLocale(place.name, call.answering.locale), place), types: [type]}))
    return {status: results.length > 0 ? 'OK' : 'ZERO_RESULTS', results}
  },

  'GET /v2/placesAutoComplete': call => {
    const {input, components} = call.query({input: text, components: optional(oneOf('country:SG', 'country:MY', 'country:TH'))})
    // "country:SG" becomes "sg". The cast holds because oneOf lets through just the three
    // countries; without components the market of the call is used.
    const country = components?.slice(-2).toLowerCase() as Market | undefined
    const {locale} = call.answering
    const predictions = placesFor(country ?? call.market, input)
      .slice(0, 5)
      .map(({id, name, street, ...point}) => ({
        place_id: id,
        description: addressAt(point, locale, street ? [name, street] : [name]),
        structured_formatting: {main_text: inLocale(name, locale)},
      }))
    return {status: predictions.length > 0 ? 'OK' : 'ZERO_RESULTS', predictions}
  },

  'GET /place': call => {
    const {placeid} = call.query({placeid: text})
    const place = markets.flatMap(market => places[market]).find(({id}) => id === placeid)
    if (!place) throw new Refusal(404, 'No place has this id')
    const {locale} = call.answering
    // The name has a field of its own, so the address begins with the street, or with the area
    // where no street is known.
    return {
      status: 'OK',
      result: {
        ...found(place.id, inLocale(place.name, locale), place),
        formatted_address: addressAt(place, locale, place.street && [place.street]),
      },
    }
  },

  'GET /directions': directions,

  'GET /reverseGeocode': call => {
    const {latlng} = call.query({latlng: text, language: optional(text)})
    const point = pointOf(latlng, 'latlng')
    const area = nearest(areas, point)
    // There is a nearest area even for a point in mid-ocean, so the distance has to decide whether
    // it means anything.
    if (kilometresBetween(area, point) > FARTHEST_KM) return {status: 'ZERO_RESULTS', results: []}
    const country = {long_name: countries[area.market].en, short_name: area.market.toUpperCase(), types: ['country', 'political']}
    return {status: 'OK', results: [{formatted_address: addressAt(point, call.answering.locale), address_components: [country]}]}
  },
}

/**
 * Android ends in a capital country code and iOS in a small one, and the whole header must match,
 * with exactly one word before the platform.
 */
const knownApp = /^https:\/\/\w+\.(android\.app\.consumer\.(SG|MY|TH)|iOS\.app\.consumer\.(sg|my|th))$/

/** The proxy before the public services knows its apps by what they call themselves, letter by letter. Browsers name the page themselves. */
function letIn({context: {req}}: Call) {
  const referer = req.header('referer')
  if (!referer) throw new Refusal(403, 'The header "referer" is missing')
  // A browser whose referer contains ".app." does not count as a page and must match the pattern
  // like an app.
  const isPage = req.header('user-agent')?.startsWith('Mozilla/') && !referer.includes('.app.')
  if (!isPage && !knownApp.test(referer)) throw new Refusal(403, `No app calls itself "${referer}"`)
}

export const maps: Answers = {
  ...mapSearch,
  ...Object.fromEntries(
    Object.entries(proxy).map(([route, answer]) => [
      route,
      (call: Call) => {
        // Runs before the handler, so an unknown caller gets 403 whatever its query looks like.
        letIn(call)
        return answer(call)
      },
    ]),
  ),
}
