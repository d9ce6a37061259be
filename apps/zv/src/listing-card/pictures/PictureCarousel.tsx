import {useReducer, useState, type ReactNode} from 'react'
import type {GalleryItem} from '@/core/listing/gallery'
import {type CarouselState, PageCarousel, type PageCarouselProps} from '@/core/pictures/pages/PageCarousel'
import {embeddedSource} from '@/core/text/videoLinks'
import {canEmbed} from '@/platform/web-frame'
import {EmbedVideo} from './EmbedVideo'
import {GalleryImage, type GalleryImageProps, type PictureTestIds} from './GalleryImage'
import {stillOf} from './mediaSource'

interface PicturesState extends CarouselState {
  /** The picture in sight has come, and so has the next. */
  isReady: boolean
}

export interface PictureCarouselProps extends Pick<PageCarouselProps, 'isAwake' | 'index' | 'onIndexChange'> {
  medias: GalleryItem[]
  coverImageUrl?: string
  /** Without it whatever holds the carousel takes the press. */
  onPress?: (page: number) => void
  ids?: PictureTestIds
  /** Drawn in place of a still picture, unless it returns null. */
  renderPage?: (media: GalleryItem, state: {isInSight: boolean; moveOn: () => void}) => ReactNode
  /** What lies over the pages. */
  children?: (state: PicturesState) => ReactNode
}

/** The pictures of a listing, as large as their place. */
export function PictureCarousel({medias, coverImageUrl, onPress, ids, renderPage, children, ...pages}: PictureCarouselProps) {
  const {isAwake = false} = pages
  // At rest nobody asks, and a list full of pictures is not drawn again for each that comes.
  const [arrived] = useState(() => new Set<string>())
  const [, lookAgain] = useReducer((count: number) => count + 1, 0)

  function arrive(still: string) {
    arrived.add(still)
    if (isAwake) lookAgain()
  }
  const hasCome = (at: number) => {
    const still = medias[at] && stillOf(medias[at], coverImageUrl)
    return !still || arrived.has(still)
  }

  return (
    <PageCarousel
      {...pages}
      count={medias.length}
      isSilent={!onPress}
      renderPage={(at, state) =>
        renderPage?.(medias[at], state) ?? (
          <Page
            media={medias[at]}
            instead={coverImageUrl}
            ids={ids}
            isNext={!state.isInSight}
            onArrive={arrive}
            onPress={onPress && (() => onPress(at))}
          />
        )
      }
    >
      {children && (state => children({...state, isReady: isAwake && hasCome(state.page) && hasCome((state.page + 1) % state.count)}))}
    </PageCarousel>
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
