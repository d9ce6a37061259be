import {useFocusEffect} from '@react-navigation/native'
import {reaction} from 'mobx'
import {useCallback, useEffect, useState} from 'react'
import {useWindowDimensions} from 'react-native'
import {useStore} from '@zv/base/hooks/useStore'
import {SearchCriteria} from '@zv/criteria/SearchCriteria'
import type {ParamsOf} from '@zv/navigation/RouteParams'
import {mapMembers} from './mapMembers'

/** Roughly what the header takes. */
const HEADER_HEIGHT = 130

/** The homes on the map, in line with a search that this screen, the list below and the filters above share. */
export function useMapSearch({searchCriteria: given}: ParamsOf<'MAP_SEARCH_SCREEN'> = {}) {
  const [searchCriteria] = useState(() => given ?? SearchCriteria.newResidential())

  // The search options hand back a search of their own.
  useEffect(() => {
    if (given && given !== searchCriteria) searchCriteria.takeOver(given)
  }, [given, searchCriteria])
  return {viewModel: useHomesOnMap(searchCriteria), searchCriteria}
}

/** Follows a search that may be changed in place. `listHeight` is what a list of all that is in sight takes of the screen, if there is one. */
export function useHomesOnMap(searchCriteria: SearchCriteria, listHeight = 0) {
  const {createMapSearchViewModel} = useStore(mapMembers)
  const {width, height} = useWindowDimensions()
  const [viewModel] = useState(() => createMapSearchViewModel({width, height: height - HEADER_HEIGHT - listHeight}, listHeight > 0))
  useFocusEffect(
    useCallback(
      () =>
        reaction(
          () => JSON.stringify(searchCriteria.toSearchCriteriaParam({locale: viewModel.locale})),
          () => viewModel.loadSearchCriteria(searchCriteria),
          {fireImmediately: true},
        ),
      [viewModel, searchCriteria],
    ),
  )
  return viewModel
}
