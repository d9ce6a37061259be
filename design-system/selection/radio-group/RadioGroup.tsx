import type {ComponentType, ReactNode} from 'react'
import {StyleSheet, View, type ViewProps} from 'react-native'
import {Circle, Svg} from '@/platform/svg'
import {compound} from '../../internal/compound'
import {createStrictContext} from '../../internal/createStrictContext'
import type {PressState} from '../../internal/pressState'
import {Surface} from '../../surface/Surface'
import {usePressableState} from '../../surface/usePressableState'
import {useVandra} from '../../theme/useVandra'
import {withStaticProperties} from '../../theme/withStaticProperties'
import type {ControlProps} from '../shared/ControlProps'
import {createRowTexts} from '../shared/createRowTexts'
import {pressOf} from '../shared/pressOf'
import {rowBackground, selectionIconColor} from '../shared/selectionColors'
import type {SelectionValue} from '../shared/SelectionContext'

interface RadioGroupSettings {
  value?: SelectionValue
  /** Is told of a press on the selected radio. */
  onValueChange?: (value: any) => void
  disabled?: boolean
}

export const [RadioGroupProvider, useRadioGroup] = createStrictContext<RadioGroupSettings>('useRadioGroup must be used within a RadioGroup')

export const [RadioProvider, useRadio] = createStrictContext<{value?: SelectionValue; checked: boolean; state: PressState}>(
  'useRadio must be used within a RadioGroup.Radio',
)

export interface RadioGroupProps<Value extends SelectionValue> extends Omit<RadioGroupSettings, 'value' | 'onValueChange'> {
  value?: Value
  onValueChange?: (value: Value) => void
  children?: ReactNode
}

function RadioGroupRoot<Value extends SelectionValue>(props: RadioGroupProps<Value>) {
  return <RadioGroupProvider {...props} />
}

export interface RadioProps extends ControlProps {
  value?: SelectionValue
  /** Stands first in the row. */
  Indicator?: ComponentType
}

function RadioRoot({value, disabled = false, children, style, Indicator: Mark = Indicator, ...rest}: RadioProps) {
  const group = useRadioGroup()
  const checked = value === group.value
  const {props, state} = usePressableState({
    role: 'radio' as const,
    'aria-checked': checked,
    backgroundColor: rowBackground,
    ...rest,
    ...pressOf(() => group.onValueChange?.(value), rest.pointerEvents, style),
    disabled: disabled || group.disabled,
    style: [styles.row, style],
  })
  return (
    <RadioProvider value={value} checked={checked} state={state}>
      <Surface.Pressable {...props}>
        <Mark />
        {children}
      </Surface.Pressable>
    </RadioProvider>
  )
}

function Indicator({style, ...props}: ViewProps) {
  const {checked, state} = useRadio()
  const {color} = useVandra()
  const paint = color(selectionIconColor({...state, checked}))
  return (
    <View {...props} style={[styles.indicator, style]}>
      <Svg width={20} height={20} viewBox="0 0 20 20">
        <Circle cx={10} cy={10} r={9} fill="none" stroke={paint} strokeWidth={2} />
        {checked && <Circle cx={10} cy={10} r={6} fill={paint} />}
      </Svg>
    </View>
  )
}

const {Label, SecondaryText} = createRowTexts(() => useRadio().state.disabled)

const styles = StyleSheet.create({
  row: {flexDirection: 'row', paddingHorizontal: 16, paddingVertical: 12, columnGap: 12},
  indicator: {alignItems: 'center', justifyContent: 'center', width: 24, height: 24},
})

/** One choice out of several rows, which the caller lays out. */
export const RadioGroup = compound('RadioGroup', RadioGroupRoot, {
  Radio: withStaticProperties(RadioRoot, {Indicator, Label, SecondaryText}),
})
