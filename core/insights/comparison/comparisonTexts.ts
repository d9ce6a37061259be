import {DateService} from '@/core/dates/DateService'
import {isRoomRental, isStudio} from '@/core/listing/kind'
import type {AnyListing} from '@/core/listing/ListingFacts'
import {unescapeHtml} from '@/core/text/masking'
import {perAreaNumber, perAreaText, priceText} from '../figures'
import {mapFilterLevelToText} from '../locationText'
import type {Say} from '../texts/insightTexts'
import {type Comparison, type LastTransactionMetric, type PriceInsight, PriceInsightsType} from './priceInsights'

/** How far around a listing the service had to look for similar ones. */
export const PriceInsightsFilterLevel = {
  PropertyId: 'propertyId',
  UberLevel9: 'uberLevel9',
  UberLevel8: 'uberLevel8',
  UberLevel7: 'uberLevel7',
} as const

const distances: Partial<Record<string, string>> = {uberLevel9: '100 m', uberLevel8: '500 m', uberLevel7: '1.5 km'}

/** How far back the compared transactions go, in months. */
const months: Partial<Record<string, number>> = {LAST_1_YEAR: 12, LAST_2_YEAR: 24}

export const figureText = (value: number, type: PriceInsightsType, say: Say) =>
  type === PriceInsightsType.Price ? priceText(value, say) : perAreaText(perAreaNumber(value), say)

/** "2-bedroom condos" */
function homesLike(listing: AnyListing, say: Say): string {
  if (isRoomRental(listing)) return say('price_insights.condo_rooms')
  if (isStudio(listing)) return say('price_insights.studio_condos')
  return listing.bedsCount ? say('price_insights.condos_with_bedrooms', {count: listing.bedsCount}) : say('price_insights.condos')
}

const joined = (...parts: string[]) => unescapeHtml(parts.filter(Boolean).join(' '))

export function constructSimilarListingAggregationScope(listing: AnyListing, level: string | undefined, say: Say): string {
  const distance = distances[level ?? '']
  const place = distance
    ? say('price_insights.within_radius_of_listing', {distance})
    : mapFilterLevelToText(listing, level === PriceInsightsFilterLevel.PropertyId || !level ? 'projectName' : level, say)
  return joined(homesLike(listing, say), place)
}

export const constructPastTransactionAggregationScope = (listing: AnyListing, level: string | undefined, say: Say) =>
  joined(homesLike(listing, say), mapFilterLevelToText(listing, level, say))

/** A comparison in words, of which the bold part says how it turned out. */
export interface ComparisonText extends Comparison {
  text: string
  /** Why a high or low price may be a fair one. */
  note?: string
}

interface Compared {
  listing: AnyListing
  insight: PriceInsight
  type: PriceInsightsType
  say: Say
}

const comparisonText = ({percentage, comparisonResult}: Comparison, say: Say) =>
  comparisonResult === 'equal'
    ? say('price_insights.comparison_the_same')
    : say(`price_insights.comparison_${comparisonResult}`, {percentage: Math.abs(percentage)})

/** Where the price by area tells another story, the price alone would mislead. */
function areaNote({price, psf}: {price?: Comparison; psf?: Comparison}, type: PriceInsightsType, say: Say) {
  if (type !== PriceInsightsType.Price || !price || !psf || price.comparisonResult === psf.comparisonResult) return undefined
  return psf.comparisonResult === 'equal'
    ? say('price_insights.by_area_the_same')
    : say(`price_insights.by_area_${psf.comparisonResult}`, {percentage: Math.abs(psf.percentage)})
}

/** Said only where both sizes are known: of several homes the services tell none. */
function sizeNote({floorArea}: AnyListing, last: LastTransactionMetric, say: Say) {
  const area = floorArea?.sqft?.area
  if (!area || !last.area || area === last.area) return []
  return [say(`price_insights.${area > last.area ? 'larger' : 'smaller'}_than_last`)]
}

/** How the listing stands against others on offer; nothing without others. */
export function similarListingsText({listing, insight, type, say}: Compared): ComparisonText | undefined {
  const metric = insight.count > 0 ? insight[type] : undefined
  if (!metric) return undefined
  const text = say('price_insights.similar_listing_compare_median', {
    comparisonText: comparisonText(metric, say),
    median: figureText(metric.median, type, say),
    scope: constructSimilarListingAggregationScope(listing, insight.lastUsedFilterLevel, say),
  })
  return {...metric, text, note: areaNote(insight, type, say)}
}

/** How it stands against what was paid before: in the middle or, where that is too rare, for the last such home. */
export function pastTransactionsText({listing, insight, type, say, level}: Compared & {level?: string}): ComparisonText | undefined {
  const {count, lastUsedDuration, lastTransactionMetric: last} = insight
  const kind = listing.isRent ? 'rental' : 'sale'
  const scope = constructPastTransactionAggregationScope(listing, level, say)
  const metric = count > 0 ? insight[type] : undefined
  if (metric) {
    const text = say(`price_insights.${kind}_compare_${count > 1 ? 'median' : 'last'}`, {
      comparisonText: comparisonText(metric, say),
      median: figureText(metric.median, type, say),
      scope,
      timePeriod: say('price_insights.in_last_month', {count: months[lastUsedDuration ?? ''] ?? 6}),
    })
    return {...metric, text, note: areaNote(insight, type, say)}
  }
  const lastMetric = count === 0 ? last?.[type] : undefined
  if (!lastMetric) return undefined
  const text = say(`price_insights.${kind}_compare_last`, {
    comparisonText: comparisonText(lastMetric, say),
    median: figureText(lastMetric.value, type, say),
    scope,
    timePeriod: say('price_insights.last_transacted', {date: DateService.format(last!.date, 'D MMM YYYY', true)}),
  })
  const byArea = areaNote(last!, type, say)
  return {...lastMetric, text, note: byArea && [...sizeNote(listing, last!, say), byArea].join(' ')}
}

/** Why nothing is compared. That there is nothing to compare with is said only when the service has looked. */
export function noComparisonText({listing, insight, say}: Omit<Compared, 'type'>, isPastTransaction: boolean): string {
  // Rents of private homes are registered without a price by area.
  if (insight.count > 0 || insight.lastTransactionMetric) return say('price_insights.comparison_failed')
  if (!isPastTransaction) return say('price_insights.empty_similar_price_insights')
  return say(listing.isRent ? 'price_insights.empty_historical_rentals' : 'price_insights.empty_historical_sales')
}
