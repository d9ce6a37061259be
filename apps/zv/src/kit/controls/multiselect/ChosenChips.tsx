import {useRef, type ComponentRef} from 'react'
import {ScrollView, StyleSheet} from 'react-native'
import {t} from '@/core/i18n/older/t'
import {Chip} from '@/design-system/chip/Chip'
import {Icon} from '@/design-system/icon/Icon'
import {CrossedSmallDeleteRemoveOutline} from '@/design-system/icons/CrossedSmallDeleteRemoveOutline'

interface ChosenChipsProps<Option> {
  options: readonly Option[]
  nameOf?: (option: Option) => string
  onRemove: (option: Option) => void
}

/** What is ticked in a long list, in one line. A press takes it away. */
export function ChosenChips<Option extends {code: string; description: string}>({
  options,
  nameOf = ({description}) => description,
  onRemove,
}: ChosenChipsProps<Option>) {
  const line = useRef<ComponentRef<typeof ScrollView>>(null)
  const width = useRef(Infinity)
  if (!options.length) return null
  return (
    <ScrollView
      ref={line}
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={styles.line}
      contentContainerStyle={styles.chips}
      onContentSizeChange={next => {
        // The latest choice comes into sight.
        if (next > width.current) line.current?.scrollToEnd()
        width.current = next
      }}
    >
      {options.map(option => (
        <Chip
          key={option.code}
          aria-label={t('remove_choice', {name: nameOf(option)})}
          style={styles.chip}
          onPress={() => onRemove(option)}
        >
          <Chip.Text numberOfLines={1}>{nameOf(option)}</Chip.Text>
          <Icon icon={CrossedSmallDeleteRemoveOutline} width={16} height={16} />
        </Chip>
      ))}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  line: {flexGrow: 0, flexShrink: 0},
  chips: {gap: 8, paddingHorizontal: 16, paddingVertical: 8},
  // The line scrolls: what was chosen stands at the end of a name, and has to be read.
  chip: {maxWidth: 480, paddingEnd: 8},
})
