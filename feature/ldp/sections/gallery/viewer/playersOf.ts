import type {ListingAnswer} from '@/core/listing/ListingAnswer'
import type {VideoItem} from '@/core/listing/ListingFacts'
import {mediaOf} from '@/core/listing/media'
import {embedAddress} from '@/core/text/embedAddress'
import {convertYoutubeUrlToEmbedLink, isUprightVideo, urlOf, videoPage} from '@/core/text/videoLinks'
import {canEmbed, type WebFrameProps} from '@/platform/web-frame'

export interface Player {
  source: WebFrameProps['source']
  /** The same without sound, for who only passes by. */
  silent?: WebFrameProps['source']
  isUpright?: boolean
}

/** What plays each video and tour of a listing, by the id of its page in the gallery. */
export function playersOf(listingJson?: string): ReadonlyMap<unknown, Player> {
  const {media}: Partial<ListingAnswer> = listingJson ? JSON.parse(listingJson) : {}
  const {videoMedia, virtualTourMedia} = mediaOf(media)
  return new Map(
    [...videoMedia, ...virtualTourMedia].flatMap(video => {
      const player = playerOf(video)
      return player ? [[video.id, player]] : []
    }),
  )
}

/** The player of the site that has the video, or a page of our own around its file. */
export function playerOf({url, isFile}: VideoItem): Player | undefined {
  if (isFile) return canEmbed(url) ? {source: {html: videoPage(url)}, silent: {html: videoPage(url, {isMuted: true})}} : undefined
  const page = embedAddress(url)
  return page ? {source: {uri: startingAt(page)}, isUpright: isUprightVideo(url)} : undefined
}

/** Players of other sites start by themselves only without sound. */
function startingAt(page: string) {
  const address = urlOf(convertYoutubeUrlToEmbedLink(page) ?? page)
  if (!address) return page
  address.searchParams.set('autoplay', '1')
  address.searchParams.set('mute', '1')
  return String(address)
}
