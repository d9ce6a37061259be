import type {LocalName, Market, Point} from '../../core/market-data/types.ts'
import {kilometresBetween, placesOf} from '../data/places.ts'
import {projectsOf, propertyTypesOf} from '../data/projects.ts'
import {inLocale, type Locale} from '../data/texts.ts'
import type {Answers} from '../http/answers.ts'
import {list, oneOf, optional, text, wholeNumber} from '../http/checks.ts'
import {streetId} from '../search/matches.ts'

interface Suggestion extends Point {
  objectType: string
  objectId: string | number
  name: LocalName
  /** What it is, and where. */
  kind: LocalName
  within?: LocalName
  commercial?: boolean
}

const kinds = {
  region: {sg: {en: 'Region'}, my: {en: 'State'}, th: {en: 'Province', th: 'จังหวัด'}},
  district: {en: 'District', th: 'เขต/อำเภอ'},
  area: {en: 'Area', th: 'ย่าน'},
  estate: {en: 'HDB Estate'},
  station: {sg: {en: 'MRT Station'}, my: {en: 'Station'}, th: {en: 'Train Station', th: 'สถานีรถไฟฟ้า'}},
  street: {en: 'Street', th: 'ถนน'},
}

const all: Partial<Record<Market, Suggestion[]>> = {}

function suggestionsOf(market: Market): Suggestion[] {
  return (all[market] ??= makeSuggestions(market))
}

function makeSuggestions(market: Market): Suggestion[] {
  const {regions, estates, stations, district, area} = placesOf[market]
  const middle = (points: Point[]): Point => ({
    lat: points.reduce((sum, {lat}) => sum + lat, 0) / points.length,
    lon: points.reduce((sum, {lon}) => sum + lon, 0) / points.length,
  })
  const districts = regions.flatMap(region => region.districts.map(each => ({...each, region})))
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
      commercial: project.commercial,
      lat: project.lat,
      lon: project.lon,
    })),
    ...[...streets.values()].map(project => ({
      objectType: 'STREET',
      objectId: streetId({project}),
      name: project.street,
      kind: kinds.street,
      within: district(project.district).name,
      lat: project.lat,
      lon: project.lon,
    })),
  ]
}

/** Names that begin with the text come first, then those with a word that does, then the rest. A district's code is not its name. */
function rank({name, within}: Suggestion, query: string): number {
  const names = [name.en, name.en.replace(/^D\d+ /, ''), name.th].filter(each => each !== undefined).map(each => each.toLowerCase())
  if (names.some(each => each.startsWith(query))) return 0
  if (names.some(each => each.split(/[\s/]+/).some(word => word.startsWith(query)))) return 1
  if (names.some(each => each.includes(query))) return 2
  return within?.en
    .toLowerCase()
    .split(/[\s/]+/)
    .includes(query)
    ? 3
    : -1
}

/** People mean the places where homes are offered. Around a station they count as well, but not around a district. */
const hasHomes = (market: Market, {objectType, objectId, ...point}: Suggestion) =>
  projectsOf[market].some(project =>
    ['MRT_STATION', 'TRANSPORTATION', 'PROPERTY', 'STREET'].includes(objectType)
      ? kilometresBetween(project, point) < 1
      : [placesOf[market].regionOfDistrict(project.district).code, project.district, project.area, project.estate].includes(
          String(objectId),
        ),
  )

function row({objectType, objectId, name, kind, within, lat, lon}: Suggestion, locale: Locale) {
  return {
    objectType,
    objectId,
    displayText: inLocale(name, locale),
    displayDescription: within ? inLocale(within, locale) : '',
    displayType: inLocale(kind, locale),
    latitude: lat,
    longitude: lon,
    properties: {latitude: lat, longitude: lon},
  }
}

const objectTypes = [
  'HDB_ESTATE',
  'DISTRICT',
  'PROPERTY',
  'STREET',
  'MRT_STATION',
  'SCHOOL',
  'NEIGHBOURHOOD',
  'SUBNEIGHBOURHOOD',
  'REGION',
  'AREA',
  'TRANSPORTATION',
]

export const autoComplete: Answers = {
  'GET /v1/search': call => {
    const {
      query,
      limit = 20,
      objectType,
      propertyTypeGroupExclude = [],
    } = call.query({
      query: text,
      limit: optional(wholeNumber),
      objectType: optional(list(oneOf(...objectTypes))),
      propertyTypeGroupExclude: optional(list(text)),
    })
    const {market, answering} = call
    const asked = query.trim().toLowerCase()
    if (!asked) return []
    const withoutCommercial = propertyTypeGroupExclude.includes('COMMERCIAL')
    return suggestionsOf(market)
      .filter(suggestion => !objectType || objectType.includes(suggestion.objectType))
      .filter(({commercial}) => commercial === undefined || commercial !== withoutCommercial)
      .map(suggestion => ({suggestion, rank: rank(suggestion, asked)}))
      .filter(found => found.rank >= 0)
      .map(({suggestion, rank: match}) => ({suggestion, rank: match - (hasHomes(market, suggestion) ? 2 : 0)}))
      .toSorted((a, b) => a.rank - b.rank)
      .slice(0, limit)
      .map(({suggestion}) => row(suggestion, answering.locale))
  },
}
