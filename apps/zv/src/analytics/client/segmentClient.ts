/*
 * Gives an analytics client one method per tracked event, and creates the app's shared client as
 * soon as this module is imported.
 */
import {AnalyticsClient, type AnalyticsConfig} from '@/core/analytics/AnalyticsClient'
import {EventPropertiesPlugin} from '@/core/analytics/EventPropertiesPlugin'
import {buildConfig} from '@/platform/build-config'
import {type EventMethod, methodOf, trackedEvents} from './trackedEvents'

/** The client with a method for each tracked event. */
export type SegmentClient = AnalyticsClient & Record<EventMethod, (properties?: object) => void>

export function extendSegmentClient(client: AnalyticsClient): SegmentClient {
  // Each method keeps hold of its whole event, so callers pass only the properties.
  const methods = trackedEvents.map(event => [methodOf(event), (properties?: object) => client.track(event, properties)])
  // The given client itself is extended and returned, not a copy; a method named like an existing
  // member would hide that member.
  return Object.assign(client, Object.fromEntries(methods))
}

export function createClient(config: AnalyticsConfig): SegmentClient {
  return extendSegmentClient(new AnalyticsClient(config))
}

/** The one client of the main app. */
export const segmentClient = createClient({writeKey: buildConfig.SEGMENT_ANDROID_WRITE_KEY, trackAppLifecycleEvents: true})
segmentClient.add(new EventPropertiesPlugin())
