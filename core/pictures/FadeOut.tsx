import {useEffect, useLayoutEffect, useRef, type ReactNode} from 'react'
import type {StyleProp, ViewStyle} from 'react-native'
import {TransitionView} from '@/design-system/internal/Transition'
import {paced} from '@/platform/pace'

const DURATION = paced(200)

interface FadeOutProps {
  hidden?: boolean
  /** Without it the content goes at once. */
  withAnimation?: boolean
  onHidden?: () => void
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

export function FadeOut({hidden = false, withAnimation = false, onHidden, style, children}: FadeOutProps) {
  const report = useRef(onHidden)
  useLayoutEffect(() => {
    report.current = onHidden
  })
  useLayoutEffect(() => {
    if (hidden && !withAnimation) report.current?.()
  }, [hidden, withAnimation])
  useEffect(() => {
    if (!hidden || !withAnimation) return
    const timer = setTimeout(() => report.current?.(), DURATION)
    return () => clearTimeout(timer)
  }, [hidden, withAnimation])

  return (
    <TransitionView transition={{opacity: hidden && withAnimation ? DURATION : 0}} style={[style, {opacity: hidden ? 0 : 1}]}>
      {children}
    </TransitionView>
  )
}
