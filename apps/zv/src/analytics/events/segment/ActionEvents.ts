/*
 * Adds events for hiding, shortlisting, login, feedback, galleries, maps and screen views to those
 * of LeadEvents. Each method translates its arguments into the form that is sent and passes them
 * to the inherited describe, addMeta, addPayload or setPayload. The gallery and feedback methods
 * set their payload through a private step that leaves the earlier one alone when there is nothing
 * new.
 */
import type {AnalyticOrigin} from '@/core/analytics/AnalyticOrigin'
import type {Fields} from '@/core/analytics/putNonNull'
import type {SearchCriteria} from '@zv/criteria/SearchCriteria'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import {getScreenEngagementCategory} from '../../mapping/eventCategories'
import {mapNudgeLocationToAnalytics} from '../../mapping/leads'
import {mapSavedLocationType} from '../../mapping/listingPage'
import {getAnalyticsPageType} from '../../mapping/pageTypes'
import type {NudgeLocation, TrackedAgent} from '../../trackedTypes'
import type {TrackRecords} from '../../TrackRecords'
import type {GalleryMediaType} from '../../vocabulary/listingPage'
import {EventKey} from '../eventNames'
import {textFlag} from '../facts'
import {LeadEvents} from './LeadEvents'

interface ListingActionEvent {
  eventAction: EventKey
  location?: string
  productSource?: string
  originPage?: AnalyticOrigin
}

interface GalleryEvent {
  listing: ListingRecord
  /** The page itself; its type is sent. */
  originPageType?: AnalyticOrigin
  mediaType?: GalleryMediaType
  position?: number
}

/**
 * Wraps a place as {loc} and gives no label without one. The empty text still counts as a place
 * here, unlike in unlessBlank.
 */
const locLabel = (loc?: string) => (loc === undefined ? undefined : {loc})

/** 0 and the empty text stand for "none". */
const unlessBlank = <Value extends string | number>(value?: Value) => value || undefined

/** What people do with a listing besides getting in touch, and on the screens around it. */
export class ActionEvents extends LeadEvents {
  withListingHideEvent(event: ListingActionEvent & {searchId?: string; reason?: string; review?: string}) {
    const {eventAction, location, searchId, reason, review, productSource, originPage} = event
    this.describe({action: eventAction, label: locLabel(location)})
    return this.addPayload({searchId, reason, review, productSource, originPageType: getAnalyticsPageType(originPage)})
  }

  /**
   * The place travels in the label, as it does for hiding; login and feedback put it into the
   * payload as loc instead.
   */
  withShortlistEvent({eventAction, location, productSource, originPage}: ListingActionEvent) {
    this.describe({action: eventAction, label: locLabel(location)})
    return this.addPayload({productSource, originPageType: getAnalyticsPageType(originPage)})
  }

  /**
   * 'Header TopBar' is used only where location is undefined. The label says 'Pop-up' whatever the
   * place.
   */
  withLoginEvent({eventAction, location = 'Header TopBar', passwordType, productSource}: TrackRecords['trackLogin']) {
    this.describe({action: eventAction, category: 'Personalizing', label: 'Pop-up'})
    return this.setPayload({loc: location, password_type: passwordType, productSource})
  }

  withListingFeedbackEvent(event: Omit<ListingActionEvent, 'originPage'> & {freetext?: string; reasons?: string[]}) {
    const {eventAction, freetext, reasons, productSource, location} = event
    this.describe({action: eventAction, label: 'thumbs-down'})
    // The names change on the way: freetext becomes review and reasons becomes reason, here a
    // whole list where hiding sends one text. An empty list is still a value, so it replaces the
    // payload.
    return this.replacePayload({review: freetext, reason: reasons, productSource, loc: location})
  }

  withViewScreenEvent(event: {
    originPage?: AnalyticOrigin
    viewSource?: NudgeLocation
    hasRentalProfile?: boolean
    shareRentalProfile?: boolean
  }) {
    // Boolean turns an unknown flag into false, so both profile flags are sent as 'True' or
    // 'False'; textFlag alone would leave undefined ones out. The payload is therefore never empty
    // and is set without a check.
    return this.setPayload({
      originPageType: getAnalyticsPageType(event.originPage),
      viewSource: event.viewSource && mapNudgeLocationToAnalytics(event.viewSource),
      hasRentalProfile: textFlag(Boolean(event.hasRentalProfile)),
      shareRentalProfile: textFlag(Boolean(event.shareRentalProfile)),
    })
  }

  withViewScreenCategory(event: {
    category?: string
    label?: string
    action?: string
    searchCriteria?: Pick<SearchCriteria, 'listing_type'>
    agent?: TrackedAgent
  }) {
    const {category, label, action, searchCriteria, agent} = event
    // A given category wins, even an empty one. Otherwise it is worked out from the search's
    // listing type and from whether there is an agent. An empty label counts as none.
    return this.describe({
      action,
      category: category ?? getScreenEngagementCategory({searchCriteria, isAgentPage: Boolean(agent)}),
      label: unlessBlank(label),
    })
  }

  withMediaGalleryEvent({currentPage, listing, originPageType, mediaType, position}: GalleryEvent & {currentPage: AnalyticOrigin}) {
    this.addMeta({pageType: getAnalyticsPageType(currentPage), listingId: String(listing.id)})
    // A position of 0 is sent as no pos at all, while 3 stays 3.
    return this.replacePayload({originPageType: getAnalyticsPageType(originPageType), mediaType, pos: unlessBlank(position)})
  }

  withGalleryEvent(event: GalleryEvent & {limit?: number; originAction?: string; durationPlayed?: string}) {
    const {listing, originPageType, mediaType, position, limit, originAction, durationPlayed} = event
    // Added in any case, even if the payload below turns out to have nothing to tell. No page type
    // is set here, unlike in withMediaGalleryEvent.
    this.addMeta({listingId: String(listing.id)})
    return this.replacePayload({
      mediaType,
      originPageType: getAnalyticsPageType(originPageType),
      pos: unlessBlank(position),
      limit: unlessBlank(limit),
      originAction: unlessBlank(originAction),
      durationPlayed: unlessBlank(durationPlayed),
    })
  }

  withMediaGalleryTabEvent({mediaType, position}: Pick<GalleryEvent, 'mediaType' | 'position'>) {
    // Without a mediaType and with position 0 both fields are undefined, so the payload set before
    // stays.
    return this.replacePayload({mediaType, pos: unlessBlank(position)})
  }

  withMapDetailEvent(event: Pick<TrackRecords['trackMapDetail'], 'label' | 'poiCategory' | 'action' | 'locationType' | 'locationNumber'>) {
    const {label, poiCategory, action, locationType, locationNumber} = event
    // MapDetail is the action unless the caller names another.
    this.describe({action: action ?? EventKey.MapDetail, label})
    return this.addPayload({poiCategory, locationNumber, locationType: mapSavedLocationType(locationType)})
  }

  /** Works as `setPayload`, but an event that has nothing to tell keeps what it had. */
  private replacePayload(fields: Fields) {
    // The loose comparison covers null and undefined; false, 0 and the empty text would count as
    // something to tell. A single such value is enough for the new fields to take the place of the
    // old payload.
    return Object.values(fields).some(value => value != null) ? this.setPayload(fields) : this
  }
}
