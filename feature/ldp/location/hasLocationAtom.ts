import {atom} from 'jotai'
import {listingUiAtom} from '../state/listingUi'

/** A home without a point has no section, and nobody asks what is around it. */
export const hasLocationAtom = atom(get => ({visibility: get(listingUiAtom).isMapViewVisible}))
