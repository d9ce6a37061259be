import {atom} from 'jotai'
import {listingFactsAtom, listingUiAtom, unitTypeIndexAtom} from '../../state/listingUi'
import {resetMortgageFormAtom} from '../mortgage/mortgageAtoms'
import {mapUnitConfiguration, mapUnitTypes} from './mapUnitConfiguration'

export const unitConfigurationUiAtom = atom(get => {
  const listing = get(listingFactsAtom)
  const unitTypes = listing.isDeveloperProject ? mapUnitTypes(listing) : []
  const interiorInfo = unitTypes.length ? [] : mapUnitConfiguration({listing, buildProfile: get(listingUiAtom).buildProfile})
  return {visibility: unitTypes.length + interiorInfo.length > 0, interiorInfo, unitTypes, chosenUnitType: get(unitTypeIndexAtom)}
})

/** Price, loan and enquiry are those of this type of home from now on. */
export const chooseUnitTypeAtom = atom(null, (_get, set, index: number) => {
  set(unitTypeIndexAtom, index)
  set(resetMortgageFormAtom)
})
