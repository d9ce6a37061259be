/*
 * Shows a saved place as a row with one `WayRow` for each way to it. `SavedPlaceRow` gets the
 * place and the presses, while `Commute` gets the remaining props and decides whether there are
 * ways to list or something else to show.
 */
import {SavedPlaceRow, WayRow} from '@/core/places/list/SavedPlaceRow'
import {useLocale} from '@zv/base/hooks/useLocale'
import {Commute, type CommuteProps} from './Commute'

interface SavedLocationItemProps extends CommuteProps {
  index: number
  onPress: () => void
  onOverflowPress?: () => void
  onViewOnMapPress?: () => void
}

/** A place of the user's own and the ways to it. */
export function SavedLocationItem({index, onPress, onOverflowPress, onViewOnMapPress, ...commute}: SavedLocationItemProps) {
  const {t} = useLocale()
  return (
    <SavedPlaceRow poi={commute.poi} index={index} say={t} onPress={onPress} onMorePress={onOverflowPress} onMapPress={onViewOnMapPress}>
      <Commute {...commute}>
        {ways => ways.map(({title, time, distance}) => <WayRow key={title} label={title} time={time} distance={distance} />)}
      </Commute>
    </SavedPlaceRow>
  )
}
