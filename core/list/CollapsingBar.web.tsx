import {useEffect, useEffectEvent, useRef, type ComponentRef} from 'react'
import {View} from 'react-native'
import {paced} from '@/platform/pace'
import {atTop, barPlace, barStateOf, type Collapse, collapse, LIST_HEADER_HEIGHT, REST, settle} from './collapse'
import type {CollapsingBarProps} from './CollapsingBar.types'
import type {FollowedPosition} from './useScrollPosition.web'

/** Slides up with the list and comes back on the way up. Only its style is touched: nothing is drawn again while the list scrolls. */
export function CollapsingBar({scrollPosition, onChange, top, waitsWithin, style: shadow, children}: CollapsingBarProps) {
  const bar = useRef<ComponentRef<typeof View>>(null)
  const last = useRef(atTop)

  const rest = useRef(0)

  function move(now: Collapse, duration = 0) {
    const [state, before, {translateY}] = [barStateOf(now), barStateOf(last.current), last.current]
    last.current = now
    if (now.translateY === translateY) return
    const {style} = bar.current as unknown as HTMLElement
    style.transition = duration ? `transform ${duration}ms` : ''
    style.transform = `translateY(${now.translateY}px)`
    // Up there its shadow would add to that of the navigation bar.
    style.boxShadow = now.translateY <= -LIST_HEADER_HEIGHT ? 'none' : ''
    if (state.isMoved !== before.isMoved || state.isHalfHidden !== before.isHalfHidden) onChange(state)
  }
  const follow = useEffectEvent((offset: number) => {
    move(collapse(last.current, offset, waitsWithin))
    clearTimeout(rest.current)
    rest.current = window.setTimeout(() => move(settle(last.current), paced(REST.slide)), paced(REST.after))
  })
  useEffect(() => {
    const unfollow = (scrollPosition as FollowedPosition).follow(offset => follow(offset))
    return () => {
      unfollow()
      clearTimeout(rest.current)
    }
  }, [scrollPosition])

  // By keyboard, the bar is reached wherever the list stands.
  const show = () => move({...last.current, headerOffset: 0, translateY: 0})
  return (
    <View ref={bar} style={[barPlace, shadow, {top}]} onFocus={show}>
      {children}
    </View>
  )
}
