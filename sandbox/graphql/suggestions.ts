import {placesOf, type StationWithCodes} from '../data/places.ts'
import {projectsOf, propertyTypesOf} from '../data/projects.ts'
import type {Listing, PlacedProject} from '../data/types.ts'
import {plain} from '../search/typed.ts'
import {placesMeantBy} from '../services/autoComplete.ts'
import type {Asker} from './Asker.ts'
import {channelOf} from './offer.ts'
import {developers} from './organisations.ts'
import {placesById} from './places.ts'
import type {Topic} from './Topic.ts'

const {stations, lines} = placesOf.my
const kinds: Record<string, string> = {REGION: 'State', DISTRICT: 'District', AREA: 'Area'}

/** A state, a district, an area or a building. */
function placeRow(type: string, placeId: string, label?: string) {
  const {names, nanoId, parentNanoId} = placesById.get(placeId)!
  const [title, ...around] = [names.level50, names.level3, names.level2, names.level1].filter(Boolean)
  return {
    id: placeId,
    nanoId,
    parentNanoId,
    type,
    title,
    subtitle: around.find(name => name !== title),
    label,
    multilanguagePlace: {placeId, nanoId, enGB: names},
  }
}

const stationRow = ({poiId: id, name, codes}: StationWithCodes) => ({
  id,
  type: 'transportationStation',
  title: name.en,
  subtitle: lines
    .filter(line => line.stations.some(({code}) => codes.includes(code)))
    .map(line => line.name.en)
    .join(', '),
})

/** As the service calls it, which apps go by. */
function kindOf({group, type}: PlacedProject): string {
  const {name, types} = propertyTypesOf.my.find(({code}) => code === group)!
  return (types.find(({code}) => code === type)?.name ?? name).en.replace('Service Residence', 'Serviced Residence')
}

function buildingRow(project: PlacedProject, launches: Map<PlacedProject, Listing>) {
  const launch = launches.get(project)
  const row = placeRow(launch ? 'development' : 'property', String(project.id), launch ? 'New launch' : kindOf(project))
  return launch ? {...row, id: String(launch.id)} : row
}

interface Asked {
  query: string
  channel?: 'SALE' | 'RENT'
  maxSuggestions?: number
  types?: string[]
}

function ascSuggestions({query, maxSuggestions = 30, types}: Asked, {world}: Asker) {
  const homes = world.markets.my.listings
  const launches = new Map(homes.filter(home => channelOf(home) === 'new').map(home => [home.project, home]))
  const places = placesMeantBy(query, 'my', homes).flatMap(({objectType, objectId}) => {
    if (objectType === 'TRANSPORTATION') return stationRow(stations.find(({codes}) => codes.join(' / ') === objectId)!)
    if (objectType === 'PROPERTY')
      return buildingRow(
        projectsOf.my.find(({legacyId}) => legacyId === objectId)!,
        launches,
      )
    return kinds[objectType] ? placeRow('location', String(objectId), kinds[objectType]) : []
  })
  const words = plain(query).split(' ')
  const companies = developers
    .filter(({name}) =>
      words.every(word =>
        plain(name)
          .split(' ')
          .some(each => each.startsWith(word)),
      ),
    )
    .map(({id, name}) => ({id, organisationId: id, type: 'developer', title: name, label: 'Developer'}))
  const isAskedFor = ({type}: {type: string}) => !types?.length || types.includes(type)
  const found = companies.filter(isAskedFor).slice(0, maxSuggestions)
  return {items: [...places.filter(isAskedFor).slice(0, maxSuggestions - found.length), ...found]}
}

/** What a typed text may mean, and the places and stations to choose from instead. */
export const suggestions: Topic = {
  types: `
    enum Channel { SALE RENT }
    type Suggestion {
      id: ID!, parentNanoId: String, nanoId: String, type: String, title: String, subtitle: String, label: String, organisationId: String
      multilanguagePlace: MultilanguagePlace
    }
    type Suggestions { items: [Suggestion!] }
    extend type Query {
      ascSuggestions(query: String!, channel: Channel, administrativeArea: String, maxSuggestions: Int, types: [String]): Suggestions
    }
  `,
  answers: {ascSuggestions},
}
