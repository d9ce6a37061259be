import {observer} from 'mobx-react-lite'
import {lazy, Suspense} from 'react'
import {messages} from './messages'

const MessageDialog = lazy(async () => ({default: (await import('./MessageDialog')).MessageDialog}))

/** Stands once, beside everything that has something to say. */
export const MessageHost = observer(function MessageHost() {
  const {shown, close} = messages
  if (!shown) return null
  return (
    <Suspense>
      <MessageDialog title={shown.title} message={shown.text} cancel="OK" onClose={close} />
    </Suspense>
  )
})
