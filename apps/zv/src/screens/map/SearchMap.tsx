/*
 * Draws the map with its pins, status, locate button and bottom sheet, and carries camera
 * movements both ways between the map and the view model. When the map comes to rest, its region
 * is turned into a camera and handed to `look`; when the view model sets a new `goal`, the map is
 * animated there. A pressed pin is tracked, selected or deselected, and then centred. The page
 * size measured here decides how high the list is and how much of the map stays uncovered.
 */
import {reaction} from 'mobx'
import {observer} from 'mobx-react-lite'
import {useCallback, useEffect, useRef, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {AnalyticOrigin} from '@/core/analytics/AnalyticOrigin'
import {injectGroupId} from '@/core/automation/injectViewId'
import {newHomesScreen} from '@/core/automation/tables/home'
import {type Coordinate, type MapHandle, MapView, type Region} from '@/platform/map'
import {paced} from '@/platform/pace'
import {useAnalytics} from '@zv/analytics/useAnalytics'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import type {SearchCriteria} from '@zv/criteria/SearchCriteria'
import type {MapCluster} from '@zv/listings/maps/MapCluster'
import {cameraOf, MAX_CAMERA_ZOOM, MIN_ZOOM, zoomInto} from './camera'
import {LocateButton} from './LocateButton'
import type {MapSearchViewModel} from './MapSearchViewModel'
import {MapStatus} from './MapStatus'
import {ClusterBounds} from './markers/ClusterBounds'
import {MapPins} from './markers/MapPins'
import {SearchedPlace} from './markers/SearchedPlace'
import {MapBottomSheet, MIN_BOTTOM_SHEET_HEIGHT, SHEET_RADIUS} from './sheet/MapBottomSheet'

const MOVE_MS = paced(300)

export interface SearchMapProps {
  viewModel: MapSearchViewModel
  searchCriteria: SearchCriteria
  /**
   * Chooses the origin that analytics report and the automation id of the map, and is passed on to
   * the sheet.
   */
  isNewLaunch?: boolean
  /** The homes that the user keeps, where the map shows these. Some may have no place. */
  shortlisted?: readonly {id: number; isPlaced: boolean}[]
}

/** The homes of a search where they are, and those of a pressed pin in a sheet. */
export const SearchMap = observer(function SearchMap({viewModel, searchCriteria, isNewLaunch, shortlisted}: SearchMapProps) {
  const {t} = useLocale()
  const {developerOptionsModel} = useStore()
  const {trackClicksMapNode, trackSearch} = useAnalytics()
  const currentPage = isNewLaunch ? AnalyticOrigin.NewLaunchesMap : AnalyticOrigin.MapSearch
  const map = useRef<MapHandle>(null)
  // Starts with the size that the view model was made with, so the first render has usable numbers
  // before `onLayout` reports the real ones.
  const [page, setPage] = useState(viewModel.size)
  // The list takes at most half of the page, so on a low page it is shorter than its usual
  // minimum.
  const listHeight = Math.min(MIN_BOTTOM_SHEET_HEIGHT, page.height / 2)
  // The map ends below the corners of a list that stays.
  const covered = viewModel.isListOpen ? listHeight - SHEET_RADIUS : 0
  // The part of the page where the map itself is drawn. `look` gets this size, not the page, so
  // that what counts as in sight leaves out what an open list covers.
  const size = {...page, height: page.height - covered}

  // A reaction runs only when `goal` changes, not for the value it finds at the start. That first
  // goal reaches the map through `initialCamera` and once more through `onMapReady`, without
  // animation. The effect returns the disposer, so a replaced view model or an unmounted map stops
  // the old reaction.
  useEffect(
    () =>
      reaction(
        () => viewModel.goal,
        goal => map.current?.animateCamera(goal, {duration: MOVE_MS}),
      ),
    [viewModel],
  )

  // Kept stable between renders because it is handed down to the memoized pins; a new function
  // each time would make them all render again.
  const pressPin = useCallback(
    (cluster: MapCluster, center: Coordinate) => {
      // A cluster that can be expanded is zoomed into, while any other pin is selected, even if it
      // stands for several homes.
      const {canBeExpanded, count} = cluster
      const loc = canBeExpanded ? 'Cluster' : 'Marker'
      trackClicksMapNode({
        currentPage,
        listingType: searchCriteria.getListingType(),
        clusterCount: count,
        loc,
      })
      trackSearch({
        origin: currentPage,
        resultCount: count,
        searchId: viewModel.searchId,
        searchCriteria,
        param: viewModel.extractSearchCriteriaParamFromCluster(cluster),
        loc,
      })
      // The sheet tells of the pin that was pressed last.
      if (canBeExpanded) viewModel.deselectClusterMarker()
      else viewModel.selectClusterMarker(cluster)
      // Read at the time of the press, so the callback needn't be made anew after every move. A
      // cluster at zoom 12.6 leads to 13 + 2 = 15; a pin that can't be expanded keeps its zoom and
      // is only centred.
      const {zoom} = viewModel.camera
      map.current?.animateCamera({center, zoom: canBeExpanded ? zoomInto(zoom, viewModel.country) : zoom}, {duration: MOVE_MS})
    },
    [viewModel, searchCriteria, currentPage, trackClicksMapNode, trackSearch],
  )

  // The size is measured on the outer view, whose height doesn't depend on `covered`. Shrinking
  // the map for the list therefore doesn't change `page` and can't set off another round of
  // layout.
  return (
    <View style={styles.map} onLayout={({nativeEvent: {layout}}) => setPage({width: layout.width, height: layout.height})}>
      <MapView
        ref={map}
        aria-label={t('map_view')}
        {...injectGroupId(isNewLaunch && newHomesScreen.map)}
        style={[styles.map, {marginBottom: covered}]}
        coveredBelow={covered && SHEET_RADIUS}
        showsUserLocation
        // The library of the map may come later than the answer to where the homes are.
        initialCamera={viewModel.goal}
        minZoomLevel={MIN_ZOOM}
        maxZoomLevel={MAX_CAMERA_ZOOM + 1}
        onMapReady={() => map.current?.animateCamera(viewModel.goal, {duration: 0})}
        onRegionChangeComplete={(region: Region, {isGesture}) => viewModel.look(cameraOf(region, size), {isGesture, size})}
        onPress={() => viewModel.deselectClusterMarker()}
      >
        <SearchedPlace viewModel={viewModel} />
        <MapPins viewModel={viewModel} onPress={pressPin} />
        {developerOptionsModel.showsClustersBounds && viewModel.clusters.map(cluster => <ClusterBounds key={cluster.id} {...cluster} />)}
      </MapView>
      <MapStatus viewModel={viewModel} shortlisted={shortlisted} />
      {/* Homes that were named one by one are no search that could be moved. */}
      {searchCriteria.listing_id ? null : <LocateButton viewModel={viewModel} />}
      <MapBottomSheet viewModel={viewModel} isNewLaunch={isNewLaunch} pageHeight={page.height} listHeight={listHeight} />
    </View>
  )
})

const styles = StyleSheet.create({map: {flex: 1}})
