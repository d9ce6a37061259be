/*
 * Records a search, the view of its results, the cards seen and the switch of view. Category and
 * intent come from the search parameters, not from the listing, so the cards of one search share
 * them. withSearchEvent wipes eventData and so belongs first in a chain, while the view methods
 * add to the payload that is there. Each method writes action, category and label, so the last one
 * called names the event.
 */
import {type Fields, putNonNull} from '@/core/analytics/putNonNull'
import {ListingIntent, SubTypeCodes} from '@/core/market-data/codes'
import type {NewLaunchVariant} from '@zv/criteria/NewLaunchVariant'
import {FilterOrigin} from '@zv/criteria/searchOrigins'
import type {SearchParams} from '@zv/criteria/searchParams'
import {getEventCategory} from '../../mapping/eventCategories'
import {getListingProducts} from '../../mapping/getListingProducts'
import {getAnalyticsPageType, getOriginPageType} from '../../mapping/pageTypes'
import {getFilterType, getSearchType, getToggleViewLabel} from '../../mapping/searches'
import type {TrackRecords} from '../../TrackRecords'
import {getSearchCategory} from '../../vocabulary/familyOf'
import {EventKey} from '../eventNames'
import {idText, intentOf, yesOrNo} from '../facts'
import {ContextEvents} from './ContextEvents'
import {searchLabel} from './searchLabel'

/**
 * Whatever is not Sale, a missing listingType included, goes to intentOf as false.
 */
const intentOfSearch = ({listingType}: SearchParams) => intentOf(listingType === ListingIntent.Sale)

/**
 * The search counts as one for new homes if its sub-type is Project.
 */
const categoryOfResults = ({isCommercial, listingType, propertyTypeGroup, listingSubType}: SearchParams) =>
  getEventCategory(isCommercial, listingType, propertyTypeGroup, listingSubType === SubTypeCodes.Project)

/** What was searched, and what of the results was seen. */
export class SearchEvents extends ContextEvents {
  withSearchEvent(event: Omit<TrackRecords['trackSearch'], 'origin'>) {
    const {param, searchCriteria, searchOrigin, loc, resultCount, searchId} = event
    const filterOrigin = searchCriteria.getFilterOrigin() ?? FilterOrigin.None
    // Clears the fields beside the payload as well, such as platform, which setPayload alone would
    // keep; metaData is untouched.
    this.record.eventData = {}
    this.setPayload({loc, searchType: getSearchType(searchCriteria, filterOrigin, searchOrigin), filterType: getFilterType(filterOrigin)})
    return this.describe({
      action: EventKey.Search,
      category: getSearchCategory(param),
      label: searchLabel({param, searchCriteria, loc, intent: intentOfSearch(param), resultCount, searchId}),
    })
  }

  withSrpViewsEvent({currentPage, param, resultCount, searchId, productCards}: TrackRecords['trackViewSrpViews']) {
    const pageType = getAnalyticsPageType(currentPage)
    this.describe({action: EventKey.Views, label: pageType, category: categoryOfResults(param)})
    this.addMeta({pageType, intentType: intentOfSearch(param)})
    return this.addPayload({resultCount, searchId, productCards})
  }

  withListingCardViewedEvent(event: TrackRecords['trackViewListingCard']) {
    const {currentPage, param, listing, screenLoadId, resultCount, productSource, recsysVariant} = event
    const intentType = intentOfSearch(param)
    // The rank is the one that the listing carries, and the category joins the intent with Core,
    // as in 'SaleCore'.
    this.describe({
      action: EventKey.ViewListingCard,
      category: `${intentType}Core`,
      label: cardLabel(listing.analyticsInfo?.rankingInPage, screenLoadId),
    })
    this.addMeta({pageType: getAnalyticsPageType(currentPage), intentType, listingId: String(listing.id), recsysVariant})
    return this.addPayload({resultCount, productSource})
  }

  withSrpListingCardViewedEvent(event: TrackRecords['trackViewSrpListingCard']) {
    const {currentPage, originPage, param, listing, screenLoadId, searchId, itemIndex, includeListingProducts = true} = event
    // itemIndex counts from 0 and the label from 1, so the first card has rank '1'. The rankInPage
    // of the payload is separate: it comes from the listing's analyticsInfo.
    this.describe({
      category: categoryOfResults(param),
      action: EventKey.ViewSrpListingCard,
      label: cardLabel(itemIndex + 1, screenLoadId),
    })
    // The listing's products go under the key products here, where withListingMeta writes
    // listingProducts.
    this.addMeta({
      pageType: getAnalyticsPageType(currentPage),
      intentType: intentOfSearch(param),
      listingId: String(listing.id),
      products: includeListingProducts ? getListingProducts(listing) : undefined,
    })
    return this.addPayload({
      rankInPage: listing.analyticsInfo?.rankingInPage,
      searchId,
      verified: yesOrNo(listing.isVerified),
      everyoneWelcome: yesOrNo(listing.isDiversityFriendly),
      originPageType: getOriginPageType(originPage),
      agentInfo: idText(listing.agent?.id),
      isAgentVerified: listing.agent?.isVerified ?? false,
    })
  }

  withToggleViewEvent({label}: {label: NewLaunchVariant}) {
    return this.describe({action: EventKey.ClickToggleView, category: 'NewHomeMapEngagement', label: getToggleViewLabel(label)})
  }
}

function cardLabel(rank: number | undefined, screenLoadId: string): Fields {
  // An unknown rank stays undefined through the optional call and is left out; 3 becomes '3'.
  return putNonNull({}, {rank: rank?.toString(), screenload_id: screenLoadId})
}
