import type {ListingAnswer} from '@/core/listing/ListingAnswer'
import {readListing} from '@/core/listing/readListing'
import type {Market} from '@/core/market-data/types'
import type {ListingRecord} from '../ListingRecord'

/** A listing of the newer services as a listing record. */
export function v5ToListing(listing: ListingAnswer, language: string, country: Market): ListingRecord {
  checkWhole(listing)
  return {
    ...readListing(listing, {buildProfile: country, language}),
    faInfo: {isFeaturedAgent: listing.offerings?.isPropertySpecialistListing ?? false},
  }
}

/** Throws where a part is missing that every listing has: an answer without it is none. */
export function checkWhole({id, headlines, descriptions, location, urls, ...rest}: ListingAnswer) {
  const {project, listingType, price, dates, offerings} = rest
  const parts = {project, listingType, price, dates, offerings, address: location?.address, urls: urls?.listing}
  const missing = Object.entries({...parts, headline: headlines?.[0], description: descriptions?.[0]}).flatMap(([name, part]) =>
    part ? [] : name,
  )
  if (missing.length) throw new TypeError(`Listing ${id} comes without ${missing.join(', ')}`)
}
