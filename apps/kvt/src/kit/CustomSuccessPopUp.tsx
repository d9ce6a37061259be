import {useEffect, useEffectEvent} from 'react'
import {StyleSheet} from 'react-native'
import {Icon} from '@/design-system/icon/Icon'
import {CheckRadioCircleCheckboxCheckCheckmarkConfirmFill} from '@/design-system/icons/CheckRadioCircleCheckboxCheckCheckmarkConfirmFill'
import {LiveView} from '@/design-system/internal/Live'
import {Modal} from '@/design-system/modal/Modal'
import {Text} from '@/design-system/text/Text'
import type {Message} from './messages'

const SHOWN_MS = 3000

interface CustomSuccessPopUpProps {
  message: Message
  onClose: () => void
}

/** Says that something has gone well to somebody who is about to go on. It leaves by itself, or when they press beside it. */
export function CustomSuccessPopUp({message, onClose}: CustomSuccessPopUpProps) {
  const {title, text} = message
  const close = useEffectEvent(onClose)
  useEffect(() => {
    const timer = setTimeout(() => close(), SHOWN_MS)
    return () => clearTimeout(timer)
    // Another one may say the same, and has its own time.
  }, [message])
  return (
    <Modal animationType="slide" aria-label={title} onDismiss={onClose} onRequestClose={onClose}>
      <Modal.Body>
        <LiveView role="status" style={styles.card}>
          <Icon icon={CheckRadioCircleCheckboxCheckCheckmarkConfirmFill} width={48} height={48} color="icon/success/primary" />
          <Text typography="title/xs" style={styles.text}>
            {title}
          </Text>
          <Text typography="body/s" color="text/active/secondary" style={styles.text}>
            {text}
          </Text>
        </LiveView>
      </Modal.Body>
    </Modal>
  )
}

const styles = StyleSheet.create({card: {alignItems: 'center', gap: 8, paddingVertical: 8}, text: {textAlign: 'center'}})
