import {BadRequest, flag, list, number, oneOf, optional, record, type Check, wholeNumber} from '../http/checks.ts'

/** The back-end services by the names the app has for them. */
export const serviceNames = [
  'ads',
  'agentNotifications',
  'agentPerformance',
  'analytics',
  'auth',
  'autoComplete',
  'configuration',
  'developerMarketplace',
  'engagement',
  'enquiryBot',
  'finance',
  'graphql',
  'ipGeolocation',
  'listingFeedback',
  'listingHide',
  'listings',
  'maps',
  'marketing',
  'marketplaceBff',
  'media',
  'mobileBff',
  'pages',
  'pictures',
  'premiumSearch',
  'savedSearch',
] as const
export type ServiceName = (typeof serviceNames)[number]

/** `true` means every service. */
type Services = true | ServiceName[]

const services: Check<Services | undefined> = (value, name) => {
  if (value === true || value === undefined) return value
  if (value === false) return undefined
  return list(oneOf(...serviceNames))(value, name)
}

const check = record({
  /** Milliseconds that every answer waits. */
  slow: optional(number),
  /** Which services are slow; all when it isn't said. */
  slowServices: services,
  /** They do at once what they are asked to, and wait with the answer. */
  slowAfter: optional(flag),
  failing: services,
  offline: services,
  /** They have nothing to tell; those that decorate the home page know how. */
  empty: services,
  blocked: services,
  html: services,
  expiredToken: optional(flag),
  refusedRefresh: optional(flag),
  /** Kelmora's data service can't read the first record of any list: null and an error come together. */
  unreadable: optional(flag),
  /** It has done what was asked, and reports a 401 of something that follows. */
  unauthorized: optional(flag),
  /** One-time codes have run out by the time they arrive. */
  expiredCodes: optional(flag),
  /** So many days have gone by: agents hear of what came on offer since. */
  daysLater: optional(wholeNumber),
})

export type SwitchSettings = Partial<ReturnType<typeof check>>

export class Switches {
  settings: SwitchSettings = {}
  /** Milliseconds that chance may add to each answer, before it is worked out and after. */
  late = 0

  /** Puts the switches as asked; those left out go back to normal. */
  set(settings: unknown) {
    const checked = check(settings, '')
    if ((checked.slowServices || checked.slowAfter) && !checked.slow)
      throw new BadRequest('"slowServices" and "slowAfter" need "slow", the milliseconds to wait')
    this.settings = Object.fromEntries(Object.entries(checked).filter(([, value]) => value !== undefined))
  }

  isOn(effect: 'failing' | 'offline' | 'blocked' | 'html' | 'empty', service: ServiceName): boolean {
    const affected = this.settings[effect]
    return affected === true || (Array.isArray(affected) && affected.includes(service))
  }

  /** How long a service waits before it does what it is asked to, and how long with the answer. */
  delaysOf(service: ServiceName): {before: number; after: number} {
    const {slow = 0, slowServices = true, slowAfter} = this.settings
    const asked = slowServices === true || slowServices.includes(service) ? slow : 0
    const late = Math.random() * this.late
    const before = Math.random() * late
    return {before: before + (slowAfter ? 0 : asked), after: late - before + (slowAfter ? asked : 0)}
  }
}
