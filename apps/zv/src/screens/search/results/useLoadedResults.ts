import {useFocusEffect} from '@react-navigation/native'
import {reaction} from 'mobx'
import {useCallback, useEffect} from 'react'
import {useStore} from '@zv/base/hooks/useStore'
import type {SearchCriteria} from '@zv/criteria/SearchCriteria'
import {preloadPhotostackMedia} from './preloadPhotostackMedia'
import type {SearchResultsViewModel} from './SearchResultsViewModel'

/**
 * Keeps the list in line with its search: filters, order and language may change it, on this screen or on one above. Who comes back with
 * the same search finds the list where it was.
 */
export function useLoadedResults(viewModel: SearchResultsViewModel, searchCriteria: SearchCriteria | undefined) {
  useFocusEffect(
    useCallback(() => {
      if (!searchCriteria) return
      viewModel.setIsFocused(true)
      const stop = reaction(
        () => JSON.stringify(searchCriteria.toSearchCriteriaParam({locale: viewModel.locale})),
        () => viewModel.search(searchCriteria),
        {fireImmediately: true},
      )
      return () => {
        stop()
        viewModel.setIsFocused(false)
      }
    }, [viewModel, searchCriteria]),
  )

  const {appState} = useStore()
  useEffect(
    () =>
      reaction(
        () => appState.isListingCardV3Enabled && viewModel.data,
        hasStacks => hasStacks && preloadPhotostackMedia(viewModel),
        {fireImmediately: true},
      ),
    [appState, viewModel],
  )
}
