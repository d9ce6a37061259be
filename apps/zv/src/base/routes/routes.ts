import {type NameOfRoute, routesByKey} from '@/core/navigation/routes'

/**
 * What each route is opened with, beside the common parameters. A screen adds its own route where it is written; the table in root/screens
 * says everything else about it.
 *
 *   declare module '@zv/base/routes/routes' {
 *     interface RouteParams {
 *       FILTER: {searchCriteria?: SearchCriteria}
 *     }
 *   }
 */
export interface RouteParams {}

/** A route as code writes it: `ROUTES.HOME` is "HOME". */
export type RouteKey = keyof RouteParams

/** A route as the navigators know it. */
export type RouteName = NameOfRoute<RouteKey>

export const ROUTES = routesByKey<RouteKey>()
