/*
 * Draws a line as a chip that can be pressed: its code on a badge of its colour, then the count,
 * which is left out at zero.
 */
import {injectViewId} from '@/core/automation/injectViewId'
import {Chip} from '@/design-system/chip/Chip'
import {ColorBadge} from '@zv/kit/controls/multiselect/ColorBadge'

interface StationsListItemProps {
  /**
   * This id is the code on the badge; the id prop below goes to injectViewId.
   */
  item: {id: string; color: string; selectedCount: number}
  onPress: () => void
  id?: string
}

/** A line, with the number of its chosen stations. */
export const StationsListItem = ({item: {id: code, color, selectedCount}, onPress, id}: StationsListItemProps) => (
  <Chip style={{paddingHorizontal: 8, paddingVertical: 6}} onPress={onPress} {...injectViewId(id)}>
    <ColorBadge color={color}>{code}</ColorBadge>
    {selectedCount ? <Chip.Text>{selectedCount}</Chip.Text> : null}
  </Chip>
)
