/*
 * Derives what the property details section shows from the listing, its facts, the unit type and
 * the HDB reference data, and is worked out again when one of these atoms changes.
 */
import {atom} from 'jotai'
import {listingFactsAtom, listingUiAtom, unitTypeAtom} from '../../state/listingUi'
import {hdbReferenceDataAtom} from '../../state/params'
import {mapPropertyDetails} from './mapPropertyDetails'

export const propertyDetailsUiAtom = atom(get => {
  const {buildProfile} = get(listingUiAtom)
  const propertyDetailsList = mapPropertyDetails({
    listing: get(listingFactsAtom),
    buildProfile,
    unitType: get(unitTypeAtom),
    hdbReferenceData: get(hdbReferenceDataAtom),
  })
  return {visibility: true, propertyDetailsList}
})
