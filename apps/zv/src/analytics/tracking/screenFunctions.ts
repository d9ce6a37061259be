/*
 * Turns reports about screens, menus, clicks and sign-in into calls on the one shared
 * segmentClient. Most functions start a fresh builder, describe the action, add page or payload
 * data, and hand the built record to the client method for that event. A few skip the builder:
 * identity calls pass plain traits, and the mortgage, loan and createEvent records go through as
 * they come. No function uses this, so each can be taken off the object and called alone.
 */
import {segmentClient} from '../client/segmentClient'
import {SegmentEventBuilder} from '../events/segment/SegmentEventBuilder'
import {getClickCategory} from '../mapping/eventCategories'
import type {TrackFunctions} from '../useAnalytics'

/**
 * A new builder for each event keeps the data of one report out of the next.
 */
const event = () => new SegmentEventBuilder()

/** Screens, menus and the user. */
export const screenFunctions = {
  // The fields named here are taken out of screen, so withViewScreenEvent does not get them. The
  // agent is put back for the category alone, and renterProfileVariant travels as the
  // renterProfile experiment.
  trackViewScreen: ({agent, agentRating, renterProfileVariant: renterProfile, currentPage, ...screen}) =>
    segmentClient.viewScreen(
      event()
        .withViewScreenEvent(screen)
        .withViewScreenCategory({agent, ...screen})
        .withListingMeta({agent, currentPage})
        .withAgentRatingReviewEvent({agentRating})
        .withExperimentMeta({experiment: {renterProfile}})
        .build(),
    ),

  trackClickBottomMenu: ({currentPage, label}) =>
    segmentClient.clickBottomMenu(event().describe({action: 'Click', label}).withPageTypeMetaData({currentPage}).build()),

  // Goes through screenFunctions by name, not through this, so it still works when destructured.
  trackClickBottomMenu2: menu => screenFunctions.trackClickBottomMenu(menu),

  trackClickSideMenu: ({currentPage, label}) =>
    segmentClient.clickSideMenu(event().describe({action: 'Click', label}).withPageTypeMetaData({currentPage}).build()),

  trackClickEvent: ({currentPage, label}) =>
    segmentClient.click(
      event()
        .describe({action: 'Click', category: getClickCategory(label), label})
        .withPageTypeMetaData({currentPage})
        .build(),
    ),

  trackPageNavigation: ({action, category, label, intentType, pageType}) =>
    segmentClient.navigate(event().describe({action, category, label}).addMeta({intentType, pageType}).build()),

  trackDeeplink: link => segmentClient.deeplinkReceived(event().withDeeplinkTracking(link).build()),

  trackAppLoad: start => segmentClient.appLoad(event().withAppLoad(start).build()),

  trackCityFetchFailure: failure => segmentClient.cityFetchFailed(event().withCityFetchFailure(failure).build()),

  trackIdentify: ({umstId, memberType}) => segmentClient.identify(umstId, {umstId, memberType}),

  // The reset has to come first: done after identify, it would wipe the traits just set. The
  // undefined id leaves those traits with no known user.
  trackDisidentify(traits) {
    segmentClient.reset()
    segmentClient.identify(undefined, traits)
  },

  trackLogin: login => segmentClient.login(event().withLoginEvent(login).build()),

  trackRevokePermissions: page => segmentClient.revokePermissions(event().describe({action: 'Click'}).withPageTypeMetaData(page).build()),

  trackClickDiscoverMoreServices: ({label, category}) =>
    segmentClient.clickDiscoverMoreServices(event().describe({action: 'Click', category, label}).build()),

  trackViewCalloutCard: ({label, variant}) =>
    segmentClient.screenViewed(event().describe({action: 'View', label}).addPayload({variant}).build()),

  trackClickCalloutCard: ({label}) => segmentClient.productClick(event().describe({action: 'Click', label}).build()),

  trackViewVeravariduOnboarding: page =>
    segmentClient.veravAriduOnboarding(event().describe({action: 'View'}).withPageTypeMetaData(page).build()),

  trackClickVeravariduOnboarding: ({currentPage, label}) =>
    segmentClient.veravAriduOnboarding(event().describe({action: 'Click', label}).withPageTypeMetaData({currentPage}).build()),

  trackMortgageEvents: record => segmentClient.ipaOnBoardingEvent(record),
  trackLoanResultEvents: record => segmentClient.loanResultEvent(record),

  // The event name is taken out of the record; what is left becomes the properties.
  createEvent: ({event: name, ...record}) => segmentClient.track(name, record),
} satisfies Partial<TrackFunctions>
