import {CustomSuccessPopUp} from './CustomSuccessPopUp'
import {MessageDialog} from './MessageDialog'
import type {Message} from './messages'

/** What has gone well passes by; everything else waits until it is read. */
export const ShownMessage = ({title, text, isSuccess, onClose}: Message & {onClose: () => void}) =>
  isSuccess ? (
    <CustomSuccessPopUp title={title} text={text} onClose={onClose} />
  ) : (
    <MessageDialog title={title} message={text} cancel="OK" onClose={onClose} />
  )
