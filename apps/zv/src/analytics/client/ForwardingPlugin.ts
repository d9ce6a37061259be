import type {AnalyticsEvent, AnalyticsPlugin} from '@/core/analytics/AnalyticsClient'
import {analyticsSink} from '@/platform/analytics-sink'

/** Hands every event to the second analytics service, too. */
export class ForwardingPlugin implements AnalyticsPlugin {
  execute(event: AnalyticsEvent): AnalyticsEvent {
    const name = event.event ?? event.name
    if (name) analyticsSink.log(name, event.properties)
    return event
  }
}
