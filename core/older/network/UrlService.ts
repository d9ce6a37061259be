/*
 * Turns names of services and pages into addresses, computed anew at each access. Services depend
 * on the build's country and the environment; web pages depend on the environment and the app's
 * locale. Most getters pass a name to one of two lookups, `service` and `page`, while a few read
 * tables directly. Since environment and locale can change while the app runs, an address should
 * be read when it is needed, not kept.
 */
import type {Environment} from '@/core/config/Environment'
import type {LocaleCode} from '@/core/config/markets'
import {type Service, serviceAddress} from '@/core/network/serviceAddress'
import {pageAddress, type SitePageName} from '@/core/site-page/pageAddress'
import {buildConfig} from '@/platform/build-config'
import {
  agentRealTimeNotificationsUrl,
  autoCompleteUrl,
  marketplaceBffUrl,
  projectDetailsUrl,
  regionBaseUrl,
  visibleSiteUrl,
} from './urlTables'

/**
 * Read once, when the module loads; a later change of the configuration does not reach it.
 */
const country = buildConfig.COUNTRY

/**
 * Addresses of the services and web pages of the build's market, in the environment chosen in the developer options. None ends in a
 * slash, and the paths that callers append begin with one.
 */
export class UrlService {
  /**
   * Only the record is fixed; its `environment` may be set at any time and moves every address at
   * once. `BaseRemoteRepository` picks the client secret by the same field, so the two stay in
   * step.
   */
  readonly data: {environment?: Environment} = {}

  /**
   * Keeps the state itself, not its locale, so that page addresses follow a change of language.
   */
  constructor(private readonly appState: {readonly locale: LocaleCode}) {}

  /**
   * Every lookup goes through this default, so unset means production everywhere.
   */
  private get environment() {
    return this.data.environment ?? 'Production'
  }

  private service(name: Service) {
    return serviceAddress(name, this.environment, country)
  }

  /**
   * Takes the locale where `service` takes the country: `en-TH` and `th-TH` share their services
   * but not their pages.
   */
  private page(name: SitePageName) {
    return pageAddress(name, this.environment, this.appState.locale)
  }

  get bffUrl() {
    return this.service('mobileBff')
  }
  /** The main listings service. */
  get zvsfURL() {
    return this.service('listings')
  }
  get authURL() {
    return this.service('auth')
  }
  get financeUrl() {
    return this.service('finance')
  }
  /**
   * Looked up as `maps`.
   */
  get googleMapsProxyReferrerUrl() {
    return this.service('maps')
  }
  get savedSearchURL() {
    return this.service('savedSearch')
  }
  get listingFeedbackUrl() {
    return this.service('listingFeedback')
  }
  get listingHideURL() {
    return this.service('listingHide')
  }
  get agentPerformanceUrl() {
    return this.service('agentPerformance')
  }
  /**
   * This one and the two other table lookups below are keyed by country first, then by
   * environment.
   */
  get agentRealTimeNotificationsUrl() {
    return agentRealTimeNotificationsUrl[country][this.environment]
  }
  get marketplaceBffUrl() {
    return marketplaceBffUrl[country][this.environment]
  }
  get autoCompleteUrl() {
    return autoCompleteUrl[country][this.environment]
  }
  get developerMarketplaceUrl() {
    return this.service('developerMarketplace')
  }
  get enquiryBotUrl() {
    return this.service('enquiryBot')
  }
  get ipGeolocationUrl() {
    return this.service('ipGeolocation')
  }
  get premiumSearchUrl() {
    return this.service('premiumSearch')
  }
  /**
   * Looked up as `marketing`.
   */
  get cmsMarketingUrl() {
    return this.service('marketing')
  }
  get splashScreenUrl() {
    return this.service('splash')
  }

  /** The page of a project, with placeholders for its name and id. */
  get projectDetailsUrl() {
    // Keyed by locale because the path itself is translated: `/en/project/` in English, a Thai
    // word in Thai. The placeholders come back unfilled, and the caller has to replace them.
    return projectDetailsUrl[this.appState.locale][this.environment]
  }
  /**
   * With a site named for Thailand, `en-TH` gives that site plus `/en`, and `th-TH` the site
   * alone.
   */
  get regionBaseUrl() {
    return regionBaseUrl[this.appState.locale][this.environment]
  }
  get baseURL() {
    return this.regionBaseUrl
  }
  /** The same, for people to look at. */
  get visibleSiteUrl() {
    // Has a table of its own, so it need not equal `baseURL`, though a build that names its site
    // gets the same for both.
    return visibleSiteUrl[this.appState.locale][this.environment]
  }

  get aboutUsUrl() {
    return this.page('about-us')
  }
  get affordabilityCalculatorUrl() {
    return this.page('affordability-calculator')
  }
  get alertsUrl() {
    return this.page('alerts')
  }
  get eligibilityToolUrl() {
    return this.page('eligibility')
  }
  get emailPreferencesUrl() {
    return this.page('email-preferences')
  }
  get feedbackUrl() {
    return this.page('feedback')
  }
  get homeFinanceUrl() {
    return this.page('home-finance')
  }
  get homeSellerLandingUrl() {
    return this.page('home-seller')
  }
  get homeServicesUrl() {
    return this.page('home-services')
  }
  /**
   * The slash is part of the page's name; the address is looked up whole, not built from
   * `homeValueToolUrl`.
   */
  get homeValueToolDashboardUrl() {
    return this.page('home-value/dashboard')
  }
  get homeValueToolUrl() {
    return this.page('home-value')
  }
  get inPrincipleApprovalQuestionUrl() {
    return this.page('in-principle-approval')
  }
  get preQualificationToolLandingUrl() {
    return this.page('pre-qualification')
  }
  get preQualificationToolUrl() {
    return this.page('pre-qualification/questions')
  }
  get privacyPolicyUrl() {
    return this.page('privacy-policy')
  }
  get profileUrl() {
    return this.page('profile')
  }
  get propertyGuidesUrl() {
    return this.page('property-guides')
  }
  get refinancingToolUrl() {
    return this.page('refinancing')
  }
  get renterProfileUrl() {
    return this.page('renter-profile')
  }
  get sellerPropertySearchUrl() {
    return this.page('home-seller/property-search')
  }
  /**
   * A build can name this page for one locale: with an entry for `en-TH`, English readers in
   * Thailand get that one and Thai readers the plain one.
   */
  get termsOfServiceUrl() {
    return this.page('terms-of-service')
  }
}
