import {StyleSheet, View} from 'react-native'
import {Button} from '@/design-system/button/Button'
import {buttonRow} from '@/design-system/button/buttonRow'
import {StarFavoriteAwardFill} from '@/design-system/icons/StarFavoriteAwardFill'
import {Modal} from '@/design-system/modal/Modal'
import {Text} from '@/design-system/text/Text'
import {textsFrom} from '@kvt/base/texts'
import {IconDisc} from '@kvt/kit/IconDisc'

const t = textsFrom({
  bookmark_login_prompt_title: 'Log in to save this',
  bookmark_login_prompt_subtitle: 'You’ll find it under “Saved” on any phone you log in to.',
  skip: 'Not now',
  login: 'Log in',
})

interface LoginPromptProps {
  onClose: () => void
  onSkip: () => void
  onLogin: () => void
}

/** Tells a guest what a star is for, before it takes them away from the home. */
export const LoginPrompt = ({onClose, onSkip, onLogin}: LoginPromptProps) => (
  <Modal aria-label={t('bookmark_login_prompt_title')} position="center" pressMaskToDismiss={false} onRequestClose={onClose}>
    <Modal.Body>
      <View style={styles.content}>
        <IconDisc isWarm icon={StarFavoriteAwardFill} />
        <Text role="heading" typography="title/xs" style={styles.words}>
          {t('bookmark_login_prompt_title')}
        </Text>
        <Text typography="body/s" color="text/active/secondary" style={styles.words}>
          {t('bookmark_login_prompt_subtitle')}
        </Text>
        <View style={[buttonRow.row, styles.buttons]}>
          <Button type="secondary" style={buttonRow.button} onPress={onSkip}>
            <Button.Text>{t('skip')}</Button.Text>
          </Button>
          <Button style={buttonRow.button} onPress={onLogin}>
            <Button.Text>{t('login')}</Button.Text>
          </Button>
        </View>
      </View>
    </Modal.Body>
  </Modal>
)

const styles = StyleSheet.create({
  content: {alignItems: 'center', gap: 12, paddingTop: 8},
  words: {textAlign: 'center'},
  buttons: {alignSelf: 'stretch', paddingTop: 12},
})
