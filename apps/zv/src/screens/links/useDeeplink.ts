import {useState} from 'react'
import {AnalyticOrigin} from '@/core/analytics/AnalyticOrigin'
import {orUnknown} from '@/core/async/orUnknown'
import {webLink} from '@/core/enquiry/contactLinks'
import {failureKindOf} from '@/core/loading/failureKindOf'
import {captureException} from '@/core/report/captureException'
import {inAppBrowser} from '@/platform/in-app-browser'
import {type Campaign, useUtmCampaign} from '@zv/analytics/campaign/UTMProvider'
import {useAnalytics} from '@zv/analytics/useAnalytics'
import {contentCardMembers} from '@zv/base/engagement/ContentCards'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {ROUTES} from '@zv/base/routes/routes'
import {Toast} from '@zv/kit/overlays/toast/Toast'
import {TopLevelNavigationService} from '@zv/navigation/TopLevelNavigationService'
import {searchMembers} from '../search/searchMembers'
import {DeeplinkRemoteRepository, type LinkAnswer} from './DeeplinkRemoteRepository'
import {getOriginFromURL} from './getOriginFromURL'
import {languageOfLink, prepareLink, processDeepLink} from './readLink'
import {routesOf} from './routesOf'
import {linkTexts} from './texts/linkTexts'
import {hasMovedOn, whereabouts} from './whereabouts'

/** Milliseconds that people have to try a link again. */
const UNTIL_RETRIED = 8000

/** Only the newest link counts, whoever follows it. */
let latest = 0

/** The one road from a link to what the market's own site shows behind it. */
export function useDeeplink() {
  const {t, currentLocale} = useLocale()
  const {trackDeeplink} = useAnalytics()
  const {getCampaignFromURL, isCampaignValid, updateCampaign} = useUtmCampaign()
  const store = useStore(searchMembers)
  const [isFollowing, setIsFollowing] = useState(false)

  /** Fails for everybody else's pages: they are none of our service's business. */
  async function parseURL(url: string) {
    const locale = languageOfLink(url, currentLocale)
    if (!locale) throw new Error('No valid host were found')
    const {networkService, urlService, authModel, appState, listingDetailMapper: listingDetailsMapper} = store
    const repository = new DeeplinkRemoteRepository({networkService, urlService, authModel, appState, listingDetailsMapper})
    return repository.parseDeeplink({url: processDeepLink(prepareLink(url)), locale})
  }

  const screensFor = (answer: LinkAnswer, originPage: AnalyticOrigin, campaign?: Campaign) =>
    routesOf(answer, {
      campaign,
      originPage,
      locale: currentLocale,
      isAgentProfileV2Enabled: store.appState.isAgentProfileV2Enabled,
      createNewHomesViewModel: store.createNewHomesViewModel,
    })

  async function say(text: 'link_leads_nowhere' | 'link_failed', again?: () => void) {
    await linkTexts.load()
    const actionButton = again && {
      title: t('retry'),
      onPress() {
        Toast.hide()
        again()
      },
    }
    Toast.show({props: {message: t(text), actionButton}, visibilityTime: again && UNTIL_RETRIED})
  }

  /** Follows a link from outside. One that leads nowhere says so, and leaves people where they are. */
  async function handleLink(url: string): Promise<void> {
    const turn = ++latest
    // The app's scheme alone only opens the app.
    if (!prepareLink(url)) return
    setIsFollowing(true)
    try {
      const {isSuccessful, data, status} = await parseURL(url)
      if (turn !== latest) return
      // A wrapper may have its own, or leave it to the page that it wraps.
      const campaign = [url, processDeepLink(prepareLink(url))].map(getCampaignFromURL).find(isCampaignValid) ?? getCampaignFromURL(url)
      updateCampaign(campaign)
      if (!isSuccessful) {
        trackDeeplink({url, campaign, error: 'Invalid given URL'})
        const isGone = failureKindOf({data, status}) === 'gone'
        return await (isGone ? say('link_leads_nowhere') : say('link_failed', () => void handleLink(url)))
      }
      trackDeeplink({url, campaign, deeplinkResponse: data})
      const routes = screensFor(data, getOriginFromURL(url), campaign)
      if (routes.length === 0) return await say('link_leads_nowhere')
      if (data.redirectTo === 'home' && isAtHome()) return
      if (data.redirectTo === 'veravaridu') {
        // The homes are picked by what the cards know of the user.
        const before = whereabouts()
        await contentCardMembers.of(store).contentCards.ready()
        if (turn !== latest || hasMovedOn(before)) return
      }
      TopLevelNavigationService.showPages(routes)
    } catch (error) {
      trackDeeplink({url, error})
      await say('link_leads_nowhere')
    } finally {
      setIsFollowing(false)
    }
  }

  /** Follows a card or an advertisement: above the page where it was pressed when the app can show it, else to the web page. */
  async function followLink(link?: string): Promise<void> {
    const url = webLink(prepareLink(link ?? ''))
    if (!url) return
    const turn = ++latest
    setIsFollowing(true)
    const answer = await orUnknown(parseURL(url))
    setIsFollowing(false)
    if (turn !== latest) return
    const [, ...above] = answer?.isSuccessful ? screensFor(answer.data, AnalyticOrigin.HomePage) : []
    const page = above.at(-1)
    if (!page) return inAppBrowser.open(url).catch(error => captureException(error))
    TopLevelNavigationService.dispatch(TopLevelNavigationService.commonActions.navigate(page.name, page.params))
  }

  return {handleLink, followLink, isFollowing}
}

function isAtHome() {
  const name = TopLevelNavigationService.currentRouteName()
  return !name || name === ROUTES.HOME_TAB || name === ROUTES.HOME
}
