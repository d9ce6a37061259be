import {useMemo} from 'react'
import {useStore} from '@zv/base/hooks/useStore'
import type {SearchCriteria} from '@zv/criteria/SearchCriteria'
import {searchMembers} from '../searchMembers'

/** The filters of the search that a screen shows. What they change, its results follow. */
export function useFiltersOf(searchCriteria: SearchCriteria) {
  const {createSearchFilterViewModel} = useStore(searchMembers)
  return useMemo(() => {
    const filters = createSearchFilterViewModel()
    filters.setSearchCriteria(searchCriteria)
    return filters
  }, [createSearchFilterViewModel, searchCriteria])
}
