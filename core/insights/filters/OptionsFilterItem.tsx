/*
 * Shows a titled group of chips that can be switched on and off independently. The selection
 * belongs to the caller: a press computes the complete new list of codes and reports it, and the
 * chips change once that list comes back as selectedOptions.
 */
import {StyleSheet, View} from 'react-native'
import {sharedId} from '@/core/automation/sharedId'
import {MultiChips} from '@/design-system/selection/chips/MultiChips'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'

interface OptionsFilterItemProps {
  testID: string
  title: string
  data: readonly {code: string; text: string}[]
  /** Their codes. */
  selectedOptions?: readonly string[]
  /**
   * Receives the whole selection after the press, not the code that was pressed.
   */
  onSelectionChange: (codes: string[]) => void
}

/** Choices of which several may hold. */
export function OptionsFilterItem({testID, title, data, selectedOptions = [], onSelectionChange}: OptionsFilterItemProps) {
  const {spacing} = useVandra()
  // Keeps a code if it was selected or was pressed, but not both. With '3' selected, pressing '2'
  // gives ['2', '3'], and pressing '3' then gives ['2']. The result follows the order of data,
  // whatever the order of the presses, and codes that data lacks drop out.
  const toggle = (pressed: string) =>
    onSelectionChange(data.flatMap(({code}) => (selectedOptions.includes(code) !== (code === pressed) ? code : [])))
  return (
    <View role="group" aria-label={title} style={{gap: spacing('x3')}}>
      <Text typography="label/m">{title}</Text>
      <View style={[styles.chips, {gap: spacing('x2')}]}>
        {data.map(({code, text}) => (
          <MultiChips
            key={code}
            {...sharedId(`${testID}-${code}`)}
            checked={selectedOptions.includes(code)}
            onSelectionChange={() => toggle(code)}
          >
            <MultiChips.Label>{text}</MultiChips.Label>
          </MultiChips>
        ))}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({chips: {flexDirection: 'row', flexWrap: 'wrap'}})
