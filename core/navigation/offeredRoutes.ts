const offered = new Set<string>()

/** Each app tells which routes lead somewhere. */
export function offerRoutes(routes: Iterable<string>) {
  for (const route of routes) offered.add(route)
}

/** Shared features show no way to a screen that their app doesn't have. */
export const isOffered = (route: string) => offered.has(route)
