import type {GalleryItem} from '@/core/listing/gallery'
import type {VideoItem} from '@/core/listing/ListingFacts'
import {MediaType} from '@/core/market-data/codes'
import {convertUrlToEmbedHtml, embeddedSource, urlOf} from '@/core/text/videoLinks'
import {canEmbed} from '@/platform/web-frame'
import {isTiktokLink} from '@zv/listing-card/pictures/mediaSource'

/** Nothing but the picture, from the start. Sites leave out what they don't know. */
const BARE_PLAYER = {
  autoplay: '1',
  mute: '1',
  enablejsapi: '1',
  playsinline: '1',
  controls: '0',
  showinfo: '0',
  rel: '0',
  fs: '0',
  modestbranding: '1',
  iv_load_policy: '3',
  disablekb: '1',
  fullscreen_button: '0',
  closed_caption: '0',
  timestamp: '0',
  play_button: '0',
}

/** The page on which an embedded video plays by itself; undefined for one that doesn't. */
export function coverVideoPage(markup: string): string | undefined {
  const source = embeddedSource(markup)
  const page = source && urlOf(convertUrlToEmbedHtml(source) ?? source)
  if (!page || !canEmbed(page.href) || isTiktokLink(page.href)) return undefined
  for (const [name, value] of Object.entries(BARE_PLAYER)) page.searchParams.set(name, value)
  return page.href
}

/** Whether a video can stand in for the cover picture. */
const isPlatformSupportedForCoverVideo = ({isFile, url}: VideoItem) => isFile || coverVideoPage(url) !== undefined

export const isCoverVideo = (media?: GalleryItem): media is VideoItem =>
  media?.mediaClass === MediaType.Video && 'isCover' in media && media.isCover && isPlatformSupportedForCoverVideo(media)
