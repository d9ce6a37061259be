/*
 * Offers the enquiry types as chips for a single choice. It keeps no state: the parent passes
 * `selected` in and has to hand back what `onSelect` reports, or the chips won't show it.
 */
import {StyleSheet, View} from 'react-native'
import {EnquiryType, EnquiryTypeList} from '@/core/enquiry/enquiryTypes'
import {Text} from '@/design-system/text/Text'
import {useLocale} from '@zv/base/hooks/useLocale'
import {ChipsGroup} from '@zv/kit/controls/chips/ChipsGroup'
import {VandraChip} from '@zv/kit/controls/chips/VandraChip'

interface EnquiryIntentProps {
  selected?: EnquiryType
  /** Nothing once the choice has been taken back. */
  onSelect: (intent?: EnquiryType) => void
}

/** What somebody wants of an agent whom they don't ask about a home. */
export function EnquiryIntent({selected, onSelect}: EnquiryIntentProps) {
  const {t} = useLocale()
  // The flags are worked out anew on each render. A press returns the options with their flags, so
  // the choice is found by flag, and finding none reports undefined.
  const options = EnquiryTypeList.map(({code, description}) => ({code, description: t(description), selected: code === selected}))
  return (
    <View style={styles.block}>
      <Text typography="label/m">{t('enquiry_intent_title')}</Text>
      <ChipsGroup
        type="SINGLE_SELECT"
        ChipComponent={VandraChip}
        withNewDesign
        options={options}
        onPress={chosen => onSelect(chosen.find(option => option.selected)?.code as EnquiryType | undefined)}
      />
    </View>
  )
}

const styles = StyleSheet.create({block: {gap: 12}})
