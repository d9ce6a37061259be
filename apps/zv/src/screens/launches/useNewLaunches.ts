import {useEffect, useMemo, useState} from 'react'
import {useStore} from '@zv/base/hooks/useStore'
import {newSearches} from '@zv/criteria/newSearches'
import {SearchCriteria} from '@zv/criteria/SearchCriteria'
import type {ScreenProps} from '@zv/navigation/ScreenProps'
import {searchMembers} from '../search/searchMembers'

/** The new launches that the screen was opened for, with the filters above them. All change one search. */
export function useNewLaunches({route: {params}, navigation}: ScreenProps<'NEW_HOMES_SCREEN'>) {
  const {createNewHomesViewModel, createSearchFilterViewModel} = useStore(searchMembers)
  const {viewModel: given, searchCriteria: search, storedCriteria} = params ?? {}
  const [viewModel] = useState(() => given ?? createNewHomesViewModel())
  const [first] = useState(() => new SearchCriteria(storedCriteria ?? newSearches.newLaunches))
  const searchCriteria = search ?? first
  const searchFilterViewModel = useMemo(() => {
    const filters = createSearchFilterViewModel()
    filters.setSearchCriteria(searchCriteria)
    return filters
  }, [createSearchFilterViewModel, searchCriteria])

  // A reload brings back the search as it is by then.
  useEffect(() => {
    if (!search) navigation.setParams({searchCriteria})
  }, [navigation, search, searchCriteria])
  return {viewModel, searchCriteria, searchFilterViewModel}
}
