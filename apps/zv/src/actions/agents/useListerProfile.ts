/*
 * Turns whoever offers a listing into an agent and opens their profile, passing on whether the
 * home was to rent or to buy. Callers get undefined where `useAgentProfile` gives none, so they
 * can tell before a press.
 */
import {useCallback} from 'react'
import type {AnalyticOrigin} from '@/core/analytics/AnalyticOrigin'
import {EnquiryType} from '@/core/enquiry/enquiryTypes'
import {mapListingAgentToAgent} from '@zv/listings/agents/mapListingAgentToAgent'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import {useAgentProfile} from './useAgentProfile'

/** Opens the profile of whoever offers a home. */
export function useListerProfile(originPage: AnalyticOrigin) {
  const openProfile = useAgentProfile()
  const open = useCallback(
    ({agent, isRent}: ListingRecord) => {
      if (agent) openProfile?.(mapListingAgentToAgent(agent), {originPage, leadIntent: isRent ? EnquiryType.Rent : EnquiryType.Buy})
    },
    [openProfile, originPage],
  )
  return openProfile && open
}
