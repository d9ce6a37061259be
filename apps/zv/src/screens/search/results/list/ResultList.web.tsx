/*
 * Lets a plain scrolling element carry the results and swaps light previews for real cards as the
 * reader comes near. Scroll events and measurements write the position into a ref, and one
 * function then works out from it which rows to draw, whether the next page is due and which rows
 * have been seen. The rows register with a shared drawer, which holds their heights and tells them
 * when to draw. Refs carry what changes often, so scrolling by itself doesn't render the list
 * again.
 */
import {memo, useCallback, useEffect, useLayoutEffect, useRef, useState, type CSSProperties} from 'react'
import {RefreshControl} from '@/platform/refresh-control'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import {keyExtractor} from '../cards/keyExtractor'
import {LIST_VIEWABILITY_CONFIG_NEW_LISTING_CARD} from '../cards/listConstants'
import {LIST_HEADER_HEIGHT} from '../header/collapse'
import {CardPreview} from './CardPreview'
import {type ResultListProps, ROW_HEIGHT, ROWS_AHEAD} from './ResultList.types'
import {RowDrawer} from './RowDrawer'
import {rowsSeen, rowsWithin} from './rowWindow'

const {viewAreaCoveragePercentThreshold, minimumViewTime} = LIST_VIEWABILITY_CONFIG_NEW_LISTING_CARD
/** Drawn with the list: as many as the tallest phone shows. */
const FIRST_ROWS = 3

/** The browser scrolls the results by itself; drawing them is left to idle moments, ahead of the reader. */
export function ResultList({data, renderItem, scrollPosition, onEndNear, onViewableChange, ...list}: ResultListProps) {
  const scroller = useRef<HTMLDivElement>(null)
  const rowsBox = useRef<HTMLDivElement>(null)
  const [drawer] = useState(() => new RowDrawer())
  const latest = useRef({data, onEndNear, onViewableChange})
  const viewed = useRef({rows: '', timer: 0})
  // Asked while the list is flung, the browser would lay out the page to answer.
  const place = useRef({scrollTop: 0, height: 0, top: 0})

  const follow = useCallback(() => {
    const {data: rows, ...tell} = latest.current
    const {scrollTop, height, top} = place.current
    // From here on, positions count from the top of the first row. With the rows starting at 200,
    // a scroll of 1000 and a height of 800, the view runs from 800 to 1600.
    const view = {top: scrollTop - top, bottom: scrollTop - top + height}
    const keys = rows.map(keyExtractor)
    const heights = keys.map(drawer.heightOf)
    drawer.follow(keys, view)
    // Of 50 rows, an end of 25 isn't near enough yet, but 26 is. This is told again at each scroll
    // event for as long as it holds, so the receiver has to bear repeats.
    if (rows.length && rowsWithin(heights, view).end + ROWS_AHEAD > rows.length) tell.onEndNear()

    const seen = rowsSeen(heights, view, viewAreaCoveragePercentThreshold / 100).map(row => rows[row])
    const seenKeys = seen.map(keyExtractor).join()
    // The same rows leave the running timer alone, so small movements don't start the wait again.
    // Other rows cancel it, and what was only scrolled past goes unreported.
    if (seenKeys === viewed.current.rows) return
    clearTimeout(viewed.current.timer)
    viewed.current = {rows: seenKeys, timer: window.setTimeout(() => tell.onViewableChange(seen), minimumViewTime)}
  }, [drawer])

  // Has to stand before the effect that measures: effects run in order, and measuring calls
  // follow, which reads these values.
  useEffect(() => {
    latest.current = {data, onEndNear, onViewableChange}
  })
  useEffect(() => {
    const measure = () => {
      const {scrollTop, clientHeight} = scroller.current!
      // The scroller is positioned, so this offset is taken from its top and includes the header
      // above the rows.
      place.current = {scrollTop, height: clientHeight, top: rowsBox.current!.offsetTop}
      follow()
    }
    measure()
    addEventListener('resize', measure)
    return () => removeEventListener('resize', measure)
  }, [follow, data])

  return (
    <RefreshControl refreshing={list.isRefreshing} onRefresh={list.onRefresh} progressViewOffset={LIST_HEADER_HEIGHT} style={pageStyle}>
      <div
        ref={scroller}
        style={styles.scroller}
        onScroll={({currentTarget: {scrollTop}}) => {
          place.current.scrollTop = scrollTop
          scrollPosition.set(scrollTop)
          follow()
        }}
      >
        {list.header}
        <div ref={rowsBox} role="list">
          {data.map((item, index) => (
            <Row key={keyExtractor(item)} item={item} drawer={drawer} isFirst={index < FIRST_ROWS} renderItem={renderItem} />
          ))}
        </div>
        {data.length ? list.footer : list.empty}
      </div>
    </RefreshControl>
  )
}

interface RowProps extends Pick<ResultListProps, 'renderItem'> {
  item: ListingRecord
  drawer: RowDrawer
  isFirst: boolean
}

/**
 * Drawn again only when a prop changes, so renderItem has to stay the same function between
 * renders for this to save anything.
 */
const Row = memo(({item, drawer, isFirst, renderItem}: RowProps) => {
  const box = useRef<HTMLDivElement>(null)
  const key = keyExtractor(item)
  // Keeps the answer of the first render. A row that later moves to another index is neither
  // registered anew nor turned back into a preview.
  const [startsDrawn] = useState(isFirst)
  const [isDrawn, draw] = useState(startsDrawn)
  // A layout effect, so that each row is registered before the list's own effect first follows the
  // view. What add returns serves React as the cleanup.
  useLayoutEffect(() => drawer.add(key, {box: box.current!, isDrawn: startsDrawn, draw}), [drawer, key, startsDrawn])
  // Runs after the row has appeared and after each switch between preview and card, which lets the
  // drawer take its next step once the last one is on the page.
  useEffect(() => drawer.goOn(), [drawer, isDrawn])
  return (
    <div
      ref={box}
      data-row={key}
      role={isDrawn ? 'listitem' : 'none'}
      style={isDrawn ? styles.row : {...styles.preview, height: drawer.knownHeightOf(key)}}
    >
      {isDrawn ? renderItem({item}) : <CardPreview item={item} />}
    </div>
  )
})

const pageStyle = {flex: 1}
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
  // As high as the card was, if it has been drawn before.
  preview: {contain: 'content'},
  // The browser leaves out what is far from the screen.
  row: {contentVisibility: 'auto', containIntrinsicHeight: `auto ${ROW_HEIGHT}px`},
} satisfies Record<string, CSSProperties>
