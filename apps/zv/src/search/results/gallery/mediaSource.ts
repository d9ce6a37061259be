import {embeddedSource, showsMediaOverlay, videoStill} from '@/core/text/media'
import type {GalleryItem} from '../../../listing-card/listing/galleryMedia'
import type {MediaItem, VideoItem} from '../../listings/ListingRecord'

export const isVideo = (media: GalleryItem): media is VideoItem => showsMediaOverlay(media.mediaClass)

const largeOf = ({resizeUrl, url}: MediaItem) => resizeUrl?.[800] || url

/** The still picture of a page. Nothing where neither we nor the video's site has one: `instead` may stand in. */
export function stillOf(media: GalleryItem, instead?: string): string | undefined {
  if (!isVideo(media)) return largeOf(media)
  return media.thumb || videoStill(embeddedSource(media.url) ?? '') || instead
}
