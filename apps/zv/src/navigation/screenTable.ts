import type {ComponentType} from 'react'
import type {AnalyticOrigin} from '@/core/analytics/AnalyticOrigin'
import {isDeveloperBuild} from '@/core/developer/isDeveloperBuild'
import type {TextKey} from '@/core/i18n/older/TextKey'
import type {PageFacts, Site} from '@/core/navigation/history/pages'
import {offerRoutes} from '@/core/navigation/offeredRoutes'
import type {SearchCategory, ViewScreenCategory} from '@zv/analytics/vocabulary/categories'
import {ROUTES, type RouteKey, type RouteName} from '@zv/base/routes/routes'
import type {ScreenProps} from './ScreenProps'

/** A navigator by the route that shows it; the outermost has none. */
export type StackKey = RouteKey | 'ROOT'

/** All there is to say about a route, beside its parameters. */
export interface ScreenEntry<Key extends RouteKey> extends PageFacts {
  /** Fetches its code on the first visit. The app's frame comes with the app, and earlier tabs have none. */
  load?: () => Promise<ComponentType<ScreenProps<Key>>>
  /** The screen that a stack opens with, where it isn't its first in the table. */
  opensOn?: ScreenKey
  /** The stacks that it opens in. Without one it covers the tabs. */
  in?: StackKey | readonly StackKey[]
  /** Stands in its header and in the browser's window; a `title` among its parameters goes before. */
  title?: TextKey
  isForDevelopers?: boolean
  /** How events name it, and what they count it with, if not with everything else. */
  page?: AnalyticOrigin | readonly [AnalyticOrigin, ViewScreenCategory | SearchCategory]
  /** How it is called where screens are counted by name only. */
  screenName?: string
  /** It opens from a listing's page and is counted with it. */
  isPartOfListing?: boolean
  /** It reports itself, with what only it knows. */
  reportsItself?: boolean
}

/** Screens that share a route with another one. */
interface Variants {
  AGENT_PROFILE_SCREEN_V2: 'AGENT_PROFILE_SCREEN'
  DEVELOPER_PROJECT_SCREEN: 'LISTING_DETAILS_SCREEN'
}

export type ScreenKey = RouteKey | keyof Variants
export type Screens = {[Key in RouteKey]: ScreenEntry<Key>} & {
  [Variant in keyof Variants]?: {insteadOf: Variants[Variant]; load: ScreenEntry<Variants[Variant]>['load']}
}

let screens: Partial<Screens> = {}
let keys = new Map<string, RouteKey>()

/** The app's root tells here what there is, before anything is drawn. */
export function showScreens(table: Screens) {
  screens = table
  keys = new Map((Object.keys(table) as ScreenKey[]).filter(isRoute).map(key => [ROUTES[key], key]))
  offerRoutes([...keys].filter(([, key]) => loaderOf(key)).map(([name]) => name))
}

const isRoute = (key: ScreenKey): key is RouteKey => !('insteadOf' in screens[key]!)

export const loaderOf = (key: ScreenKey) => screens[key]?.load as () => Promise<ComponentType<any>>

export const entryOf = (key: RouteKey): ScreenEntry<RouteKey> => (screens[key] as ScreenEntry<any> | undefined) ?? {}

export const entryNamed = (name: RouteName) => entryOf(keys.get(name)!)

/** The routes of a stack. */
export function routesIn(stack: StackKey): RouteKey[] {
  return [...keys.values()].filter(key => {
    const {in: stacks = 'TABS_WRAPPER_STACK', isForDevelopers} = entryOf(key)
    return [stacks].flat().includes(stack) && (isDeveloperBuild || !isForDevelopers)
  })
}

export const isStack = (name: RouteName) => routesIn(keys.get(name)!).length > 0

/** The screen that a stack opens with: the first in the table, unless its row names another. Its code travels beside that of the stack. */
export function firstIn(key: ScreenKey): ScreenKey[] {
  const {opensOn} = entryOf(key as RouteKey)
  return opensOn ? [opensOn] : routesIn(key as StackKey).slice(0, 1)
}

/** What a stack shows that is open but not drawn yet. */
export const firstRoutesIn = (stack: RouteName) => firstIn(keys.get(stack)!).map(key => ({name: ROUTES[key as RouteKey]}))

/** What the browser has to know of the app's pages. */
export const site = (): Site => ({
  around: [ROUTES.TABS_WRAPPER_STACK],
  tabs: ROUTES.ROOT_TAB_NAVIGATOR,
  tabNames: routesIn('ROOT_TAB_NAVIGATOR').map(key => ROUTES[key]),
  pages: Object.fromEntries([...keys].map(([name, key]) => [name, entryOf(key)])),
})
