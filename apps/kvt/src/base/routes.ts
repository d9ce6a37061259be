import {routesByKey} from '@/core/navigation/routes'

/**
 * What each route is opened with. A screen adds its own where it is written; `root/screens.ts` says everything else about it.
 *
 *   declare module '@kvt/base/routes' {
 *     interface RouteParams {
 *       MapDetailView: {title: string}
 *     }
 *   }
 */
export interface RouteParams {}

export type RouteKey = keyof RouteParams

export const ROUTES = routesByKey<RouteKey>()
