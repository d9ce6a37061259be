import {type ComponentRef, useEffect, useRef} from 'react'
import {StyleSheet, View} from 'react-native'
import type {FollowedPosition} from '@/core/list/useScrollPosition.web'
import {DRIFT, type SkyProps} from './Sky.types'

/** Lies behind the head of a page, and stays behind as the page moves on. Browsers pull no page down beyond its top. */
export function Sky({scrollPosition, style, children}: SkyProps) {
  const drifting = useRef<ComponentRef<typeof View>>(null)
  useEffect(() => {
    if (!scrollPosition || matchMedia('(prefers-reduced-motion: reduce)').matches) return
    return (scrollPosition as FollowedPosition).follow(offset => {
      const {style} = drifting.current as unknown as HTMLElement
      style.transform = `translateY(${offset * DRIFT}px)`
    })
  }, [scrollPosition])
  return (
    <View style={[StyleSheet.absoluteFill, styles.sky, style]}>
      <View ref={drifting} style={StyleSheet.absoluteFill}>
        {children}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({sky: {overflow: 'hidden'}})
