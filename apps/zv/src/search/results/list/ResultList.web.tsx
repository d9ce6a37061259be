/*
 * Draws a long list as a window of real rows between two spacers that have the height of the rest.
 * Each scroll leads to `follow`, which asks for more data near the end, plans an idle moment to
 * move the window, and reports rows that stayed in view. A changed window runs `follow` again
 * through an effect, so drawing goes on without further scrolling. Measured heights are shared by
 * the spacers and the search for visible rows.
 */
import {memo, useCallback, useEffect, useRef, useState, type CSSProperties} from 'react'
import {whenIdle} from '@/platform/idle'
import type {ListingRecord} from '../../listings/ListingRecord'
import {LIST_VIEWABILITY_CONFIG_NEW_LISTING_CARD} from '../cards/listConstants'
import {LIST_HEADER_HEIGHT} from '../header/collapse'
import {keyOf, type ResultListProps, ROW_HEIGHT, ROWS_AHEAD} from './ResultList.types'
import {RowHeights} from './RowHeights'
import {FIRST_ROWS, nextRows, rowsSeen, rowsWithin} from './rowWindow'

const {viewAreaCoveragePercentThreshold, minimumViewTime} = LIST_VIEWABILITY_CONFIG_NEW_LISTING_CARD

/**
 * The browser scrolls the rows by itself. They are drawn one by one in idle moments, ahead of the reader, and stay until they are far
 * away: a row that is there costs nothing while the list is flung.
 */
export function ResultList({data, renderItem, scrollPosition, header, empty, footer, onEndNear, onViewableChange}: ResultListProps) {
  const scroller = useRef<HTMLDivElement>(null)
  const list = useRef<HTMLDivElement>(null)
  const [heights] = useState(() => new RowHeights())
  const [drawn, setDrawn] = useState(FIRST_ROWS)
  const [shown, setShown] = useState(data)
  // Setting state while rendering makes React start over before it draws the children, so a new
  // list never appears with the window of the old one.
  if (shown !== data) {
    setShown(data)
    if (!isContinued(shown, data)) setDrawn(FIRST_ROWS)
  }

  // Lets the callbacks stay the same between renders and still read the current values.
  const latest = useRef({data, drawn, onEndNear, onViewableChange})
  const isWaiting = useRef(false)
  const viewed = useRef({rows: '', timer: 0})

  const look = useCallback(() => {
    const {scrollTop, clientHeight} = scroller.current!
    // Scrolling counts from the top of the header, rows from the top of the list. With a header of
    // 120, a `scrollTop` of 500 is 380 within the rows. `offsetTop` is measured from the scroller
    // because that is positioned.
    const top = scrollTop - list.current!.offsetTop
    // `of` is passed without its object, so it has to work without `this`.
    return {heights: latest.current.data.map(heights.of), view: {top, bottom: top + clientHeight}}
  }, [heights])

  const drawMore = useCallback(() => {
    isWaiting.current = false
    // The idle moment may come after unmounting, when the ref is empty.
    if (!scroller.current) return
    const now = look()
    setDrawn(rows => nextRows(rows, rowsWithin(now.heights, now.view), now.heights.length))
  }, [look])

  const follow = useCallback(() => {
    const {data: all, drawn: ready, onEndNear: ask, onViewableChange: tell} = latest.current
    const now = look()
    const inView = rowsWithin(now.heights, now.view)
    // Asked again on each call while the end is near, so the receiver has to bear repeated
    // requests. An empty list doesn't ask.
    if (all.length && inView.end + ROWS_AHEAD > all.length) ask()
    // One drawing at a time is planned, however often the list scrolls. A row in view that isn't
    // drawn yet makes it more urgent.
    if (!isWaiting.current) {
      isWaiting.current = true
      const isMissing = inView.first < ready.first || inView.end > ready.end
      whenIdle(drawMore, isMissing ? 16 : 100)
    }
    const seen = rowsSeen(now.heights, now.view, viewAreaCoveragePercentThreshold / 100).map(row => all[row])
    const rows = seen.map(keyOf).join()
    // The same rows leave the timer running. Other rows cancel it, so rows passed quickly are not
    // reported.
    if (rows === viewed.current.rows) return
    clearTimeout(viewed.current.timer)
    viewed.current = {rows, timer: window.setTimeout(() => tell(seen), minimumViewTime)}
  }, [look, drawMore])

  // Has to stand before the next effect: effects run in order, and `follow` reads what is stored
  // here.
  useEffect(() => {
    latest.current = {data, drawn, onEndNear, onViewableChange}
  })
  useEffect(follow, [follow, drawn, data])

  const heightOf = (rows: readonly ListingRecord[]) => rows.reduce((sum, row) => sum + heights.of(row), 0)
  return (
    <div
      ref={scroller}
      style={styles.scroller}
      onScroll={({currentTarget: {scrollTop}}) => {
        scrollPosition.set(scrollTop)
        follow()
      }}
    >
      {header}
      <div ref={list} role="list">
        <div style={{height: heightOf(data.slice(0, drawn.first))}} />
        {data.slice(drawn.first, drawn.end).map(item => (
          <div key={keyOf(item)} ref={heights.follow} data-row={keyOf(item)} role="listitem" style={styles.row}>
            <Row item={item} renderItem={renderItem} />
          </div>
        ))}
        <div style={{height: heightOf(data.slice(drawn.end))}} />
      </div>
      {data.length ? footer : empty}
    </div>
  )
}

/**
 * `renderItem` has to keep its identity between renders, or every drawn row renders again.
 */
const Row = memo(({item, renderItem}: {item: ListingRecord} & Pick<ResultListProps, 'renderItem'>) => renderItem({item}))

/** Whether it is the same list with some rows more, fewer or changed. */
function isContinued(before: readonly ListingRecord[], after: readonly ListingRecord[]) {
  // One shared key is enough: a, b followed by b, c is continued. An empty list is not, so the
  // window starts over.
  const known = new Set(before.map(keyOf))
  return after.some(row => known.has(keyOf(row)))
}

const styles = {
  scroller: {
    position: 'relative',
    flex: 1,
    display: 'flex',
    flexDirection: 'column',
    overflowY: 'auto',
    overscrollBehaviorY: 'contain',
    // What the keyboard reaches doesn't end up under the filter bar.
    scrollPaddingTop: LIST_HEADER_HEIGHT,
  },
  // The browser leaves out what is far from the screen.
  row: {contentVisibility: 'auto', containIntrinsicHeight: `auto ${ROW_HEIGHT}px`},
} satisfies Record<string, CSSProperties>
