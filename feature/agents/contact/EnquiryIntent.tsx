import {useAtom, useAtomValue} from 'jotai'
import {useEffect} from 'react'
import {View} from 'react-native'
import {EnquiryType, EnquiryTypeList} from '@/core/enquiry/enquiryTypes'
import {Chip} from '@/design-system/chip/Chip'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'
import {leadIntentParamAtom} from '../state/params'
import {type AgentTextKey, agentText} from '../texts/agentText'
import {enquiryIntentSelectionAtom} from './contactAtoms'

/** What somebody wants of the agent: at first what they were about to do when they came. */
export function EnquiryIntent() {
  const {spacing} = useVandra()
  const leadIntent = useAtomValue(leadIntentParamAtom)
  const [selected, select] = useAtom(enquiryIntentSelectionAtom)
  useEffect(() => {
    select(EnquiryTypeList.find(({code}) => code === leadIntent)?.code ?? EnquiryType.Buy)
  }, [leadIntent, select])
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
