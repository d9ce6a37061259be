/*
 * Shows the pages for sellers: two screens share one component and differ in the model, and so in
 * the address they begin with. The page hands its answers to the app, which keeps them in memory
 * and sends guests to the login. Later the page can ask for them and go on from there.
 */
import {useNavigation} from '@react-navigation/native'
import {observer} from 'mobx-react-lite'
import {useRef} from 'react'
import {usePutAside} from '@/core/account/usePutAside'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {ROUTES} from '@zv/base/routes/routes'
import type {AppNavigation} from '@zv/navigation/ScreenProps'
import {pageMembers} from './pageMembers'
import type {HomeSellerViewModel} from './pageModels'
import {SitePage} from './SitePage'
import {useExternalLink} from './useExternalLink'
import {useWebViewActions} from './useWebViewActions'

/** For owners who want to sell. */
export const HomeSellerScreen = () => <HomeSellerPage model={useStore(pageMembers).homeSellerViewModel} />

/** The same, from the question which home it is. */
export const SellerPropertySearchScreen = () => <HomeSellerPage model={useStore(pageMembers).sellerPropertySearchViewModel} />

const HomeSellerPage = observer(function HomeSellerPage({model}: {model: HomeSellerViewModel}) {
  const {authModel} = useStore(pageMembers)
  const navigation = useNavigation<AppNavigation>()
  /** What the page has asked so far, for when it comes back with its user signed in. */
  const onboardingData = useRef<unknown>({})
  // The answers are read before the ref is emptied, as the function returned here needs them to
  // bring them back.
  usePutAside(() => {
    const asked = onboardingData.current
    onboardingData.current = {}
    return () => void (onboardingData.current = asked)
  })
  const openExternalLink = useExternalLink()
  const {handleWebViewMessage} = useWebViewActions(
    authModel,
    {team: 'fintech', source: model.currentUrl},
    {
      setHomeSellerOnboardingData({payload}) {
        onboardingData.current = payload.onboardingData
        if (!authModel.isLoggedIn) navigation.navigate(ROUTES.LOGIN_STACK_NAVIGATOR)
      },
      // The guid names the promise in the page that waits for this answer. Before anything was
      // saved the page gets an empty object, which counts as true here.
      getHomeSellerOnboardingData({guid, page}) {
        if (onboardingData.current) page?.call('executeWebViewPromise', guid, onboardingData.current)
      },
      // Leading slashes are removed, so '/sell' and 'sell' both open baseDomain followed by
      // '/sell'. Whatever the page sends, the address begins with baseDomain and a slash.
      handleRouteChange: ({payload, page}) => page?.open(`${model.baseDomain}/${String(payload.url).replace(/^\/+/, '')}`),
      openExternalLink,
    },
  )
  return <SitePage model={model} title={useLocale().t('home_seller')} audience={authModel.isLoggedIn} onMessage={handleWebViewMessage} />
})
