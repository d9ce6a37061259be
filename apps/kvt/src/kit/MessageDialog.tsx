import {StyleSheet, View} from 'react-native'
import {Button} from '@/design-system/button/Button'
import {Modal} from '@/design-system/modal/Modal'
import {Text} from '@/design-system/text/Text'
import {buttonRow} from './buttonRow'

interface MessageDialogProps {
  title: string
  message: string
  /** What goes ahead; nothing where there is only something to know. */
  positive?: {title: string; onPress: () => void}
  cancel: string
  /** Whichever way it is left; what goes ahead does so afterwards. */
  onClose: () => void
}

/** Asks before something happens that can't be undone, or says what is in the way. */
export function MessageDialog({title, message, positive, cancel, onClose}: MessageDialogProps) {
  return (
    <Modal position="center" aria-label={title} onDismiss={onClose} onRequestClose={onClose}>
      <Modal.Body style={styles.card}>
        <Text role="heading" typography="title/xs">
          {title}
        </Text>
        <Text typography="body/s" color="text/active/secondary" style={styles.message}>
          {message}
        </Text>
        <View style={[buttonRow.row, styles.buttons]}>
          <Button type={positive && 'secondary'} style={buttonRow.button} onPress={onClose}>
            <Button.Text>{cancel}</Button.Text>
          </Button>
          {positive && (
            <Button
              style={buttonRow.button}
              onPress={() => {
                onClose()
                positive.onPress()
              }}
            >
              <Button.Text>{positive.title}</Button.Text>
            </Button>
          )}
        </View>
      </Modal.Body>
    </Modal>
  )
}

const styles = StyleSheet.create({
  card: {padding: 20},
  message: {paddingTop: 8},
  buttons: {paddingTop: 24},
})
