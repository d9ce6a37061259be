import type {StyleProp, ViewProps, ViewStyle} from 'react-native'
import {View} from '../../basics/view/View'
import {useTheme} from '../../styles/theme'
import {RadioButton} from './RadioButton'
import {dynamicStyle, type RadioOption} from './radioStyle'

export interface RadioGroupProps {
  options: readonly RadioOption[]
  selectedOption?: Pick<RadioOption, 'code'>
  onChange?: (code: string) => void
  buttonStyle?: StyleProp<ViewStyle>
  containerOptions?: Omit<ViewProps, 'id'>
  /** Automation ids by row. */
  id?: readonly string[]
  disabled?: boolean
}

export function RadioGroup({options, selectedOption, onChange, buttonStyle, containerOptions, id, disabled}: RadioGroupProps) {
  const styles = useTheme().getCurrentThemeStyle(dynamicStyle)
  return (
    <View accessibilityRole="radiogroup" {...containerOptions}>
      {options.map((option, row) => (
        <RadioButton
          key={option.code}
          id={id?.[row]}
          option={option}
          selected={option.code === selectedOption?.code}
          style={[styles.groupButton, buttonStyle]}
          disabled={disabled}
          onPress={onChange}
        />
      ))}
    </View>
  )
}
