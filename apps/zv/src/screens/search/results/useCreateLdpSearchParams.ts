import {useMemo} from 'react'
import {useStore} from '@zv/base/hooks/useStore'
import {SearchCriteria} from '@zv/criteria/SearchCriteria'
import {searchMembers} from '../searchMembers'

/** The search for the homes of one project, which its listings' pages open. Without a project there is none. */
export function useCreateLdpSearchParams(isRent?: boolean, propertyId?: number | string) {
  const {createSearchResultsViewModel} = useStore(searchMembers)
  return useMemo(() => {
    if (!propertyId) return {}
    const searchCriteria = SearchCriteria.newResidential()
    searchCriteria.setPropertyId(propertyId)
    if (isRent) searchCriteria.setListingType(SearchCriteria.LISTING_TYPE_RENT)
    return {searchResultsViewModel: createSearchResultsViewModel(), searchCriteria}
  }, [isRent, propertyId, createSearchResultsViewModel])
}
