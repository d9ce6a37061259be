import type {Country} from './markets'

/** Keys of the remote-configuration service. */
export const RemoteConfig = {
  MinAppVersion: 'minimum_app_version',
  MinBuildNumber: 'min_build_number',
  SimilarListingFetchEnabled: 'similarListingFetchEnabled',
  LeadConsentFlowEnabled: 'enableLeadConsentFlow',
  DslType1AdsEnabled: 'enableDSLType1Ad',
  DeveloperWhatsappEnabled: 'enableDeveloperWhatsapp',
  DefFlowEnabled: 'enableDef',
  ArrEnabled: 'enableARR',
  StoriesEnabled: 'enableStories',
  MaintenanceStartDateTime: 'maintenanceStartDateTime',
  MaintenanceEndDateTime: 'maintenanceEndDateTime',
  MaintenanceBufferTime: 'maintenanceBufferTime',
  RemoveIpaRoutingExperiment: 'removeIpaRoutingExperiment',
  ShowMortgageBenefitsExperiment: 'showMortgageBenefitsExperiment',
  SplashStartDate: 'splashStartDate',
  SplashEndDate: 'splashEndDate',
  RenterProfileExperiment: 'renterProfileExperiment',
  ContactWidgetVersion: 'contactWidgetVersion',
  RenterProfileNudgeContent: 'renterProfileNudgeContent',
  EnquiryVersion: 'enquiryVersion',
  ListingCardV3Enabled: 'listingCardV3Enabled',
  NewFiltersEnabled: 'enableNewFilters',
  DeveloperUnitListingEnquiryEnabled: 'enableDeveloperUnitListingEnquiry',
  NewHomesDefaultMapView: 'newHomesDefaultMapView',
  DiversityFriendlyEnabled: 'diversityFriendlyEnabled',
  EnableAgentEnquiry: 'enableAgentEnquiry',
  PromotionalServicesEnabled: 'promotionalServicesEnabled',
  GallerySequenceExperiment: 'gallerySequenceExperiment',
  VerifiedListingEnabled: 'verifiedListingEnabled',
  VerifiedAgentFilterEnabled: 'verifiedAgentFilterEnabled',
  CarParkFilterEnabled: 'carParkFilterEnabled',
  PropertyUnitTypeFilterEnabled: 'propertyUnitTypeFilterEnabled',
  AuctionFilterEnabled: 'auctionFilterEnabled',
  V5PlatformSearchEnabled: 'v5PlatformSearchEnabled',
  IsFdlEnabled: 'FDL_ENABLED',
  NewSrpCardsEnabled: 'newSRPCardsEnabled',
  AgentProfileV2Enabled: 'agentProfileV2Enabled',
  ProjectLocationInsightEnabled: 'projectLocationInsightEnabled',
  SellTabInSearchBarEnabled: 'sellTabInSearchBarEnabled',
} as const

/** Names of the experiments service; experiments run in Singapore only. */
export const StatsigExperiment = {RoomRentalVariant: 'sg_app_room_rentals_new', SrpFdlSlot1Variant: 'srp_fdl_slot_1'} as const

export const RenterProfileVariant = {Control: 'variant_control', Variant1: 'variant_1'} as const
export type RenterProfileVariant = (typeof RenterProfileVariant)[keyof typeof RenterProfileVariant]

/** Media sections in display order. */
export const GallerySequenceVariant = {Control: 'default', Variant1: 'image,floor_plan,video,virtual_tour'} as const
export type GallerySequenceVariant = (typeof GallerySequenceVariant)[keyof typeof GallerySequenceVariant]

export const RoomRentalVariant = {Control: 'control', Test: 'test'} as const
export type RoomRentalVariant = (typeof RoomRentalVariant)[keyof typeof RoomRentalVariant]

/** Which searches ask for a featured developer listing. */
export const SrpFdlSlot1Variant = {Control: 'Control', All: 'Variant_All_Search', District: 'Variant_District_Search'} as const
export type SrpFdlSlot1Variant = (typeof SrpFdlSlot1Variant)[keyof typeof SrpFdlSlot1Variant]

type Key = (typeof RemoteConfig)[keyof typeof RemoteConfig] | (typeof StatsigExperiment)[keyof typeof StatsigExperiment]

const common = {
  minimum_app_version: '1.0.0',
  min_build_number: '1',
  similarListingFetchEnabled: false,
  enableLeadConsentFlow: false,
  enableDSLType1Ad: false,
  enableDeveloperWhatsapp: false,
  enableDef: false,
  enableARR: false,
  enableStories: false,
  maintenanceStartDateTime: '',
  maintenanceEndDateTime: '',
  maintenanceBufferTime: 0,
  removeIpaRoutingExperiment: false,
  showMortgageBenefitsExperiment: false,
  splashStartDate: '',
  splashEndDate: '',
  renterProfileExperiment: RenterProfileVariant.Control as RenterProfileVariant,
  contactWidgetVersion: 1,
  renterProfileNudgeContent: '',
  enquiryVersion: 1,
  listingCardV3Enabled: false,
  enableNewFilters: false,
  enableDeveloperUnitListingEnquiry: false,
  newHomesDefaultMapView: false,
  diversityFriendlyEnabled: false,
  enableAgentEnquiry: false,
  promotionalServicesEnabled: false,
  gallerySequenceExperiment: GallerySequenceVariant.Control as GallerySequenceVariant,
  verifiedListingEnabled: false,
  verifiedAgentFilterEnabled: false,
  carParkFilterEnabled: false,
  propertyUnitTypeFilterEnabled: false,
  auctionFilterEnabled: false,
  v5PlatformSearchEnabled: false,
  FDL_ENABLED: false,
  newSRPCardsEnabled: false,
  agentProfileV2Enabled: false,
  sg_app_room_rentals_new: RoomRentalVariant.Control as RoomRentalVariant,
  projectLocationInsightEnabled: false,
  sellTabInSearchBarEnabled: false,
  srp_fdl_slot_1: SrpFdlSlot1Variant.Control as SrpFdlSlot1Variant,
} satisfies Record<Key, unknown>

const singaporeAndMalaysia = {
  ...common,
  similarListingFetchEnabled: true,
  enableDSLType1Ad: true,
  enableDef: true,
  enableARR: true,
  enableStories: true,
}

/** What every switch stands at before the first answer of the services. */
export const FEATURE_CONSTANT_DEFAULT: Record<Country, typeof common> = {
  sg: {...singaporeAndMalaysia, enableLeadConsentFlow: true},
  my: {...singaporeAndMalaysia, enableDeveloperUnitListingEnquiry: true, v5PlatformSearchEnabled: true},
  th: common,
}
