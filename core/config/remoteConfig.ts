import type {Country} from './markets'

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

export interface RenterProfileNudgeContent {
  title?: string
  description?: string
  cta?: string
}

/** A value of the remote-configuration service: its key there, and what it stands at until the service has told another one. */
export interface RemoteValue<Value> {
  key: string
  initial: Record<Country, Value>
}

/** A switch that is off at first, but in the markets named. */
const toggle = (key: string, ...on: Country[]): RemoteValue<boolean> => ({
  key,
  initial: {sg: on.includes('sg'), my: on.includes('my'), th: on.includes('th')},
})
const value = <Value>(key: string, initial: Value): RemoteValue<Value> => ({key, initial: {sg: initial, my: initial, th: initial}})

/** The remote switches. Each is a member of the app state, and its row is all there is to it. */
export const remoteSwitches = {
  isSimilarListingFetchEnabled: toggle('similarListingFetchEnabled', 'sg', 'my', 'th'),
  isLeadConsentFlowEnabled: toggle('enableLeadConsentFlow', 'sg'),
  isDslType1AdsEnabled: toggle('enableDSLType1Ad', 'sg', 'my'),
  isDeveloperWhatsappEnabled: toggle('enableDeveloperWhatsapp'),
  isDefFlowEnabled: toggle('enableDef', 'sg', 'my'),
  isARREnabled: toggle('enableARR', 'sg', 'my'),
  isStoriesEnabled: toggle('enableStories', 'sg', 'my'),
  renterProfileVariant: value<RenterProfileVariant>('renterProfileExperiment', RenterProfileVariant.Variant1),
  enquiryVersion: value('enquiryVersion', 1),
  contactWidgetVersion: value('contactWidgetVersion', 1),
  renterProfileNudgeContent: value<RenterProfileNudgeContent>('renterProfileNudgeContent', {}),
  isListingCardV3Enabled: toggle('listingCardV3Enabled'),
  areNewFiltersEnabled: toggle('enableNewFilters'),
  developerUnitListingEnquiryEnabled: toggle('enableDeveloperUnitListingEnquiry', 'my'),
  newHomesDefaultMapView: toggle('newHomesDefaultMapView'),
  isDiversityFriendlyEnabled: toggle('diversityFriendlyEnabled'),
  enableAgentEnquiry: toggle('enableAgentEnquiry'),
  isPromotionalServicesEnabled: toggle('promotionalServicesEnabled'),
  gallerySequenceVariant: value<GallerySequenceVariant>('gallerySequenceExperiment', GallerySequenceVariant.Control),
  isVerifiedListingEnabled: toggle('verifiedListingEnabled'),
  isVerifiedAgentFilterEnabled: toggle('verifiedAgentFilterEnabled'),
  isCarParkFilterEnabled: toggle('carParkFilterEnabled'),
  isPropertyUnitTypeFilterEnabled: toggle('propertyUnitTypeFilterEnabled', 'my'),
  isAuctionFilterEnabled: toggle('auctionFilterEnabled'),
  v5PlatformSearchEnabled: toggle('v5PlatformSearchEnabled', 'my'),
  isFdlEnabled: toggle('FDL_ENABLED'),
  isNewSRPCardsEnabled: toggle('newSRPCardsEnabled'),
  isAgentProfileV2Enabled: toggle('agentProfileV2Enabled'),
  isProjectLocationInsightEnabled: toggle('projectLocationInsightEnabled'),
  /** "v1" keeps saved searches at the older service, as alerts. */
  saveSearchVersion: value<'v1' | 'v2'>('saveSearchVersion', 'v2'),
  isSellTabInSearchBarEnabled: toggle('sellTabInSearchBarEnabled'),
}

export type RemoteSwitches = {
  [Name in keyof typeof remoteSwitches]: (typeof remoteSwitches)[Name] extends RemoteValue<infer Value> ? Value : never
}

/** Read where they are needed, and as the service tells them at that moment. */
export const remoteValues = {
  minAppVersion: value('minimum_app_version', '1.0.0'),
  minBuildNumber: value('min_build_number', '1'),
  maintenanceStart: value('maintenanceStartDateTime', ''),
  maintenanceEnd: value('maintenanceEndDateTime', ''),
  /** Hours after the end in which the listings service may still be down. */
  maintenanceBuffer: value('maintenanceBufferTime', 0),
  splashStart: value('splashStartDate', ''),
  splashEnd: value('splashEndDate', ''),
}
