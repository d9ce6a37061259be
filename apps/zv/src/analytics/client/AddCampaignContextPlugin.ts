/*
 * Holds the latest campaign and adds it to a copy of each event's context, replacing one already
 * there; without a campaign the event passes through unchanged.
 */
import type {AnalyticsEvent, AnalyticsPlugin} from '@/core/analytics/AnalyticsClient'
import type {Campaign} from '../campaign/UTMProvider'

/** Credits the current campaign with everything that happens. */
export class AddCampaignContextPlugin implements AnalyticsPlugin {
  private campaign?: Campaign

  updateCampaignContext(campaign?: Campaign) {
    this.campaign = campaign
  }

  execute(event: AnalyticsEvent): AnalyticsEvent {
    return this.campaign ? {...event, context: {...event.context, campaign: this.campaign}} : event
  }
}
