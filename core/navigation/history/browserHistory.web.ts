import {CommonActions, type InitialState, type NavigationContainerRef} from '@react-navigation/native'
import {followWindows, isCovered, leaveWindow} from '@/platform/modal/windows'
import {isBackAnswered} from './backPresses'
import type {BrowserHistory} from './browserHistory.types'
import {addressOf, focused, openPages, pageAt, pagesOf, type AnyState, type Page, type Site} from './pages'

/** What the browser keeps with each entry of its history, also over a reload. */
interface Entry {
  depth: number
  pages: Page[]
}

// On a desk the app runs in a frame the size of a phone; address and back button are those of the page around it.
const page = ownWindow()

function ownWindow(): Window {
  try {
    return parent.location.origin === location.origin ? parent : window
  } catch {
    return window
  }
}

const entry = () => page.history.state as Entry | null

function stateOf(pages: Page[], {around}: Site): InitialState | undefined {
  if (!pages.length) return undefined
  return around.reduceRight<InitialState>((state, name) => ({routes: [{name, state}]}), {routes: pages})
}

function pagesAt(hash: string, site: Site): Page[] {
  const named = pageAt(hash, site)
  if (!named) return []
  return named.name === site.tabs ? [named] : [{name: site.tabs}, named]
}

/** How often a user can go back. */
function depthOf(state?: AnyState): number {
  if (!state) return 0
  if (state.type === 'tab') return (state.history?.length ?? 1) - 1 + depthOf(focused(state)?.state)
  const current = state.index ?? state.routes.length - 1
  return state.routes.slice(0, current + 1).reduce((depth, route) => depth + depthOf(route.state), current)
}

export function browserHistory(navigation: NavigationContainerRef<any>, site: Site): BrowserHistory {
  const openedAt = {hash: page.location.hash, depth: entry()?.depth ?? 0}
  return {
    initialState: stateOf(entry()?.pages ?? pagesAt(openedAt.hash, site), site),
    follow: () => follow(navigation, site, openedAt),
  }
}

/** One entry of the browser's history for each screen that can be left with "back", numbered from the start of the app. */
function follow(navigation: NavigationContainerRef<any>, site: Site, openedAt: {hash: string; depth: number}) {
  const {history, location} = page
  const start = location.pathname + location.search
  /** A window over the first page counts as well: "back" would leave the site. */
  const depth = () => depthOf(navigation.getRootState()) || Number(isCovered())
  /** The depth that the browser is being sent back to. */
  let goal: number | undefined
  let hasBegun = false

  function align() {
    if (goal !== undefined || !navigation.isReady()) return
    if (!entry()) {
      // An address that was typed since, maybe while the app started.
      if (hasBegun || location.hash !== openedAt.hash) return location.reload()
      history.replaceState({depth: 0, pages: []}, '', start)
    }
    const isFirst = !hasBegun
    hasBegun = true
    // Nobody listened yet to who pressed "back" while the app started.
    if (isFirst && entry()!.depth < openedAt.depth) return onTravelled()
    const target = depth()
    const here = entry()!.depth
    if (here > target) {
      goal = target
      history.go(target - here)
      return
    }
    for (let next = here + 1; next <= target; next++) history.pushState({depth: next, pages: []}, '', start)
    note()
  }

  /** Searches are edited while they are open: what the entry knows of them is renewed when the page is left. */
  function note() {
    // Without an entry, the address is one that someone has typed: the reload that opens it is on its way.
    if (goal !== undefined || !entry() || !navigation.isReady()) return
    const state = navigation.getRootState()
    const pages = pagesOf(state, site)
    const top = pages.length === openPages(state, site).length ? pages.at(-1) : undefined
    // Criteria are live objects; the history takes plain ones only.
    const plain: Entry = {depth: depth(), pages: JSON.parse(JSON.stringify(pages))}
    history.replaceState(plain, '', (top && addressOf(top, site)) || start)
  }

  function onTravelled() {
    // Who presses "back" meanwhile arrives below it, in one go.
    const isSent = goal !== undefined && !(entry() && entry()!.depth < goal)
    goal = undefined
    if (isSent) {
      // Arrived.
    } else if (!entry()) {
      // Someone typed an address.
      return location.reload()
    } else if (entry()!.depth > depth()) {
      const {pages} = entry()!
      const open = pagesOf(navigation.getRootState(), site)
      // A step may lead several pages on, or only to another tab. A login that lay above the same pages doesn't open again.
      const isSame = JSON.stringify(pages) === JSON.stringify(open)
      const ahead = isSame ? [] : pages.slice(Math.min(open.length, pages.length - 1))
      for (const {name, params} of ahead) navigation.dispatch(CommonActions.navigate(name, params))
    } else if (isCovered()) {
      // As on a phone, "back" leaves the window and not the screen below it.
      leaveWindow()
      // It has gone by then, or stays.
      return void setTimeout(align)
    } else if (!isBackAnswered()) {
      goBackTo(entry()!.depth)
    }
    align()
  }

  function goBackTo(target: number) {
    for (let before = depth(); before > target; before = depth()) {
      navigation.goBack()
      // The screen has something to ask first.
      if (depth() === before) return
    }
  }

  page.addEventListener('popstate', onTravelled)
  // For a reload, `pagehide` comes too late; where there is no "beforeunload", as on many phones, it has to do.
  const leaving = ['beforeunload', 'pagehide']
  leaving.forEach(name => window.addEventListener(name, note))
  const stops = [navigation.addListener('ready', align), navigation.addListener('state', align), followWindows(align)]
  align()
  const stop = () => {
    page.removeEventListener('popstate', onTravelled)
    leaving.forEach(name => window.removeEventListener(name, note))
    stops.forEach(stopListening => stopListening())
  }
  // The page around a frame outlives it.
  if (page !== window) window.addEventListener('pagehide', stop)
  return stop
}
