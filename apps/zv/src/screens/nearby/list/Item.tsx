/*
 * Shows a nearby place as a `PlaceRow` with its walking time and distance in words. A missing
 * figure counts as 0, and the time is multiplied by 60 before it is formatted, so 5 reaches
 * `formatTravelTime` as 300.
 */
import type {ReactNode} from 'react'
import {distanceText} from '@/core/places/distanceText'
import {formatTravelTime} from '@/core/places/formatTravelTime'
import {PlaceRow} from '@/core/places/list/PlaceRow'
import type {Poi} from '@/core/places/Poi'
import {useLocale} from '@zv/base/hooks/useLocale'

interface ItemProps {
  poi: Poi
  onPress: (poi: Poi) => void
  children?: ReactNode
}

/** A place nearby. */
export function Item({poi, onPress, children}: ItemProps) {
  const {t} = useLocale()
  return (
    <PlaceRow
      poi={poi}
      time={formatTravelTime((poi.walkingTime ?? 0) * 60, t)}
      distance={t(...distanceText(poi.walkingDistance ?? 0, 'olderNearbyPlace'))}
      onPress={() => onPress(poi)}
    >
      {children}
    </PlaceRow>
  )
}
