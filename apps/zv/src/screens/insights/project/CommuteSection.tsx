/*
 * Shows the user's saved places on a map and as a list of cards with the commute to each. The
 * places and their commute state live in the given service, and being an observer keeps this
 * section in step with it. The section itself holds only which place is selected: pressing a card
 * sets it and the map receives it. Adding and changing places goes through the shared actions,
 * which report to analytics by the callback given here.
 */
import {observer} from 'mobx-react-lite'
import {useState} from 'react'
import {View} from 'react-native'
import {injectGroupId} from '@/core/automation/injectViewId'
import {AddPlaceCard} from '@/core/places/list/AddPlaceCard'
import {useVandra} from '@/design-system/theme/useVandra'
import {getSavedLocationType} from '@zv/analytics/mapping/listingPage'
import {useAnalytics} from '@zv/analytics/useAnalytics'
import {useLocale} from '@zv/base/hooks/useLocale'
import {SavedLocationCardItem} from '../../nearby/list/SavedLocationCardItem'
import type {MapPoiService} from '../../nearby/MapPoiService'
import {useSavedPlaceActions} from '../../nearby/useSavedPlaceActions'
import {insightPage} from './insightPage'
import {MapSection} from './MapSection'

/** How long it takes from here to the places that matter to somebody. */
export const CommuteSection = observer(function CommuteSection({service, searchId}: {service: MapPoiService; searchId?: string}) {
  const {t} = useLocale()
  const {spacing} = useVandra()
  const {trackMapDetail} = useAnalytics()
  const [selectedId, select] = useState<string>()
  const {savedLocations, skipIndex, home, hasReachedMaxSavedLocation} = service
  // The number of the place becomes part of the label: AddDestination for place 2 is reported as
  // "AddDestination2", while other actions keep their name. Without a name there is no location
  // type to derive.
  const places = useSavedPlaceActions(service, ({action, locationNumber, name}) =>
    trackMapDetail({
      ...insightPage,
      searchId,
      dataCategory: 'Location',
      dataType: 'CommuteTime',
      poiCategory: 'SavedPlaces',
      action,
      label: action.replace('AddDestination', `AddDestination${locationNumber}`),
      locationNumber,
      locationType: name === undefined ? undefined : getSavedLocationType(name, t).code,
    }),
  )
  return (
    <View style={{gap: spacing('x3')}}>
      <MapSection
        id="commute"
        title={t('project_insight.ways_to_your_places')}
        home={home}
        places={savedLocations}
        selectedId={selectedId}
        skipIndex={skipIndex}
      />
      <View style={{gap: spacing('x3')}} {...injectGroupId('commute-list')}>
        {savedLocations.map((poi, position) => {
          // The first skipIndex places are not counted and cannot be changed, so they get no
          // overflow button. With a skipIndex of 1, positions 0, 1 and 2 get the indexes 0, 0 and
          // 1.
          const index = Math.max(0, position - skipIndex)
          return (
            <SavedLocationCardItem
              key={poi.id}
              poi={poi}
              index={index}
              isCommuteLoading={service.isCommuteLoading(poi.id)}
              onPress={() => select(poi.id)}
              onOverflowPress={position < skipIndex ? undefined : () => places.change(poi, index)}
              onRefetchCommute={() => void service.calculateSavedLocationDistance([poi])}
            />
          )
        })}
        {!hasReachedMaxSavedLocation && (
          <View style={{marginHorizontal: -spacing('x4')}}>
            <AddPlaceCard say={t} testID="add-location-button" onPress={() => places.add()} />
          </View>
        )}
      </View>
    </View>
  )
})
