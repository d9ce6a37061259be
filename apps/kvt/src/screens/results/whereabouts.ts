import {textsFrom} from '@kvt/base/texts'
import type {FoundPage} from '@kvt/listings/searchListings'
import type {Search} from '@kvt/search/Search'

const t = textsFrom({
  custom_text: 'for “{{text}}”',
  place: 'in {{name}}',
  place_more_one: 'in {{name}} and {{count}} other area',
  place_more_other: 'in {{name}} and {{count}} other areas',
  developer: 'by {{name}}',
  station_name: '{{name}} ({{lines}})',
  station: 'near {{name}}',
  station_more_one: 'near {{name}} and {{count}} other station',
  station_more_other: 'near {{name}} and {{count}} other stations',
})

/** From the building to the state. */
const levels = ['level50', 'level20', 'level10', 'level3', 'level2', 'level1'] as const

type StationInfo = NonNullable<FoundPage['poiSuggestions']>[number]['additionalInfo']

/** So many are named, the others counted. */
const NAMED = 2

/** "in Bangsar, Cheras and 3 other areas" */
function named(names: readonly unknown[], kind: 'place' | 'station'): string | undefined {
  if (!names.length) return undefined
  const [name, count] = [names.slice(0, NAMED).join(', '), names.length - NAMED]
  return count > 0 ? t(`${kind}_more`, {name, count}) : t(kind, {name})
}

const known = (names: (string | null | undefined)[]) => names.filter(name => name != null && name !== '')

/** "Bangsar" alone may as well be the area. */
function stationName(station: StationInfo): string | undefined {
  const name = station?.name?.enGB
  const lines = [...new Set(known((station?.stops ?? []).map(({subType}) => subType)))].join(', ')
  return name && lines ? t('station_name', {name, lines}) : (name ?? undefined)
}

/** Where the homes are, in the service's words as far as it has told them: a search may know its places by their ids only. */
export function whereabouts({type, customText, place, global, developer, poi}: Search, page?: FoundPage): string | undefined {
  const told = known((page?.multilanguagePlaces ?? []).map(({enGB}) => levels.map(level => enGB?.[level]).find(Boolean)))
  const places = told.length ? told : known(place.map(({title}) => title))
  const toldStations = known((page?.poiSuggestions ?? []).map(({additionalInfo}) => stationName(additionalInfo)))
  const stations = toldStations.length ? toldStations : known(poi.map(({title}) => title))
  if (type === 'customText') return customText ? t('custom_text', {text: customText}) : undefined
  if (type === 'global') return global?.title && t('place', {name: global.title})
  if (type === 'developer') {
    const name = developer?.title || page?.developerSuggestion?.name
    return name && t('developer', {name})
  }
  if (type === 'place') return named(places, 'place')
  return type === 'poi' ? named(stations, 'station') : undefined
}
