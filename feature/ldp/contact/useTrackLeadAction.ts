/*
 * Reports a lead to analytics in one of two shapes. An ordinary listing sends a single 'Lead_v2'
 * event with the data of leadDataAtom; where useProjectEvents gives something, the project's own
 * events are sent instead.
 */
import {atom, useAtomValue} from 'jotai'
import {useScreenEventTracker} from '@/core/analytics/useScreenEventTracker'
import {featureFlagAtom} from '@/core/config/featureFlagAtom'
import {LeadType} from '@/core/enquiry/enquiryTypes'
import {renterProfileSummaryUiAtom} from '../renter-profile/renterProfileSummaryUiAtom'
import {listingUiAtom} from '../state/listingUi'
import {isFromDeeplinkParamAtom} from '../state/params'
import {useCommonTracker} from '../state/useCommonTracker'
import {useProjectEvents} from '../state/useProjectEvents'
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
  const {isNewEnquiryFlowEnabled: isEnquiry2, isDefFlowEnabled} = useAtomValue(featureFlagAtom)
  const isFromDeeplink = useAtomValue(isFromDeeplinkParamAtom)
  const project = useProjectEvents()
  return ({enquiryType: leadType, eventLoc: loc, refToken}: {enquiryType: LeadType; eventLoc: string; refToken?: string}) => {
    // `refToken` is left out here; only project events carry it.
    if (!project) return track('Lead_v2', {...tracker, action: 'Lead', eventData: {leadType, loc, isEnquiry2, ...leadData, searchId}})
    const {events, page} = project
    const isInBar = loc === 'Sticky Card'
    // The form has a click event of its own before the lead. With isDefFlowEnabled it is sent from
    // any place, without it only from the bar, so a press elsewhere then sends just the lead.
    if (leadType === LeadType.ContactForm) {
      if (isDefFlowEnabled) events.trackClickContactDeveloper({...page, searchId, location: isInBar ? 'Sticky' : 'Top'})
      // The older form is the same for agents and developers.
      else if (isInBar) events.trackClickEmailEnquiry({...page, searchId, location: 'BottomWidget', pagePosition: 'Sticky Card'})
    }
    // Place names differ by event: the bar is 'Sticky' or 'BottomWidget' in the clicks above and
    // 'Bottom Card' here.
    events.trackLead({...page, searchId, leadType, location: isInBar ? 'Bottom Card' : 'Middle Card', isFromDeeplink, refToken})
  }
}
