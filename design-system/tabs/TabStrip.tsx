import {useEffect, useRef, useState, type ComponentRef, type ComponentType, type ReactNode} from 'react'
import {ScrollView, StyleSheet, View, type ScrollViewProps, type StyleProp, type ViewStyle} from 'react-native'
import {stillScroller} from '@/platform/still-scroller'
import {useSlidingMarker} from '../internal/useSlidingMarker'
import type {ScrollButtonProps} from './ScrollButton'
import {SCROLL_BUTTON_WIDTH, TabsProvider, type TabsState} from './tabsState'

export type TabStripProps = Omit<ScrollViewProps, 'style' | 'contentContainerStyle'> &
  Omit<TabsState, 'registerTab'> & {
    style?: StyleProp<ViewStyle>
    contentContainerStyle?: StyleProp<ViewStyle>
  }

type Props = TabStripProps & {
  /** Stands at the ends of a strip that is too long for its place, and scrolls it there. */
  EndButton?: ComponentType<ScrollButtonProps>
  /** Draws the marker: under the tabs, or over them. */
  under?: (place: ViewStyle) => ReactNode
  over?: (place: ViewStyle) => ReactNode
}

export function TabStrip({
  selectedTabId,
  variant,
  onChange,
  EndButton,
  under,
  over,
  scrollEnabled = true,
  style,
  contentContainerStyle,
  children,
  ...props
}: Props) {
  const {place, places, tab, measure} = useSlidingMarker(selectedTabId)
  const scroller = useRef<ComponentRef<typeof ScrollView>>(null)
  const [stripWidth, setStripWidth] = useState(0)
  const [end, setEnd] = useState<'left' | 'right' | undefined>('left')

  const tabsWidth = Math.max(...Object.values(places).map(({x, width}) => x + width))
  const isTooLong = stripWidth > 0 && tabsWidth > stripWidth
  const Button = isTooLong ? EndButton : undefined

  const visibleWidth = stripWidth - (Button ? 2 * SCROLL_BUTTON_WIDTH : 0)
  const centre = isTooLong && place ? place.x + place.width / 2 - visibleWidth / 2 : undefined
  useEffect(() => {
    if (centre !== undefined) scroller.current?.scrollTo({x: Math.max(0, centre), animated: true})
  }, [centre])

  const still = scrollEnabled ? undefined : stillScroller
  const marker = place && {left: place.x, width: place.width}
  return (
    <TabsProvider selectedTabId={selectedTabId} variant={variant} onChange={onChange} registerTab={tab}>
      <View style={[styles.strip, style]} onLayout={event => setStripWidth(event.nativeEvent.layout.width)}>
        {Button && <Button side="left" disabled={end === 'left'} onPress={() => scroller.current?.scrollTo({x: 0, animated: true})} />}
        <ScrollView
          role="tablist"
          {...props}
          {...still}
          ref={scroller}
          horizontal
          keyboardShouldPersistTaps="handled"
          showsHorizontalScrollIndicator={false}
          scrollEventThrottle={16}
          onScroll={({nativeEvent: {contentOffset, contentSize, layoutMeasurement}}) => {
            if (contentOffset.x < 1) setEnd('left')
            else setEnd(contentOffset.x + layoutMeasurement.width > contentSize.width - 1 ? 'right' : undefined)
          }}
          onContentSizeChange={measure}
          style={[styles.scroller, still?.style, style]}
          contentContainerStyle={[styles.content, contentContainerStyle]}
        >
          {marker && under?.(marker)}
          {children}
          {marker && over?.(marker)}
        </ScrollView>
        {Button && <Button side="right" disabled={end === 'right'} onPress={() => scroller.current?.scrollToEnd({animated: true})} />}
      </View>
    </TabsProvider>
  )
}

const styles = StyleSheet.create({
  strip: {flexDirection: 'row', alignItems: 'center'},
  scroller: {maxHeight: 72, alignSelf: 'flex-start', flexDirection: 'row'},
  content: {alignItems: 'stretch', justifyContent: 'center'},
})
