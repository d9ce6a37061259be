/*
 * Sends the events about a home's surroundings, price insights, green score and financing. Each
 * function splits its record into the parts that the builder's steps need, builds one event and
 * passes it to the matching method of segmentClient. Nothing is kept between calls. Pairs of
 * events that differ little share a helper at the end.
 */
import {segmentClient} from '../client/segmentClient'
import {SegmentEventBuilder} from '../events/segment/SegmentEventBuilder'
import type {TrackRecords} from '../TrackRecords'
import type {TrackFunctions} from '../useAnalytics'

/**
 * A new builder for every event, because its steps add to the builder itself and a shared one
 * would carry fields over.
 */
const event = () => new SegmentEventBuilder()

/** What people want to know about a home: its surroundings, its value, and whether they can pay for it. */
export const insightFunctions = {
  // Whatever is not named here ends up in further and is sent as payload unchanged, so a new field
  // of the record reaches the event without a change to this function.
  trackMapDetail: ({label, poiCategory, action, locationNumber, locationType, currentPage, subPage, listing, ...further}) =>
    segmentClient.mapDetail(
      event()
        .withMapDetailEvent({label, poiCategory, action, locationNumber, locationType})
        .withListingMeta({currentPage, listing})
        .withPageTypeMetaData({currentPage, subPage})
        .addPayload(further)
        .build(),
    ),

  trackPriceInsights: ({currentPage, subPage, listing, label, action, bed, intentType, filterType, ...insight}) => {
    // These five are picked out to be added to the payload by name; the price step below still
    // receives the whole insight.
    const {searchId, loc, dataCategory, dataType, info} = insight
    const insights = event()
      .describe({action: action ?? 'Click', label})
      .withPriceInsightsEventPayload(insight)
      .addPayload({searchId, loc, dataCategory, dataType, info})
      .withListingMeta({currentPage, listing})
      .withPageTypeMetaData({currentPage, subPage})
    // Only the insights into a project can be filtered.
    if (intentType) insights.withPriceInsightsFilterEvent({bed, intentType, filterType})
    // The filter step's return value is not kept, so the filter reaches this event because the
    // builder is changed in place.
    segmentClient.priceInsights(insights.build())
  },

  trackPriceWidget: ({currentPage, ...widget}) =>
    segmentClient.priceWidget(event().withPriceWidgetEvent(widget).withPageTypeMetaData({currentPage}).build()),

  // View and click build the same event; the default action and the client method tell them apart.
  trackViewProjectInsights: insights => segmentClient.screenViewed(projectInsights('View', insights)),
  trackClickProjectInsights: insights => segmentClient.productClick(projectInsights('Click', insights)),

  trackClickGreenScore: score => segmentClient.clickGreenScore(greenScoreClick(score)),
  trackClickLearnMore: score => segmentClient.clickLearnMore(greenScoreClick(score)),

  trackFinanceCalculateMortgage: ({currentPage, listing, ...calculation}) =>
    segmentClient.financeCalculateMortgage(
      event()
        .describe({action: 'Calculate_Mortgage'})
        .withFinanceCalculateMortgageEvent(calculation)
        .withListingMeta({currentPage, listing})
        .build(),
    ),

  // Spreading financialDetailsData turns missing details into an empty object, so the step always
  // gets an object.
  trackFinanceAddDetail: ({currentPage, action, listing, financialDetailsData}) =>
    segmentClient.financeAddDetail(
      event()
        .describe({action})
        .withFinanceAddDetailEvent({...financialDetailsData})
        .withListingMeta({currentPage, listing})
        .build(),
    ),
} satisfies Partial<TrackFunctions>

function projectInsights(action: string, {currentPage, ...insights}: TrackRecords['trackViewProjectInsights']) {
  // An action in the record wins over the default, but it does not change which client method the
  // caller uses.
  return event()
    .describe({action: insights.action ?? action})
    .withProjectInsightsEvent(insights)
    .withPageTypeMetaData({currentPage})
    .build()
}

/**
 * The score may be absent; label and greenScore are then undefined and the click is still sent.
 */
function greenScoreClick({currentPage, listingType, greenScore}: TrackRecords['trackClickGreenScore']) {
  return event()
    .describe({action: 'Click', label: greenScore?.greenScoreDesc})
    .addPayload({listingType, greenScore: greenScore?.greenScore})
    .withPageTypeMetaData({currentPage})
    .build()
}
