import {atom} from 'jotai'
import {listingUiAtom} from '../../state/listingUi'
import {mapUnitConfiguration} from './mapUnitConfiguration'

export const unitConfigurationUiAtom = atom(get => {
  const interiorInfo = mapUnitConfiguration(get(listingUiAtom))
  return {visibility: interiorInfo.length > 0, interiorInfo}
})
