/*
 * Builds a project's search together with the view model for it, so that both change at the same
 * time.
 */
import {useMemo} from 'react'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {SearchCriteria} from '@zv/criteria/SearchCriteria'
import type {SearchResultParams} from '@zv/navigation/RouteParams'
import {searchMembers} from '../searchMembers'

/** The search for the homes of one project, which its listings' pages open. Without a project there is none. */
export function useCreateLdpSearchParams({isRent, isCommercial, propertyId}: SearchResultParams) {
  const {createSearchResultsViewModel} = useStore(searchMembers)
  const {currentLocale: locale} = useLocale()
  // Depends on the single fields, so a new params object with the same values keeps the list.
  return useMemo(() => {
    // With the empty object both fields are undefined, and `useSearch` falls back to a list of its
    // own.
    if (!propertyId) return {}
    const searchCriteria = isCommercial ? SearchCriteria.newCommercial({locale}) : SearchCriteria.newResidential()
    searchCriteria.setPropertyId(propertyId)
    if (isRent) searchCriteria.setListingType(SearchCriteria.LISTING_TYPE_RENT)
    return {searchResultsViewModel: createSearchResultsViewModel(), searchCriteria}
  }, [isRent, isCommercial, locale, propertyId, createSearchResultsViewModel])
}
