import {View} from 'react-native'
import {sharedId} from '@/core/automation/sharedId'
import {Icon} from '@/design-system/icon/Icon'
import {QuestionmarkFaqHelpQuestionaireFill} from '@/design-system/icons/QuestionmarkFaqHelpQuestionaireFill'
import {Text} from '@/design-system/text/Text'
import {useVandra} from '@/design-system/theme/useVandra'

/** Says which places there are none of. */
export function NoPlaces({text, testID}: {text: string; testID?: string}) {
  const {spacing} = useVandra()
  return (
    <View {...sharedId(testID)} style={{alignItems: 'center', gap: spacing('x3'), padding: spacing('x6')}}>
      <Icon icon={QuestionmarkFaqHelpQuestionaireFill} />
      <Text typography="label/s" style={{textAlign: 'center'}}>
        {text}
      </Text>
    </View>
  )
}
