import {sharedId} from '@/core/automation/sharedId'
import type {PoiCategoryKey} from '@/core/places/poiCategories'
import {ChipRow} from '@/design-system/chip/ChipRow'
import type {Say} from '../texts/placesTexts'

interface KindChipsProps {
  kinds: readonly PoiCategoryKey[]
  selected: PoiCategoryKey | ''
  say: Say
  onPress: (kind: PoiCategoryKey) => void
}

/** The kinds of places to choose from. */
export const KindChips = ({kinds, selected, say, onPress}: KindChipsProps) => (
  <ChipRow
    choices={kinds.map((key, index) => ({key, title: say(`amenities_section_title_${key}`), ...sharedId(`poiCategory-${index}`)}))}
    selected={selected}
    onPress={onPress}
  />
)
