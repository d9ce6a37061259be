import {serviceOrigin} from '@/platform/service-origin'

/** Scheme, host and port. What a phone's own `URL` takes for a host, its browser may not. */
export const originOf = (address: string) => /^(https?:\/\/[^/?#\\@\s]+)(?:[/?#]|$)/i.exec(address)?.[1].toLowerCase()

/** Whether an address lies on the site of another one, and nobody on the way there can read along. */
export function belongsTo(home: string, address: string) {
  const origin = originOf(address)
  if (!origin || origin !== originOf(home)) return false
  // While the app is developed, the sandbox answers without protection.
  return origin.startsWith('https:') || origin === originOf(serviceOrigin)
}
