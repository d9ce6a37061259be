import {StyleSheet, View} from 'react-native'
import {getFilterFieldOptionsId} from '@/core/automation/filterIds'
import {injectGroupId} from '@/core/automation/injectViewId'
import {MultiChips} from '@/design-system/selection/chips/MultiChips'
import {useVandra} from '@/design-system/theme/useVandra'
import type {FilterChoice} from '@zv/criteria/config/filterReference'

interface ChoiceChipsProps {
  /** The filter, for automation ids. */
  id: string
  /** What is chosen, for a screen reader. */
  name: string
  choices: readonly FilterChoice[]
  codes: readonly string[]
  onPress: (code: string) => void
  /** One of them at most. */
  isSingle?: boolean
  /** Where the chips are known by their words. */
  idOf?: (choice: FilterChoice) => string
  groupId?: string
}

/** Choices side by side, the quickest way to pick some. */
export function ChoiceChips({id, name, choices, codes, onPress, isSingle, idOf, groupId}: ChoiceChipsProps) {
  const {spacing} = useVandra()
  const ids = idOf ? choices.map(idOf) : getFilterFieldOptionsId(id, choices.length)
  return (
    <View
      role={isSingle ? 'radiogroup' : 'group'}
      aria-label={name}
      style={[styles.chips, {gap: spacing('x2')}]}
      {...injectGroupId(groupId)}
    >
      {choices.map(({code, description}, index) => (
        <MultiChips
          key={code}
          role={isSingle ? 'radio' : 'checkbox'}
          checked={codes.includes(code)}
          onSelectionChange={() => onPress(code)}
          {...injectGroupId(ids[index])}
        >
          <MultiChips.Label>{description}</MultiChips.Label>
        </MultiChips>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({chips: {flexDirection: 'row', flexWrap: 'wrap'}})
