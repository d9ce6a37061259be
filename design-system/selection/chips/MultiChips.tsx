/*
 * Draws a chip that is switched on and off by itself. There is no group: each chip sets up its own
 * selection context, from which its label and icon can read whether it is on, and the owner keeps
 * the choices and passes `checked`.
 */
import {compound} from '../../internal/compound'
import {Surface} from '../../surface/Surface'
import {aloneMembers} from '../shared/createSelectionMembers'
import {SelectionProvider} from '../shared/SelectionContext'
import {useToggleItem, type ToggleProps} from '../shared/selectionItems'
import {useChipSurface} from './useChipSurface'

/**
 * `checked` is taken out for its default, then handed to both the item and the context, so the two
 * can't disagree.
 */
function MultiChip({checked = false, children, style, ...rest}: ToggleProps) {
  const {props, state} = useToggleItem({...rest, checked, ...useChipSurface(style)})
  return (
    <SelectionProvider checked={checked} state={state}>
      <Surface.Pressable {...props}>{children}</Surface.Pressable>
    </SelectionProvider>
  )
}

/** One chip that is on or off; several side by side allow several choices. */
export const MultiChips = compound('MultiChips', MultiChip, {
  Label: aloneMembers.createText('label/s'),
  Icon: aloneMembers.createIconMember(20),
})
