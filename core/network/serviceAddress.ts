import type {Environment} from '@/core/config/Environment'
import {buildConfig} from '@/platform/build-config'
import {addressOf} from '@/platform/build-config/addressOf'
import {serviceOrigin} from '@/platform/service-origin'

/** The maker's services and web sites, each with addresses of its own in a real build. */
export type Service =
  | 'ads'
  | 'agentNotifications'
  | 'agentPerformance'
  | 'agentPortal'
  | 'analytics'
  | 'assets'
  | 'auth'
  | 'autoComplete'
  | 'commercialSite'
  | 'developerMarketplace'
  | 'enquiryBot'
  | 'finance'
  | 'graphql'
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
  | 'videoPlayer'

/** Base address without a slash at its end. A service that the build doesn't name answers at the fallback. */
export function serviceAddress(service: Service, environment: Environment, market?: string, fallback = serviceOrigin): string {
  return addressOf(buildConfig, service, environment, market) ?? fallback
}
