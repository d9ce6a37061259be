import {SHARED_ROUTES} from '@/core/navigation/routes'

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

type SharedNames = typeof SHARED_ROUTES
type NameOf<Key> = Key extends keyof SharedNames ? SharedNames[Key] : Key
/** A route as the navigators know it. */
export type RouteName = NameOf<RouteKey>

/** Routes by key. Only those of the shared features have other names. */
export const ROUTES = new Proxy(SHARED_ROUTES as Record<PropertyKey, unknown>, {get: (shared, key) => shared[key] ?? key}) as {
  readonly [Key in RouteKey]: NameOf<Key>
}
