import {useNavigation} from '@react-navigation/native'
import {sharedId} from '@/core/automation/sharedId'
import {failureTexts} from '@/core/result-views/failureTexts'
import {RoundButton} from '@/design-system/button/RoundButton'
import {ArrowLeftOutline} from '@/design-system/icons/ArrowLeftOutline'

interface BackButtonProps {
  /** In place of leaving the screen. */
  onPress?: () => void
  testID?: string
}

/** The way back, at the start of a header. */
export function BackButton({onPress, testID = 'backButton'}: BackButtonProps) {
  const navigation = useNavigation()
  return (
    <RoundButton
      small
      appearance="light"
      aria-label={failureTexts().back}
      {...sharedId(testID)}
      onPress={onPress ?? (() => navigation.goBack())}
    >
      <ArrowLeftOutline />
    </RoundButton>
  )
}
