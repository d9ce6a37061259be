import {
  Fragment,
  memo,
  useCallback,
  useEffect,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
  type CSSProperties,
  type ReactElement,
} from 'react'
import {clearOfHeader} from '@/core/navigation/barSizes'
import {RefreshControl} from '@/platform/refresh-control'
import {LeftOut} from './LeftOut'
import {RowDrawer} from './RowDrawer'
import {ROWS_AHEAD, type RowsProps, SEEN} from './Rows.types'
import {isAmple, partsInPage, rowsAround, type RowsInPage, rowsSeen, rowsWithin, TOGETHER} from './rowWindow'

/**
 * A long list. The browser scrolls it by itself; drawing the rows is left to idle moments, ahead of the reader. Only the rows around those
 * in view are in the page, so that the thousandth costs no more than the first.
 */
export function Rows<Row>({
  handle,
  data,
  keyOf,
  renderItem,
  renderPreview,
  rowHeight,
  rowsAhead = ROWS_AHEAD,
  topInset = 0,
  scrollPosition,
  onEndNear,
  onViewableChange,
  onScrollEndDrag,
  seen = SEEN,
  ...list
}: RowsProps<Row>) {
  const scroller = useRef<HTMLDivElement>(null)
  useImperativeHandle(handle, () => ({scrollTo: top => void (scroller.current!.scrollTop = top)}))
  const rowsBox = useRef<HTMLDivElement>(null)
  const [leftOut] = useState(() => new LeftOut())
  const [drawer] = useState(() => new RowDrawer(rowHeight, leftOut.wait))
  const [inPage, setInPage] = useState<RowsInPage>(() => rowsAround({first: 0, end: 0}))
  const above = drawer.roomFor(data.slice(0, inPage.first).map(keyOf))
  const latest = useRef({data, keyOf, inPage, above, rowsAhead, onEndNear, onViewableChange, seen})
  const viewed = useRef({rows: '', timer: 0})
  // Measured beforehand: asked while the list is flung, the browser would lay out the page to answer.
  const place = useRef({scrollTop: 0, height: 0, top: 0})

  const follow = useCallback(() => {
    const {data: all, inPage, above, ...tell} = latest.current
    const {scrollTop, height, top} = place.current
    const rows = all.slice(inPage.first, inPage.end)
    const keys = rows.map(tell.keyOf)
    const heights = keys.map(drawer.heightOf)
    const viewFrom = (start: number) => ({top: scrollTop - start, bottom: scrollTop - start + height})
    const view = viewFrom(top + above)
    drawer.follow(keys, view, scrollTop)
    const inView = rowsWithin(heights, view)
    const shown = {first: inPage.first + inView.first, end: inPage.first + inView.end}
    // Until the reader moves on, the pictures of the first rows have the line to themselves.
    const ahead = scrollTop > 0 ? tell.rowsAhead : 0
    if (!isAmple(inPage, shown)) {
      // Whoever drags the bar at the side may be anywhere by now, and another list may end before.
      const allKeys = all.map(tell.keyOf)
      const focused = allKeys.indexOf(document.activeElement?.closest<HTMLElement>('[data-row]')?.dataset.row ?? '')
      setInPage({...rowsAround(rowsWithin(allKeys.map(drawer.heightOf), viewFrom(top))), focused})
    } else if (all.length && shown.end + ahead >= all.length) tell.onEndNear()

    if (!tell.onViewableChange) return
    const seenRows = rowsSeen(heights, view, tell.seen)
    const seenKeys = seenRows.map(row => keys[row]).join()
    if (seenKeys === viewed.current.rows) return
    clearTimeout(viewed.current.timer)
    const report = () => tell.onViewableChange?.(seenRows.map(row => rows[row]))
    viewed.current = {rows: seenKeys, timer: window.setTimeout(report, tell.seen.minimumViewTime)}
  }, [drawer])

  useEffect(() => {
    latest.current = {data, keyOf, inPage, above, rowsAhead, onEndNear, onViewableChange, seen}
  })
  useEffect(() => {
    const measure = () => {
      const {scrollTop, clientHeight} = scroller.current!
      place.current = {scrollTop, height: clientHeight, top: rowsBox.current!.offsetTop}
      follow()
    }
    measure()
    addEventListener('resize', measure)
    return () => removeEventListener('resize', measure)
  }, [follow, data, inPage])
  useEffect(() => () => clearTimeout(viewed.current.timer), [])
  useEffect(() => leftOut.follow(rowsBox.current!), [leftOut])

  const parts = partsInPage(data.length, inPage)
  const roomFor = (from: number, to?: number) => <div style={{height: drawer.roomFor(data.slice(from, to).map(keyOf))}} />
  return (
    <RefreshControl refreshing={list.isRefreshing} onRefresh={list.onRefresh} progressViewOffset={topInset} style={pageStyle}>
      <div
        ref={scroller}
        style={{...scrollerStyle, ...(clearOfHeader(topInset) as CSSProperties)}}
        onScrollEnd={onScrollEndDrag}
        onWheel={leftOut.leave}
        onTouchMove={leftOut.leave}
        onScroll={({currentTarget: {scrollTop}}) => {
          place.current.scrollTop = scrollTop
          scrollPosition?.set(scrollTop)
          follow()
        }}
      >
        {list.header}
        <div ref={rowsBox} role="list">
          {parts.map((first, index) => (
            <Fragment key={first}>
              {roomFor(index ? parts[index - 1] + TOGETHER : 0, first)}
              <Part rows={data.slice(first, first + TOGETHER)} {...{first, keyOf, drawer, rowHeight, renderItem, renderPreview}} />
            </Fragment>
          ))}
          {roomFor(parts.length ? parts.at(-1)! + TOGETHER : 0)}
        </div>
        {data.length ? list.footer : list.empty}
      </div>
    </RefreshControl>
  )
}

interface PartProps<Row> extends Pick<RowsProps<Row>, 'keyOf' | 'rowHeight' | 'renderItem' | 'renderPreview'> {
  /** The index of its first row. */
  first: number
  rows: readonly Row[]
  drawer: RowDrawer
}

/** Far from the screen the browser leaves out a part in one go: with every frame it looks after each row that it has to. */
const Part = memo(
  ({first, rows, keyOf, rowHeight, ...row}: PartProps<any>) => (
    <div style={{contentVisibility: 'auto', containIntrinsicHeight: `auto ${row.drawer.roomFor(rows.map(keyOf))}px`}}>
      {rows.map((item, place) => {
        const index = first + place
        return <DrawnRow key={keyOf(item)} id={keyOf(item)} item={item} index={index} isFirst={index * rowHeight < innerHeight} {...row} />
      })}
    </div>
  ),
  (before, {rows, renderItem}) =>
    before.renderItem === renderItem && before.rows.length === rows.length && before.rows.every((row, index) => row === rows[index]),
) as <Row>(props: PartProps<Row>) => ReactElement

interface DrawnRowProps<Row> extends Pick<RowsProps<Row>, 'renderItem' | 'renderPreview'> {
  id: string
  item: Row
  index: number
  drawer: RowDrawer
  isFirst: boolean
}

const DrawnRow = memo(({id, item, index, drawer, isFirst, renderItem, renderPreview}: DrawnRowProps<any>) => {
  const box = useRef<HTMLDivElement>(null)
  const [startsDrawn] = useState(() => isFirst && drawer.isAtTop())
  const [isDrawn, draw] = useState(startsDrawn)
  useLayoutEffect(() => drawer.add(id, {box: box.current!, isDrawn: startsDrawn, draw: () => draw(true)}), [drawer, id, startsDrawn])
  useEffect(() => drawer.goOn(), [drawer, isDrawn])
  // The stand-in is as high as the row was, if it has been drawn before.
  const height = drawer.knownHeightOf(id) ?? (renderPreview ? undefined : drawer.heightOf(id))
  const preview: CSSProperties = {contain: 'content', height}
  // The browser leaves out what is far from the screen. It keeps the room of the preview for it, and none for an advertisement to come.
  const drawn: CSSProperties = {contentVisibility: 'auto', containIntrinsicHeight: `auto ${drawer.heightOf(id)}px`}
  return (
    <div ref={box} data-row={id} role={isDrawn ? 'listitem' : 'none'} style={isDrawn ? drawn : preview}>
      {isDrawn ? renderItem({item, index}) : renderPreview?.({item})}
    </div>
  )
}) as <Row>(props: DrawnRowProps<Row>) => ReactElement

const pageStyle = {flex: 1}

const scrollerStyle: CSSProperties = {
  position: 'relative',
  flex: 1,
  display: 'flex',
  flexDirection: 'column',
  overflowY: 'auto',
  overscrollBehaviorY: 'contain',
}
