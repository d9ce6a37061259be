import {useSyncExternalStore} from 'react'
import {usePutAside} from '@/core/account/usePutAside'
import {Overlay} from '@/core/sections/Overlay'
import {Toast, toastStore} from '@zv/kit/overlays/toast/Toast'

const loadToastHost = async () => (await import('@zv/kit/overlays/toast/ToastHost')).ToastHost

/** The toast host. The first screen does without its code. */
export function Toasts() {
  const toast = useSyncExternalStore(toastStore.subscribe, toastStore.get, toastStore.get)
  // It may name what only the last user knows, and offer to bring it back.
  usePutAside(Toast.hide)
  return <Overlay load={loadToastHost} occasion={toast} props={{}} />
}
