import {atom, useAtomValue} from 'jotai'
import {useScreenEventTracker} from '@/core/analytics/useScreenEventTracker'
import {featureFlagAtom} from '@/core/config/featureFlagAtom'
import type {LeadType} from '@/core/enquiry/enquiryTypes'
import {renterProfileSummaryUiAtom} from '../renter-profile/renterProfileSummaryUiAtom'
import {listingUiAtom} from '../state/listingUi'
import {useCommonTracker} from '../state/useCommonTracker'
import {contactAgentUiAtom} from './contactAgentUiAtom'

/** What every event around a lead tells. */
export const leadDataAtom = atom(get => {
  const {originPageNumber, rankInOriginPage} = get(listingUiAtom)
  return {
    originPageNumber,
    rankInOriginPage,
    hasRentalProfile: get(contactAgentUiAtom).withRenterProfile,
    shareRentalProfile: get(renterProfileSummaryUiAtom).isShareProfile,
  }
})

export function useTrackLeadAction() {
  const track = useScreenEventTracker()
  const tracker = useCommonTracker()
  const leadData = useAtomValue(leadDataAtom)
  const {searchId} = useAtomValue(listingUiAtom)
  const {isNewEnquiryFlowEnabled: isEnquiry2} = useAtomValue(featureFlagAtom)
  return ({enquiryType: leadType, eventLoc: loc}: {enquiryType: LeadType; eventLoc: string}) =>
    track('Lead_v2', {...tracker, action: 'Lead', eventData: {leadType, loc, isEnquiry2, ...leadData, searchId}})
}
