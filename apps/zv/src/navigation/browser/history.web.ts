import {CommonActions, type InitialState, type NavigationState, type PartialState} from '@react-navigation/native'
import {ROUTES} from '../routes'
import {TopLevelNavigationService} from '../TopLevelNavigationService'
import {addressOf, pageAt} from './addresses'

type AnyState = NavigationState | PartialState<NavigationState>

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

export const initialState = stateAt(page.location.hash)

function stateAt(hash: string): InitialState | undefined {
  const opened = pageAt(hash)
  if (!opened) return undefined
  const tabs = {name: ROUTES.ROOT_TAB_NAVIGATOR}
  return {routes: [{name: ROUTES.TABS_WRAPPER_STACK, state: {routes: opened.name === tabs.name ? [opened] : [tabs, opened]}}]}
}

/** How often a user can go back. */
export function depthOf(state?: AnyState): number {
  if (!state) return 0
  const current = state.index ?? state.routes.length - 1
  if (state.type === 'tab') return (state.history?.length ?? 1) - 1 + depthOf(state.routes[current].state)
  return state.routes.slice(0, current + 1).reduce((depth, route) => depth + depthOf(route.state), current)
}

/** One entry of the browser's history for each screen that can be left with "back", numbered from the start of the app. */
export function followHistory() {
  const {history} = page
  const entry = () => (history.state as {depth?: number} | null)?.depth
  const depth = () => depthOf(navigation.getRootState())
  let isTravelling = false

  function align() {
    if (isTravelling || !navigation.isReady()) return
    const target = depth()
    if ((entry() ?? 0) > target) {
      isTravelling = true
      history.go(target - entry()!)
      return
    }
    if (entry() === undefined) history.replaceState({depth: 0}, '', '#')
    while (entry()! < target) history.pushState({depth: entry()! + 1}, '', '#')
    history.replaceState({depth: target}, '', addressOf(navigation.getRootState()!))
  }

  function onTravelled() {
    if (isTravelling) {
      isTravelling = false
    } else if (entry() === undefined) {
      // Someone typed an address.
      page.location.reload()
    } else if (entry()! > depth()) {
      const ahead = pageAt(page.location.hash)
      if (ahead) navigation.dispatch(CommonActions.navigate(ahead.name, ahead.params))
    } else {
      goBackTo(entry()!)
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
  const stops = [navigation.addListener('ready', align), navigation.addListener('state', align)]
  align()
  const stop = () => {
    page.removeEventListener('popstate', onTravelled)
    stops.forEach(stopListening => stopListening())
  }
  // The page around a frame outlives it.
  if (page !== window) window.addEventListener('pagehide', stop)
  return stop
}
