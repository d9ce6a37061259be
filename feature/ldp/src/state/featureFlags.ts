import {atomWithObservable} from 'jotai/utils'
import {combineLatest, map, type ObservedValueOf} from 'rxjs'
import {FeatureFlag, observeFeatureFlag} from '@/core/config/featureFlags'

const flags = () =>
  combineLatest({
    isAgentEnquiryEnabled: observeFeatureFlag(FeatureFlag.EnableAgentEnquiry),
    renterProfileExperiment: observeFeatureFlag(FeatureFlag.RenterProfileExperiment),
    contactWidgetVersion: observeFeatureFlag(FeatureFlag.ContactWidgetVersion),
    enableARR: observeFeatureFlag(FeatureFlag.EnableArr),
    enableLeadConsentFlow: observeFeatureFlag(FeatureFlag.EnableLeadConsentFlow),
    enableDeveloperUnitListingEnquiry: observeFeatureFlag(FeatureFlag.EnableDeveloperUnitListingEnquiry),
    enquiryVersion: observeFeatureFlag(FeatureFlag.EnquiryVersion),
    isDefFlowEnabled: observeFeatureFlag(FeatureFlag.DefFlowEnabled),
    isAgentProfileV2Enabled: observeFeatureFlag(FeatureFlag.AgentProfileV2Enabled),
    isListingCardV3Enabled: observeFeatureFlag(FeatureFlag.ListingCardV3Enabled),
    isPromotionalServicesEnabled: observeFeatureFlag(FeatureFlag.PromotionalServicesEnabled),
  }).pipe(
    map(({enquiryVersion, ...values}) => ({
      ...values,
      isSupportedRenterProfileVariant: values.renterProfileExperiment !== 'variant_control',
      isNewContactWidgetUIEnabled: values.contactWidgetVersion > 1,
      isNewEnquiryFlowEnabled: enquiryVersion === 2,
    })),
  )

type FeatureFlags = Partial<ObservedValueOf<ReturnType<typeof flags>>>

/** The page's remote switches; empty until all are known. */
export const featureFlagAtom = atomWithObservable<FeatureFlags>(flags, {initialValue: {}})
