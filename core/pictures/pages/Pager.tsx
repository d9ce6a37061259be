import {use, useImperativeHandle, useRef, type ComponentRef} from 'react'
import {ScrollView, StyleSheet, View} from 'react-native'
import {InReach} from '@/platform/announce/InReach'
import type {PagerPageProps, PagerProps} from './Pager.types'

export type * from './Pager.types'

/** Pages side by side, each as wide as the place it is given. */
export function Pager({ref, count, onMove, onTouch, children}: PagerProps) {
  const list = useRef<ComponentRef<typeof ScrollView>>(null)
  const frame = useRef<ComponentRef<typeof View>>(null)
  useImperativeHandle(ref, () => ({
    showPage: (page, animated) => frame.current?.measure((_x, _y, width) => list.current?.scrollTo({x: page * width, animated})),
  }))
  return (
    <View ref={frame} style={StyleSheet.absoluteFill}>
      <ScrollView
        ref={list}
        horizontal
        pagingEnabled
        directionalLockEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        contentContainerStyle={{width: `${count * 100}%`}}
        onTouchStart={onTouch}
        onScroll={({nativeEvent: {contentOffset, layoutMeasurement}}) => onMove(contentOffset.x / layoutMeasurement.width)}
      >
        {children}
      </ScrollView>
    </View>
  )
}

export const PagerPage = ({page, count, isInert, children}: PagerPageProps) => (
  <View aria-hidden={isInert} style={[styles.page, {left: `${(page * 100) / count}%`, width: `${100 / count}%`}]}>
    <InReach value={use(InReach) && !isInert}>{children}</InReach>
  </View>
)

const styles = StyleSheet.create({page: {position: 'absolute', top: 0, bottom: 0}})
