import {Modal as PhoneModal, Platform} from 'react-native'
import {InReach} from '../announce/InReach'
import {useLeavable} from './leaveWindows'
import type {ModalProps} from './types'
import {useDismissal} from './useDismissal'

export type {ModalProps}

export function Modal({visible = true, isOfPage, onDismiss, children, ...props}: ModalProps) {
  // Only iPhones tell by themselves that a window has gone.
  useDismissal(visible, Platform.OS === 'android' ? onDismiss : undefined)
  useLeavable(visible && !isOfPage, () => props.onRequestClose?.(undefined as never))
  return (
    <PhoneModal {...props} visible={visible} onDismiss={onDismiss}>
      {/* Whatever has become of the page that it belongs to. */}
      <InReach value>{children}</InReach>
    </PhoneModal>
  )
}
