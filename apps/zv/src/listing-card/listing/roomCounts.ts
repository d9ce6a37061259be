import {isRoomRental, isStudio} from '@/core/listing/kind'
import type {ListingRecord} from '@zv/listings/ListingRecord'

export interface RoomCounts {
  beds?: string
  baths?: string
}

interface Card {
  /** The place of the unit type, in a developer's project. */
  index?: number
  /** An advertisement for the whole project. */
  isDslAds?: boolean
  isMapSearch?: boolean
}

/** What stands beside the bed and the bath. A studio has a word in place of a number. */
export function roomCountsOf(listing: ListingRecord, card: Card = {}): RoomCounts {
  const {isDeveloperProject, isCommercial, bedsText, bedsCount, bathsCount, extraBedCount} = listing
  if (isDeveloperProject) return countsOfProject(listing, card)
  if (isCommercial) return {}
  if (isRoomRental(listing) || isStudio(listing)) return {beds: bedsText}
  const beds = bedsText && textOf(bedsCount)
  return {beds: beds && `${beds}${extraBedCount ? `+${extraBedCount}` : ''}`, baths: textOf(bathsCount)}
}

function countsOfProject({unitTypes = [], bedsCount}: ListingRecord, {index = 0, isDslAds, isMapSearch}: Card): RoomCounts {
  if (isDslAds || (isMapSearch && unitTypes.length > 1)) {
    return {beds: [...new Set(unitTypes.flatMap(({bedroom}) => bedroom ?? []))].join(', ')}
  }
  const {bedroom, bathroom} = unitTypes[index] ?? {}
  return isMapSearch ? {beds: textOf(bedroom ?? bedsCount)} : {beds: textOf(bedroom), baths: textOf(bathroom)}
}

const textOf = (count?: number) => (count ? String(count) : undefined)
