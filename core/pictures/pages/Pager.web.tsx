import {useImperativeHandle, useRef, type CSSProperties} from 'react'
import type {PagerPageProps, PagerProps} from './Pager.types'

export type * from './Pager.types'

// The browser's own scrolling: a list has one of these in every row, and at rest it is three elements.
export function Pager({ref, count, isSilent, onMove, onTouch, children}: PagerProps) {
  const scroller = useRef<HTMLDivElement>(null)
  useImperativeHandle(ref, () => ({
    showPage(page, animated) {
      const element = scroller.current
      element?.scrollTo({left: page * element.clientWidth, behavior: animated ? 'smooth' : 'instant'})
    },
  }))
  return (
    <div
      ref={scroller}
      style={styles.scroller}
      // A list would have a stop without a name in every row.
      tabIndex={-1}
      aria-hidden={isSilent}
      onTouchStart={onTouch}
      onScroll={({currentTarget: {scrollLeft, clientWidth}}) => onMove(scrollLeft / clientWidth)}
    >
      {children}
      <div style={{...styles.end, left: `${count * 100}%`}} />
    </div>
  )
}

export const PagerPage = ({page, isInert, children}: PagerPageProps) => (
  <div inert={isInert} style={{...styles.page, left: `${page * 100}%`}}>
    {children}
  </div>
)

const styles = {
  scroller: {
    position: 'absolute',
    inset: 0,
    overflowX: 'auto',
    overflowY: 'hidden',
    // A swipe over the last page is not meant to leave the app's page.
    overscrollBehaviorX: 'contain',
    scrollSnapType: 'x mandatory',
    scrollbarWidth: 'none',
    // The card cuts off what lies outside.
    outlineOffset: -2,
  },
  page: {position: 'absolute', top: 0, bottom: 0, width: '100%', scrollSnapAlign: 'start', scrollSnapStop: 'always'},
  // Keeps room for pages that are not there yet.
  end: {position: 'absolute', width: 1, height: 1, marginLeft: -1},
} satisfies Record<string, CSSProperties>
