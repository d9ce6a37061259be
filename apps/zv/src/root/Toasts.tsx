import {lazy, Suspense, useEffect, useState} from 'react'
import {toastStore} from '@zv/kit/overlays/toast/Toast'

const ToastHost = lazy(async () => ({default: (await import('@zv/kit/overlays/toast/ToastHost')).ToastHost}))

/** The toast host. Its code comes with the first toast. */
export function Toasts() {
  const [isNeeded, setIsNeeded] = useState(false)
  useEffect(() => toastStore.subscribe(() => setIsNeeded(true)), [])
  if (!isNeeded) return null
  return (
    <Suspense>
      <ToastHost />
    </Suspense>
  )
}
