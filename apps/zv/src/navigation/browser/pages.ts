import type {NavigationState, PartialState} from '@react-navigation/native'
import type {ParamsOf} from '../RouteParams'
import {ROUTES, type RouteName} from '@zv/base/routes/routes'

export type AnyState = NavigationState | PartialState<NavigationState>
type OpenRoute = AnyState['routes'][number]

/** A page in plain words, as a navigate call takes it. */
export interface Page {
  name: RouteName
  params?: Record<string, unknown>
}

export const focused = (state?: AnyState): OpenRoute | undefined => state?.routes[state.index ?? state.routes.length - 1]

const withoutObjects = (params: object = {}) => Object.fromEntries(Object.entries(params).filter(([, value]) => Object(value) !== value))

/** Pages that can be opened again without the live objects they had, and what they need for it. */
const PLAIN: Partial<Record<string, (route: OpenRoute) => Page['params']>> = {
  [ROUTES.ROOT_TAB_NAVIGATOR]: ({state}) => ({screen: focused(state)?.name}),
  [ROUTES.SEARCH_RESULT_HOME_STACK]: ({state, params}) => {
    const current: {searchCriteria?: unknown} = focused(state)?.params ?? params ?? {}
    return {...withoutObjects(current), storedCriteria: current.searchCriteria}
  },
  [ROUTES.LISTING_DETAILS_STACK]: ({params}) => ({
    ...withoutObjects(params),
    listing: {id: (params as ParamsOf<'LISTING_DETAILS_STACK'>).listing.id},
  }),
  [ROUTES.DEVELOPER_OPTIONS]: ({params}) => withoutObjects(params),
}

/** The tabs and what is open above them, up to the first page that can't be opened again. */
export function pagesOf(state: AnyState): Page[] {
  const open = focused(state)?.state?.routes ?? []
  const firstLive = open.findIndex(({name}) => !PLAIN[name])
  return open
    .slice(0, firstLive < 0 ? undefined : firstLive)
    .map(route => ({name: route.name as RouteName, params: PLAIN[route.name]!(route)}))
}

const PLACES: Readonly<Record<string, Page>> = {
  activities: {name: ROUTES.ROOT_TAB_NAVIGATOR, params: {screen: ROUTES.MY_ACTIVITIES_TAB}},
  more: {name: ROUTES.ROOT_TAB_NAVIGATOR, params: {screen: ROUTES.MORE_TAB}},
  developer: {name: ROUTES.DEVELOPER_OPTIONS},
}

/** The page that an address names. */
export function pageAt(hash: string): Page | undefined {
  const [, place, id] = hash.split('/')
  if (place === 'listing' && Number(id)) return {name: ROUTES.LISTING_DETAILS_STACK, params: {listing: {id: Number(id)}}}
  return PLACES[place]
}

/** The address of a page that has one. */
export function addressOf({name, params = {}}: Page): string {
  if (name === ROUTES.LISTING_DETAILS_STACK) return `#/listing/${(params.listing as {id: number}).id}`
  const place = Object.keys(PLACES).find(key => PLACES[key].name === name && PLACES[key].params?.screen === params.screen)
  return place ? `#/${place}` : ''
}
