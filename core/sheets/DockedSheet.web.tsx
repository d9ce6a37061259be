import {useEffect, useImperativeHandle, useRef, useState, type ComponentRef} from 'react'
import {ScrollView, StyleSheet, View, type HostInstance} from 'react-native'
import {useKeys} from '@/core/keyboard/useKeys'
import {useBackPress} from '@/core/navigation/useBackPress'
import {TransitionView} from '@/design-system/internal/Transition'
import {announce} from '@/platform/announce'
import {focusAt, placeOf} from '@/platform/focus/place'
import {paced} from '@/platform/pace'
import {isNearEnd} from './isNearEnd'
import type {DockedSheetProps} from './types'
import {usePull} from './usePull'

const SLIDE_MS = paced(250)

export function DockedSheet({
  ref,
  'aria-label': label,
  children,
  stops,
  closesOnBack = true,
  grip,
  onDismiss,
  onEndNear,
  style,
}: DockedSheetProps) {
  const [stop, setStop] = useState(-1)
  const [isDrawn, setDrawn] = useState(false)
  const content = useRef<ComponentRef<typeof ScrollView>>(null)
  const isOpen = stop >= 0
  const sheet = useRef<HostInstance>(null)
  const gone = useRef<ReturnType<typeof setTimeout>>(undefined)
  /** Has the focus again afterwards. */
  const opener = useRef(placeOf(null))
  useImperativeHandle(ref, () => ({
    present() {
      if (!isOpen) opener.current = placeOf(document.activeElement)
      setDrawn(true)
      // From its place below the edge it slides in.
      requestAnimationFrame(() => {
        // One that is still sliding away may have gone meanwhile, or be about to.
        clearTimeout(gone.current)
        setDrawn(true)
        setStop(0)
      })
      content.current?.scrollTo({y: 0, animated: false})
    },
    dismiss: () => setStop(-1),
  }))
  const {pulled, grip: pull} = usePull(way => {
    if (way === 'up') return setStop(Math.min(stop + 1, stops.length - 1))
    setStop(stop - 1)
    if (stop === 0) onDismiss?.()
  })
  function close() {
    if (!isOpen || !closesOnBack) return false
    setStop(-1)
    onDismiss?.()
    return true
  }
  useBackPress(close)
  useKeys({
    Escape() {
      // Below another page or a window it isn't meant.
      if (!(sheet.current as HTMLElement | null)?.closest('[inert]')) close()
    },
  })

  // The focus stays where the sheet was opened.
  useEffect(() => {
    if (isOpen && label) announce(label)
  }, [isOpen, label])

  useEffect(() => {
    if (isOpen) return
    if ((sheet.current as HTMLElement | null)?.contains(document.activeElement)) focusAt(opener.current)
    gone.current = setTimeout(() => setDrawn(false), SLIDE_MS)
    return () => clearTimeout(gone.current)
  }, [isOpen])

  if (!isDrawn) return null
  const height = stops[Math.min(Math.max(stop, 0), stops.length - 1)] + Math.max(0, -pulled)
  return (
    <TransitionView
      ref={sheet}
      {...{inert: !isOpen}}
      role="region"
      aria-label={label}
      transition={{transform: pulled ? 0 : SLIDE_MS, height: pulled ? 0 : SLIDE_MS}}
      style={[styles.sheet, {height}, style, {transform: [{translateY: isOpen ? Math.max(0, pulled) : height + 16}]}]}
    >
      <View style={styles.grip} {...(pull as object)}>
        {grip}
      </View>
      <ScrollView
        ref={content}
        style={styles.content}
        scrollEventThrottle={100}
        onScroll={({nativeEvent}) => isOpen && isNearEnd(nativeEvent) && onEndNear?.()}
      >
        {children}
      </ScrollView>
    </TransitionView>
  )
}

const styles = StyleSheet.create({
  sheet: {position: 'absolute', zIndex: 1, right: 0, bottom: 0, left: 0, maxHeight: '100%'},
  grip: {touchAction: 'none', userSelect: 'none', cursor: 'grab'} as object,
  content: {flex: 1},
})
