import {Toast} from '@zv/kit/overlays/toast/Toast'
import {useUtmCampaign} from '@zv/analytics/campaign/UTMProvider'
import {useAnalytics} from '@zv/analytics/useAnalytics'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {TopLevelNavigationService} from '@zv/navigation/TopLevelNavigationService'
import {searchMembers} from '../search/searchMembers'
import {DeeplinkRemoteRepository} from './DeeplinkRemoteRepository'
import {getOriginFromURL} from './getOriginFromURL'
import {languageOfLink, prepareLink, processDeepLink} from './readLink'
import {routesOf} from './routesOf'
import {linkTexts} from './texts/linkTexts'

let latest = 0

/** Opens what a link of the market's own site shows. One that leads nowhere says so, and leaves people where they are. */
export function useDeeplink() {
  const {t, currentLocale} = useLocale()
  const {trackDeeplink} = useAnalytics()
  const {getCampaignFromURL, updateCampaign} = useUtmCampaign()
  const store = useStore(searchMembers)
  const {networkService, urlService, authModel, appState, listingDetailMapper: listingDetailsMapper} = store

  async function leadNowhere(url: string, error: unknown) {
    trackDeeplink({url, error})
    await linkTexts.load()
    Toast.show({props: {message: t('link_leads_nowhere')}})
  }

  async function handleLink(url: string) {
    const turn = ++latest
    const locale = languageOfLink(url, currentLocale)
    if (!locale) return leadNowhere(url, new Error('No valid host were found'))
    const repository = new DeeplinkRemoteRepository({networkService, urlService, authModel, appState, listingDetailsMapper})
    const {isSuccessful, data} = await repository.parseDeeplink({url: processDeepLink(prepareLink(url)), locale})
    // Somebody has opened another link meanwhile.
    if (turn !== latest) return
    const campaign = getCampaignFromURL(url)
    updateCampaign(campaign)
    if (!isSuccessful) return leadNowhere(url, 'Invalid given URL')
    const {createNewHomesViewModel} = store
    const {isAgentProfileV2Enabled} = appState
    const routes = routesOf(data, {
      campaign,
      originPage: getOriginFromURL(url),
      locale: currentLocale,
      isAgentProfileV2Enabled,
      createNewHomesViewModel,
    })
    if (routes.length === 0) return leadNowhere(url, 'Invalid given URL')
    trackDeeplink({url, deeplinkResponse: data, campaign})
    TopLevelNavigationService.dispatch(TopLevelNavigationService.commonActions.reset({index: routes.length - 1, routes}))
  }

  return {handleLink}
}
