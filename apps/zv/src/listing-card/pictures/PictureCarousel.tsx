import {useEffect, useRef, useState, type ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'
import {hasMouse} from '@/platform/pointer'
import type {GalleryItem} from '../listing/galleryMedia'
import {CarouselArrows} from './CarouselArrows'
import {GalleryImage} from './GalleryImage'
import {stillOf} from './mediaSource'
import {Pager, PagerPage, type PagerHandle} from './Pager'

export interface CarouselState {
  page: number
  count: number
  /** Somebody has moved the pages, or is about to: they no longer move by themselves. */
  isTaken: boolean
  /** Moves on without a hand. */
  slideTo: (page: number) => void
}

export interface PictureCarouselProps {
  medias: GalleryItem[]
  coverImageUrl?: string
  /** Has the reader's attention: the neighbours of the picture in sight are fetched, too. */
  isAwake?: boolean
  /** The page, where the caller keeps it. */
  index?: number
  onIndexChange?: (page: number) => void
  /** Without it whatever holds the carousel takes the press. */
  onPress?: (page: number) => void
  /** Of the mark on videos and tours. */
  id?: string
  /** In place of the still picture. */
  renderPage?: (media: GalleryItem, page: number) => ReactNode
  /** Over the pages. */
  children?: (state: CarouselState) => ReactNode
}

/** Pages come to rest within this part of their width. */
const SETTLED = 0.02

/**
 * The pictures of a listing, as large as their place. A list has one of these in every row, so at rest it holds the picture in sight and
 * no other.
 */
export function PictureCarousel({
  medias,
  coverImageUrl,
  isAwake = false,
  index,
  onIndexChange,
  onPress,
  id,
  renderPage,
  children,
}: PictureCarouselProps) {
  const count = medias.length
  const [ownPage, setOwnPage] = useState(index ?? 0)
  const page = Math.max(0, Math.min(index ?? ownPage, count - 1))
  const [isTouched, setTouched] = useState(false)
  const [wasMoved, setMoved] = useState(false)
  const [isUnderMouse, setUnderMouse] = useState(false)
  const pager = useRef<PagerHandle>(null)
  const shownPage = useRef(0)
  /** Where the pages are going by themselves. */
  const heading = useRef<number>(undefined)

  const choose = onIndexChange ?? setOwnPage
  const reach = isTouched ? 2 : isAwake ? 1 : 0

  // The page also changes by itself, or because the listing's own page was closed on another picture.
  useEffect(() => {
    if (shownPage.current === page) return
    const isStep = Math.abs(page - shownPage.current) === 1
    heading.current = page
    shownPage.current = page
    pager.current?.showPage(page, isStep)
  }, [page])

  function follow(position: number) {
    if (heading.current !== undefined) {
      if (Math.abs(position - heading.current) < SETTLED) heading.current = undefined
      return
    }
    setTouched(true)
    setMoved(true)
    const nearest = Math.max(0, Math.min(Math.round(position), count - 1))
    shownPage.current = nearest
    if (nearest !== page) choose(nearest)
  }

  function touch() {
    heading.current = undefined
    setTouched(true)
  }

  return (
    <View
      style={StyleSheet.absoluteFill}
      onPointerEnter={hasMouse ? () => (setTouched(true), setUnderMouse(true)) : undefined}
      onPointerLeave={hasMouse ? () => setUnderMouse(false) : undefined}
    >
      <Pager ref={pager} count={count} onMove={follow} onTouch={touch}>
        {medias.map((media, at) =>
          Math.abs(at - page) > reach ? null : (
            <PagerPage key={at} page={at} count={count}>
              {renderPage?.(media, at) ?? (
                <GalleryImage
                  source={stillOf(media, coverImageUrl)}
                  mediaClass={media.mediaClass}
                  id={id}
                  onPress={onPress && (() => onPress(at))}
                />
              )}
            </PagerPage>
          ),
        )}
      </Pager>
      {children?.({page, count, isTaken: wasMoved || isUnderMouse, slideTo: choose})}
      {isUnderMouse ? <CarouselArrows page={page} count={count} onPress={choose} /> : null}
    </View>
  )
}
