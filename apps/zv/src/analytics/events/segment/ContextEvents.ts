/*
 * Builds one analytics record step by step: the with-methods write into the same object and return
 * this, so calls can be chained until build hands the object out. Action, category and label go
 * through describe, facts about page, listing and agent through addMeta, and details of the
 * occurrence through setPayload or addPayload. setPayload discards the payload collected so far,
 * so it has to run before the steps that add to it. Where two calls write the same key, the later
 * non-null value wins.
 */
import type {AnalyticOrigin} from '@/core/analytics/AnalyticOrigin'
import {type Fields, putNonNull} from '@/core/analytics/putNonNull'
import type {EnquiryType} from '@/core/enquiry/enquiryTypes'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import {getListingEventCategory} from '../../mapping/eventCategories'
import {getListingProducts} from '../../mapping/getListingProducts'
import {getAnalyticsPageType} from '../../mapping/pageTypes'
import {type Experiment, processExperimentValue} from '../../mapping/processExperimentValue'
import type {ProductSource, TrackedAgent} from '../../trackedTypes'
import type {IntentType} from '../../vocabulary/categories'
import {idText, intentOf} from '../facts'

interface ListingContext {
  currentPage?: AnalyticOrigin
  listing?: ListingRecord
  agent?: TrackedAgent
  leadIntent?: EnquiryType
  includeDetailedListingMeta?: boolean
  includeListingProducts?: boolean
  withDeveloperProjectMeta?: boolean
  withNewProjectMeta?: boolean
}

interface ListingPlace {
  listing?: ListingRecord
  currentPage?: AnalyticOrigin
  originPage?: AnalyticOrigin
}

/**
 * Seen from the property, not the person: SELL counts as a sale like BUY, and LET and ROOM as rent
 * like RENT. A type without an entry gives no intent.
 */
const leadIntents: Partial<Record<EnquiryType, IntentType>> = {BUY: 'Sale', SELL: 'Sale', RENT: 'Rent', LET: 'Rent', ROOM: 'Rent'}

/** Where the user was and which listing it was about: what events of every kind share. */
export class ContextEvents {
  /**
   * Subclasses write to this object directly too. The reference is fixed but the content is not,
   * and build returns this very object, so a step called later still changes what was built.
   */
  protected readonly record = {eventData: {} as Fields & {eventPayload?: Fields}, metaData: {} as Fields}

  build(): object {
    return this.record
  }

  describe(fields: {action?: string; category?: string; label?: string | Fields}) {
    putNonNull(this.record, fields)
    return this
  }

  addMeta(fields: Fields) {
    putNonNull(this.record.metaData, fields)
    return this
  }

  /** Puts a new payload in place of what earlier operations told. */
  protected setPayload(fields: Fields) {
    this.record.eventData.eventPayload = putNonNull({}, fields)
    return this
  }

  /**
   * Merges into a copy and stores it only if some key is present, so an event whose fields are all
   * missing gets no eventPayload. With {searchId: 'a'} stored, adding {loc: 'b'} gives {searchId:
   * 'a', loc: 'b'}.
   */
  addPayload(fields: Fields) {
    const payload = putNonNull({...this.record.eventData.eventPayload}, fields)
    if (Object.keys(payload).length) this.record.eventData.eventPayload = payload
    return this
  }

  withExperimentMeta({experiment}: {experiment?: Experiment}) {
    return this.addMeta({experiment: processExperimentValue(experiment)})
  }

  withListingMeta({currentPage, listing, agent, leadIntent, ...include}: ListingContext) {
    // The defaults step in for undefined only, so a caller passes false to leave a part out;
    // withNewProjectMeta has no default and must be asked for.
    const {includeDetailedListingMeta = true, includeListingProducts = true, withDeveloperProjectMeta = true, withNewProjectMeta} = include
    this.addMeta({
      pageType: getAnalyticsPageType(currentPage),
      agentId: idText(agent?.agentId) ?? idText(listing?.agent?.id),
      intentType: currentPage === 'AgentDirectoryDetail' && leadIntent ? leadIntents[leadIntent] : undefined,
    })
    // Without a listing the metadata ends with page, agent and lead intent; with one, the
    // listing's own intent is written over the lead's.
    if (!listing) return this
    this.addMeta({listingId: String(listing.id), intentType: intentOf(listing.isSale)})
    if (includeListingProducts) this.addMeta({listingProducts: getListingProducts(listing)})
    if (includeDetailedListingMeta) {
      this.addMeta({
        listingStatusCode: listing.statusCode,
        propertyType: listing.propertyTypeText ? [listing.propertyTypeText] : undefined,
        totalValue: listing.rawPrice,
      })
    }
    if (withNewProjectMeta) this.addMeta({is_new_project: listing.isNewLaunch})
    if (withDeveloperProjectMeta) this.addMeta({is_developer_project: listing.isDeveloperProject})
    return this
  }

  withListingPagination(place: ListingPlace) {
    const position = positionInResults(place)
    // A listing without analyticsInfo yields {}, which becomes undefined here so that no empty
    // listingPagination is recorded.
    return this.addMeta({listingPagination: position && Object.keys(position).length ? position : undefined})
  }

  withListingRanking(place: ListingPlace) {
    const position = positionInResults(place)
    // Ranking goes into the payload, not into the metadata as pagination does, and overrides keys
    // of the same name. Limit 20, rankingInPage 3 and page 2 add {limit: 20, rankInPage: 3, page:
    // 2}.
    if (position) this.record.eventData.eventPayload = {...this.record.eventData.eventPayload, ...position}
    return this
  }

  /** Simplified, it says no more than whether the listing is for sale or for rent. */
  withListingCategory({listing, isSimplified}: {listing: ListingRecord; isSimplified?: boolean}) {
    return this.describe({category: isSimplified ? `${intentOf(listing.isSale)}Engagement` : getListingEventCategory(listing)})
  }

  withPageTypeMetaData({currentPage, subPage}: {currentPage?: AnalyticOrigin; subPage?: AnalyticOrigin}) {
    return this.addMeta({pageType: getAnalyticsPageType(currentPage), pageTypeDynamic: getAnalyticsPageType(subPage)})
  }

  withListingFeedbackMeta({listing, currentPage}: {listing: ListingRecord; currentPage: AnalyticOrigin}) {
    return this.addMeta({
      pageType: getAnalyticsPageType(currentPage),
      listingId: String(listing.id),
      intentType: intentOf(listing.isSale),
      agentInfo: idText(listing.agent?.id),
    })
  }

  withNativeAdsEvent(event: ListingPlace & {searchId?: string; productSource?: ProductSource}) {
    const {listing, currentPage, originPage, searchId, productSource} = event
    this.setPayload({originPageType: getAnalyticsPageType(originPage), searchId, productSource})
    return this.addMeta({pageType: getAnalyticsPageType(currentPage), intentType: listing && intentOf(listing.isSale)})
  }
}

/** Only search results are ranked; nothing elsewhere. */
function positionInResults({listing, currentPage, originPage}: ListingPlace): Fields | undefined {
  // Either page will do, so a listing opened from the search keeps its rank on the next page.
  // Undefined means not ranked; {} means that the figures are unknown.
  if (currentPage !== 'ListingSearch' && originPage !== 'ListingSearch') return undefined
  const {limit, rankingInPage, page} = listing?.analyticsInfo ?? {}
  return putNonNull({}, {limit, rankInPage: rankingInPage, page})
}
