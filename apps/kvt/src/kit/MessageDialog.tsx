import {Modal} from '@/design-system/modal/Modal'
import {Question} from '@/design-system/modal/Question'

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
  const goAhead = positive && {
    title: positive.title,
    onPress() {
      onClose()
      positive.onPress()
    },
  }
  const back = {title: cancel, onPress: onClose}
  return (
    <Modal position="center" aria-label={title} onDismiss={onClose} onRequestClose={onClose}>
      <Question title={title} message={message} answers={goAhead ? [back, goAhead] : [back]} />
    </Modal>
  )
}
