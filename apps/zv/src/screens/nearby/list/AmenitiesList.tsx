import {observer} from 'mobx-react-lite'
import {Fragment, useEffect} from 'react'
import {View} from 'react-native'
import type {AnalyticOrigin} from '@/core/analytics/AnalyticOrigin'
import {sharedId} from '@/core/automation/sharedId'
import {nearbyPoiScreen as ids} from '@/core/automation/tables/search'
import {Loaded} from '@/core/loading/Loaded'
import {AddPlaceCard} from '@/core/places/list/AddPlaceCard'
import {getEmptyText} from '@/core/places/list/getEmptyText'
import {LoadingPlaces} from '@/core/places/list/LoadingPlaces'
import {NoPlaces} from '@/core/places/list/NoPlaces'
import {useScrollToSelected} from '@/core/places/list/useScrollToSelected'
import type {Scroller} from '@/core/places/map/FullMap'
import {isSavedPoi, type Poi} from '@/core/places/Poi'
import {FailureRow} from '@/core/result-views/LoadFailure'
import {Divider} from '@/design-system/divider/Divider'
import {buildConfig} from '@/platform/build-config'
import {mapPoiCategoryToAnalytics} from '@zv/analytics/mapping/listingPage'
import {useLocale} from '@zv/base/hooks/useLocale'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import type {MapPoiService} from '../MapPoiService'
import {useMapDetail} from '../useMapDetail'
import {useMapSavedLocation} from '../useMapSavedLocation'
import {useSavedPlaceActions} from '../useSavedPlaceActions'
import {Item} from './Item'
import {SavedLocationItem} from './SavedLocationItem'

interface AmenitiesListProps {
  mapPoiService: MapPoiService
  listing: ListingRecord
  /** Where events say that it stands. */
  subPage: AnalyticOrigin
  onPress: (poi: Poi) => void
  /** The first rows only. */
  limit?: number
  selectedId?: string | null
  /** Brings the chosen place into sight. */
  scroller?: Scroller
}

/** The places of the chosen category; the user's own can be added, changed and deleted here. */
export const AmenitiesList = observer(function AmenitiesList({mapPoiService, listing, subPage, ...list}: AmenitiesListProps) {
  const {t} = useLocale()
  const report = useMapDetail(listing, subPage)
  const {openDirectionsMap} = useMapSavedLocation(mapPoiService)
  const category = mapPoiService.selectedCategory
  const measure = useScrollToSelected(category.sectionKey, list.selectedId, list.scroller)
  const savedPlaces = useSavedPlaceActions(mapPoiService, ({action, locationNumber}) => {
    const [, step] = /^AddDestination(.*)/.exec(action) ?? []
    if (!step) return report(action)
    // Here the places that everybody has count, too.
    const poiCategory = mapPoiCategoryToAnalytics(category.sectionKey, buildConfig.COUNTRY)
    report(`AddDestination${locationNumber + mapPoiService.skipIndex}${step}`, poiCategory)
  })
  const add = () => savedPlaces.add(() => mapPoiService.setSelectedTabIndex(0))
  const {home, savedLocations, skipIndex, isTopAddSavedLocationButtonEnabled, isBottomAddSavedLocationButtonEnabled} = mapPoiService
  const savedIds = savedLocations.map(({id}) => id).join()

  useEffect(() => mapPoiService.loadPlaces(category), [mapPoiService, category])
  useEffect(() => void mapPoiService.initializeSavedLocation(), [mapPoiService, savedIds])

  const row = (poi: Poi, position: number) => {
    if (!isSavedPoi(poi)) return <Item poi={poi} onPress={list.onPress} />
    const index = Math.max(0, position - skipIndex)
    return (
      <SavedLocationItem
        poi={poi}
        index={index}
        isCommuteLoading={mapPoiService.isCommuteLoading(poi.id)}
        onPress={() => list.onPress(poi)}
        onOverflowPress={position < skipIndex ? undefined : () => savedPlaces.change(poi, index)}
        onViewOnMapPress={home && (() => openDirectionsMap(poi))}
        onRefetchCommute={() => void mapPoiService.calculateSavedLocationDistance([poi])}
      />
    )
  }

  return (
    <View>
      {isTopAddSavedLocationButtonEnabled && <AddPlaceCard say={t} testID={ids.addNewLocationButton} onPress={add} />}
      <Loaded
        load={mapPoiService.getPlaces(category)}
        loading={
          <View {...sharedId(ids.loadingView)}>
            <LoadingPlaces />
          </View>
        }
        failed={FailureRow}
        empty={
          category.sectionKey === 'saved_places' ? null : (
            <NoPlaces testID={ids.emptyText} text={t(home ? getEmptyText(category.sectionKey) : 'home_without_place')} />
          )
        }
      >
        {places =>
          places.slice(0, list.limit).map((poi, position) => (
            <Fragment key={poi.id}>
              {position > 0 && <Divider />}
              <View {...sharedId(`${ids.item}-${position}`)} onLayout={({nativeEvent}) => measure(poi.id, nativeEvent.layout.y)}>
                {row(poi, position)}
              </View>
            </Fragment>
          ))
        }
      </Loaded>
      {isBottomAddSavedLocationButtonEnabled && <AddPlaceCard say={t} testID={ids.addNewLocationButton} onPress={add} />}
    </View>
  )
})
