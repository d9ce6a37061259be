import {observer} from 'mobx-react-lite'
import {Overlay} from '@/core/sections/Overlay'
import {messages} from './messages'

const loadDialog = async () => (await import('./MessageDialog')).MessageDialog

/** Stands once, beside everything that has something to say. */
export const MessageHost = observer(function MessageHost() {
  const {shown, close} = messages
  const props = shown && {title: shown.title, message: shown.text, cancel: 'OK', onClose: close}
  return <Overlay load={loadDialog} occasion={shown} props={props} />
})
