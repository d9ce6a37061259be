import type {NavigationState, PartialState} from '@react-navigation/native'
import {ROUTES, type RouteName} from '../routes'

type AnyState = NavigationState | PartialState<NavigationState>

/** What a navigate call takes. */
export interface Page {
  name: RouteName
  params?: object
}

const PLAIN_PAGES: Readonly<Record<string, Page>> = {
  activities: {name: ROUTES.ROOT_TAB_NAVIGATOR, params: {screen: ROUTES.MY_ACTIVITIES_TAB}},
  more: {name: ROUTES.ROOT_TAB_NAVIGATOR, params: {screen: ROUTES.MORE_TAB}},
  developer: {name: ROUTES.DEVELOPER_OPTIONS},
}

const PLACES: Partial<Record<string, string>> = {
  [ROUTES.MY_ACTIVITIES_TAB]: 'activities',
  [ROUTES.MORE_TAB]: 'more',
  [ROUTES.DEVELOPER_OPTIONS]: 'developer',
}

/** The page that an address names: those with plain parameters can be opened from nothing. */
export function pageAt(hash: string): Page | undefined {
  const [, place, id] = hash.split('/')
  if (place === 'listing' && Number(id)) return {name: ROUTES.LISTING_DETAILS_STACK, params: {listing: {id: Number(id)}}}
  return PLAIN_PAGES[place]
}

/** The address of the screen in sight, or of the start where it has none. */
export function addressOf(state: AnyState): string {
  const route = state.routes[state.index ?? state.routes.length - 1]
  const {listing} = (route.params ?? {}) as {listing?: {id?: number}}
  if (route.name === ROUTES.LISTING_DETAILS_STACK && listing?.id) return `#/listing/${listing.id}`
  const place = PLACES[route.name]
  if (place) return `#/${place}`
  return route.state ? addressOf(route.state) : '#'
}
