import {useEffect, useReducer, useRef, useState, type ReactNode} from 'react'
import {StyleSheet, View} from 'react-native'
import {embeddedSource} from '@/core/text/media'
import {hasMouse} from '@/platform/pointer'
import {canEmbed} from '@/platform/web-frame'
import type {GalleryItem} from '@/core/listing/gallery'
import {CarouselArrows} from './CarouselArrows'
import {EmbedVideo} from './EmbedVideo'
import {GalleryImage, type GalleryImageProps, type PictureTestIds} from './GalleryImage'
import {stillOf} from './mediaSource'
import {Pager, PagerPage, type PagerHandle} from './Pager'

interface CarouselState {
  page: number
  count: number
  /** Somebody has moved the pages, or is about to: they no longer move by themselves. */
  isTaken: boolean
  /** The picture in sight has come, and so has the next. */
  isReady: boolean
  /** Goes to the next page, and from the last one to the first, unless the pages are taken. */
  moveOn: () => void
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
  ids?: PictureTestIds
  /** Drawn in place of a still picture, unless it returns null. */
  renderPage?: (media: GalleryItem, state: {isInSight: boolean; moveOn: () => void}) => ReactNode
  /** What lies over the pages. */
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
  ids,
  renderPage,
  children,
}: PictureCarouselProps) {
  const count = medias.length
  const [ownPage, setOwnPage] = useState(index ?? 0)
  const page = Math.max(0, Math.min(index ?? ownPage, count - 1))
  const [isTouched, setTouched] = useState(false)
  const [wasMoved, setMoved] = useState(false)
  const [isUnderMouse, setUnderMouse] = useState(false)
  // At rest nobody asks, and a list full of pictures is not drawn again for each that comes.
  const [arrived] = useState(() => new Set<string>())
  const [, lookAgain] = useReducer((count: number) => count + 1, 0)
  const pager = useRef<PagerHandle>(null)
  const shownPage = useRef(0)
  /** The pages are moving by themselves. */
  const isMoving = useRef(false)

  const choose = onIndexChange ?? setOwnPage
  const reach = isTouched ? 2 : isAwake ? 1 : 0

  // The page also changes by itself, or because the listing's own page was closed on another picture.
  useEffect(() => {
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
    setTouched(true)
    setMoved(true)
    const nearest = Math.max(0, Math.min(Math.round(position), count - 1))
    shownPage.current = nearest
    if (nearest !== page) choose(nearest)
  }

  function touch() {
    isMoving.current = false
    setTouched(true)
  }

  function arrive(still: string) {
    arrived.add(still)
    if (isAwake) lookAgain()
  }
  const hasCome = (at: number) => {
    const still = medias[at] && stillOf(medias[at], coverImageUrl)
    return !still || arrived.has(still)
  }
  const isReady = isAwake && hasCome(page) && hasCome((page + 1) % count)

  const isTaken = wasMoved || isUnderMouse
  const moveOn = () => {
    if (!isTaken) choose((page + 1) % count)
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
              {renderPage?.(media, {isInSight: at === page, moveOn}) ?? (
                <Page
                  media={media}
                  instead={coverImageUrl}
                  ids={ids}
                  isNext={at !== page}
                  onArrive={arrive}
                  onPress={onPress && (() => onPress(at))}
                />
              )}
            </PagerPage>
          ),
        )}
      </Pager>
      {children?.({page, count, isTaken, isReady, moveOn})}
      {isUnderMouse ? <CarouselArrows page={page} count={count} onPress={choose} /> : null}
    </View>
  )
}

interface PageProps extends Pick<GalleryImageProps, 'ids' | 'isNext' | 'onArrive' | 'onPress'> {
  media: GalleryItem
  instead?: string
}

function Page({media, instead, ...image}: PageProps) {
  const still = stillOf(media, instead)
  const player = still ? undefined : embeddedSource(media.url)
  if (player && canEmbed(player)) return <EmbedVideo uri={player} mediaClass={media.mediaClass} />
  return <GalleryImage {...image} source={still} mediaClass={media.mediaClass} />
}
