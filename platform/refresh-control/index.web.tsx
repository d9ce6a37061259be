import {useRef, useState, type TouchEvent} from 'react'
import {ActivityIndicator, StyleSheet, View, type RefreshControlProps, type ViewStyle} from 'react-native'

/** How far a finger has to pull the page down, and where the spinner waits until the answer is there. */
const PULL = 64
/** The page follows the finger ever more slowly. */
const RESISTANCE = 0.5

type Props = Pick<RefreshControlProps, 'refreshing' | 'onRefresh' | 'tintColor' | 'progressViewOffset' | 'style' | 'children'>

/** The phone's pull to refresh, for touch screens; a browser has none for a part of the page. The list that it is given to wraps itself in it. */
export function RefreshControl({refreshing, onRefresh, tintColor, progressViewOffset = 0, style, children}: Props) {
  const [pulled, setPulled] = useState(0)
  const start = useRef<{x: number; y: number}>(undefined)
  const scrolled = (event: TouchEvent) => event.currentTarget.lastElementChild!.scrollTop > 0

  function letGo() {
    start.current = undefined
    setPulled(0)
  }

  const pull = {
    onTouchStart(event: TouchEvent) {
      const {clientX: x, clientY: y} = event.touches[0]
      start.current = refreshing || scrolled(event) ? undefined : {x, y}
    },
    onTouchMove(event: TouchEvent) {
      if (!start.current) return
      const {clientX, clientY} = event.touches[0]
      const down = clientY - start.current.y
      const isSwipe = !pulled && Math.abs(clientX - start.current.x) > Math.abs(down)
      if (isSwipe || scrolled(event)) letGo()
      else setPulled(Math.max(0, down * RESISTANCE))
    },
    onTouchEnd() {
      if (start.current && pulled >= PULL) void onRefresh?.()
      letGo()
    },
    onTouchCancel: letGo,
  }

  const shown = refreshing ? PULL : Math.min(pulled, PULL * 1.5)
  return (
    <View style={[style, styles.frame]} {...(pull as object)}>
      {shown > 0 && (
        <View aria-hidden style={[styles.spinner, {top: progressViewOffset + shown - 40, opacity: shown / PULL}]}>
          <ActivityIndicator color={tintColor} animating={refreshing || pulled >= PULL} hidesWhenStopped={false} />
        </View>
      )}
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  frame: {overscrollBehavior: 'contain'} as ViewStyle,
  spinner: {
    position: 'absolute',
    zIndex: 1,
    alignSelf: 'center',
    padding: 6,
    borderRadius: 20,
    backgroundColor: '#FFFFFF',
    boxShadow: '0 1px 6px rgba(0, 0, 0, 0.25)',
    pointerEvents: 'none',
  },
})
