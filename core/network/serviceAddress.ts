import type {Environment} from '@/core/config/Environment'
import {buildConfig} from '@/platform/build-config'
import {serviceOrigin} from '@/platform/service-origin'

/** The maker's services and web sites, each with addresses of its own in a real build. */
export type Service =
  | 'agentNotifications'
  | 'agentPerformance'
  | 'agentPortal'
  | 'analytics'
  | 'auth'
  | 'autoComplete'
  | 'commercialSite'
  | 'developerMarketplace'
  | 'enquiryBot'
  | 'finance'
  | 'ipGeolocation'
  | 'listingFeedback'
  | 'listingHide'
  | 'listings'
  | 'maps'
  | 'marketing'
  | 'marketplaceBff'
  | 'mobileBff'
  | 'pages'
  | 'premiumSearch'
  | 'savedSearch'
  | 'site'
  | 'splash'

const addresses: Record<string, string | undefined> = JSON.parse(buildConfig.SERVICE_ADDRESSES ?? '{}')

/**
 * Base address without a slash at its end. The build names it under "auth", "auth.Staging", "auth.my" or "auth.my.Staging", the most
 * exact name first; a service it doesn't name answers at the fallback.
 */
export function serviceAddress(service: Service, environment: Environment, market?: string, fallback = serviceOrigin): string {
  const names = [`${service}.${market}.${environment}`, `${service}.${environment}`, `${service}.${market}`, service]
  return names.map(name => addresses[name]).find(Boolean) ?? fallback
}
