/*
 * Reports a view whenever another item of the carousel comes into sight, and for films and tours a
 * second event with the length of the stay once it ends. It must run inside the carousel.
 */
import {useEffect, useEffectEvent} from 'react'
import type {OwnEvents} from '@/core/analytics/OwnEvents'
import type {ListingMedia} from '@/core/storage/in-memory/tables/ListingEntity'
import {useCarousel} from '@/design-system/carousel/CarouselContext'

type GalleryAction = 'GalleryView' | 'GalleryPlay' | 'GalleryClick' | 'GalleryScroll'
type Seen<Action extends GalleryAction> = Omit<Parameters<OwnEvents[`track${Action}`]>[0], 'currentPage' | 'originPage' | 'listing'>

export type GalleryReport = <Action extends GalleryAction>(action: Action, seen: Seen<Action>) => void

/** Counts what comes into sight in a gallery, and how long a film or a tour stayed there. */
export function useSeenMedia({medias, report}: {medias: readonly ListingMedia[]; report: GalleryReport}) {
  const {currentIndex} = useCarousel()
  // Keeps `report` out of the dependencies: a new function on each render would otherwise end the
  // stay and count the view again.
  const tell = useEffectEvent(report)
  useEffect(() => {
    const mediaType = medias[currentIndex]?.mediaType
    if (!mediaType) return undefined
    const place = {mediaType, position: currentIndex + 1, limit: medias.length}
    tell('GalleryView', place)
    if (mediaType !== 'video' && mediaType !== 'virtual_tour') return undefined
    const since = Date.now()
    // Runs on a change of item or on unmounting. A stay of 2500 ms is told as '2.50'.
    return () => tell('GalleryPlay', {...place, subPage: 'ImmersiveGallery', durationPlayed: ((Date.now() - since) / 1000).toFixed(2)})
  }, [medias, currentIndex])
}
