import {CommonActions, type InitialState} from '@react-navigation/native'
import {ROUTES} from '@zv/base/routes/routes'
import {TopLevelNavigationService} from '../TopLevelNavigationService'
import {addressOf, focused, pageAt, pagesOf, type AnyState, type Page} from './pages'

/** What the browser keeps with each entry of its history, also over a reload. */
interface Entry {
  depth: number
  pages: Page[]
}

const {navigationRef: navigation} = TopLevelNavigationService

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

export const initialState = stateOf(entry()?.pages ?? pagesAt(page.location.hash))

function pagesAt(hash: string): Page[] {
  const named = pageAt(hash)
  if (!named) return []
  return named.name === ROUTES.ROOT_TAB_NAVIGATOR ? [named] : [{name: ROUTES.ROOT_TAB_NAVIGATOR}, named]
}

function stateOf(pages: Page[]): InitialState | undefined {
  return pages.length ? {routes: [{name: ROUTES.TABS_WRAPPER_STACK, state: {routes: pages}}]} : undefined
}

/** How often a user can go back. */
function depthOf(state?: AnyState): number {
  if (!state) return 0
  if (state.type === 'tab') return (state.history?.length ?? 1) - 1 + depthOf(focused(state)?.state)
  const current = state.index ?? state.routes.length - 1
  return state.routes.slice(0, current + 1).reduce((depth, route) => depth + depthOf(route.state), current)
}

/** One entry of the browser's history for each screen that can be left with "back", numbered from the start of the app. */
export function followHistory() {
  const {history, location} = page
  const start = location.pathname + location.search
  const depth = () => depthOf(navigation.getRootState())
  let isTravelling = false

  function align() {
    if (isTravelling || !navigation.isReady()) return
    if (!entry()) history.replaceState({depth: 0, pages: []}, '', start)
    const target = depth()
    const here = entry()!.depth
    if (here > target) {
      isTravelling = true
      history.go(target - here)
      return
    }
    for (let next = here + 1; next <= target; next++) history.pushState({depth: next, pages: []}, '', start)
    note()
  }

  /** Searches are edited while they are open: what the entry knows of them is renewed when the page is left. */
  function note() {
    if (isTravelling || !navigation.isReady()) return
    const state = navigation.getRootState()!
    const pages = pagesOf(state)
    const isComplete = pages.length === focused(state)?.state?.routes.length
    // Criteria are live objects; the history takes plain ones only.
    const plain: Entry = {depth: depth(), pages: JSON.parse(JSON.stringify(pages))}
    history.replaceState(plain, '', (isComplete && addressOf(pages.at(-1)!)) || start)
  }

  function onTravelled() {
    if (isTravelling) {
      isTravelling = false
    } else if (!entry()) {
      // Someone typed an address.
      location.reload()
    } else if (entry()!.depth > depth()) {
      const {pages} = entry()!
      // A step may lead several pages on, or only to another tab.
      const ahead = pages.slice(Math.min(pagesOf(navigation.getRootState()!).length, pages.length - 1))
      for (const {name, params} of ahead) navigation.dispatch(CommonActions.navigate(name, params))
    } else if (document.querySelector('[aria-modal=true]')) {
      // As on a phone, "back" leaves the dialog and not the screen below it.
      document.dispatchEvent(new KeyboardEvent('keyup', {key: 'Escape'}))
    } else {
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
  window.addEventListener('pagehide', note)
  const stops = [navigation.addListener('ready', align), navigation.addListener('state', align)]
  align()
  const stop = () => {
    page.removeEventListener('popstate', onTravelled)
    window.removeEventListener('pagehide', note)
    stops.forEach(stopListening => stopListening())
  }
  // The page around a frame outlives it.
  if (page !== window) window.addEventListener('pagehide', stop)
  return stop
}
