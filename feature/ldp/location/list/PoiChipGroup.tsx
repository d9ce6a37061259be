/*
 * Shows a chip for each category that the listing offers and, on a press, selects it in the shared
 * atom that the list of places reads too.
 */
import {useAtom, useAtomValue} from 'jotai'
import {KindChips} from '@/core/places/list/KindChips'
import {listingText} from '../../texts/listingText'
import {getPoiCategoryLabel} from '../eventWords'
import {locationUiAtom, setSelectedCategoryAtom} from '../locationUiAtom'
import {type SubPageType, useLocationEvent} from '../useLocationEvent'

export function PoiChipGroup({subPageType, onPress}: {subPageType: SubPageType; onPress?: () => void}) {
  const {poiCategoryGroup} = useAtomValue(locationUiAtom)
  const [selected, select] = useAtom(setSelectedCategoryAtom)
  const report = useLocationEvent(subPageType)
  return (
    <KindChips
      say={listingText}
      kinds={poiCategoryGroup.map(({key}) => key)}
      selected={selected}
      onPress={key => {
        // The selection is made before the caller's onPress, so the caller already acts on the new
        // category. The event carries the fixed label and the key.
        select(key)
        onPress?.()
        report(`Click ${getPoiCategoryLabel(key)}`, {dataType: key})
      }}
    />
  )
}
