import {from, type Observable} from 'rxjs'
import {FeatureHelper} from '@/platform/remote-config'

/** Switches that the modular layer reads, by their keys in the remote-configuration service. */
export const FeatureFlag = {
  EnableAgentEnquiry: 'enableAgentEnquiry',
  EnableDeveloperUnitListingEnquiry: 'enableDeveloperUnitListingEnquiry',
  EnquiryVersion: 'enquiryVersion',
  RenterProfileExperiment: 'renterProfileExperiment',
  ContactWidgetVersion: 'contactWidgetVersion',
  EnableArr: 'enableARR',
  EnableLeadConsentFlow: 'enableLeadConsentFlow',
  DefFlowEnabled: 'enableDef',
  AgentProfileV2Enabled: 'agentProfileV2Enabled',
  ListingCardV3Enabled: 'listingCardV3Enabled',
  PromotionalServicesEnabled: 'promotionalServicesEnabled',
  ProfilePhase2Enabled: 'agentProfileV2Phase2Enabled',
} as const
export type FeatureFlag = (typeof FeatureFlag)[keyof typeof FeatureFlag]

/** For a device that never received a value; the same in every market, unlike the older layer's. */
const flagConfig = {
  enableAgentEnquiry: false,
  enableDeveloperUnitListingEnquiry: false,
  enquiryVersion: 1,
  renterProfileExperiment: 'variant_1',
  contactWidgetVersion: 1,
  enableARR: false,
  enableLeadConsentFlow: false,
  enableDef: false,
  agentProfileV2Enabled: false,
  listingCardV3Enabled: false,
  promotionalServicesEnabled: false,
  agentProfileV2Phase2Enabled: false,
} satisfies Record<FeatureFlag, boolean | number | string>

type FlagValue<Flag extends FeatureFlag> = (typeof flagConfig)[Flag]

const streams = new Map<FeatureFlag, Observable<unknown>>()

export async function init() {
  await FeatureHelper.fetchAndActivate()
}

/** Emits the flag's value once. Each is read once a run, so that screens never see it change under them. */
export function observeFeatureFlag<Flag extends FeatureFlag>(flag: Flag): Observable<FlagValue<Flag>> {
  const stream = streams.get(flag) ?? from(read(flag))
  streams.set(flag, stream)
  return stream as Observable<FlagValue<Flag>>
}

function read(flag: FeatureFlag): Promise<boolean | number | string> {
  const defaultValue = flagConfig[flag]
  if (typeof defaultValue === 'boolean') return FeatureHelper.getBooleanValue(flag, defaultValue)
  if (typeof defaultValue === 'number') return FeatureHelper.getIntValue(flag, defaultValue)
  return FeatureHelper.getStringValue(flag, defaultValue)
}
