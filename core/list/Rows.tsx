/*
 * Hands the list's props over to FlashList, which reuses row views. What it takes only once reads
 * the newest callback from a ref. The scroll offset travels by context, as FlashList is given a
 * component to create its scroll view from and not an element that could carry the shared value.
 */
import {FlashList, type FlashListRef} from '@shopify/flash-list'
import {createContext, useContext, useEffect, useImperativeHandle, useRef, useState, type ComponentRef, type Ref} from 'react'
import {Dimensions, type ScrollView, type ScrollViewProps, StyleSheet} from 'react-native'
import Animated, {type SharedValue, useAnimatedRef, useScrollOffset} from 'react-native-reanimated'
import {ROWS_AHEAD, type RowsProps, SEEN} from './Rows.types'

/** A long list, in rows that are used again as they leave the screen. */
export function Rows<Row>({
  handle,
  keyOf,
  kindOf,
  rowHeight,
  rowsAhead = ROWS_AHEAD,
  scrollPosition,
  header,
  empty,
  footer,
  topInset,
  isRefreshing,
  onEndNear,
  onViewableChange,
  seen = SEEN,
  ...rest
}: RowsProps<Row>) {
  const list = useRef<FlashListRef<Row>>(null)
  useImperativeHandle(handle, () => ({scrollTo: offset => list.current?.scrollToOffset({offset, animated: false})}))
  // Set by the first drag and never taken back. Until then the end threshold is 0; afterwards it
  // is in screen heights: 20 rows of 80 pixels on a screen of 800 make 2.
  const [isMoved, setMoved] = useState(false)
  // The list takes these once.
  const report = useRef(onViewableChange)
  // Without a dependency list this runs after every render, so the callback pair made once below
  // still reaches the current handler.
  useEffect(() => {
    report.current = onViewableChange
  })
  const [viewability] = useState(() => [
    {
      viewabilityConfig: {...seen, waitForInteraction: false},
      onViewableItemsChanged: ({viewableItems}: {viewableItems: {item: Row}[]}) => report.current?.(viewableItems.map(({item}) => item)),
    },
  ])
  return (
    <FollowedBy value={scrollPosition as SharedValue<number> | undefined}>
      <FlashList
        ref={list}
        {...rest}
        keyExtractor={keyOf}
        getItemType={kindOf}
        renderScrollComponent={scrollPosition && FollowedScrollView}
        ListHeaderComponent={<>{header}</>}
        ListEmptyComponent={<>{empty}</>}
        ListFooterComponent={<>{footer}</>}
        contentContainerStyle={styles.content}
        progressViewOffset={topInset}
        refreshing={isRefreshing}
        onEndReached={onEndNear}
        onScrollBeginDrag={() => setMoved(true)}
        // Until the reader moves on, the pictures of the first rows have the line to themselves.
        onEndReachedThreshold={isMoved ? (rowsAhead * rowHeight) / Dimensions.get('window').height : 0}
        viewabilityConfigCallbackPairs={viewability}
      />
    </FollowedBy>
  )
}

/**
 * Undefined when nobody follows the list, which then keeps its ordinary scroll view.
 */
const FollowedBy = createContext<SharedValue<number> | undefined>(undefined)

/** Tells its offset on the UI thread, without a way round through the app's own. */
function FollowedScrollView({ref, ...props}: ScrollViewProps & {ref?: Ref<ComponentRef<typeof ScrollView>>}) {
  const view = useAnimatedRef<ScrollView>()
  useScrollOffset(view, useContext(FollowedBy))
  // The view's own ref is taken by the animated one that the offset is read from, so FlashList
  // gets the same view through this handle.
  useImperativeHandle(ref, () => view.current!)
  return <Animated.ScrollView ref={view} {...props} />
}

/**
 * Lets short content fill the screen, so that what stands in for an empty list has the whole
 * height to itself.
 */
const styles = StyleSheet.create({content: {flexGrow: 1}})
