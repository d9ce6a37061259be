import type {ScreenEvent} from '@/core/analytics/useScreenEventTracker'
import {HydrateAtoms, hydrate} from '@/core/container/HydrateAtoms'
import type {SavedPoi} from '@/core/places/Poi'
import {SearchLocation} from './SearchLocation'
import {recordIdParamAtom, searchTextAtom} from './searchLocationAtoms'

export interface PoiAddSavedLocationParams {
  /** The place to replace; without it a new one is added. */
  editSavedPlaces?: SavedPoi
  /** The rows of the list that it was opened from. */
  locationNumber?: number
  selectedCategory?: string
  commonTracker?: ScreenEvent
}

/** Finds a place and keeps it, so that every home tells the way there. */
export function PoiAddSavedLocationScreen({route: {params = {}}}: {route: {params?: PoiAddSavedLocationParams}}) {
  const {id = '', address = ''} = params.editSavedPlaces ?? {}
  return (
    <HydrateAtoms atomValues={[hydrate(recordIdParamAtom, id), hydrate(searchTextAtom, address)]}>
      <SearchLocation {...params} />
    </HydrateAtoms>
  )
}
