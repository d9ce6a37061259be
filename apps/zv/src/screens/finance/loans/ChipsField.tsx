/*
 * Shows a few choices as a row of chips of which one is selected. It keeps no selection itself:
 * `value` comes from the parent, and a press only calls `onChange`, so the parent has to pass the
 * new value back.
 */
import {StyleSheet, View} from 'react-native'
import {injectGroupId, injectViewId} from '@/core/automation/injectViewId'
import type {TextKey} from '@/core/i18n/older/TextKey'
import {SingleChips} from '@/design-system/selection/chips/SingleChips'
import {Text} from '@/design-system/text/Text'
import {useLocale} from '@zv/base/hooks/useLocale'

interface ChipsFieldProps<Value extends string> {
  /**
   * Read out as the name of the group, even where no title is shown.
   */
  name: string
  /** Stands above them, too. */
  isTitled?: boolean
  /** The text of each. */
  choices: Record<Value, TextKey>
  value: Value
  /** Starts the automation ids. */
  id: string
  groupId?: string
  /**
   * Gets the chosen key itself, not its text.
   */
  onChange: (value: Value) => void
}

/** One of a few. */
export function ChipsField<Value extends string>({name, isTitled = false, choices, value, id, groupId, onChange}: ChipsFieldProps<Value>) {
  const {t} = useLocale()
  // Chips follow the order of the keys in `choices`, and ids count along: with the id 'rate' the
  // first two are 'rate-0' and 'rate-1'. Reordering the keys therefore moves the ids to other
  // choices.
  return (
    <View style={styles.field} {...injectGroupId(groupId)}>
      {isTitled ? <Text typography="label/s">{name}</Text> : null}
      <View role="radiogroup" aria-label={name} style={styles.chips}>
        <SingleChips value={value} onSelectionChange={change => onChange(change.value)}>
          {(Object.keys(choices) as Value[]).map((choice, index) => (
            <SingleChips.View key={choice} value={choice} {...injectViewId(`${id}-${index}`)}>
              <SingleChips.View.Label>{t(choices[choice])}</SingleChips.View.Label>
            </SingleChips.View>
          ))}
        </SingleChips>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({field: {gap: 12}, chips: {flexDirection: 'row', flexWrap: 'wrap', gap: 8}})
