/*
 * Shapes listings as shop goods for the events that show, click or open them. Two functions turn a
 * listing into a product and its brand facts; the builder adds page, intent and payload, and
 * writes all of it into one record. An impression carries a list of products, while a product
 * event lays a single one out over the record itself. Both carry over the metaData already there,
 * so an experiment can be set before or after them.
 */
import type {AnalyticOrigin} from '@/core/analytics/AnalyticOrigin'
import {type Fields, putNonNull} from '@/core/analytics/putNonNull'
import {ListingIntent} from '@/core/market-data/codes'
import {asNumber} from '@/core/text/numbers'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import {getListingProducts} from '../mapping/getListingProducts'
import {getAnalyticsPageType, SEARCH_RESULT_PAGES, shouldTrackRecycsInfo} from '../mapping/pageTypes'
import {type Experiment, processExperimentValue} from '../mapping/processExperimentValue'
import type {TrackRecords} from '../TrackRecords'
import {EventKey} from './eventNames'
import {agentRatingOf, intentOf, promotedTypesOf, textFlag, yesOrNo} from './facts'

interface BrandOptions {
  listing: ListingRecord
  withRankingInfo?: boolean
  withRecycsInfo?: boolean
  /** Promoted listings are labelled as such in this market. */
  withExplainerLabel?: boolean
}

/**
 * Gives a text with one decimal: 0.756 becomes '0.8' and 0 becomes '0.0', while a missing score
 * stays undefined.
 */
const score = (value?: number) => value?.toFixed(1)

export function getBrandInfo({listing, withRankingInfo, withRecycsInfo, withExplainerLabel}: BrandOptions): Fields {
  // Where the caller does not ask for these facts, or the listing lacks them, the empty object
  // makes each of them undefined.
  const {limit, page, rankingInPage} = (withRankingInfo && listing.analyticsInfo) || {}
  const {rankingScore, relevanceScore} = (withRecycsInfo && listing.recycsInfo) || {}
  // PL_offset sits in the target and not among the values to be checked, so the key is there even
  // when promotedTypesOf gives null.
  return putNonNull(
    {PL_offset: promotedTypesOf(listing, withExplainerLabel)},
    {
      developerBrand: listing.propertyDeveloper,
      listingProducts: getListingProducts(listing),
      limit,
      page,
      rankInPage: rankingInPage,
      rankingScore: score(rankingScore),
      relevantScore: score(relevanceScore),
    },
  )
}

interface ProductOptions extends Omit<BrandOptions, 'withRankingInfo'> {
  startPosition?: number
  index?: number
}

/**
 * Positions are texts that count from 1 and carry on from startPosition: 20 with index 0 gives
 * '21'. Without an index there is no position. Ranking facts are requested for the brand in every
 * case, which is why the options leave that flag out.
 */
export function mapListingToProduct({listing, startPosition = 0, index, ...options}: ProductOptions): Fields {
  // Only a number is sent, as text, and 0 counts as one; an id of another type is left out.
  const agentId = listing.agent?.id
  return putNonNull({} as Fields, {
    variant: intentOf(listing.isSale),
    agentId: typeof agentId === 'number' ? String(agentId) : undefined,
    category: listing.propertyTypeText,
    name: listing.propertyName,
    position: index === undefined ? undefined : String(startPosition + index + 1),
    price: asNumber(listing.rawPrice),
    product_id: String(listing.id),
    sku: String(listing.id),
    brand: getBrandInfo({listing, withRankingInfo: true, ...options}),
  })
}

type Impression = TrackRecords['trackProductImpression'] & {withExplainerLabel?: boolean}
type Product = TrackRecords['trackProductViewed'] & {eventAction: EventKey; withExplainerLabel?: boolean}

/** Listings seen and opened, in the form of goods in a shop. */
export class ECommerceEventBuilder {
  /**
   * One object serves the builder for its whole life. As build returns it uncopied, calls made
   * after build change what was handed out.
   */
  private readonly record: Fields & {metaData?: Fields} = {}

  withProductImpressionEvent({currentPage, param, listings, startPosition, withExplainerLabel, ...event}: Impression) {
    const pageType = getAnalyticsPageType(currentPage)
    const withRecycsInfo = shouldTrackRecycsInfo(currentPage)
    // Collected first, so that an event with none of these three facts gets no eventData at all
    // instead of an empty eventPayload.
    const payload = putNonNull({}, {searchId: event.searchId, resultCount: event.resultCount, productSource: event.productSource})
    putNonNull(this.record, {
      action: EventKey.ProductImpression,
      category: 'EnhancedEcommerce',
      metaData: putNonNull(
        {...this.record.metaData},
        {intentType: intentOf(param.listingType === ListingIntent.Sale), pageType, recsysVariant: event.recsysVariant},
      ),
      label: pageType,
      list_id: pageType,
      products: listings.length
        ? listings.map((listing, index) => mapListingToProduct({listing, startPosition, index, withRecycsInfo, withExplainerLabel}))
        : undefined,
      eventData: Object.keys(payload).length ? {eventPayload: payload} : undefined,
    })
    return this
  }

  withProductEvent({listing, currentPage, originPage, eventAction, withExplainerLabel, absolutePosition, ...event}: Product) {
    const pageType = getAnalyticsPageType(currentPage)
    // One of the two pages is enough: a listing opened from a search result page still reports its
    // rank and absolutePosition on the page it leads to.
    const withRankingInfo = [currentPage, originPage].some(page => page && SEARCH_RESULT_PAGES.has(page))
    const withRecycsInfo = shouldTrackRecycsInfo(currentPage)
    // Only the plain product fields are taken from here. The brand is built separately below,
    // because it depends on the flags of this page.
    const {name, price, product_id, sku, variant} = mapListingToProduct({listing})
    // Whether a project is new is told for ProductDetail only; for another action, such as a
    // click, is_new_project stays undefined.
    const isDetail = eventAction === EventKey.ProductDetail
    putNonNull(this.record, {
      brand: getBrandInfo({listing, withRankingInfo, withRecycsInfo, withExplainerLabel}),
      action: eventAction,
      category: 'EnhancedEcommerce',
      label: pageType,
      eventData: {eventPayload: productPayload(listing, originPage, event)},
      metaData: putNonNull(
        {...this.record.metaData},
        {
          intentType: intentOf(listing.isSale),
          pageType,
          recsysVariant: event.recsysVariant,
          is_new_project: isDetail ? listing.isNewLaunch : undefined,
        },
      ),
      name,
      price,
      product_id,
      sku,
      value: price,
      variant,
      position: withRankingInfo ? absolutePosition : undefined,
    })
    return this
  }

  withExperimentEvent({experiment}: {experiment?: Experiment}) {
    const value = processExperimentValue(experiment)
    // Without a value the metaData stays as it was; with one, the other entries are kept and an
    // earlier experiment is replaced.
    if (value) this.record.metaData = {...this.record.metaData, experiment: value}
    return this
  }

  build() {
    return this.record
  }
}

function productPayload(
  listing: ListingRecord,
  originPage: AnalyticOrigin | undefined,
  event: Omit<Product, 'listing' | 'currentPage' | 'eventAction'>,
) {
  // What is unknown is treated in two ways: verified and everyoneWelcome become 'no' and
  // isAgentVerified becomes false, but the two rental profile flags stay undefined. A rating
  // without figures is sent with zeros, and no rating at all is left undefined.
  return putNonNull(
    {},
    {
      hasRentalProfile: textFlag(event.hasRentalProfile),
      shareRentalProfile: textFlag(event.shareRentalProfile),
      verified: yesOrNo(listing.isVerified),
      everyoneWelcome: yesOrNo(listing.isDiversityFriendly),
      searchId: event.searchId,
      originPageType: getAnalyticsPageType(originPage),
      agentRating: agentRatingOf(event.agentRating),
      greenScore: event.greenScore?.greenScore,
      label: event.greenScore?.greenScoreDesc,
      resultCount: event.resultCount,
      productSource: event.productSource,
      isAgentVerified: listing.agent?.isVerified ?? false,
    },
  )
}
