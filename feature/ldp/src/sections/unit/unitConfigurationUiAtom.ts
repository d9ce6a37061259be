import {atom} from 'jotai'
import {listingFactsAtom, listingUiAtom} from '../../state/listingUi'
import {unitTypeIndexParamAtom} from '../../state/params'
import {mapUnitConfiguration, mapUnitTypes} from './mapUnitConfiguration'

export const unitConfigurationUiAtom = atom(get => {
  const listing = get(listingFactsAtom)
  const unitTypes = listing.isDeveloperProject ? mapUnitTypes(listing) : []
  const interiorInfo = unitTypes.length ? [] : mapUnitConfiguration({listing, buildProfile: get(listingUiAtom).buildProfile})
  return {visibility: unitTypes.length + interiorInfo.length > 0, interiorInfo, unitTypes, chosenUnitType: get(unitTypeIndexParamAtom)}
})
