/*
 * Lists the options as `RadioButton`s, one below the other, and leaves the choice to the caller. A
 * press hands the code to `onChange`; the mark moves once a new `selectedOption` comes in.
 */
import type {StyleProp, ViewProps, ViewStyle} from 'react-native'
import {View} from '../../basics/view/View'
import {RadioButton, type RadioOption} from './RadioButton'

export interface RadioGroupProps {
  options: readonly RadioOption[]
  /**
   * Compared by `code` alone. Without it, or with a code not in `options`, no row is selected.
   */
  selectedOption?: Pick<RadioOption, 'code'>
  onChange?: (code: string) => void
  buttonStyle?: StyleProp<ViewStyle>
  containerOptions?: Omit<ViewProps, 'id'>
  /** Automation ids by row. */
  id?: readonly string[]
  disabled?: boolean
}

export function RadioGroup({options, selectedOption, onChange, buttonStyle, containerOptions, id, disabled}: RadioGroupProps) {
  return (
    <View accessibilityRole="radiogroup" {...containerOptions}>
      {options.map((option, row) => (
        <RadioButton
          key={option.code}
          id={id?.[row]}
          option={option}
          selected={option.code === selectedOption?.code}
          style={buttonStyle}
          disabled={disabled}
          onPress={onChange}
        />
      ))}
    </View>
  )
}
