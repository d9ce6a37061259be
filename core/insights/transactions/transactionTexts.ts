import {DateService} from '@/core/dates/DateService'
import type {AnyListing} from '@/core/listing/ListingFacts'
import {LISTING_TYPE_GROUP_CONDO} from '@/core/market-data/codes'
import type {Market} from '@/core/market-data/types'
import {asNumber, formatThousands} from '@/core/text/numbers'
import {perAreaNumber, perAreaText, priceText} from '../figures'
import type {Say} from '../texts/insightTexts'
import {maskAddress} from './maskAddress'
import type {PastTransaction} from './PastTransaction'

export const unavailable = '-'

/** What decides how a row reads, beside the transaction itself. */
export interface RowContext {
  listing: AnyListing
  market: Market
  isRent: boolean
  say: Say
}

/** The day is nobody's business, and often only that of the paperwork. */
export const dateText = ({contractDate}: PastTransaction) =>
  DateService.isValidDate(contractDate) ? DateService.format(contractDate, 'MMM YYYY', true) : unavailable

/** Singapore tells only roughly how large a private home is that was let. */
const isRoughly = ({listing, market, isRent}: RowContext) => market === 'sg' && isRent && !listing.isHdb

const range = (from: number | null | undefined, to: number | null | undefined, write: (value: number) => string | number) =>
  [...new Set([from, to].flatMap(value => (value == null ? [] : write(value))))].join(' – ')

/** Malaysia's houses and plots are sold by their land. */
const isByLand = ({listing, market, isRent}: RowContext) => market === 'my' && (listing.isLandOnly || (listing.isLanded && !isRent))

/** Says so, as the home's own price by area does. */
const named = (text: string, context: RowContext) =>
  isByLand(context) ? context.say('search_results_land_area_format', {landArea: text}) : text

export function sizeText(item: PastTransaction, context: RowContext): string {
  const write = (value: number) => formatThousands(value)
  const value = isRoughly(context)
    ? range(item.areaSqftMin, item.areaSqftMax, write)
    : range(isByLand(context) ? item.landAreaSqft : item.areaSqft, undefined, write)
  return value ? named(context.say('past_transactions.transaction_history_sqft', {value}), context) : unavailable
}

export function psfText(item: PastTransaction, context: RowContext): string {
  const value = isRoughly(context) ? range(item.psfMin, item.psfMax, perAreaNumber) : range(item.psf, undefined, perAreaNumber)
  return value ? named(perAreaText(value, context.say), context) : unavailable
}

export const soldForText = ({transactedPrice}: PastTransaction, {say}: RowContext) =>
  transactedPrice == null ? unavailable : priceText(transactedPrice, say)

/** Whether rows tell the bedrooms above the size. */
export function withBedroomSize({listing: {isLandOnly, isLanded}, market, isRent}: RowContext): boolean {
  if (isLandOnly) return false
  return market === 'my' ? !isRent : !(isLanded && isRent)
}

export function bedroomsText({bedrooms}: PastTransaction, {listing, say}: RowContext): string {
  const count = asNumber(bedrooms)
  if (count) return say('past_transactions.transaction_bed', {count})
  // Other homes have some, which nobody has counted.
  return count === 0 && listing.propertyTypeGroup === LISTING_TYPE_GROUP_CONDO ? say('past_transactions.transaction_studio') : unavailable
}

type Detail = 'floor' | 'propertyType' | 'flatType' | 'built' | 'lease' | 'project' | 'address'

const singapore: Record<string, [sale: Detail[], rent: Detail[]]> = {
  flat: [
    ['floor', 'flatType', 'built', 'lease', 'address'],
    ['flatType', 'address'],
  ],
  house: [
    ['propertyType', 'built', 'lease', 'address'],
    ['propertyType', 'address'],
  ],
  other: [['floor', 'built', 'lease', 'address'], ['address']],
}
const elsewhere: typeof singapore = {
  house: [
    ['propertyType', 'lease', 'project', 'address'],
    ['propertyType', 'project', 'address'],
  ],
  other: [
    ['floor', 'lease', 'project', 'address'],
    ['floor', 'project', 'address'],
  ],
}

export interface TransactionDetail {
  id?: string
  title: string
  value: string
}

/** What an open row tells beside its figures. */
export function mapTransactionItemAttribute(item: PastTransaction, context: RowContext): TransactionDetail[] {
  const {listing, market, isRent, say} = context
  const kind = listing.isHdb ? 'flat' : listing.isLanded ? 'house' : 'other'
  const details: Record<Detail, [title: string, value: string | number | null | undefined, id?: string]> = {
    floor: [say('past_transactions.filter_floor_level'), item.floor?.replace(/^0+/, ''), 'transactionFloorLevel'],
    propertyType: [say('past_transactions.filter_property_type'), item.propertyType, 'transactionPropertyType'],
    flatType: [say('past_transactions.hdb_flat_type'), item.flatTypeName, 'transactionFlatType'],
    built: [say('past_transactions.built_label'), item.completionYear, 'transactionCompletionDate'],
    lease: [say('past_transactions.lease'), leaseText(item, context), 'transactionLease'],
    project: [say('past_transactions.project_name'), item.projectName],
    address: [say('past_transactions.address'), addressText(item, context), 'transactionAddress'],
  }
  const [sale, rent] = (market === 'sg' ? singapore : elsewhere)[kind]
  return (isRent ? rent : sale).map(name => {
    const [title, value, id] = details[name]
    return {id, title, value: String(value || unavailable)}
  })
}

function addressText({address, streetName, city, state}: PastTransaction, {listing, market, isRent}: RowContext) {
  const place = address ? maskAddress(listing, market, address) : streetName
  if (!place) return undefined
  return [place, ...(market === 'sg' || isRent ? [] : [city, state])].filter(Boolean).join(', ')
}

function leaseText(item: PastTransaction, {listing, market, say}: RowContext) {
  const type = item.tenureType?.charAt(0).toUpperCase()
  if (type === 'F') return say('freehold_tenure')
  if (item.tenureYears && !(listing.isLandOnly && market === 'my')) {
    const left = calculateLeaseYears(item)
    return left
      ? say('past_transactions.lease_year_remaining', {value: item.tenureYears, count: left})
      : say('past_transactions.lease_year_remaining_without_lease', {value: item.tenureYears})
  }
  return type === 'L' ? say('leasehold_tenure') : undefined
}

const yearOf = (date?: string | null) => (DateService.isValidDate(date) ? DateService.dateProvider(date).year() : undefined)

/** How long the lease still ran on the day of the contract. */
function calculateLeaseYears({contractDate, tenureUntilDate, tenureStartYear, tenureYears}: PastTransaction) {
  const start = asNumber(tenureStartYear)
  const end = yearOf(tenureUntilDate) ?? (start && tenureYears ? start + tenureYears : undefined)
  const year = yearOf(contractDate)
  return end && year ? Math.max(0, end - year) : 0
}
