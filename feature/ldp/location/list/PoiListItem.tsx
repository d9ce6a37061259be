/*
 * Draws one nearby place as a row with short texts for its walking time and distance, where a
 * missing value is shown as 0.
 */
import {distanceText} from '@/core/places/distanceText'
import {PlaceRow} from '@/core/places/list/PlaceRow'
import type {Poi} from '@/core/places/Poi'
import {listingText} from '../../texts/listingText'

export const PoiListItem = ({item, onPress}: {item: Poi; onPress: () => void}) => (
  <PlaceRow
    poi={item}
    time={listingText('minute_short', {count: item.walkingTime ?? 0})}
    distance={listingText(...distanceText(item.walkingDistance ?? 0, 'nearbyPlace'))}
    onPress={onPress}
  />
)
