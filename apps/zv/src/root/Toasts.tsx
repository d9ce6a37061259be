import {useSyncExternalStore} from 'react'
import {Overlay} from '@/core/sections/Overlay'
import {toastStore} from '@zv/kit/overlays/toast/Toast'

const loadToastHost = async () => (await import('@zv/kit/overlays/toast/ToastHost')).ToastHost

/** The toast host. The first screen does without its code. */
export function Toasts() {
  const toast = useSyncExternalStore(toastStore.subscribe, toastStore.get, toastStore.get)
  return <Overlay load={loadToastHost} occasion={toast} props={{}} />
}
