/*
 * Adds the masthead advertisement to the core store as a single load that its places share.
 */
import {Load} from '@/core/loading/Load'
import {adServer} from '@/platform/ads'
import {buildConfig} from '@/platform/build-config'
import {MASTHEAD_AD} from '@zv/base/ads/adUnits'
import {coreMembers} from '@zv/base/store/AppStore'

export const adMembers = coreMembers.with({
  /** One advertisement, shown in two places of the home page. */
  mastheadAd: ({urlService}) =>
    new Load(async () => {
      // Without an ad unit or a template the load ends with undefined and the ad server is not
      // asked.
      const {adUnitId, templateId} = MASTHEAD_AD[buildConfig.COUNTRY]
      const env = urlService.data.environment ?? 'Production'
      return adUnitId && templateId ? adServer.loadMastheadImage({adUnitId, templateId, env}) : undefined
    }),
})
