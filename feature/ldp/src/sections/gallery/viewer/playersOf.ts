import type {ListingAnswer} from '@/core/listing/ListingAnswer'
import type {VideoItem} from '@/core/listing/ListingFacts'
import {mediaOf} from '@/core/listing/media'
import {videoPage} from '@/core/text/media'
import {canEmbed, type WebFrameProps} from '@/platform/web-frame'
import {embedAddress} from '@/core/text/embedAddress'

export type Player = WebFrameProps['source']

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
function playerOf({url, isFile}: VideoItem): Player | undefined {
  if (isFile) return canEmbed(url) ? {html: videoPage(url)} : undefined
  const page = embedAddress(url)
  return page ? {uri: page} : undefined
}
