/*
 * Settles which list and which criteria a results screen works with, from its route params. Both
 * are memoized, so renders don't replace a filled list.
 */
import {useMemo} from 'react'
import {useStore} from '@zv/base/hooks/useStore'
import type {ParamsOf} from '@zv/navigation/RouteParams'
import {searchMembers} from '../searchMembers'
import {normalizeSearchCriteria} from './normalizeSearchCriteria'
import type {SearchResultsViewModel} from './SearchResultsViewModel'
import {useCreateLdpSearchParams} from './useCreateLdpSearchParams'

declare module '@zv/navigation/RouteParams' {
  interface SearchResultParams {
    /** A list that is filled already. */
    viewModel?: SearchResultsViewModel
  }
}

/** What a results screen was opened for, with the list that it fills. */
export function useSearch({viewModel: given, searchCriteria: search, ...params}: ParamsOf<'SEARCH_RESULT'> = {}) {
  const {createSearchResultsViewModel} = useStore(searchMembers)
  const {shouldCreateViewModel} = params
  const project = useCreateLdpSearchParams(params)
  // A list handed over wins, then the one made for a project, and a new one is the last resort.
  const viewModel = useMemo(
    () => given ?? project.searchResultsViewModel ?? createSearchResultsViewModel(),
    [given, project, createSearchResultsViewModel],
  )
  // With `shouldCreateViewModel` the criteria come from the project and are undefined without a
  // `propertyId`; `useLoadedResults` then searches for nothing.
  const searchCriteria = useMemo(
    () => (shouldCreateViewModel ? project.searchCriteria : normalizeSearchCriteria(search)),
    [shouldCreateViewModel, project, search],
  )
  return {viewModel, searchCriteria}
}
