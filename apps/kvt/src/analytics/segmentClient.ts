import {AnalyticsClient} from '@/core/analytics/AnalyticsClient'
import {EventPropertiesPlugin} from '@/core/analytics/EventPropertiesPlugin'
import {buildConfig} from '@/platform/build-config'

/** The one client of the second app. */
export const segmentClient = new AnalyticsClient({writeKey: buildConfig.SEGMENT_ANDROID_WRITE_KEY, trackAppLifecycleEvents: true})
segmentClient.add(new EventPropertiesPlugin())
