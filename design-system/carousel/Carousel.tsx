import {useCallback, useEffectEvent, useLayoutEffect, useMemo, useRef, useState, type ComponentRef, type ReactNode} from 'react'
import {ScrollView, View, type ScrollViewProps} from 'react-native'
import {stillScroller} from '@/platform/still-scroller'
import {compound} from '../internal/compound'
import {ArrowButton} from './ArrowButton'
import {ButtonPagination} from './ButtonPagination'
import {CarouselContext} from './CarouselContext'
import {DotPagination} from './DotPagination'
import {pageAt, positionOf, withCopies} from './pages'
import {usePagerEvents} from './usePagerEvents'

type OwnScrollProps = 'horizontal' | 'pagingEnabled' | 'onScroll' | 'onMomentumScrollEnd' | 'onScrollBeginDrag' | 'contentOffset'

export interface CarouselProps<Item> extends Omit<ScrollViewProps, OwnScrollProps> {
  data: readonly Item[]
  renderItem: (entry: {item: Item; index: number}) => ReactNode
  /** The width of the carousel and of each page. */
  width: number
  loop?: boolean
  /** Moves on by itself while a dot pagination shows the time left. */
  autoplay?: boolean
  swipeable?: boolean
  /** Position in the list that shows first; with `loop` the first page is at 1. */
  initialScrollIndex?: number
}

/** Pages this near to the one in sight are drawn. */
const DRAWN_AROUND = 2

function CarouselPager<Item>({
  data,
  renderItem,
  width,
  loop = false,
  autoplay = false,
  swipeable = true,
  initialScrollIndex = loop ? 1 : 0,
  style,
  children,
  ...props
}: CarouselProps<Item>) {
  const list = useRef<ComponentRef<typeof ScrollView>>(null)
  const totalCount = data.length
  const [lastIndex, setCurrentIndex] = useState(() => pageAt(initialScrollIndex, totalCount, loop))
  // Pages may go while the last of them is in sight.
  const currentIndex = Math.min(lastIndex, Math.max(0, totalCount - 1))
  const [isAutoplayInterrupted, setAutoplayInterrupted] = useState(false)
  const entries = useMemo(() => withCopies(data, loop), [data, loop])
  const currentPosition = positionOf(currentIndex, loop)
  /** How far the list is scrolled. */
  const offset = useRef(initialScrollIndex * width)

  const scrollToPosition = useCallback(
    (position: number, animated: boolean) => list.current?.scrollTo({x: position * width, animated}),
    [width],
  )

  const goTo = useCallback(
    (index: number, animated = true) => {
      if (index < 0 || index >= totalCount) return
      scrollToPosition(positionOf(index, loop), animated)
      if (!animated) setCurrentIndex(index)
    },
    [loop, scrollToPosition, totalCount],
  )
  /** Leaves a copy: from there the next page lies behind all the others, so it gives way to the page itself. Tells where that is. */
  const leaveCopy = useCallback(() => {
    const position = Math.round(offset.current / width)
    const own = positionOf(pageAt(position, totalCount, loop), loop)
    if (position !== own) list.current?.scrollTo({x: offset.current + (own - position) * width, animated: false})
    return own
  }, [loop, totalCount, width])
  const goBy = useCallback(
    (pages: 1 | -1) => {
      const next = Math.round(offset.current / width) + pages
      if (loop || (next >= 0 && next < totalCount)) scrollToPosition(leaveCopy() + pages, true)
    },
    [leaveCopy, loop, scrollToPosition, totalCount, width],
  )
  const goToNext = useCallback(() => goBy(1), [goBy])
  const goToPrev = useCallback(() => goBy(-1), [goBy])

  // Keeps its page when the width changes, as a browser window's does.
  const showCurrentPage = useEffectEvent(() => scrollToPosition(currentPosition, false))
  const isBeyond = lastIndex !== currentIndex
  useLayoutEffect(() => {
    if (width) showCurrentPage()
  }, [width, isBeyond])

  const events = usePagerEvents({
    onMove: x => {
      offset.current = x
      if (width) setCurrentIndex(pageAt(Math.round(x / width), totalCount, loop))
    },
    onSettle: x => {
      if (!width) return
      const position = Math.round(x / width)
      const page = pageAt(position, totalCount, loop)
      setCurrentIndex(page)
      // Nobody sees the step from a copy to the page itself.
      if (position !== positionOf(page, loop)) scrollToPosition(positionOf(page, loop), false)
    },
    onDrag: () => setAutoplayInterrupted(true),
    onTouch: leaveCopy,
  })

  const context = useMemo(
    () => ({currentIndex, totalCount, loop, autoplay, isAutoplayInterrupted, goTo, goToNext, goToPrev}),
    [currentIndex, totalCount, loop, autoplay, isAutoplayInterrupted, goTo, goToNext, goToPrev],
  )

  const still = swipeable ? undefined : stillScroller
  return (
    <CarouselContext value={context}>
      <ScrollView
        ref={list}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        {...still}
        contentOffset={{x: initialScrollIndex * width, y: 0}}
        {...events}
        {...props}
        style={[{width, flexGrow: 0}, still?.style, style]}
      >
        {entries.map((item, index) => {
          const isCopy = index !== positionOf(pageAt(index, totalCount, loop), loop)
          const distance = Math.abs(index - currentPosition)
          const isNear = Math.min(distance, entries.length - distance) <= DRAWN_AROUND
          return (
            <View key={index} style={{width}} aria-hidden={isCopy}>
              {isNear && renderItem({item, index})}
            </View>
          )
        })}
      </ScrollView>
      {children}
    </CarouselContext>
  )
}

/** Pages side by side, moved by swiping, by the members inside it or by itself. */
export const Carousel = compound('Carousel', CarouselPager, {DotPagination, ButtonPagination, ArrowButton})
