import {Children} from 'react'
import {StyleSheet, View} from 'react-native'
import {compound} from '../../internal/compound'
import {Surface} from '../../surface/Surface'
import {usePressableState} from '../../surface/usePressableState'
import {useVandra} from '../../theme/useVandra'
import type {ControlProps} from '../shared/ControlProps'
import {createRowTexts} from '../shared/createRowTexts'
import {pressOf} from '../shared/pressOf'
import {rowBackground} from '../shared/selectionColors'
import {SwitchProvider, useSwitch} from './SwitchContext'
import {SwitchIndicator} from './SwitchIndicator'

export interface SwitchProps extends ControlProps {
  checked?: boolean
  /** Gets the state before the press; the owner passes the next one. */
  onCheckedChange?: (checked: boolean) => void
  /** The owner is still saving the new state. */
  isLoading?: boolean
}

function SwitchRoot({checked = false, onCheckedChange, disabled = false, isLoading = false, children, style, ...rest}: SwitchProps) {
  const {spacing} = useVandra()
  const hasContent = Children.toArray(children).length > 0
  const {props, state} = usePressableState({
    role: 'switch' as const,
    'aria-checked': checked,
    'aria-busy': isLoading,
    backgroundColor: rowBackground,
    ...rest,
    ...pressOf(() => onCheckedChange?.(checked), rest.pointerEvents, style),
    disabled,
    style: [styles.row, {paddingVertical: spacing('x4'), paddingHorizontal: spacing('x3')}, !hasContent && styles.compact, style],
  })
  return (
    <SwitchProvider checked={checked} state={state} isLoading={isLoading}>
      <Surface.Pressable {...props}>
        {hasContent && <View style={[styles.content, {marginEnd: spacing('x3')}]}>{children}</View>}
        <SwitchIndicator />
      </Surface.Pressable>
    </SwitchProvider>
  )
}

const {Label, SecondaryText} = createRowTexts(() => useSwitch().state.disabled)

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center'},
  compact: {alignSelf: 'flex-start'},
  content: {flex: 1},
})

/** A row that is on or off. */
export const Switch = compound('Switch', SwitchRoot, {Indicator: SwitchIndicator, Label, SecondaryText})
