/*
 * Asks for the train routes and stations in one query and turns the answer into lines that hold
 * their stations. The service lists stations apart from routes, so linesOf joins the two by route
 * code: a station appears under each line that has a stop of its own there. Both lines and
 * stations are sorted by the sequence numbers that the service gives.
 */
import {once} from '@/core/async/once'
import {graphql} from '@kvt/base/graphql'
import type {PickedItem} from '@kvt/search/picks'

interface Stop {
  /** The kind of its line, such as "LRT". */
  subType: string
  isExternalStop: boolean
  routeCode: string
  routeColorCode: string
  stopDisplaySequence: number
  stopIsUnderConstruction: boolean
}

interface TrainSuggestions {
  routes: {id: string; title: string; additionalInfo: {routeCode: string; routeColorCode: string; routeDisplaySequence: number}}[]
  stations: (PickedItem & {additionalInfo: {stops: Stop[]}})[]
}

/**
 * The same station is a separate object under each of its lines, because `changes` depends on the
 * line it is seen from.
 */
export interface Station extends PickedItem {
  isUnderConstruction: boolean
  /** Other lines that stop here. */
  changes: {name: string; color: string}[]
}

export interface Line {
  id: string
  title: string
  color: string
  /** In the order of the ride. */
  stations: Station[]
}

const TRAINS = `query queryTrainSuggestion {
  ascTrainSuggestions {
    routes {
      id type label title subtitle
      additionalInfo { ... on SuggestionAdditionalRouteInfo { subType name { enGB } routeCode routeColorCode routeDisplaySequence } }
    }
    stations {
      id type label title subtitle
      additionalInfo {
        ... on SuggestionAdditionalStationInfo {
          name { enGB }
          stops {
            subType isExternalStop routeId routeCode routeName { enGB } routeColorCode
            stopDisplaySequence stopIsUnderConstruction routeDisplaySequence
          }
        }
      }
    }
  }
}`

/** "KTM KOMUTER" is too long for a tag. */
const shortName = ({subType}: Stop) => (subType.toUpperCase() === 'KTM KOMUTER' ? 'KTM' : subType.toUpperCase())

export function linesOf({routes, stations}: TrainSuggestions): Line[] {
  // Sorting works in place, so a copy keeps the caller's array as it was.
  const inOrder = [...routes].sort((a, b) => a.additionalInfo.routeDisplaySequence - b.additionalInfo.routeDisplaySequence)
  return inOrder.map(({id, title, additionalInfo: {routeCode, routeColorCode: color}}) => {
    // Stations without a fitting stop yield an empty array, which flatMap drops. Taking
    // `additionalInfo` out here keeps the raw stops off the result.
    const stopped = stations.flatMap(({additionalInfo: {stops}, ...station}) => {
      // A line that passes twice still has one station there.
      const stop = stops.find(each => each.routeCode === routeCode && !each.isExternalStop)
      // External stops of other lines count as changes, though they don't put the station on those
      // lines.
      const changes = stops.filter(each => each.routeCode !== routeCode).map(each => ({name: shortName(each), color: each.routeColorCode}))
      return stop
        ? {place: stop.stopDisplaySequence, station: {...station, isUnderConstruction: stop.stopIsUnderConstruction, changes}}
        : []
    })
    return {id, title, color, stations: [...stopped].sort((a, b) => a.place - b.place).map(({station}) => station)}
  })
}

/** They don't change while the app runs. */
export const fetchLines = once(async () => linesOf((await graphql<{ascTrainSuggestions: TrainSuggestions}>(TRAINS)).ascTrainSuggestions))
