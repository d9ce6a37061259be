/*
 * Offers the kinds of enquiry as a group of radio chips and keeps the choice in
 * enquiryIntentSelectionAtom, from where the leads, the chat's text and the enquiry form take it.
 */
import {useAtom} from 'jotai'
import {View} from 'react-native'
import {EnquiryTypeList} from '@/core/enquiry/enquiryTypes'
import {Chip} from '@/design-system/chip/Chip'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {type AgentTextKey, agentText} from '../texts/agentText'
import {enquiryIntentSelectionAtom} from './contactAtoms'

/** What somebody wants of the agent. */
export function EnquiryIntent() {
  const {spacing} = useVandra()
  // The atom starts as undefined, which checks no chip. ContactBar sets it before it opens the
  // sheet, so one is already chosen there, Buy if nothing else fits.
  const [selected, select] = useAtom(enquiryIntentSelectionAtom)
  return (
    <View role="radiogroup" aria-label={agentText('enquiry_intent_title')} style={{gap: spacing('x3')}}>
      <Text typography="label/m">{agentText('enquiry_intent_title')}</Text>
      <View style={{flexDirection: 'row', flexWrap: 'wrap', gap: spacing('x2')}}>
        {EnquiryTypeList.map(({code, description}) => (
          <Chip
            key={code}
            role="radio"
            aria-pressed={undefined}
            aria-checked={code === selected}
            active={code === selected}
            onPress={() => select(code)}
          >
            <Chip.Text>{agentText(description as AgentTextKey)}</Chip.Text>
          </Chip>
        ))}
      </View>
    </View>
  )
}
