import {useEffect, useState, type ReactNode} from 'react'
import {AnalyticsClientProvider} from '@/core/analytics/AnalyticsClientProvider'
import {useStore} from '../hooks/useStore'
import {useUtmCampaign} from './campaign/UTMProvider'
import {AddCampaignContextPlugin} from './client/AddCampaignContextPlugin'
import {ForwardingPlugin} from './client/ForwardingPlugin'
import {segmentClient} from './client/segmentClient'
import {createAnalytics} from './createAnalytics'
import {AnalyticsContext} from './useAnalytics'

const forwarding = new ForwardingPlugin()
const campaignContext = new AddCampaignContextPlugin()

/** Lets everything below report what people do. */
export function AnalyticsProvider({children}: {children?: ReactNode}) {
  const {campaign, isCampaignValid} = useUtmCampaign()

  useEffect(() => {
    segmentClient.add(forwarding)
    segmentClient.add(campaignContext)
  }, [])

  useEffect(() => {
    campaignContext.updateCampaignContext(isCampaignValid(campaign) ? campaign : undefined)
  }, [campaign, isCampaignValid])

  return (
    <AnalyticsClientProvider value={segmentClient}>
      <BaseAnalyticsProvider>{children}</BaseAnalyticsProvider>
    </AnalyticsClientProvider>
  )
}

export function BaseAnalyticsProvider({children}: {children?: ReactNode}) {
  const store = useStore()
  const [analytics] = useState(() => createAnalytics(async () => (await import('./tracking/trackFunctions')).trackFunctions(store)))
  return <AnalyticsContext value={analytics}>{children}</AnalyticsContext>
}
