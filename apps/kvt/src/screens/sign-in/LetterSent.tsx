import {Button} from '@/design-system/button/Button'
import {SignInPage} from './SignInPage'
import {t} from './texts'

interface LetterSentProps {
  title: string
  description: string
  onClose: () => void
}

/** It goes on with the link in their inbox. */
export const LetterSent = ({onClose, ...words}: LetterSentProps) => (
  <SignInPage {...words}>
    <Button onPress={onClose}>
      <Button.Text>{t('ok')}</Button.Text>
    </Button>
  </SignInPage>
)
