import {observer} from 'mobx-react-lite'
import {Overlay} from '@/core/sections/Overlay'
import {messages} from './messages'

const loadMessage = async () => (await import('./ShownMessage')).ShownMessage

/** Stands once, beside everything that has something to say. */
export const MessageHost = observer(function MessageHost() {
  const {shown, close} = messages
  return <Overlay load={loadMessage} occasion={shown} props={shown && {message: shown, onClose: close}} />
})
