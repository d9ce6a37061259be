/*
 * Turns the figures of a project's homes into texts and rows for display.
 * mapListingPriceToInfoDetailsRow chooses the rows, and fills them through mapToItems for the
 * icons with their texts and through psfOf for the price per area. The translate function is
 * passed in as an argument, so nothing here depends on React. Unknown values lead to missing items
 * or fields, or to an empty text, and not to a zero on the screen.
 */
import {perAreaNumber, perAreaText, priceText} from '@/core/insights/figures'
import {ListingIntent} from '@/core/market-data/codes'
import {formatThousands} from '@/core/text/numbers'
import type {SvgIcon} from '@/design-system/icon/Icon'
import {BedOutline} from '@/design-system/icons/BedOutline'
import {Layers2StackOutline} from '@/design-system/icons/Layers2StackOutline'
import {SitePlanSitePlanOutline} from '@/design-system/icons/SitePlanSitePlanOutline'
import type {Translation} from '@zv/base/providers/TranslationProvider'
import type {PriceInsights, PricedHome} from './mapProjectInsights'
import {medianPriceOf} from './medianPriceOf'
import {ROOM} from './ProjectInsightViewModel'

type Say = Translation['t']
type ListingPrice = PriceInsights['listingPrice']

export interface InfoItem {
  id: 'bed' | 'sqft' | 'floor' | 'info'
  text: string
  icon?: SvgIcon
  /** What the icon and the text mean together. */
  label?: string
}

/** The bedrooms, size and floor of a home, as far as they are known. */
export function mapToItems({bedrooms, sqft, floorLevel}: PricedHome, t: Say): InfoItem[] {
  // With sqft at 0, null or undefined, size takes over that falsy value, and the check below
  // leaves the item out.
  const size = sqft && t('past_transactions.transaction_history_sqft', {value: formatThousands(sqft)})
  return [
    ...(bedrooms == null ? [] : [bedroomItem(bedrooms, t)]),
    ...(size ? [{id: 'sqft' as const, text: size, icon: SitePlanSitePlanOutline}] : []),
    ...(floorLevel
      ? [{id: 'floor' as const, text: String(Number(floorLevel) || floorLevel), icon: Layers2StackOutline, label: floorText(floorLevel, t)}]
      : []),
  ]
}

/**
 * Leading zeros go, so "07" reads as 7. "B1" isn't a number and stays as it is, and so does "0",
 * because Number gives a falsy 0 for it.
 */
const floorText = (level: string | number, t: Say) => t('project_insight.floor', {level: Number(level) || level})

/**
 * Expects a known count, since mapToItems has already left out null and undefined. A 0 does get
 * here and means a studio, so a plain truthiness check before the call would lose studios.
 */
function bedroomItem(count: number, t: Say): InfoItem {
  if (count === ROOM) return {id: 'bed', icon: BedOutline, text: t('project_insight.room')}
  if (count === 0) return {id: 'bed', icon: BedOutline, text: t('past_transactions.transaction_studio')}
  return {id: 'bed', icon: BedOutline, text: String(count), label: t('past_transactions.transaction_bed', {count})}
}

export const psfOf = ({psf}: PricedHome, t: Say) => (psf ? perAreaText(perAreaNumber(psf), t) : undefined)

/** "S$ 4,200 a month" where homes are let. */
export function formatInsightsDisplayPrice(price: number | null | undefined, t: Say, intent: string = ListingIntent.Sale) {
  // A price of 0 counts as unknown too, and gives an empty text rather than undefined.
  if (!price) return ''
  return intent === ListingIntent.Sale ? priceText(price, t) : t('project_insight.per_month', {price: priceText(price, t)})
}

/** "S$ 1.02M – S$ 2.6M", or one price where both are the same. */
export const priceRange = (lowest: number | null | undefined, highest: number | null | undefined, t: Say) =>
  [...new Set([lowest, highest].flatMap(price => (price ? priceText(price, t) : [])))].join(' – ')

export interface PriceRow {
  itemsId: string
  title: string
  price?: number
  psf?: string
  items: InfoItem[]
  /** Above the median is a warning, below it good news. */
  color?: 'text/error/primary' | 'text/success/primary'
  /**
   * Set on the middle row alone, whether it stands for one home or for several.
   */
  isMedian?: boolean
}

/** The home or homes in the middle, the dearest and the cheapest; or the only one. */
export function mapListingPriceToInfoDetailsRow(listingPrice: ListingPrice, t: Say): PriceRow[] {
  const {listingCount, medianListings, highestListing: highest, lowestListing: lowest} = listingPrice
  const rowOf = (kind: 'median' | 'highest' | 'lowest', title: string, home: PricedHome) => ({
    itemsId: `${kind}-listing`,
    title,
    price: home.price ?? undefined,
    psf: psfOf(home, t),
    items: mapToItems(home, t),
  })
  // A single home is taken from highestListing, whatever medianListings holds, and its row gets no
  // colour because there is nothing to compare it with.
  if (listingCount <= 1) return highest ? [rowOf('highest', t('project_insight.list_price'), highest)] : []
  // Several homes in the middle share one row: 800,000 and 900,000 give 850,000 and the number of
  // homes, but no price per area. The count includes homes without a price, though the average
  // leaves them out.
  const [median, ...others] = medianListings
  const title = t('project_insight.median_price')
  return [
    ...(median
      ? [
          others.length > 0
            ? {
                itemsId: 'median-listing',
                title,
                price: medianPriceOf(medianListings),
                items: [{id: 'info' as const, text: t('project_insight.between_listings', {count: medianListings.length})}],
                isMedian: true,
              }
            : {...rowOf('median', title, median), isMedian: true},
        ]
      : []),
    ...(highest ? [{...rowOf('highest', t('project_insight.highest_price'), highest), color: 'text/error/primary' as const}] : []),
    ...(lowest ? [{...rowOf('lowest', t('project_insight.lowest_price'), lowest), color: 'text/success/primary' as const}] : []),
  ]
}
