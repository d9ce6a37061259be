/*
 * Shows the card that leads to adding a saved place, and on a press reports the event, closes the
 * open sheets and opens the screen for it.
 */
import {useSetAtom} from 'jotai'
import {SHARED_ROUTES} from '@/core/navigation/routes'
import {usePush} from '@/core/navigation/usePush'
import {AddPlaceCard} from '@/core/places/list/AddPlaceCard'
import {useCommonTracker} from '../../state/useCommonTracker'
import {listingText} from '../../texts/listingText'
import {closeSheetsAtom} from '../locationUiAtom'
import {useLocationEvent} from '../useLocationEvent'

interface AddSaveLocationCtaProps {
  /**
   * The list that the card stands in, sent both with the event and to the next screen.
   */
  destination: 'Saved Places' | 'MRT/LRT'
  /** How many rows the list has. */
  locationNumber: number
}

export function AddSaveLocationCta({destination, locationNumber}: AddSaveLocationCtaProps) {
  const push = usePush(SHARED_ROUTES.POI_ADD_SAVED_LOCATION_SCREEN)
  const commonTracker = useCommonTracker()
  const report = useLocationEvent('Listing Detail')
  const closeSheets = useSetAtom(closeSheetsAtom)
  // Without a way to open the screen there is no card. The check has to follow the hooks, which
  // must run on every render.
  if (!push) return null
  return (
    <AddPlaceCard
      say={listingText}
      testID="addSavedLocation"
      onPress={() => {
        report('Add Destination Start', {locationNumber, poiCategory: destination})
        closeSheets()
        push({locationNumber, selectedCategory: destination, commonTracker})
      }}
    />
  )
}
