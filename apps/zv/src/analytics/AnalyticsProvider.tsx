/*
 * Creates one tracker and offers it through two contexts, the core one and the app's own, so both
 * kinds of consumers report through the same object.
 */
import {useEffect, useState, type ReactNode} from 'react'
import {AnalyticsClientProvider} from '@/core/analytics/AnalyticsClientProvider'
import {useStore} from '@zv/base/hooks/useStore'
import {useUtmCampaign} from './campaign/UTMProvider'
import {createTracker} from './createTracker'
import {AnalyticsContext} from './useAnalytics'

/** Lets everything below report what people do. */
export function AnalyticsProvider({children}: {children?: ReactNode}) {
  const store = useStore()
  // The state initialiser runs once per mount, so later renders keep this tracker and the store it
  // was made with.
  const [tracker] = useState(() => createTracker(async () => (await import('./tracking/trackerOf')).trackerOf(store)))
  const {campaign, isCampaignValid} = useUtmCampaign()

  useEffect(() => {
    // No campaign leaves the context alone, while an invalid one clears it.
    if (campaign) tracker.updateCampaignContext(isCampaignValid(campaign) ? campaign : undefined)
  }, [tracker, campaign, isCampaignValid])

  return (
    <AnalyticsClientProvider value={tracker}>
      <AnalyticsContext value={tracker}>{children}</AnalyticsContext>
    </AnalyticsClientProvider>
  )
}
