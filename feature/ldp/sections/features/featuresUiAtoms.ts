/*
 * Reads both feature lists from the listing's state and hides a section whose list is missing or
 * empty. A missing list becomes an empty one.
 */
import {atom} from 'jotai'
import {listingUiAtom} from '../../state/listingUi'

export const amenitiesUiAtom = atom(get => {
  const {amenities} = get(listingUiAtom)
  return {visibility: Boolean(amenities?.length), amenities: amenities ?? []}
})

export const facilitiesUiAtom = atom(get => {
  const {projectFacilities} = get(listingUiAtom).listing
  return {visibility: Boolean(projectFacilities?.length), facilities: projectFacilities ?? []}
})
