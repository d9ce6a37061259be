/*
 * Subscribes to the toast store and draws what it holds, above the footer of the screen.
 * useNoticeTime gets the toast with its time and calls Toast.hide at the end. That marks the toast
 * as leaving, the host fades and slides it down by 40, and the store drops it after MOVE_MS.
 */
import {useSyncExternalStore} from 'react'
import {StyleSheet} from 'react-native'
import {useFooterHeight} from '@/core/navigation/footer'
import {useNoticeTime} from '@/core/notice/useNoticeTime'
import {LiveView} from '@/design-system/internal/Live'
import {TransitionView} from '@/design-system/internal/Transition'
import {AlertToast} from './AlertToast'
import {BaseToast} from './BaseToast'
import {ProfileUpdateToast} from './ProfileUpdateToast'
import {SuccessToast} from './SuccessToast'
import {hasAction, MOVE_MS, Toast, toastStore, type ToastOptions} from './Toast'

const DEFAULT_VISIBILITY_TIME = 4000

/** Draws the toasts. It stands once in the app, over all its screens. */
export function ToastHost() {
  const shown = useSyncExternalStore(toastStore.subscribe, toastStore.get, toastStore.get)
  const footer = useFooterHeight()
  // Null as soon as the toast is leaving, which ends its notice and starts the way out. The
  // drawing below goes by shown instead, so the content stays visible while it moves.
  const toast = shown && !shown.isLeaving ? shown.toast : null

  const time = useNoticeTime({
    notice: toast,
    ms: toast?.visibilityTime ?? DEFAULT_VISIBILITY_TIME,
    hasAction: toast !== null && hasAction(toast),
    onEnd: Toast.hide,
  })

  return (
    <TransitionView
      transition={{transform: MOVE_MS, opacity: MOVE_MS}}
      style={[styles.host, {bottom: footer}, toast ? styles.here : styles.away]}
    >
      <LiveView {...time} role="status" style={styles.message}>
        {shown ? <Drawn {...shown.toast} /> : null}
      </LiveView>
    </TransitionView>
  )
}

/**
 * The last return takes both 'success' and a toast without a type.
 */
function Drawn(toast: ToastOptions) {
  if (toast.type === 'vandraSuccess') return <SuccessToast {...toast.props} />
  if (toast.type === 'preferenceUpdated') return <ProfileUpdateToast {...toast.props} />
  if (toast.type === 'alert') return <AlertToast {...toast.props} />
  return <BaseToast {...toast.props} />
}

/**
 * With box-none the full-width host takes no touches itself, so the screen beside a toast can
 * still be pressed.
 */
const styles = StyleSheet.create({
  host: {position: 'absolute', left: 0, right: 0, pointerEvents: 'box-none'},
  message: {pointerEvents: 'box-none'},
  here: {opacity: 1, transform: [{translateY: 0}]},
  away: {opacity: 0, transform: [{translateY: 40}]},
})
