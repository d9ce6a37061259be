import {atomWithObservable} from 'jotai/utils'
import {combineLatest, map, type Observable} from 'rxjs'
import {type FeatureFlag, observeFeatureFlag} from './featureFlags'
import type {SwitchesByKey} from './remoteConfig'

/** The switches that the shared features read, by the names that they read them with. */
export const sharedFlags = {
  isAgentEnquiryEnabled: 'enableAgentEnquiry',
  renterProfileExperiment: 'renterProfileExperiment',
  contactWidgetVersion: 'contactWidgetVersion',
  enableARR: 'enableARR',
  enableLeadConsentFlow: 'enableLeadConsentFlow',
  enableDeveloperUnitListingEnquiry: 'enableDeveloperUnitListingEnquiry',
  enquiryVersion: 'enquiryVersion',
  gallerySequence: 'gallerySequenceExperiment',
  isDefFlowEnabled: 'enableDef',
  isDeveloperWhatsappEnabled: 'enableDeveloperWhatsapp',
  isAgentProfileV2Enabled: 'agentProfileV2Enabled',
  isListingCardV3Enabled: 'listingCardV3Enabled',
  isPromotionalServicesEnabled: 'promotionalServicesEnabled',
  isSimilarListingFetchEnabled: 'similarListingFetchEnabled',
} as const satisfies Record<string, FeatureFlag>

type Shared = {[Name in keyof typeof sharedFlags]: SwitchesByKey[(typeof sharedFlags)[Name]]}

const flags = () => {
  const streams = Object.entries(sharedFlags).map(([name, flag]) => [name, observeFeatureFlag(flag)])
  return combineLatest(Object.fromEntries(streams) as {[Name in keyof Shared]: Observable<Shared[Name]>}).pipe(
    map(values => ({
      ...values,
      isSupportedRenterProfileVariant: values.renterProfileExperiment !== 'variant_control',
      isNewContactWidgetUIEnabled: values.contactWidgetVersion > 1,
      isNewEnquiryFlowEnabled: values.enquiryVersion === 2,
    })),
  )
}

type FeatureFlags = Partial<
  Shared & Record<'isSupportedRenterProfileVariant' | 'isNewContactWidgetUIEnabled' | 'isNewEnquiryFlowEnabled', boolean>
>

/** The remote switches of the shared features; empty until all are known. */
export const featureFlagAtom = atomWithObservable<FeatureFlags>(flags, {initialValue: {}})
