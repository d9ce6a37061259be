/*
 * Gives a function that carries the profile's current filter over to the search results page,
 * tracking the press first. ActiveListingsDetails uses it for its button to all listings.
 */
import {useAtomValue} from 'jotai'
import {getDistrictCodesFromRegion} from '@/core/agent/districts'
import {useScreenEventTracker} from '@/core/analytics/useScreenEventTracker'
import {SHARED_ROUTES} from '@/core/navigation/routes'
import {usePush} from '@/core/navigation/usePush'
import type {ActiveListingsFilter} from '@/core/storage/in-memory/tables/AgentProfileEntity'
import {identityAtom} from '../../state/identityAtom'
import {agentIdParamAtom} from '../../state/params'
import {AGENT_PROFILE_CATEGORY} from '../../trackedAs'

/** Opens the agent's homes as a search, to be filtered and sorted like any other. Nothing where the app has no such search. */
export function useSearchOfAgent() {
  const track = useScreenEventTracker()
  const push = usePush(SHARED_ROUTES.SEARCH_RESULT)
  const agentId = useAtomValue(agentIdParamAtom)
  const {name} = useAtomValue(identityAtom)
  // Returning undefined instead of a function that does nothing lets the caller leave its button
  // out. The hooks above have all run by then.
  if (!push) return undefined
  return ({market, listingType, regionCode}: ActiveListingsFilter) => {
    track(AGENT_PROFILE_CATEGORY, {action: 'click_view_all_listings', eventData: {market, listingType, regionCode}})
    // The search takes districts, not regions, so the region code is turned into district codes
    // here. The agent's ID goes in twice: as a criterion, and beside the name to say whose search
    // it is.
    push({
      searchCriteria: {market, listing_type: listingType, agent_id: agentId, district_code: getDistrictCodesFromRegion(regionCode)},
      agent: {agentId, agentName: name},
      isAdsSupported: false,
    })
  }
}
