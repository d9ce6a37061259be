import {useSyncExternalStore} from 'react'
import {useAfterSignOut} from '@/core/account/useAfterSignOut'
import {usePutAside} from '@/core/account/usePutAside'
import {Overlay} from '@/core/sections/Overlay'
import {hasAction, Toast, toastStore} from '@zv/kit/overlays/toast/Toast'

const loadToastHost = async () => (await import('@zv/kit/overlays/toast/ToastHost')).ToastHost

/** The toast host. The first screen does without its code. */
export function Toasts() {
  const toast = useSyncExternalStore(toastStore.subscribe, toastStore.get, toastStore.get)
  // It may name what only the last user knows.
  useAfterSignOut(Toast.hide)
  // What it offers to bring back is theirs. Else whoever's login has just ended still reads what became of their press.
  usePutAside(() => {
    if (toast && hasAction(toast.toast)) Toast.hide()
  })
  return <Overlay load={loadToastHost} occasion={toast} props={{}} />
}
