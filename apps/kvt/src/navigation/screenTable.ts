import type {StackNavigationOptions} from '@react-navigation/stack'
import {type ComponentProps, type ComponentType, createElement, useEffect} from 'react'
import {isDeveloperBuild} from '@/core/developer/isDeveloperBuild'
import {afterFirstScreen} from '@/core/first-screen/firstScreen'
import {afterInteractions} from '@/core/navigation/afterInteractions'
import type {PageFacts, Site} from '@/core/navigation/history/pages'
import {lateScreen, type LateScreen} from '@/core/navigation/lateScreen'
import {offerRoutes} from '@/core/navigation/offeredRoutes'
import {ScreenBoundary} from '@/core/navigation/ScreenBoundary'
import {ROUTES, type RouteKey, type RouteParams} from '@kvt/base/routes'
import type {ScreenProps} from './ScreenProps'

/** What holds screens: the stack that covers all, the tabs, and the steps that somebody takes before they may go on. */
export type Holder = 'ROOT' | 'App' | 'Gating'

/** All there is to say about a route, beside its parameters. */
export interface ScreenEntry<Key extends RouteKey> extends PageFacts {
  /** Fetches its code on the first visit. */
  load: () => Promise<ComponentType<ScreenProps<Key>>>
  /** Its code travels with the app's own: people begin there. */
  screen?: ComponentType<ScreenProps<Key>>
  /** Without one it covers the tabs. */
  in?: Holder | readonly Holder[]
  /** Stands in its header and in the browser's window; a `title` among its parameters goes before. A screen without one draws its own. */
  title?: string
  /** The page begins with a heading of its own. */
  hasHeading?: boolean
  /** Builds for everybody else don't have it. */
  isForDevelopers?: boolean
  /** Likely to come next: their code travels while this one is read. */
  next?: readonly RouteKey[]
  options?: StackNavigationOptions | ((props: {route: {params?: RouteParams[Key]}}) => StackNavigationOptions)
}

export type Screens = {[Key in RouteKey]: ScreenEntry<Key>}

let screens: Partial<Screens> = {}
const made = new Map<RouteKey, LateScreen>()

/** The app's root tells here what there is, before anything is drawn. */
export function showScreens(table: Screens) {
  screens = table
  offerRoutes(keys().map(key => ROUTES[key]))
}

const keys = () => (Object.keys(screens) as RouteKey[]).filter(key => isDeveloperBuild || !entryOf(key).isForDevelopers)

export const entryOf = (key: RouteKey) => screens[key] as ScreenEntry<RouteKey>

export const routesIn = (holder: Holder) => keys().filter(key => [entryOf(key).in ?? 'ROOT'].flat().includes(holder))

/** What a route shows, the same component each time. */
export function screenOf(key: RouteKey): LateScreen {
  const {load, screen} = entryOf(key)
  if (!made.has(key)) made.set(key, lateScreen(load as () => Promise<ComponentType<any>>, boundaryOf(key), screen))
  return made.get(key)!
}

function boundaryOf(key: RouteKey) {
  const {next} = entryOf(key)
  if (!next) return ScreenBoundary
  return function Boundary(props: ComponentProps<typeof ScreenBoundary>) {
    useEffect(() => {
      const preload = (screen: RouteKey) => screenOf(screen).preload?.()
      // One after another, so that what is likeliest has the line for itself.
      const preloadNext = async () => {
        for (const screen of next) await preload(screen)
      }
      void preload(key)
        ?.then(afterFirstScreen)
        .then(() => afterInteractions(() => void preloadNext()))
    }, [])
    return createElement(ScreenBoundary, props)
  }
}

/** What the browser has to know of the app's pages. */
export const site = (): Site => ({
  around: [],
  tabs: 'App',
  tabNames: routesIn('App').map(key => ROUTES[key]),
  pages: Object.fromEntries(keys().map(key => [ROUTES[key], entryOf(key)])),
})
