import type {NavigationState, PartialState} from '@react-navigation/native'

export type AnyState = NavigationState | PartialState<NavigationState>
export type OpenRoute = AnyState['routes'][number]

/** A page in plain words, as a navigate call takes it. */
export interface Page {
  name: string
  params?: Record<string, any>
}

/** How a page outlives a reload, and is reached by an address. */
export interface PageFacts {
  /** What to open it with again. A page without lives on its objects and is gone. */
  reopen?: (route: any) => object
  /** "more" for "#/more". */
  address?: string
  /** Tells how a page writes the id behind its address, as in "#/listing/7". */
  id?: {of: (params: any) => string | number; params: (id: string) => object | undefined}
}

export interface Site {
  /** The navigators around the pages, from the outermost. */
  around: readonly string[]
  /** The lowest page. */
  tabs: string
  tabNames: readonly string[]
  pages: Readonly<Record<string, PageFacts | undefined>>
}

export const focused = (state?: AnyState): OpenRoute | undefined => state?.routes[state.index ?? state.routes.length - 1]

export const withoutObjects = (params: object = {}) =>
  Object.fromEntries(Object.entries(params).filter(([, value]) => Object(value) !== value))

/** The pages that are open, from the lowest up. A login may cover them for a while. */
export const openPages = (state: AnyState | undefined, {around}: Site) =>
  around.reduce<AnyState | undefined>((outer, name) => outer?.routes.find(route => route.name === name)?.state, state)?.routes ?? []

/** Those that can be opened again, up to the first that can't. */
export function pagesOf(state: AnyState | undefined, site: Site): Page[] {
  const reopen = (route: OpenRoute) =>
    route.name === site.tabs ? {screen: focused(route.state)?.name} : site.pages[route.name]?.reopen?.(route)
  const open = openPages(state, site).map(route => ({name: route.name, params: reopen(route)}))
  const firstLive = open.findIndex(({params}) => !params)
  return open.slice(0, firstLive < 0 ? undefined : firstLive)
}

/** The page that an address names. */
export function pageAt(hash: string, {tabs, tabNames, pages}: Site): Page | undefined {
  const [, place, id] = hash.split('/')
  const name = Object.keys(pages).find(key => place && pages[key]?.address === place)
  if (!name) return undefined
  if (tabNames.includes(name)) return {name: tabs, params: {screen: name}}
  const {id: identity} = pages[name]!
  const params = identity && (id ? identity.params(id) : undefined)
  return identity && !params ? undefined : {name, params}
}

/** The address of a page that has one. */
export function addressOf({name, params}: Page, {tabs, pages}: Site): string {
  const {address, id} = pages[name === tabs ? params?.screen : name] ?? {}
  return address ? ['#', address, ...(id ? [id.of(params)] : [])].join('/') : ''
}
