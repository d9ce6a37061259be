/*
 * Shows one answer as a boxed radio in a group of its own. The group's value is the label when
 * selected and undefined otherwise, and the code that the group reports is dropped in favour of
 * `!selected`: an unselected pill calls `onChange(true)`. Pills know nothing of each other, so the
 * caller keeps to one answer.
 */
import {StyleSheet, View, type StyleProp, type ViewStyle} from 'react-native'
import {injectViewId} from '@/core/automation/injectViewId'
import {RadioGroup} from '@/design-system/selection/radio-group/RadioGroup'
import {useVandra} from '@/design-system/theme/useVandra'

interface RadioPillProps {
  selected: boolean
  /**
   * Serves as the radio's value as well as its text.
   */
  label: string
  subLabel?: string
  /** Told the opposite of `selected` with every press. */
  onChange: (selected: boolean) => void
  style?: StyleProp<ViewStyle>
  id?: string
}

/** One answer to a question, in a box of its own. */
export function RadioPill({selected, label, subLabel, onChange, style, id}: RadioPillProps) {
  const {selectionTileBorderRadius} = useVandra()
  return (
    <RadioGroup value={selected ? label : undefined} onValueChange={() => onChange(!selected)}>
      <RadioGroup.Radio
        value={label}
        borderWidth={1}
        borderColor="border/active/secondary"
        borderRadius={selectionTileBorderRadius()}
        style={[styles.box, style]}
        {...injectViewId(id)}
      >
        <View style={styles.labels}>
          <RadioGroup.Radio.Label typography="label/m">{label}</RadioGroup.Radio.Label>
          {subLabel ? <RadioGroup.Radio.SecondaryText>{subLabel}</RadioGroup.Radio.SecondaryText> : null}
        </View>
      </RadioGroup.Radio>
    </RadioGroup>
  )
}

/**
 * `flex: 1` gives the labels whatever width the rest of the row leaves.
 */
const styles = StyleSheet.create({box: {padding: 18}, labels: {flex: 1}})
