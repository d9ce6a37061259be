import type {GalleryItem} from '@/core/listing/gallery'
import type {MediaItem, VideoItem} from '@/core/listing/ListingFacts'
import {embeddedSource, showsMediaOverlay, videoStill} from '@/core/text/videoLinks'

const TIKTOK = /tiktok\.com\/(?:@\w+\/video|player\/v1)\/\d+|vt\.tiktok\.com\/[a-z\d]+/i

export const isTiktokLink = (text: string) => TIKTOK.test(text)

const isVideo = (media: GalleryItem): media is VideoItem => showsMediaOverlay(media.mediaClass)

const largeOf = ({resizeUrl, url}: MediaItem) => resizeUrl?.[800] || url

/** The still picture of a page: of a video the one that it came with, or that its site offers. `instead` stands in where a site has none. */
export function stillOf(media: GalleryItem, instead?: string): string | undefined {
  if (!isVideo(media)) return largeOf(media)
  const source = embeddedSource(media.url)
  if (media.thumb || !source) return media.thumb ?? instead
  return videoStill(source) ?? (isTiktokLink(source) || media.generatedBy === 'AI' ? instead : undefined)
}
