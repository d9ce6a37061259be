/*
 * Draws the results with FlashList and passes on three things from it: the scroll offset, the
 * nearness of the end and the rows in view. The offset goes through a context to the scroll view,
 * because the list creates that view itself and the shared value has no other way in.
 */
import {FlashList} from '@shopify/flash-list'
import {createContext, useContext, useEffect, useImperativeHandle, useRef, useState, type ComponentRef, type Ref} from 'react'
import {Dimensions, type ScrollView, type ScrollViewProps, StyleSheet} from 'react-native'
import Animated, {type SharedValue, useAnimatedRef, useScrollOffset} from 'react-native-reanimated'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import {keyExtractor} from '../cards/keyExtractor'
import {LIST_VIEWABILITY_CONFIG_NEW_LISTING_CARD} from '../cards/listConstants'
import {cardOf} from './cardOf'
import {type ResultListProps, ROW_HEIGHT, ROWS_AHEAD} from './ResultList.types'

/** The results, in rows that are used again as they leave the screen. */
export function ResultList({scrollPosition, header, empty, footer, isRefreshing, onEndNear, onViewableChange, ...list}: ResultListProps) {
  // The list takes these once.
  const report = useRef(onViewableChange)
  // Without dependencies this runs after every render, so the callback that the list keeps reaches
  // the newest handler.
  useEffect(() => {
    report.current = onViewableChange
  })
  // State keeps this array the same for the list's whole life; a new one on each render would be a
  // change of what the list takes once.
  const [viewability] = useState(() => [
    {
      viewabilityConfig: LIST_VIEWABILITY_CONFIG_NEW_LISTING_CARD,
      onViewableItemsChanged: ({viewableItems}: {viewableItems: {item: ListingRecord}[]}) =>
        report.current(viewableItems.map(({item}) => item)),
    },
  ])
  // The threshold counts in screens, not in rows: 25 rows of 525 are 13125, which on a window 875
  // high makes 15.
  return (
    <FollowedBy value={scrollPosition as SharedValue<number>}>
      <FlashList
        {...list}
        keyExtractor={keyExtractor}
        getItemType={cardOf}
        renderScrollComponent={FollowedScrollView}
        ListHeaderComponent={<>{header}</>}
        ListEmptyComponent={<>{empty}</>}
        ListFooterComponent={<>{footer}</>}
        contentContainerStyle={styles.content}
        refreshing={isRefreshing}
        onEndReached={onEndNear}
        onEndReachedThreshold={(ROWS_AHEAD * ROW_HEIGHT) / Dimensions.get('window').height}
        viewabilityConfigCallbackPairs={viewability}
      />
    </FollowedBy>
  )
}

const FollowedBy = createContext<SharedValue<number> | undefined>(undefined)

/** Tells its offset on the UI thread, without a way round through the app's own. */
function FollowedScrollView({ref, ...props}: ScrollViewProps & {ref?: Ref<ComponentRef<typeof ScrollView>>}) {
  const view = useAnimatedRef<ScrollView>()
  useScrollOffset(view, useContext(FollowedBy))
  // The animated ref takes the place of the one that the list passes in, so the list is given the
  // same view through its own.
  useImperativeHandle(ref, () => view.current!)
  return <Animated.ScrollView ref={view} {...props} />
}

const styles = StyleSheet.create({content: {flexGrow: 1}})
