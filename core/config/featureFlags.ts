import {from, type Observable} from 'rxjs'
import {FeatureHelper} from '@/platform/remote-config'
import {receivedOr} from './readRemoteValue'

/**
 * Switches that the modular layer reads, by their keys in the remote-configuration service. The values are for a device that never
 * received any; they are the same in every market, unlike the older layer's.
 */
export const flags = {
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
}
export type FeatureFlag = keyof typeof flags

const streams = new Map<FeatureFlag, Observable<unknown>>()

export async function init() {
  await FeatureHelper.fetchAndActivate()
}

/** Emits the flag's value once. Each is read once a run, so that screens never see it change under them. */
export function observeFeatureFlag<Flag extends FeatureFlag>(flag: Flag): Observable<(typeof flags)[Flag]> {
  const stream = streams.get(flag) ?? from(receivedOr(flag, flags[flag]))
  streams.set(flag, stream)
  return stream as Observable<(typeof flags)[Flag]>
}
