import {type SyntheticEvent, useEffectEvent, useLayoutEffect, useRef} from 'react'
import {createPortal} from 'react-dom'
import {StyleSheet, View, type HostInstance, type ViewStyle} from 'react-native'
import {useLeavable} from './leaveWindows'
import type {ModalProps} from './types'
import {useDismissal} from './useDismissal'
import {openWindow} from './windows'

export type {ModalProps}

export function Modal({visible = true, onDismiss, ...props}: ModalProps) {
  useDismissal(visible, onDismiss)
  return visible && createPortal(<Window {...props} />, document.body)
}

/** React would hand it on to whatever the window was opened from, as a press or a pull there. The document still hears of it. */
const keep = (event: SyntheticEvent) => {
  event.isPropagationStopped = () => true
}
const kept = {onClick: keep, onKeyDown: keep, onTouchStart: keep} as object

function Window({isLeaving = false, isOfPage, transparent, onRequestClose, ...props}: ModalProps) {
  const window = useRef<HostInstance>(null)
  const leave = useEffectEvent(() => onRequestClose?.(undefined as never))
  useLeavable(!isLeaving && !isOfPage, () => onRequestClose?.(undefined as never))
  useLayoutEffect(() => {
    if (!isLeaving) return openWindow(window.current as unknown as HTMLElement, () => leave())
  }, [isLeaving])
  return (
    <View
      {...props}
      {...kept}
      ref={window}
      role={isLeaving ? undefined : 'dialog'}
      aria-modal={!isLeaving}
      tabIndex={-1}
      style={[styles.window, !transparent && styles.opaque]}
    />
  )
}

const styles = StyleSheet.create({
  window: {position: 'fixed', zIndex: 9999, inset: 0, outlineStyle: 'none'} as unknown as ViewStyle,
  opaque: {backgroundColor: 'white'},
})
