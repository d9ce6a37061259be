/*
 * Turns a typed text, the name of a state or no argument at all into rows of Malaysian places,
 * buildings, stations, train lines and developers to choose from. Rows for places and buildings
 * come out of placeRow, which reads placesById; buildingRow builds on it, while stations and
 * developers have rows of their own shape. The answers at the end put these rows together, and
 * filter, cut or sort them. The capitals and the routes are worked out once, on loading, from the
 * same regions and lines that the answers read later.
 */
import {placesOf, type StationWithCodes} from '../data/places.ts'
import {projectsOf, propertyTypesOf} from '../data/projects.ts'
import type {Listing, PlacedProject} from '../data/types.ts'
import {plain} from '../search/typed.ts'
import {placesMeantBy} from '../services/autoComplete.ts'
import type {Asker} from './Asker.ts'
import {known} from './known.ts'
import {channelOf} from './offer.ts'
import {developers} from './organisations.ts'
import {placesById} from './places.ts'
import type {Topic} from './Topic.ts'

const {regions, stations, lines} = placesOf.my
/**
 * The keys are the object types that ascSuggestions gets from placesMeantBy, the values are the
 * labels people see. A type that is missing here gives no row.
 */
const kinds: Record<string, string> = {REGION: 'State', DISTRICT: 'District', AREA: 'Area'}

/** Districts that are a state of their own, of the same name. One of the two is enough to choose. */
const capitals = new Set(
  regions.flatMap(({name, districts}) => districts.filter(district => district.name.en === name.en).map(({code}) => code)),
)

/** A state, a district, an area or a building. */
function placeRow(type: string, placeId: string, label?: string) {
  // The id has to be in placesById: for an unknown one, taking the names apart throws.
  const {names, nanoId, parentNanoId} = placesById.get(placeId)!
  // Names run from the smallest level to the largest, and missing ones drop out, so the title is
  // the smallest that exists. The subtitle is the next name that differs: level3 "Bangsar" with
  // "Kuala Lumpur" at both level2 and level1 gives "Bangsar" under "Kuala Lumpur", while the
  // district alone gets no subtitle.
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

/**
 * A line is named in the subtitle if one of its stations has one of this station's codes. A
 * station with the codes A1 and B4 therefore names both lines, in the order of the list of lines.
 */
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
  // The group has to exist in the list, but the type needn't: without a match, the name of the
  // group stands in.
  const {name, types} = propertyTypesOf.my.find(({code}) => code === group)!
  return (types.find(({code}) => code === type)?.name ?? name).en.replace('Service Residence', 'Serviced Residence')
}

/**
 * The row is looked up by the id of the project even for a launch, since placesById knows that
 * one. Only afterwards does the id of the listing take its place, so the two steps can't be
 * swapped.
 */
function buildingRow(project: PlacedProject, launches: Map<PlacedProject, Listing>) {
  const launch = launches.get(project)
  const row = placeRow(launch ? 'development' : 'property', String(project.id), launch ? 'New launch' : kindOf(project))
  // A project is opened by its id, and not looked for by its name.
  return launch ? {...row, id: String(launch.id), multilanguagePlace: null} : row
}

interface Asked {
  query: string
  channel?: 'SALE' | 'RENT'
  maxSuggestions?: number
  types?: string[]
}

/**
 * These are the values of "type" in the rows below, and the filter in ascSuggestions compares the
 * two as they are. A new sort of row needs its type here too, or it can't be asked for.
 */
const kindsOfSuggestion = ['location', 'property', 'developer', 'development', 'transportationStation']

function ascSuggestions({query, maxSuggestions = 30, types}: Asked, {world}: Asker) {
  for (const type of types ?? []) known(kindsOfSuggestion, type, 'types')
  const homes = world.markets.my.listings
  // The keys are the project objects themselves, so buildingRow finds a launch only with the very
  // object that the listing holds, not with a copy. If several new listings share a project, the
  // last one wins.
  const launches = new Map(homes.filter(home => channelOf(home) === 'new').map(home => [home.project, home]))
  const places = placesMeantBy(query, 'my', homes).flatMap(({objectType, objectId}) => {
    // A station is known here by its codes joined with " / ", such as "A1 / B4". The join has to
    // match the ids that placesMeantBy gives, or there is no station to make a row of.
    if (objectType === 'TRANSPORTATION') return stationRow(stations.find(({codes}) => codes.join(' / ') === objectId)!)
    if (objectType === 'PROPERTY')
      return buildingRow(
        projectsOf.my.find(({legacyId}) => legacyId === objectId)!,
        launches,
      )
    // A district that shares its name with its state is left out, as the state has a row of its
    // own. The empty list makes flatMap drop the entry.
    return kinds[objectType] && !capitals.has(String(objectId)) ? placeRow('location', String(objectId), kinds[objectType]) : []
  })
  const words = plain(query).split(' ')
  // Every typed word has to begin some word of the name, in any order: "ho green" finds "green
  // homes", but "omes" doesn't.
  const companies = developers
    .filter(({name}) =>
      words.every(word =>
        plain(name)
          .split(' ')
          .some(each => each.startsWith(word)),
      ),
    )
    .map(({id, name}) => ({id, organisationId: id, type: 'developer', title: name, label: 'Developer'}))
  // An empty list of types counts like none at all: everything passes.
  const isAskedFor = ({type}: {type: string}) => !types?.length || types.includes(type)
  // Developers are cut first and places get what is left, though places come first in the answer.
  // With a limit of 30 and 4 developers found, up to 26 places fit. As found is never longer than
  // the limit, the difference doesn't fall below zero.
  const found = companies.filter(isAskedFor).slice(0, maxSuggestions)
  return {items: [...places.filter(isAskedFor).slice(0, maxSuggestions - found.length), ...found]}
}

/** The states, or what lies in the one that is named. */
function ascLocationSuggestions({level1}: {level1?: string}) {
  if (!level1) return {items: regions.map(({code}) => placeRow('location', code, 'State'))}
  const state = regions.find(({code, name}) => code === level1 || name.en === level1)
  // A district named like its state gets no row, but its areas still do. An unknown state leaves
  // this undefined, which becomes an empty list below.
  const inside = state?.districts.flatMap(({code, areas}) => [
    ...(capitals.has(code) ? [] : [placeRow('location', code, 'District')]),
    ...areas.map(area => placeRow('location', area.code, 'Area')),
  ])
  // Districts and areas are sorted together by title, so an area needn't stand next to its
  // district.
  return {items: (inside ?? []).toSorted((a, b) => a.title!.localeCompare(b.title!))}
}

/** "LRT Kelana Jaya Line" is of the kind "LRT". */
const kindOfLine = (name: string) => (name.endsWith('Monorail') ? 'Monorail' : name.split(' ')[0].replace('KTM', 'KTM Komuter'))

/**
 * Has to keep the order and length of the list of lines, because stopsOf finds the route of a line
 * by its index.
 */
const routes = lines.map(({code, name, color}, index) => ({
  id: `route-${code}`,
  type: 'transportationRoute',
  title: name.en,
  additionalInfo: {
    __typename: 'SuggestionAdditionalRouteInfo',
    subType: kindOfLine(name.en),
    name: {enGB: name.en},
    routeCode: code,
    routeColorCode: color,
    routeDisplaySequence: index + 1,
  },
}))

/**
 * Gives one stop for each place the station has on a line, so an interchange has several. The
 * index counts all stations of the line, before the others drop out: the third station has the
 * stopDisplaySequence 3.
 */
const stopsOf = (poiId: string) =>
  lines.flatMap(({stations: theirs}, line) =>
    theirs.flatMap((station, index) => {
      if (station.poiId !== poiId) return []
      const {id: routeId, title, additionalInfo} = routes[line]
      return {
        ...additionalInfo,
        routeId,
        routeName: {enGB: title},
        isExternalStop: false,
        stopDisplaySequence: index + 1,
        stopIsUnderConstruction: false,
      }
    }),
  )

/** A station with the lines that stop there. */
export const stationInfoOf = ({poiId, name}: StationWithCodes) => ({
  __typename: 'SuggestionAdditionalStationInfo',
  name: {enGB: name.en},
  stops: stopsOf(poiId),
})

/**
 * Both lists fill the same union in additionalInfo, and the __typename in each record says which
 * member it is.
 */
const ascTrainSuggestions = () => ({
  routes,
  stations: stations.map(station => ({...stationRow(station), additionalInfo: stationInfoOf(station)})),
})

/** What a typed text may mean, and the places and stations to choose from instead. */
export const suggestions: Topic = {
  types: `
    enum Channel { SALE RENT }
    type SuggestedPlace { placeId: String, nanoId: String, enGB: AllLevels }
    type Suggestion {
      id: ID, parentNanoId: String, nanoId: String, type: String, title: String, subtitle: String, label: String, organisationId: String
      multilanguagePlace: SuggestedPlace
    }
    type Suggestions { items: [Suggestion] }

    type PlaceToChoose { id: ID, type: String, title: String, subtitle: String, label: String, multilanguagePlace: ListingPlace }
    type PlacesToChoose { items: [PlaceToChoose] }

    type TrainStop {
      subType: String, isExternalStop: Boolean, routeId: String, routeCode: String, routeName: Words, routeColorCode: String
      stopDisplaySequence: Int, stopIsUnderConstruction: Boolean, routeDisplaySequence: Int
    }
    type SuggestionAdditionalStationInfo { name: Words, stops: [TrainStop] }
    type SuggestionAdditionalRouteInfo {
      subType: String, name: Words, routeCode: String, routeColorCode: String, routeDisplaySequence: Int
    }
    union SuggestionAdditionalInfo = SuggestionAdditionalStationInfo | SuggestionAdditionalRouteInfo
    type TrainToChoose {
      id: ID, type: String, label: String, title: String, subtitle: String, additionalInfo: SuggestionAdditionalInfo
    }
    type TrainsToChoose { routes: [TrainToChoose], stations: [TrainToChoose] }

    extend type Query {
      ascSuggestions(query: String!, channel: Channel, administrativeArea: String, maxSuggestions: Int, types: [String]): Suggestions
      ascLocationSuggestions(level1: String): PlacesToChoose
      ascTrainSuggestions: TrainsToChoose
    }
  `,
  answers: {ascSuggestions, ascLocationSuggestions, ascTrainSuggestions},
}
