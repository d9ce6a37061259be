/*
 * Sets the header above the map and gives both the same criteria object, which comes from
 * `useMapSearch` together with the view model. `loadMapSearchScreen` is the way in: it waits for
 * the map and the texts before it hands out the component, so that these are there at the first
 * render.
 */
import {observer} from 'mobx-react-lite'
import {StyleSheet, View} from 'react-native'
import {loadMap} from '@/platform/map'
import type {SearchCriteria} from '@zv/criteria/SearchCriteria'
import {cardTexts} from '@zv/listing-card/texts/cardTexts'
import type {ScreenProps} from '@zv/navigation/ScreenProps'
import {searchOptionsTexts} from '../search/options/texts/searchOptionsTexts'
import {resultsTexts} from '../search/results/texts/resultsTexts'
import {savedSearchTexts} from '../search/saved/texts/savedSearchTexts'
import {MapSearchScreenHeader} from './MapSearchScreenHeader'
import {SearchMap, type SearchMapProps} from './SearchMap'
import {mapTexts} from './texts/mapTexts'
import {useMapSearch} from './useMapSearch'

/**
 * Merges this route into the shared `RouteParams` interface, from which
 * `ScreenProps<'MAP_SEARCH_SCREEN'>` takes the type of `params`.
 */
declare module '@zv/base/routes/routes' {
  interface RouteParams {
    MAP_SEARCH_SCREEN: {
      /** Changed in place. */
      searchCriteria?: SearchCriteria
      isNewLaunch?: boolean
      shortlisted?: SearchMapProps['shortlisted']
    }
  }
}

export async function loadMapSearchScreen() {
  // These load side by side, and a single failure rejects the whole, so the screen isn't handed
  // out half ready.
  await Promise.all([loadMap(), mapTexts.load(), resultsTexts.load(), searchOptionsTexts.load(), savedSearchTexts.load(), cardTexts.load()])
  return MapSearchScreen
}

/** What a search found, where it is. */
export const MapSearchScreen = observer(function MapSearchScreen({route: {params}}: ScreenProps<'MAP_SEARCH_SCREEN'>) {
  const {viewModel, searchCriteria} = useMapSearch(params)
  return (
    <View style={styles.page}>
      <MapSearchScreenHeader searchCriteria={searchCriteria} />
      <SearchMap
        viewModel={viewModel}
        searchCriteria={searchCriteria}
        isNewLaunch={params?.isNewLaunch}
        shortlisted={params?.shortlisted}
      />
    </View>
  )
})

const styles = StyleSheet.create({page: {flex: 1}})
