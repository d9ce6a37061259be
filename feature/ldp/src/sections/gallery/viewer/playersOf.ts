import type {AnswerVideo, ListingAnswer} from '@/core/listing/ListingAnswer'
import {canEmbed, type WebFrameProps} from '@/platform/web-frame'
import {embedAddress} from '../embedAddress'

export type Player = WebFrameProps['source']

/** What plays each video and tour of a listing, by the id of its page in the gallery. */
export function playersOf(listingJson?: string): ReadonlyMap<unknown, Player> {
  const {media}: Partial<ListingAnswer> = listingJson ? JSON.parse(listingJson) : {}
  const {listingVideos = [], listingVirtualTours = []} = media ?? {}
  return new Map(
    [...listingVideos, ...listingVirtualTours].flatMap(video => {
      const player = playerOf(video)
      return player ? [[video.id, player]] : []
    }),
  )
}

/** The player of the site that has the video, or a page of our own around its file. */
function playerOf({embedHtml, isConverted, converted, url}: AnswerVideo): Player | undefined {
  const page = embedAddress(embedHtml)
  if (page) return {uri: page}
  const file = (isConverted && converted?.[0]) || url
  return file && canEmbed(file) ? {html: videoPage(file)} : undefined
}

const videoPage = (file: string) =>
  `<!doctype html><meta name="viewport" content="width=device-width"><body style="margin:0;background:#000">
<video src="${file.replaceAll('"', '%22')}" controls autoplay playsinline style="width:100%;height:100vh"></video>`
