import {isRoomRental, isStudio} from '@/core/listing/kind'
import type {ListingFacts} from '@/core/listing/ListingFacts'
import type {Say} from '@/core/listing/wording'

type Kind = 'beds' | 'baths' | 'parking'

/** What a small card says of a home's rooms. A studio has none to count. */
export function roomsOf(listing: ListingFacts, t: Say): [kind: Kind, text: string][] {
  const {isCommercial, bedsCount, bedsText, extraBedCount, bathsCount, parkingSpaces} = listing
  const isRoom = !isCommercial && isRoomRental(listing)
  const hasRooms = !isCommercial && !isRoom && !isStudio(listing)
  const texts: Record<Kind, string | number | false | undefined> = {
    beds: isRoom ? bedsText || t('room') : hasRooms && bedsCount && `${bedsCount}${extraBedCount ? `+${extraBedCount}` : ''}`,
    baths: hasRooms && bathsCount,
    parking: parkingSpaces,
  }
  return Object.entries(texts).flatMap(([kind, text]) => (text ? [[kind as Kind, String(text)]] : []))
}
