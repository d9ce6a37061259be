import {CommonActions} from '@react-navigation/native'
import type {AnyState} from '@/core/navigation/history/pages'
import {ROUTES, type RouteKey, type RouteName} from '@zv/base/routes/routes'
import type {ParamsOf} from './RouteParams'
import {firstRoutesIn} from './screenTable'
import {TopLevelNavigationService} from './TopLevelNavigationService'

/** The navigators around the latest open screen of that name, outermost first, then the screen. */
function pathTo(name: RouteName, state?: AnyState): string[] | undefined {
  for (const route of state?.routes.toReversed() ?? []) {
    if (route.name === name) return [name]
    const inner = pathTo(name, route.state ?? {routes: firstRoutesIn(route.name as RouteName)})
    if (inner) return [route.name, ...inner]
  }
}

/**
 * Closes what lies above an open screen, wherever in the tree it is, and merges the parameters into its own. A screen that is not open
 * is opened. (A plain `navigate` opens a second one.)
 */
export function navigateBackTo<Key extends RouteKey>(key: Key, params?: ParamsOf<Key>) {
  const name = ROUTES[key]
  const path = pathTo(name, TopLevelNavigationService.navigationRef.getRootState()) ?? [name]
  const [outermost, ...inner] = path
  const nested = inner.reduceRight<object | undefined>((below, screen) => ({screen, params: below, merge: true, pop: true}), params)
  TopLevelNavigationService.dispatch(CommonActions.navigate(outermost, nested, {merge: true, pop: true}))
}
