/*
 * Draws a saved place as a row, and below it one line for each way of getting there that is known.
 * A placeholder stands in while the ways load, and an offer to retry when there is no entry at
 * all.
 */
import {distanceText} from '@/core/places/distanceText'
import {formatTravelTime} from '@/core/places/formatTravelTime'
import {LoadingWays} from '@/core/places/list/LoadingWays'
import {NoWays} from '@/core/places/list/NoWays'
import {SavedPlaceRow, WayRow} from '@/core/places/list/SavedPlaceRow'
import type {SavedPoi} from '@/core/places/Poi'
import {listingText} from '../../texts/listingText'

interface PoiListSavedItemProps {
  item: SavedPoi
  index: number
  onPress: () => void
  onMorePress: () => void
  onMapPress: () => void
  /** Asks for the ways again. */
  onRetry: () => void
}

/**
 * Pairs a key of transit with the text key of its label. The lines keep this order, and the label
 * is also their React key, so it must stay unique.
 */
const modes = [
  ['foot', 'walk'],
  ['car', 'car'],
  ['train', 'public_transport'],
] as const

export function PoiListSavedItem({item, onRetry, ...row}: PoiListSavedItemProps) {
  // An empty array drops a way without both values.
  const ways = modes.flatMap(([mode, label]) => {
    const {travelTime, travelDistance} = item.transit[mode] ?? {}
    return travelTime && travelDistance ? {label, travelTime, travelDistance} : []
  })
  return (
    <SavedPlaceRow {...row} poi={item} say={listingText}>
      {item.areWaysLoading ? <LoadingWays /> : Object.keys(item.transit).length === 0 && <NoWays say={listingText} onRetry={onRetry} />}
      {ways.map(({label, travelTime, travelDistance}) => (
        <WayRow
          key={label}
          label={listingText(label)}
          time={formatTravelTime(travelTime, listingText, 'modular')}
          distance={listingText(...distanceText(travelDistance, 'savedPlace'))}
        />
      ))}
    </SavedPlaceRow>
  )
}
