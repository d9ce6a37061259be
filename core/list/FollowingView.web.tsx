/*
 * Puts a look computed from the scroll position straight on a DOM element, so scrolling renders
 * nothing in React. A layout effect applies it for the current position before the first paint,
 * then hands the same function to the position for later offsets.
 */
import {useLayoutEffect, useRef, type ComponentRef} from 'react'
import {View} from 'react-native'
import type {FollowingViewProps, Motion} from './FollowingView.types'
import type {FollowedPosition} from './useScrollPosition.web'

const cssOf = ([{translateX}, {translateY}, {scale}]: Motion) => `translate(${translateX}px, ${translateY}px) scale(${scale})`

/** Changes its look as something is scrolled. Only its style is touched: nothing is drawn again. */
export function FollowingView({position, look, ...props}: FollowingViewProps) {
  const view = useRef<ComponentRef<typeof View>>(null)
  useLayoutEffect(() => {
    const {style} = view.current as unknown as HTMLElement
    const follow = (scrolled: number) => {
      const {transform, ...plain} = look(scrolled)
      // Opacity is a bare number, while left and width need a unit: 12 becomes "12px".
      for (const [name, value] of Object.entries(plain)) style.setProperty(name, name === 'opacity' ? `${value}` : `${value}px`)
      if (transform) style.transform = cssOf(transform)
    }
    follow(position.value)
    return (position as FollowedPosition).follow(follow)
  }, [position, look])
  return <View ref={view} {...props} />
}
