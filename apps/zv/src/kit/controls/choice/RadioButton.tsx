/*
 * Shows one radio as a group of its own, with the label first and the indicator after it. The
 * group's value is the option's code when `selected`, and undefined otherwise, so the mark follows
 * the prop. Nothing here knows of other radios: whoever renders several has to see that one is
 * selected.
 */
import {StyleSheet, type StyleProp, type ViewStyle} from 'react-native'
import {injectViewId} from '@/core/automation/injectViewId'
import {RadioGroup} from '@/design-system/selection/radio-group/RadioGroup'

export interface RadioOption {
  code: string
  description?: string
}

interface RadioButtonProps {
  selected?: boolean
  disabled?: boolean
  style?: StyleProp<ViewStyle>
  option?: RadioOption
  onPress?: (code: string) => void
  id?: string
}

/**
 * Handed to the radio as its `Indicator`, so that the one to be seen is the element placed after
 * the label.
 */
const NoIndicator = () => null

/** The design system's radio, behind its words. */
export function RadioButton({selected = false, disabled = false, style, option, onPress, id}: RadioButtonProps) {
  const {code = '', description} = option ?? {}
  return (
    <RadioGroup value={selected ? code : undefined} onValueChange={onPress}>
      <RadioGroup.Radio value={code} disabled={disabled} Indicator={NoIndicator} style={[styles.row, style]} {...injectViewId(id)}>
        <RadioGroup.Radio.Label style={styles.label}>{description}</RadioGroup.Radio.Label>
        <RadioGroup.Radio.Indicator />
      </RadioGroup.Radio>
    </RadioGroup>
  )
}

/**
 * The label takes all the free width, which pushes the indicator to the far end.
 */
const styles = StyleSheet.create({row: {alignItems: 'center', paddingHorizontal: 0}, label: {flex: 1}})
