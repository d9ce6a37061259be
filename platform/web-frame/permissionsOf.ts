/** What a frame in a browser may do: scripts run, but can't reach the app around them, open windows or lead it away. */
export function permissionsOf(address?: string) {
  // A site that isn't ours may keep its own origin: players need their storage.
  const isForeign = address && new URL(address).origin !== location.origin
  return isForeign ? 'allow-scripts allow-same-origin' : 'allow-scripts'
}
