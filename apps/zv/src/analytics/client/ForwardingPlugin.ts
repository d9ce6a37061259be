import type {AnalyticsEvent, AnalyticsPlugin} from '@/core/analytics/AnalyticsClient'
import {analyticsSink} from '@/platform/analytics-sink'

/** Hands every event to the second analytics service, too. */
export class ForwardingPlugin implements AnalyticsPlugin {
  execute(event: AnalyticsEvent): AnalyticsEvent {
    if (event.name) analyticsSink.log(event.name, event.properties)
    return event
  }
}
