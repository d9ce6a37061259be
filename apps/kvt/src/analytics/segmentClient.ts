import {AnalyticsClient} from '@/core/analytics/AnalyticsClient'
import {EventPropertiesPlugin} from '@/core/analytics/EventPropertiesPlugin'

/** The one client of the second app. */
export const segmentClient = new AnalyticsClient({trackAppLifecycleEvents: true})
segmentClient.add(new EventPropertiesPlugin())
