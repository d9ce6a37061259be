import {usePressableState} from '../../surface/usePressableState'
import type {ControlProps} from './ControlProps'
import {pressOf} from './pressOf'
import {selectionSurface} from './selectionColors'
import {useSelection, type SelectionValue} from './SelectionContext'

type Surface = Omit<ControlProps, 'disabled' | 'children'>

export interface ToggleProps extends ControlProps {
  checked?: boolean
  /** Gets the state before the press; the owner passes the next one. */
  onSelectionChange?: (change: {checked: boolean}) => void
}

/** A chip or tile that is switched on and off by itself. */
export function useToggleItem({checked = false, onSelectionChange, disabled = false, ...surface}: Omit<ToggleProps, 'children'>) {
  return usePressableState({
    role: 'checkbox' as const,
    'aria-checked': checked,
    ...surface,
    ...selectionSurface(checked),
    ...pressOf(() => onSelectionChange?.({checked}), surface.pointerEvents, surface.style),
    disabled,
  })
}

export interface SingleSelectionProps<Value extends SelectionValue> {
  value?: Value
  /** Is told of a press on the selected item. */
  onSelectionChange?: (change: {value: Value}) => void
  disabled?: boolean
}

export interface ChoiceProps extends ControlProps {
  value?: SelectionValue
}

/** A chip or tile of which a group has one selected. */
export function useChoiceItem({value, disabled = false, ...surface}: {value?: SelectionValue; disabled?: boolean} & Surface) {
  const group = useSelection()
  const checked = value === group.value
  const pressable = usePressableState({
    role: 'radio' as const,
    'aria-checked': checked,
    ...surface,
    ...selectionSurface(checked),
    ...pressOf(() => group.onSelectionChange?.({value}), surface.pointerEvents, surface.style),
    disabled: disabled || group.disabled,
  })
  return {...pressable, checked}
}
