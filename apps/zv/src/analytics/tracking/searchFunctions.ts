/*
 * Builds the functions that report searches, result lists, map use, saved searches and market
 * watch. Search and map events go through SegmentEventBuilder, while goods seen or opened go
 * through an e-commerce builder that carries the experiment. Listing impressions go to
 * kevelAnalytics alone, and product clicks go both there and to segmentClient. The store is needed
 * only for appState and kevelAnalytics.
 */
import type {SearchParams} from '@zv/criteria/searchParams'
import {segmentClient} from '../client/segmentClient'
import {ECommerceEventBuilder} from '../events/ECommerceEventBuilder'
import {EventKey} from '../events/eventNames'
import {SegmentEventBuilder} from '../events/segment/SegmentEventBuilder'
import type {TrackRecords} from '../TrackRecords'
import type {TrackFunctions} from '../useAnalytics'
import {getSearchCategory} from '../vocabulary/familyOf'
import {experimentOf} from './experimentOf'
import type {TrackingStore} from './trackingMembers'

const event = () => new SegmentEventBuilder()

/** Searches, their results, and what becomes of them. */
export function searchFunctions({appState, kevelAnalytics}: TrackingStore) {
  // experimentOf runs again for each event, so a report carries what appState gives at that
  // moment.
  const shopEvent = () => new ECommerceEventBuilder().withExperimentEvent({experiment: experimentOf(appState)})
  // Read once, when the functions are built. A later change of the flag does not reach them,
  // unlike the experiment above.
  const withExplainerLabel = appState.isExplainerLabelAvailable

  return {
    trackSearch: ({origin, ...search}) =>
      segmentClient.search(event().withSearchEvent(search).withPageTypeMetaData({currentPage: origin}).build()),

    trackViewSrpViews: results => segmentClient.views(event().withSrpViewsEvent(results).build()),

    trackViewListingCard: card => segmentClient.viewListingCard(event().withListingCardViewedEvent(card).build()),

    trackViewSrpListingCard: card => segmentClient.viewSRPListingCard(event().withSrpListingCardViewedEvent(card).build()),

    trackProductImpression: list =>
      segmentClient.productListViewed(
        shopEvent()
          .withProductImpressionEvent({...list, withExplainerLabel})
          .build(),
      ),

    trackProductViewed: product =>
      segmentClient.productViewed(
        shopEvent()
          .withProductEvent({...product, eventAction: EventKey.ProductDetail, withExplainerLabel})
          .build(),
      ),

    // The ad server is told first, then the client. An exception thrown by the first call would
    // keep the second from being made.
    trackProductClicked(product) {
      kevelAnalytics.trackProductClicked(product)
      segmentClient.productClicked(
        shopEvent()
          .withProductEvent({...product, eventAction: EventKey.ProductClick, withExplainerLabel})
          .build(),
      )
    },

    // Sends no event through segmentClient; the ad server is the only receiver.
    trackListingImpression: impression => kevelAnalytics.trackListingImpression(impression),

    trackSeeMoreListing: ({currentPage, ...list}) =>
      segmentClient.seeMoreListing(event().describe({action: 'Click'}).withPageTypeMetaData({currentPage}).addPayload(list).build()),

    trackClickToggleView: toggle => segmentClient.clickToggleView(event().withToggleViewEvent(toggle).build()),

    trackClicksShowMapToggle: ({currentPage, action, ...search}) =>
      segmentClient.clicksShowMapToggle(event().describe({action}).withPageTypeMetaData({currentPage}).addPayload(search).build()),

    trackClicksMapNode: ({currentPage, ...node}) =>
      segmentClient.clicksMapNode(event().describe({action: 'Click'}).withPageTypeMetaData({currentPage}).addPayload(node).build()),

    trackClickMrtStation: station => segmentClient.clickMrtStation(event().describe({action: 'Click'}).withClickMrtEvent(station).build()),

    // The four saved-search reports differ only in the action name and the client method;
    // savedSearch builds the record for each.
    trackApplySaveSearch: search => segmentClient.applySaveSearch(savedSearch('ApplySaveSearch', search)),
    trackSaveSearch: search => segmentClient.saveSearch(savedSearch('SaveSearch', search)),
    trackSaveSearchSuccess: search => segmentClient.saveSearchSuccess(savedSearch('SaveSearchSuccess', search)),
    trackUndoSaveSearch: search => segmentClient.undoSaveSearch(savedSearch('UndoSaveSearch', search)),

    trackMarketWatchMainPage: user =>
      segmentClient.screenViewed(event().describe({action: 'View', label: 'MarketWatch'}).addMeta(user).build()),

    // Spreading a missing eventPayload gives an empty object, so a click without event data still
    // adds a payload, just with nothing in it.
    trackClickMarketWatch: ({action, eventData, ...user}) =>
      segmentClient.productClick(
        event()
          .describe({action})
          .addPayload({...eventData?.eventPayload})
          .addMeta(user)
          .build(),
      ),
  } satisfies Partial<TrackFunctions>
}

type SavedSearch = TrackRecords['trackSaveSearch'] | TrackRecords['trackUndoSaveSearch']

/**
 * The category follows from the search parameters: a plain sale search gives SaleCore, and without
 * parameters there is no category. The label is an object holding loc, where the menu clicks pass
 * plain text.
 */
function savedSearch(action: string, {currentPage, loc, param}: SavedSearch) {
  return event()
    .describe({action, category: getSearchCategory(param as SearchParams), label: {loc}})
    .withPageTypeMetaData({currentPage})
    .build()
}
