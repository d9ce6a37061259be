import type {ReactNode} from 'react'
import {Pressable, ScrollView, StyleSheet, useWindowDimensions, type StyleProp, type ViewStyle} from 'react-native'
import {Modal, type ModalProps} from '@/platform/modal'
import {TransitionView} from '../internal/Transition'
import {useBackdropPress} from '../internal/useBackdropPress'
import {useVandra} from '../theme/useVandra'
import {ModalCard} from './ModalCard'

export interface ModalWindowProps extends Omit<ModalProps, 'transparent' | 'style' | 'children'> {
  position?: 'bottom' | 'top' | 'center'
  hasMask?: boolean
  onPressBeside?: () => void
  /** Milliseconds in which the card slides in from below, and out again. */
  slide?: number
  /** Whether the card stands in the window, or is to slide out. */
  isIn?: boolean
  modalStyle?: StyleProp<ViewStyle>
  /** Of the room around the card. */
  stageStyle?: StyleProp<ViewStyle>
  children?: ReactNode
}

const placements = {bottom: 'flex-end', top: 'flex-start', center: 'center'} as const

/** A card over the page, which it darkens. */
export function ModalWindow({
  position = 'bottom',
  hasMask = true,
  onPressBeside = () => {},
  slide = 0,
  isIn = true,
  modalStyle,
  stageStyle,
  children,
  ...props
}: ModalWindowProps) {
  const {spacing} = useVandra()
  const {height} = useWindowDimensions()
  const isOpen = Boolean(props.visible) && !props.isLeaving
  const pressBeside = useBackdropPress(isOpen, onPressBeside)
  return (
    <Modal {...props} transparent style={[styles.window, modalStyle]}>
      <TransitionView
        transition={{transform: slide}}
        style={[
          styles.stage,
          {padding: spacing('x3'), justifyContent: placements[position] ?? 'center', transform: [{translateY: isIn ? 0 : height}]},
          stageStyle,
        ]}
      >
        <ModalCard>
          <ScrollView alwaysBounceVertical={false} keyboardShouldPersistTaps="handled">
            {children}
          </ScrollView>
        </ModalCard>
      </TransitionView>
      {/* Last, so that the focus goes to the card. */}
      {hasMask ? (
        <TransitionView transition={{opacity: slide}} style={[styles.mask, {opacity: isIn ? 1 : 0}]}>
          <Pressable style={StyleSheet.absoluteFill} onPress={pressBeside} tabIndex={-1} aria-hidden />
        </TransitionView>
      ) : null}
    </Modal>
  )
}

const styles = StyleSheet.create({
  window: {position: 'absolute', inset: 0, pointerEvents: 'box-none'},
  stage: {flex: 1, zIndex: 1, pointerEvents: 'box-none'},
  mask: {position: 'absolute', inset: 0, backgroundColor: 'rgba(0, 0, 0, 0.5)'},
})
