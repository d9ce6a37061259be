import type {BuildProfile} from './BuildProfile'
import type {Country} from './markets'

/** Names of the experiments service; experiments run in Singapore only. */
export const StatsigExperiment = {RoomRentalVariant: 'sg_app_room_rentals_new', SrpFdlSlot1Variant: 'srp_fdl_slot_1'} as const

export const RenterProfileVariant = {Control: 'variant_control', Variant1: 'variant_1'} as const
export type RenterProfileVariant = (typeof RenterProfileVariant)[keyof typeof RenterProfileVariant]

/** "default", or the kinds of media in the order in which a home's page shows them. */
export const GallerySequenceVariant = {Control: 'default', Variant1: 'image,floor_plan,video,virtual_tour'} as const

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
export interface RemoteValue<Value, Key extends string = string> {
  key: Key
  initial: Record<BuildProfile, Value>
  /** What the shared features begin with, where that isn't the same. */
  initialWhenShared?: Value
}

/** A switch that is off at first, but in the markets named. */
const toggle = <Key extends string>(key: Key, ...on: Country[]): RemoteValue<boolean, Key> => ({
  key,
  initial: {sg: on.includes('sg'), my: on.includes('my'), th: on.includes('th'), kvt: on.includes('my')},
})
const value = <Value, Key extends string>(key: Key, initial: Value, inKelmora = initial): RemoteValue<Value, Key> => ({
  key,
  initial: {sg: initial, my: initial, th: initial, kvt: inKelmora},
})

/** The remote switches. Each is a member of the app state, and its row is all there is to it. */
export const remoteSwitches = {
  isSimilarListingFetchEnabled: toggle('similarListingFetchEnabled', 'sg', 'my'),
  isLeadConsentFlowEnabled: toggle('enableLeadConsentFlow', 'sg'),
  isDslType1AdsEnabled: toggle('enableDSLType1Ad', 'sg', 'my'),
  isDeveloperWhatsappEnabled: toggle('enableDeveloperWhatsapp'),
  isDefFlowEnabled: toggle('enableDef', 'sg', 'my'),
  isARREnabled: toggle('enableARR', 'sg', 'my'),
  isStoriesEnabled: toggle('enableStories', 'sg', 'my'),
  renterProfileVariant: {
    ...value('renterProfileExperiment', RenterProfileVariant.Control as RenterProfileVariant),
    initialWhenShared: RenterProfileVariant.Variant1,
  },
  enquiryVersion: value('enquiryVersion', 1),
  contactWidgetVersion: value('contactWidgetVersion', 1),
  renterProfileNudgeContent: value('renterProfileNudgeContent', {} as RenterProfileNudgeContent),
  isListingCardV3Enabled: toggle('listingCardV3Enabled'),
  developerUnitListingEnquiryEnabled: toggle('enableDeveloperUnitListingEnquiry', 'my'),
  newHomesDefaultMapView: toggle('newHomesDefaultMapView'),
  isDiversityFriendlyEnabled: toggle('diversityFriendlyEnabled'),
  enableAgentEnquiry: toggle('enableAgentEnquiry'),
  isPromotionalServicesEnabled: toggle('promotionalServicesEnabled'),
  gallerySequenceVariant: value('gallerySequenceExperiment', GallerySequenceVariant.Control as string),
  isVerifiedListingEnabled: toggle('verifiedListingEnabled'),
  isVerifiedAgentFilterEnabled: toggle('verifiedAgentFilterEnabled'),
  isCarParkFilterEnabled: toggle('carParkFilterEnabled'),
  isPropertyUnitTypeFilterEnabled: toggle('propertyUnitTypeFilterEnabled'),
  isAuctionFilterEnabled: toggle('auctionFilterEnabled'),
  v5PlatformSearchEnabled: toggle('v5PlatformSearchEnabled', 'my'),
  isFdlEnabled: toggle('FDL_ENABLED'),
  isNewSRPCardsEnabled: toggle('newSRPCardsEnabled'),
  isAgentProfileV2Enabled: toggle('agentProfileV2Enabled'),
  isProjectLocationInsightEnabled: toggle('projectLocationInsightEnabled'),
  /** "v1" keeps saved searches at the older service, as alerts. */
  saveSearchVersion: value('saveSearchVersion', 'v2' as 'v1' | 'v2'),
  isSellTabInSearchBarEnabled: toggle('sellTabInSearchBarEnabled'),
  // Operators have these, too. What they once chose between has one form today.
  newFiltersEnabled: toggle('enableNewFilters'),
  removeIpaRoutingExperiment: toggle('removeIpaRoutingExperiment'),
  showMortgageBenefitsExperiment: toggle('showMortgageBenefitsExperiment'),
  isAgentProfilePhase2Enabled: toggle('agentProfileV2Phase2Enabled'),
}

type Switches = typeof remoteSwitches
type ValueOf<Row> = Row extends RemoteValue<infer Value> ? Value : never

export type RemoteSwitches = {[Name in keyof Switches]: ValueOf<Switches[Name]>}

/** The switches by their keys in the remote-configuration service. */
export type SwitchesByKey = {[Name in keyof Switches as Switches[Name]['key']]: ValueOf<Switches[Name]>}

/** Read where they are needed, and as the service tells them at that moment. */
export const remoteValues = {
  minAppVersion: value('minimum_app_version', '1.0.0'),
  minBuildNumber: value('min_build_number', '1'),
  maintenanceStart: value('maintenanceStartDateTime', ''),
  maintenanceEnd: value('maintenanceEndDateTime', ''),
  /** Hours after the end in which the listings service may still be down. */
  maintenanceBuffer: value('maintenanceBufferTime', 0, 1),
  splashStart: value('splashStartDate', ''),
  splashEnd: value('splashEndDate', ''),
}

type Doubled<Rows extends Record<string, RemoteValue<unknown>>> = {
  [Name in keyof Rows]: Rows[Name]['key'] extends Rows[Exclude<keyof Rows, Name>]['key'] ? Name : never
}[keyof Rows]

const everything = {...remoteSwitches, ...remoteValues}

/** All that the main app asks remote configuration for. A key in two rows would have two initial values: it doesn't compile. */
export const remoteConfig: [Doubled<typeof everything>] extends [never] ? typeof everything : Doubled<typeof everything> = everything
