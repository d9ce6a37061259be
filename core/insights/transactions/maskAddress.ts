import type {AnyListing} from '@/core/listing/ListingFacts'
import type {Market} from '@/core/market-data/types'

const hidden = (text: string) => text.replace(/[\p{L}\p{N}_]/gu, '*')

/** Tells the street, and not whose door it was. Blocks of public flats are no secret: hundreds live in one. */
export function maskAddress({isHdb, isLanded}: AnyListing, market: Market, address: string): string {
  if (market === 'my') return maskMYAddress(address)
  if (market !== 'sg' || isHdb) return address
  const street = isLanded ? address.replace(/^\s*(?!-\s)\S+/, number => '*'.repeat(number.length)) : address
  return street.replace(/(?<=#\d+-)\d+/g, unit => '*'.repeat(unit.length))
}

export function maskMYAddress(address: string): string {
  const street = address.indexOf('JALAN')
  const end = street >= 0 ? street : address.indexOf(',')
  return end < 0 ? hidden(address) : hidden(address.slice(0, end)) + address.slice(end)
}
