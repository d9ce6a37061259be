import {distanceText} from '@/core/places/distanceText'
import {formatTravelTime} from '@/core/places/formatTravelTime'
import {SavedPlaceRow, WayRow} from '@/core/places/list/SavedPlaceRow'
import type {SavedPoi} from '@/core/places/Poi'
import {listingText} from '../../texts/listingText'

interface PoiListSavedItemProps {
  item: SavedPoi
  index: number
  onPress: () => void
  onMorePress: () => void
  onMapPress: () => void
}

const modes = [
  ['foot', 'walk'],
  ['car', 'car'],
  ['train', 'public_transport'],
] as const

export const PoiListSavedItem = ({item, ...row}: PoiListSavedItemProps) => (
  <SavedPlaceRow {...row} poi={item} say={listingText}>
    {modes.map(([mode, label]) => {
      const {travelTime, travelDistance} = item.transit[mode] ?? {}
      if (!travelTime || !travelDistance) return null
      return (
        <WayRow
          key={mode}
          label={listingText(label)}
          time={formatTravelTime(travelTime, listingText, 'modular')}
          distance={listingText(...distanceText(travelDistance, 'savedPlace'))}
        />
      )
    })}
  </SavedPlaceRow>
)
