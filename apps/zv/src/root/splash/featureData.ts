/*
 * Ties every remote switch to a member of the app state and to a key at the service, and reads the
 * current values. One table drives both the type of the result and the requests, so a row added to
 * it is typed and fetched without further code. The reader for a value is chosen by the type of
 * the market's default for it, and the answers are gathered under the table's field names, not
 * under the member names.
 */
import {FEATURE_CONSTANT_DEFAULT, RemoteConfig} from '@/core/config/remoteConfig'
import type {StoredMembers} from '@/core/older/appStateData'
import {buildConfig} from '@/platform/build-config'
import {FeatureHelper} from '@/platform/remote-config'

/** Each remote switch by the field under which it travels, with the app state's member that takes it and its key at the service. */
export const features = {
  similarListingFetchEnabled: ['isSimilarListingFetchEnabled', RemoteConfig.SimilarListingFetchEnabled],
  enableLeadConsentFlow: ['isLeadConsentFlowEnabled', RemoteConfig.LeadConsentFlowEnabled],
  enableDSLType1Ads: ['isDslType1AdsEnabled', RemoteConfig.DslType1AdsEnabled],
  enableDeveloperWhatsapp: ['isDeveloperWhatsappEnabled', RemoteConfig.DeveloperWhatsappEnabled],
  enableDefFlow: ['isDefFlowEnabled', RemoteConfig.DefFlowEnabled],
  enableARR: ['isARREnabled', RemoteConfig.ArrEnabled],
  enableStories: ['isStoriesEnabled', RemoteConfig.StoriesEnabled],
  renterProfileVariant: ['renterProfileVariant', RemoteConfig.RenterProfileExperiment],
  enquiryVersion: ['enquiryVersion', RemoteConfig.EnquiryVersion],
  contactWidgetVersion: ['contactWidgetVersion', RemoteConfig.ContactWidgetVersion],
  renterProfileNudgeContent: ['renterProfileNudgeContent', RemoteConfig.RenterProfileNudgeContent],
  listingCardV3Enabled: ['isListingCardV3Enabled', RemoteConfig.ListingCardV3Enabled],
  developerUnitListingEnquiryEnabled: ['developerUnitListingEnquiryEnabled', RemoteConfig.DeveloperUnitListingEnquiryEnabled],
  newHomesDefaultMapView: ['newHomesDefaultMapView', RemoteConfig.NewHomesDefaultMapView],
  diversityFriendlyEnabled: ['isDiversityFriendlyEnabled', RemoteConfig.DiversityFriendlyEnabled],
  enableAgentEnquiry: ['enableAgentEnquiry', RemoteConfig.EnableAgentEnquiry],
  promotionalServicesEnabled: ['isPromotionalServicesEnabled', RemoteConfig.PromotionalServicesEnabled],
  gallerySequenceVariant: ['gallerySequenceVariant', RemoteConfig.GallerySequenceExperiment],
  verifiedListingEnabled: ['isVerifiedListingEnabled', RemoteConfig.VerifiedListingEnabled],
  verifiedAgentFilterEnabled: ['isVerifiedAgentFilterEnabled', RemoteConfig.VerifiedAgentFilterEnabled],
  carParkFilterEnabled: ['isCarParkFilterEnabled', RemoteConfig.CarParkFilterEnabled],
  propertyUnitTypeFilterEnabled: ['isPropertyUnitTypeFilterEnabled', RemoteConfig.PropertyUnitTypeFilterEnabled],
  auctionFilterEnabled: ['isAuctionFilterEnabled', RemoteConfig.AuctionFilterEnabled],
  v5PlatformSearchEnabled: ['v5PlatformSearchEnabled', RemoteConfig.V5PlatformSearchEnabled],
  isFdlEnabled: ['isFdlEnabled', RemoteConfig.IsFdlEnabled],
  newSRPCardsEnabled: ['isNewSRPCardsEnabled', RemoteConfig.NewSrpCardsEnabled],
  agentProfileV2Enabled: ['isAgentProfileV2Enabled', RemoteConfig.AgentProfileV2Enabled],
  projectLocationInsightEnabled: ['isProjectLocationInsightEnabled', RemoteConfig.ProjectLocationInsightEnabled],
  sellTabInSearchBarEnabled: ['isSellTabInSearchBarEnabled', RemoteConfig.SellTabInSearchBarEnabled],
} as const satisfies Record<string, readonly [keyof StoredMembers, (typeof RemoteConfig)[keyof typeof RemoteConfig]]>

type Features = typeof features

/**
 * The first item of a row names the member whose type the field takes: similarListingFetchEnabled
 * has the type of isSimilarListingFetchEnabled. Every field is optional.
 */
export type FeatureData = {[Field in keyof Features]?: StoredMembers[Features[Field][0]]}

/**
 * Chosen once, when the module loads, by the country of the build. A key can be read only if it
 * has a default here.
 */
const defaults = FEATURE_CONSTANT_DEFAULT[buildConfig.COUNTRY]

type ConfigKey = keyof typeof defaults

/** A value of the remote configuration, in the form of the market's default for it. */
export async function configValue<Key extends ConfigKey>(key: Key): Promise<(typeof defaults)[Key]> {
  // Widened to unknown because the type is looked at only at run time. A default of true leads to
  // getBooleanValue with true passed along, a default of 1 to getIntValue.
  const value: unknown = defaults[key]
  // The entries are functions, so only the chosen one sends a request. A default of another type,
  // such as an object, would find no entry, and the call below would throw.
  const read = {
    boolean: () => FeatureHelper.getBooleanValue(key, value as boolean),
    number: () => FeatureHelper.getIntValue(key, value as number),
    string: () => FeatureHelper.getStringValue(key, value as string),
  }[typeof value as 'boolean' | 'number' | 'string']
  return (await read()) as (typeof defaults)[Key]
}

export async function readFeatureData(): Promise<FeatureData> {
  // All reads start at once, and Promise.all keeps them in the order of the table. If one of them
  // fails, the whole result is rejected and no partial data comes back.
  const entries = Object.entries(features).map(async ([field, [, key]]) => [field, await configValue(key)] as const)
  const data = Object.fromEntries(await Promise.all(entries))
  // This one switch arrives as JSON text and replaces its raw form from the spread. Empty text is
  // read as an empty object, while malformed text rejects the whole call.
  return {...data, renterProfileNudgeContent: JSON.parse(String(data.renterProfileNudgeContent) || '{}')}
}
