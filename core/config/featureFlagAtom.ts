import {atomWithObservable} from 'jotai/utils'
import {combineLatest, map, type ObservedValueOf} from 'rxjs'
import {observeFeatureFlag} from './featureFlags'

const flags = () =>
  combineLatest({
    isAgentEnquiryEnabled: observeFeatureFlag('enableAgentEnquiry'),
    renterProfileExperiment: observeFeatureFlag('renterProfileExperiment'),
    contactWidgetVersion: observeFeatureFlag('contactWidgetVersion'),
    enableARR: observeFeatureFlag('enableARR'),
    enableLeadConsentFlow: observeFeatureFlag('enableLeadConsentFlow'),
    enableDeveloperUnitListingEnquiry: observeFeatureFlag('enableDeveloperUnitListingEnquiry'),
    enquiryVersion: observeFeatureFlag('enquiryVersion'),
    isDefFlowEnabled: observeFeatureFlag('enableDef'),
    isDeveloperWhatsappEnabled: observeFeatureFlag('enableDeveloperWhatsapp'),
    isAgentProfileV2Enabled: observeFeatureFlag('agentProfileV2Enabled'),
    isListingCardV3Enabled: observeFeatureFlag('listingCardV3Enabled'),
    isPromotionalServicesEnabled: observeFeatureFlag('promotionalServicesEnabled'),
    isSimilarListingFetchEnabled: observeFeatureFlag('similarListingFetchEnabled'),
  }).pipe(
    map(({enquiryVersion, ...values}) => ({
      ...values,
      isSupportedRenterProfileVariant: values.renterProfileExperiment !== 'variant_control',
      isNewContactWidgetUIEnabled: values.contactWidgetVersion > 1,
      isNewEnquiryFlowEnabled: enquiryVersion === 2,
    })),
  )

type FeatureFlags = Partial<ObservedValueOf<ReturnType<typeof flags>>>

/** The remote switches of the shared features; empty until all are known. */
export const featureFlagAtom = atomWithObservable<FeatureFlags>(flags, {initialValue: {}})
