import {isRoomRental, isStudio} from '@/core/listing/kind'
import type {ListingFacts} from '@/core/listing/ListingFacts'

type Kind = 'beds' | 'baths' | 'parking'

/** What a small card says of a home's rooms. A studio has none to count. */
export function roomsOf(listing: ListingFacts): [kind: Kind, text: string][] {
  const {isCommercial, bedsCount, bedsText = '', extraBedCount, bathsCount, parkingSpaces} = listing
  const isRoom = isRoomRental(listing)
  const hasRooms = !isCommercial && !isRoom && !isStudio(listing)
  const texts: Record<Kind, string | number | false | undefined> = {
    beds: (!isCommercial && isRoom && bedsText) || (hasRooms && bedsCount && `${bedsCount}${extraBedCount ? `+${extraBedCount}` : ''}`),
    baths: hasRooms && bathsCount,
    parking: parkingSpaces,
  }
  return Object.entries(texts).flatMap(([kind, text]) => (text ? [[kind as Kind, String(text)]] : []))
}
