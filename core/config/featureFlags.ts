import {from, type Observable} from 'rxjs'
import {FeatureHelper} from '@/platform/remote-config'
import {readRemoteValue} from './readRemoteValue'
import {remoteSwitches as remote, type RemoteValue} from './remoteConfig'

/** The switches that the shared features read, too, by their keys in the remote-configuration service. */
export const flags = {
  enableAgentEnquiry: remote.enableAgentEnquiry,
  enableDeveloperUnitListingEnquiry: remote.developerUnitListingEnquiryEnabled,
  enquiryVersion: remote.enquiryVersion,
  renterProfileExperiment: remote.renterProfileVariant,
  contactWidgetVersion: remote.contactWidgetVersion,
  enableLeadConsentFlow: remote.isLeadConsentFlowEnabled,
  enableARR: remote.isARREnabled,
  enableDef: remote.isDefFlowEnabled,
  enableDeveloperWhatsapp: remote.isDeveloperWhatsappEnabled,
  agentProfileV2Enabled: remote.isAgentProfileV2Enabled,
  listingCardV3Enabled: remote.isListingCardV3Enabled,
  promotionalServicesEnabled: remote.isPromotionalServicesEnabled,
  similarListingFetchEnabled: remote.isSimilarListingFetchEnabled,
}
export type FeatureFlag = keyof typeof flags
type ValueOf<Flag extends FeatureFlag> = (typeof flags)[Flag] extends RemoteValue<infer Value> ? Value : never

const streams = new Map<FeatureFlag, Observable<unknown>>()

export async function init() {
  await FeatureHelper.fetchAndActivate()
}

/** Emits the flag's value once. Each is read once a run, so that screens never see it change under them. */
export function observeFeatureFlag<Flag extends FeatureFlag>(flag: Flag): Observable<ValueOf<Flag>> {
  const stream = streams.get(flag) ?? from(readRemoteValue<unknown>(flags[flag]))
  streams.set(flag, stream)
  return stream as Observable<ValueOf<Flag>>
}
