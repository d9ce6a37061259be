import type {ComponentType} from 'react'
import {lateScreen, type LateScreen} from '@/core/navigation/lateScreen'
import {offerRoutes} from '@/core/navigation/offeredRoutes'
import {ROUTES, type RouteKey} from '@zv/base/routes/routes'
import {ScreenBoundary} from './ScreenBoundary'
import type {ScreenProps} from './ScreenProps'
import {UnbuiltScreen} from './UnbuiltScreen'

/** Screens that share a route with another one. */
interface Variants {
  AGENT_PROFILE_SCREEN_V2: 'AGENT_PROFILE_SCREEN'
  DEVELOPER_PROJECT_SCREEN: 'LISTING_DETAILS_SCREEN'
}

type Load<Key extends RouteKey> = () => Promise<ComponentType<ScreenProps<Key>>>
export type Screens = {[Key in RouteKey]?: Load<Key>} & {[Variant in keyof Variants]?: Load<Variants[Variant]>}
export type ScreenKey = keyof Screens

let screens: Screens = {}
const made = new Map<ScreenKey, LateScreen>()

/** The app's root tells here what its routes show, before anything is drawn. */
export function showScreens(table: Screens) {
  screens = table
  offerRoutes(Object.keys(table).map(key => ROUTES[key as RouteKey]))
}

/** Whether a route leads to more than a page that names it. */
export const isBuilt = (key: ScreenKey) => key in screens

/** What a route shows, the same component each time. */
export function screenOf(key: ScreenKey): LateScreen {
  if (!made.has(key)) {
    const load = screens[key] as Load<RouteKey> | undefined
    made.set(key, load ? lateScreen(load, ScreenBoundary) : () => <UnbuiltScreen name={key} />)
  }
  return made.get(key)!
}
