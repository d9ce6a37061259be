/*
 * Measures a view on scroll events from the home page until it has come into sight, then calls
 * back once.
 */
import {type ComponentRef, useContext, useEffect, useRef} from 'react'
import {Dimensions, type View} from 'react-native'
import {TAB_BAR_HEIGHT} from '@/core/navigation/barSizes'
import {HomeScrollContext} from '../sections/HomeScroll'

/** Tells once that people have come to see the view with the returned `ref`. */
export function useFirstSight(onSeen: () => void) {
  const ref = useRef<ComponentRef<typeof View>>(null)
  const scroll = useContext(HomeScrollContext)
  const seen = useRef(onSeen)
  useEffect(() => {
    let isSeen = false
    return scroll.subscribe(() => {
      if (isSeen) return
      ref.current?.measureInWindow((_x, y, _width, height) => {
        // A height of zero means there is nothing to see yet. The flag is checked again because
        // several measurements may be under way at once.
        if (isSeen || !height || y > Dimensions.get('window').height - TAB_BAR_HEIGHT) return
        isSeen = true
        seen.current()
      })
    })
  }, [scroll])
  return ref
}
