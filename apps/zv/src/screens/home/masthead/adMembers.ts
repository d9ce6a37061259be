import {operatorSettings} from '@/core/config/operatorSettings'
import {Load} from '@/core/loading/Load'
import {adServer} from '@/platform/ads'
import {buildConfig} from '@/platform/build-config'
import {MASTHEAD_AD_ID} from '@zv/base/ads/adUnits'
import {coreMembers} from '@zv/base/store/AppStore'

export const adMembers = coreMembers.with({
  /** One advertisement, shown in two places of the home page. */
  mastheadAd: ({urlService}) =>
    new Load(() =>
      adServer.loadMastheadImage({
        adUnitId: MASTHEAD_AD_ID[buildConfig.COUNTRY],
        templateId: operatorSettings.mastheadTemplateId,
        env: urlService.data.environment ?? 'Production',
      }),
    ),
})
