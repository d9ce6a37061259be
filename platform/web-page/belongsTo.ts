import {buildConfig} from '@/platform/build-config'
import {services} from '@/platform/build-config/services'
import {serviceOrigin} from '@/platform/service-origin'

/** Scheme, host and port. What a phone's own `URL` takes for a host, its browser may not. */
const originOf = (address: string) => /^(https?:\/\/[^/?#\\@\s]+)(?:[/?#]|$)/i.exec(address)?.[1].toLowerCase()

/** Nobody on the way there can read along. While the app is developed, the sandbox answers without protection. */
const isSafe = (origin?: string): origin is string => origin?.startsWith('https:') || origin === originOf(serviceOrigin)

const named: Record<string, string> = JSON.parse(buildConfig.SERVICE_ADDRESSES ?? '{}')
/** "pages/alerts" and "site.my.Staging" begin with the name of what they belong to. */
const isOurs = (name: string) => ['our site', 'our pages'].includes(services[name.split(/[./]/)[0] as keyof typeof services])
const sites = Object.keys(named).filter(isOurs)

/** All hosts that the settings name for our web site: one page leads to another's. */
const ours = [serviceOrigin, buildConfig.WEB_URL, ...sites.map(name => named[name])].map(originOf).filter(isSafe)

/** The origins of the site that an address lies on. */
export function siteOf(address: string): string[] {
  const origin = originOf(address)
  if (!isSafe(origin)) return []
  return ours.includes(origin) ? ours : [origin]
}

/** Whether an address lies on the site of another one. */
export function belongsTo(home: string, address: string) {
  const origin = originOf(address)
  return origin !== undefined && siteOf(home).includes(origin)
}
