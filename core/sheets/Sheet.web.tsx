import {useEffect, useImperativeHandle, useRef, useState} from 'react'
import {Pressable, StyleSheet, useWindowDimensions, View, type ViewStyle} from 'react-native'
import {TransitionView} from '@/design-system/internal/Transition'
import {useBackdropPress} from '@/design-system/internal/useBackdropPress'
import {Modal} from '@/platform/modal'
import {paced} from '@/platform/pace'
import type {SheetProps} from './types'
import {usePull} from './usePull'

const SLIDE_MS = paced(250)

// The phone's sheet would bring two animation libraries into the first page; a browser needs neither.
export function Sheet<Data>({
  ref,
  'aria-label': label,
  children,
  snapPoints,
  grip,
  backdrop = 'closes',
  onBack,
  onBackdropPress,
  onChange,
  onDismiss,
  style,
  bottomInset = 0,
}: SheetProps<Data>) {
  const window = useWindowDimensions()
  const [content, setContent] = useState<{data?: Data}>()
  const [stop, setStop] = useState(-1)
  const report = useRef({onChange, onDismiss})
  useEffect(() => {
    report.current = {onChange, onDismiss}
  })

  const dismiss = () => setStop(-1)
  useImperativeHandle(ref, () => ({
    present(data) {
      setContent({data})
      setStop(0)
    },
    dismiss,
  }))

  useEffect(() => {
    if (!content) return
    const settled = setTimeout(() => {
      report.current.onChange?.(stop)
      if (stop >= 0) return
      setContent(undefined)
      report.current.onDismiss?.()
    }, SLIDE_MS)
    return () => clearTimeout(settled)
  }, [content, stop])

  const pressBeside = useBackdropPress(Boolean(content), () => {
    onBackdropPress?.()
    if (backdrop === 'closes') dismiss()
    if (backdrop === 'clear') setStop(0)
  })

  const {pulled, grip: pull} = usePull(way => {
    if (way === 'down') setStop(stop - 1)
    else if (snapPoints && stop < snapPoints.length - 1) setStop(stop + 1)
  })

  const isOpen = stop >= 0
  const height = snapPoints && heightOf(snapPoints[Math.max(stop, 0)], window.height)
  return (
    <Modal
      aria-label={label}
      transparent
      visible={Boolean(content)}
      isLeaving={!isOpen}
      onRequestClose={() => {
        onBack?.()
        dismiss()
      }}
    >
      <TransitionView
        transition={{transform: pulled ? 0 : SLIDE_MS, height: pulled ? 0 : SLIDE_MS}}
        style={[
          styles.sheet,
          {bottom: bottomInset, maxHeight: window.height * 0.9, height: height && height + Math.max(0, -pulled)},
          style,
          {transform: [{translateY: isOpen ? Math.max(0, pulled) : '100%'}]},
        ]}
      >
        {grip ? (
          <View style={styles.grip} {...(pull as object)}>
            {grip}
          </View>
        ) : null}
        {typeof children === 'function' ? children(content ?? {}) : children}
      </TransitionView>
      {/* Last, so that the focus goes to the sheet. */}
      <TransitionView
        transition={{opacity: SLIDE_MS}}
        style={[styles.backdrop, backdrop !== 'clear' && styles.dimmed, !isOpen && styles.unseen]}
      >
        <Pressable style={StyleSheet.absoluteFill} onPress={pressBeside} tabIndex={-1} aria-hidden />
      </TransitionView>
    </Modal>
  )
}

const heightOf = (point: number | `${number}%`, windowHeight: number) =>
  typeof point === 'number' ? point : (windowHeight * Number.parseFloat(point)) / 100

const styles = StyleSheet.create({
  backdrop: {position: 'absolute', inset: 0, animationKeyframes: {from: {opacity: 0}}, animationDuration: `${SLIDE_MS}ms`} as ViewStyle,
  dimmed: {backgroundColor: 'rgba(44, 44, 44, 0.6)'},
  unseen: {opacity: 0},
  sheet: {
    position: 'absolute',
    zIndex: 1,
    left: 0,
    right: 0,
    animationKeyframes: {from: {transform: 'translateY(100%)'}},
    animationDuration: `${SLIDE_MS}ms`,
    animationTimingFunction: 'ease-out',
  } as ViewStyle,
  grip: {touchAction: 'none', userSelect: 'none', cursor: 'grab'} as object,
})
