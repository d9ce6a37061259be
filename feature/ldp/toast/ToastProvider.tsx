/*
 * Holds the one message that its page shows, and takes requests from the service while mounted.
 */
import {useEffect, useRef, useState} from 'react'
import {Toast} from './Toast'
import {type ToastRequest, ToastService} from './ToastService'

export function ToastProvider() {
  const [toast, setToast] = useState<{request: ToastRequest; key: number}>()
  const count = useRef(0)
  // The new key remounts the toast, so even a repeated text starts its time afresh. A message that
  // is replaced never gets its `onHide`.
  useEffect(() => ToastService.register(request => setToast({request, key: ++count.current})), [])
  if (!toast) return null
  const {text, duration, onHide} = toast.request
  return (
    <Toast
      key={toast.key}
      text={text}
      duration={duration}
      onHide={() => {
        // Cleared first, since `onHide` may show the next message, which would otherwise be wiped.
        setToast(undefined)
        onHide?.()
      }}
    />
  )
}
