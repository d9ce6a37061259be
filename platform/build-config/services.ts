// What `SERVICE_ADDRESSES` may name.

/**
 * The maker's services and web sites, each with addresses of its own in a real build. In the app the login goes along to our site and our
 * pages; on phones links to our site open in the app. Somebody else's site is a service like any other.
 */
export const services = {
  ads: 'service',
  agentNotifications: 'service',
  agentPerformance: 'service',
  agentPortal: 'service',
  analytics: 'service',
  assets: 'service',
  auth: 'service',
  autoComplete: 'service',
  commercialSite: 'our site',
  developerMarketplace: 'service',
  enquiryBot: 'service',
  finance: 'service',
  graphql: 'service',
  ipGeolocation: 'service',
  listingFeedback: 'service',
  listingHide: 'service',
  listings: 'service',
  maps: 'service',
  marketing: 'service',
  marketplaceBff: 'service',
  mobileBff: 'service',
  pages: 'our pages',
  premiumSearch: 'service',
  savedSearch: 'service',
  site: 'our site',
  // Only in browsers.
  socialSignIn: 'service',
  splash: 'service',
  transactionSite: 'service',
  videoPlayer: 'service',
} as const satisfies Record<string, 'service' | 'our site' | 'our pages'>

/** Pages of the web site that the app shows; "pages/alerts" is the address of one. */
export const sitePages = {
  zorvani: [
    'about-us',
    'affordability-calculator',
    'alerts',
    'eligibility',
    'email-preferences',
    'feedback',
    'home-finance',
    'home-seller',
    'home-seller/property-search',
    'home-services',
    'home-value',
    'home-value/dashboard',
    'in-principle-approval',
    'pre-qualification',
    'pre-qualification/questions',
    'privacy-policy',
    'profile',
    'property-guides',
    'refinancing',
    'renter-profile',
    'terms-of-service',
  ],
  kelmora: [
    'about-us',
    'home-loan-eligibility',
    'past-sales',
    'privacy-policy',
    'profile',
    // Below it each home has a sponsor's calculator, "/7/calculator/".
    'property',
    'terms-of-service',
  ],
} as const
