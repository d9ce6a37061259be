import type {Result} from '@/core/older/network/OlderResult'
import type {ListingRecord} from '@zv/listings/ListingRecord'

// What result lists need of the user's hidden and shortlisted listings.

export interface HideItem {
  id: number
  hiddenReason?: {tags: string[]; freetext?: string}
}

export interface HiddenListings {
  fetchHiddenListings(): Promise<{id: number}[]>
  updateHiddenListings(item: HideItem): Promise<Result>
  restoreListings(listingIds: number[]): Promise<Result>
  updateWithReason(item: HideItem): Promise<Result>
  isHiddenLimitReached(): boolean
}

export interface ShortlistEntry {
  id: number
  shortlistId?: number | string
}

export interface Shortlist {
  getShortlistedListingsIds(): Promise<Result<ShortlistEntry[]>>
  add(listing: ListingRecord): Promise<Result>
  remove(listings: ListingRecord[]): Promise<Result>
}

export function createHideItem(id: number, reasons: string[] = [], freeText?: string): HideItem {
  if (!reasons.length) return {id}
  return {id, hiddenReason: {tags: reasons, ...(freeText && {freetext: freeText})}}
}
