import {AnalyticsClient} from '@/core/analytics/AnalyticsClient'
import {EventPropertiesPlugin} from '@/core/analytics/EventPropertiesPlugin'
import {buildConfig} from '@/platform/build-config'

/** The product's own analytics. */
export const segmentClient = new AnalyticsClient({writeKey: buildConfig.SEGMENT_ANDROID_WRITE_KEY, trackAppLifecycleEvents: true})
segmentClient.add(new EventPropertiesPlugin())

/** Takes what `logEvent` and `logScreen` tell, in words of their own, to the sandbox. An operator's service hears it from `analyticsSink` alone. */
export const shopClient = buildConfig.SEGMENT_ANDROID_WRITE_KEY ? undefined : new AnalyticsClient({trackAppLifecycleEvents: false})
