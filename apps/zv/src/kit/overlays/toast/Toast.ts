/*
 * Keeps the one toast on show in a module variable, so that code outside React can show and hide
 * it. Toast changes it, and toastStore lets the host read it and hear of changes. A toast is
 * shown, then marked as leaving while it moves out, then dropped. The look modules are imported as
 * types alone, so AlertToast can import Toast without a cycle at run time.
 */
import {paced} from '@/platform/pace'
import type {AlertToastProps} from './AlertToast'
import type {BaseToastProps} from './BaseToast'
import type {ProfileUpdateToastProps} from './ProfileUpdateToast'
import type {SuccessToastProps} from './SuccessToast'

interface ToastProps {
  success: BaseToastProps
  vandraSuccess: SuccessToastProps
  preferenceUpdated: ProfileUpdateToastProps
  alert: AlertToastProps
}

/**
 * The type decides which props are allowed; leaving it out means the same as 'success'.
 */
type Look =
  | {type?: 'success'; props: BaseToastProps}
  | {[Type in keyof ToastProps]: {type: Type; props: ToastProps[Type]}}[keyof ToastProps]

export type ToastOptions = Look & {
  /** Milliseconds. */
  visibilityTime?: number
  /** Called once it has gone, however that came about. */
  onHide?: () => void
}

/**
 * An empty buttonList counts as no action, and so does a close button.
 */
export const hasAction = ({props}: ToastOptions) =>
  Boolean(
    ('actionButton' in props && props.actionButton) ||
    ('buttonList' in props && props.buttonList?.length) ||
    ('link' in props && props.link),
  )

export const MOVE_MS = paced(250)

interface Shown {
  toast: ToastOptions
  isLeaving: boolean
}

let shown: Shown | null = null
const listeners = new Set<() => void>()
const tell = () => listeners.forEach(listener => listener())

/**
 * Each change stores a new object, as useSyncExternalStore notices a change by identity.
 */
function set(next: Shown | null) {
  shown = next
  tell()
}

/**
 * A toast already leaving is skipped, so its onHide runs once. The timer clears the store only if
 * this same leaving toast is still in it; one shown in the meantime stays.
 */
function hide() {
  if (!shown || shown.isLeaving) return
  const {toast} = shown
  const left = {toast, isLeaving: true}
  set(left)
  setTimeout(() => shown === left && set(null), MOVE_MS)
  toast.onHide?.()
}

/** Short messages at the bottom of the screen, one at a time. */
export const Toast = {
  show(toast: ToastOptions) {
    hide()
    set({toast, isLeaving: false})
  },
  hide,
}

export const toastStore = {
  get: () => shown,
  subscribe(listener: () => void) {
    listeners.add(listener)
    return () => void listeners.delete(listener)
  },
}
