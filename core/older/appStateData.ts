import {type Country, DEFAULT_LOCALE, type LocaleCode} from '@/core/config/markets'
import {FEATURE_CONSTANT_DEFAULT} from '@/core/config/remoteConfig'
import {buildConfig} from '@/platform/build-config'

export interface RenterProfileNudgeContent {
  title?: string
  description?: string
  cta?: string
}

/** The stored part of the app state as a first start finds it: switches stand at the market's defaults. */
export function initialData() {
  const locales: Partial<Record<string, LocaleCode>> = DEFAULT_LOCALE[buildConfig.COUNTRY]
  const defaults = FEATURE_CONSTANT_DEFAULT[buildConfig.COUNTRY as Country]
  return {
    locale: locales[buildConfig.LOCALE] ?? 'en-SG',
    similarListingFetchEnabled: defaults.similarListingFetchEnabled,
    leadConsentFlowEnabled: defaults.enableLeadConsentFlow,
    dslType1AdsEnabled: defaults.enableDSLType1Ad,
    developerWhatsappEnabled: defaults.enableDeveloperWhatsapp,
    defFlowEnabled: defaults.enableDef,
    wasStoriesOnBoardingShown: false,
    arrEnabled: defaults.enableARR,
    storiesEnabled: defaults.enableStories,
    isVeravAriduViewed: false,
    isVeravAriduOnboarded: false,
    isAppNavigationOnboarded: false,
    maskLocationToastDisplayCount: 0,
    renterProfileVariant: defaults.renterProfileExperiment,
    contactWidgetVersion: defaults.contactWidgetVersion,
    renterProfileNudgeContent: {} as RenterProfileNudgeContent,
    enquiryVersion: defaults.enquiryVersion,
    isMyEnquiriesOnboarded: false,
    listingCardV3Enabled: defaults.listingCardV3Enabled,
    newFiltersEnabled: defaults.enableNewFilters,
    animationShown: [] as string[],
    developerUnitListingEnquiryEnabled: defaults.enableDeveloperUnitListingEnquiry,
    newHomesDefaultMapView: defaults.newHomesDefaultMapView,
    isDiversityFriendlyEnabled: defaults.diversityFriendlyEnabled,
    roomRentalVariant: defaults.sg_app_room_rentals_new,
    widgetsViewed: {verified_listings_introduction: false, searchByTab: false, verified_agents_introduction: false},
    enableAgentEnquiry: defaults.enableAgentEnquiry,
    isPromotionalServicesEnabled: defaults.promotionalServicesEnabled,
    gallerySequenceVariant: defaults.gallerySequenceExperiment,
    isVerifiedListingEnabled: defaults.verifiedListingEnabled,
    isVerifiedAgentFilterEnabled: defaults.verifiedAgentFilterEnabled,
    isCarParkFilterEnabled: defaults.carParkFilterEnabled,
    isPropertyUnitTypeFilterEnabled: defaults.propertyUnitTypeFilterEnabled,
    isAuctionFilterEnabled: defaults.auctionFilterEnabled,
    v5PlatformSearchEnabled: defaults.v5PlatformSearchEnabled,
    isFdlEnabled: defaults.FDL_ENABLED,
    isNewSRPCardsEnabled: defaults.newSRPCardsEnabled,
    isAgentProfileV2Enabled: defaults.agentProfileV2Enabled,
    projectLocationInsightEnabled: defaults.projectLocationInsightEnabled,
    sellTabInSearchBarEnabled: defaults.sellTabInSearchBarEnabled,
    isFirstAppOpen: true,
    srpFdlSlot1Variant: defaults.srp_fdl_slot_1,
  }
}

export type AppStateData = ReturnType<typeof initialData>

/** Names by which the app reads and writes fields of the stored record. */
export const storedMembers = {
  locale: 'locale',
  isSimilarListingFetchEnabled: 'similarListingFetchEnabled',
  isLeadConsentFlowEnabled: 'leadConsentFlowEnabled',
  isDslType1AdsEnabled: 'dslType1AdsEnabled',
  isDeveloperWhatsappEnabled: 'developerWhatsappEnabled',
  isDefFlowEnabled: 'defFlowEnabled',
  wasStoriesOnBoardingShown: 'wasStoriesOnBoardingShown',
  isARREnabled: 'arrEnabled',
  isStoriesEnabled: 'storiesEnabled',
  isVeravAriduViewed: 'isVeravAriduViewed',
  isVeravAriduOnboarded: 'isVeravAriduOnboarded',
  isAppNavigationOnboarded: 'isAppNavigationOnboarded',
  renterProfileVariant: 'renterProfileVariant',
  contactWidgetVersion: 'contactWidgetVersion',
  renterProfileNudgeContent: 'renterProfileNudgeContent',
  enquiryVersion: 'enquiryVersion',
  isMyEnquiriesOnboarded: 'isMyEnquiriesOnboarded',
  isListingCardV3Enabled: 'listingCardV3Enabled',
  developerUnitListingEnquiryEnabled: 'developerUnitListingEnquiryEnabled',
  newHomesDefaultMapView: 'newHomesDefaultMapView',
  isDiversityFriendlyEnabled: 'isDiversityFriendlyEnabled',
  enableAgentEnquiry: 'enableAgentEnquiry',
  isPromotionalServicesEnabled: 'isPromotionalServicesEnabled',
  gallerySequenceVariant: 'gallerySequenceVariant',
  isVerifiedListingEnabled: 'isVerifiedListingEnabled',
  isVerifiedAgentFilterEnabled: 'isVerifiedAgentFilterEnabled',
  isCarParkFilterEnabled: 'isCarParkFilterEnabled',
  isPropertyUnitTypeFilterEnabled: 'isPropertyUnitTypeFilterEnabled',
  isAuctionFilterEnabled: 'isAuctionFilterEnabled',
  v5PlatformSearchEnabled: 'v5PlatformSearchEnabled',
  isFdlEnabled: 'isFdlEnabled',
  isNewSRPCardsEnabled: 'isNewSRPCardsEnabled',
  isAgentProfileV2Enabled: 'isAgentProfileV2Enabled',
  isProjectLocationInsightEnabled: 'projectLocationInsightEnabled',
  isSellTabInSearchBarEnabled: 'sellTabInSearchBarEnabled',
  srpFdlSlot1Variant: 'srpFdlSlot1Variant',
} as const satisfies Record<string, keyof AppStateData>

export type StoredMembers = {
  -readonly [Member in keyof typeof storedMembers]: AppStateData[(typeof storedMembers)[Member]]
}
