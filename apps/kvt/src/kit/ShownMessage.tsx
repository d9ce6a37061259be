import {CustomSuccessPopUp} from './CustomSuccessPopUp'
import {MessageDialog} from './MessageDialog'
import type {Message} from './messages'

/** What has gone well passes by; everything else waits until it is read. */
export const ShownMessage = ({message, onClose}: {message: Message; onClose: () => void}) =>
  message.isSuccess ? (
    <CustomSuccessPopUp message={message} onClose={onClose} />
  ) : (
    <MessageDialog title={message.title} message={message.text} cancel="OK" onClose={onClose} />
  )
