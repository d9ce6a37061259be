import {useLayoutEffect, useRef} from 'react'
import {type HostInstance, View, type ViewStyle} from 'react-native'
import type {AnimationViewProps} from './Animation.types'

const cssOf = ({transform, ...style}: ViewStyle) => ({
  ...style,
  ...(Array.isArray(transform) && {
    transform: transform
      .flatMap(move => Object.entries(move as Record<string, number>))
      .map(([name, value]) => `${name}(${value}${name.startsWith('translate') ? 'px' : ''})`)
      .join(' '),
  }),
})

/** Moves by itself, from the moment it is there; the browser does it while scripts are busy. */
export function AnimationView({steps, duration, isEndless = false, ...props}: AnimationViewProps) {
  const view = useRef<HostInstance>(null)
  const begun = useRef({steps, duration, isEndless})
  useLayoutEffect(() => {
    const {steps: frames, duration: ms, isEndless: isRepeated} = begun.current
    const element = view.current as unknown as HTMLElement
    // Tests draw without a browser.
    const animation = element.animate?.(frames.map(cssOf) as Keyframe[], {
      duration: ms,
      iterations: isRepeated ? Infinity : 1,
      fill: 'forwards',
    })
    return () => animation?.cancel()
  }, [])
  return <View {...props} ref={view} />
}
