import {AnalyticsClient} from '@/core/analytics/AnalyticsClient'
import {EventPropertiesPlugin} from '@/core/analytics/EventPropertiesPlugin'
import {buildConfig} from '@/platform/build-config'

/** The product's own analytics. */
export const segmentClient = new AnalyticsClient({writeKey: buildConfig.SEGMENT_ANDROID_WRITE_KEY, trackAppLifecycleEvents: true})
segmentClient.add(new EventPropertiesPlugin())

/** Takes what `logEvent` and `logScreen` tell, in words of their own, to the same place. */
export const shopClient = new AnalyticsClient({trackAppLifecycleEvents: false})
