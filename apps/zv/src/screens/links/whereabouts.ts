import {TopLevelNavigationService} from '@zv/navigation/TopLevelNavigationService'

interface State {
  index?: number
  routes: {key?: string; state?: State}[]
}

/** The page that is open, by the stacks and tabs around it. */
export function whereabouts(): string[] {
  const {navigationRef} = TopLevelNavigationService
  const keys: string[] = []
  let state = navigationRef.isReady() ? (navigationRef.getRootState() as State | undefined) : undefined
  while (state) {
    const route: State['routes'][number] = state.routes[state.index ?? state.routes.length - 1]
    keys.push(route.key ?? '')
    state = route.state
  }
  return keys
}

/** Whether another page has been opened since. A stack that has only got its first page meanwhile is still the same place. */
export function hasMovedOn(before: string[]): boolean {
  const now = whereabouts()
  return before.some((key, depth) => key !== now[depth])
}
