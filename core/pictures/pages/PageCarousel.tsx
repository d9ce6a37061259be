import {useLayoutEffect, useRef, useState, type ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'
import {hasMouse} from '@/platform/pointer'
import {CarouselArrows} from './CarouselArrows'
import {Pager, PagerPage, type PagerHandle, type PagerProps} from './Pager'

export interface CarouselState {
  page: number
  count: number
  /** Somebody has moved the pages, or is about to: they no longer move by themselves. */
  isTaken: boolean
  /** Goes to the next page, and from the last one to the first, unless the pages are taken. */
  moveOn: () => void
}

export interface PageCarouselProps extends Pick<PagerProps, 'isSilent'> {
  count: number
  /** Has the reader's attention: the neighbours of the page in sight are drawn, too. */
  isAwake?: boolean
  /** The page, where the caller keeps it. */
  index?: number
  onIndexChange?: (page: number) => void
  renderPage: (at: number, state: {isInSight: boolean; moveOn: () => void}) => ReactNode
  /** What lies over the pages. */
  children?: (state: CarouselState) => ReactNode
}

/** Pages come to rest within this part of their width. */
const SETTLED = 0.02

/** Pages to swipe through, as large as their place. A list has one of these in every row, so at rest it holds the page in sight and no other. */
export function PageCarousel({count, isAwake = false, isSilent, index, onIndexChange, renderPage, children}: PageCarouselProps) {
  const [ownPage, setOwnPage] = useState(index ?? 0)
  const page = Math.max(0, Math.min(index ?? ownPage, count - 1))
  const [isTouched, setTouched] = useState(false)
  const [isWanted, setWanted] = useState(false)
  const [wasMoved, setMoved] = useState(false)
  const [isUnderMouse, setUnderMouse] = useState(false)
  const pager = useRef<PagerHandle>(null)
  const shownPage = useRef(0)
  /** The pages are moving by themselves. */
  const isMoving = useRef(false)

  const choose = onIndexChange ?? setOwnPage
  // A finger may only press or scroll the list: pages have their places ready for it, and are drawn once it moves sideways.
  const reach = isWanted ? 2 : isAwake ? 1 : 0
  const places = isTouched ? 2 : reach

  // The page also changes by itself, or because the listing's own page was closed on another picture. Browsers snap to the nearest page
  // that is there as soon as they draw: by then it has to be the right one.
  useLayoutEffect(() => {
    if (shownPage.current === page) return
    const isStep = Math.abs(page - shownPage.current) === 1
    isMoving.current = true
    shownPage.current = page
    pager.current?.showPage(page, isStep)
  }, [page])

  function follow(position: number) {
    const isThere = Math.abs(position - shownPage.current) < SETTLED
    if (isThere) isMoving.current = false
    // Pages that move by themselves, or have just arrived, were touched by nobody.
    if (isThere || isMoving.current) return
    setWanted(true)
    setMoved(true)
    const nearest = Math.max(0, Math.min(Math.round(position), count - 1))
    shownPage.current = nearest
    if (nearest !== page) choose(nearest)
  }

  function touch() {
    isMoving.current = false
    setTouched(true)
  }

  const isTaken = wasMoved || isUnderMouse
  const moveOn = () => {
    if (!isTaken) choose((page + 1) % count)
  }

  return (
    <View
      style={StyleSheet.absoluteFill}
      onPointerEnter={hasMouse ? () => (setWanted(true), setUnderMouse(true)) : undefined}
      onPointerLeave={hasMouse ? () => setUnderMouse(false) : undefined}
    >
      <Pager ref={pager} count={count} isSilent={isSilent} onMove={follow} onTouch={touch}>
        {Array.from({length: count}, (_, at) =>
          Math.abs(at - page) > places ? null : (
            <PagerPage key={at} page={at} count={count}>
              {Math.abs(at - page) > reach ? null : renderPage(at, {isInSight: at === page, moveOn})}
            </PagerPage>
          ),
        )}
      </Pager>
      {children?.({page, count, isTaken, moveOn})}
      {isUnderMouse ? <CarouselArrows page={page} count={count} onPress={choose} /> : null}
    </View>
  )
}
