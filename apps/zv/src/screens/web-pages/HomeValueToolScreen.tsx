/*
 * Shows the home value tool, beginning with its questions and going on to the dashboard by a
 * change of source. The answers arrive in a message and stay in a ref, from which the page can ask
 * for them again. Users go on to the dashboard at once, guests after their login.
 */
import {useNavigation} from '@react-navigation/native'
import {observer} from 'mobx-react-lite'
import {useRef, useState} from 'react'
import {usePutAside} from '@/core/account/usePutAside'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {ROUTES} from '@zv/base/routes/routes'
import type {AppNavigation} from '@zv/navigation/ScreenProps'
import {pageMembers} from './pageMembers'
import {SitePage} from './SitePage'
import {useExternalLink} from './useExternalLink'
import {useWebViewActions} from './useWebViewActions'

/** What an owner's home is worth: a few questions, then a page that follows its value. */
export const HomeValueToolScreen = observer(function HomeValueToolScreen() {
  const {authModel, homeValueToolViewModel: model} = useStore(pageMembers)
  const {isLoggedIn} = authModel
  const navigation = useNavigation<AppNavigation>()
  const [source, setSource] = useState(model.baseUrl)
  const onboardingData = useRef<object>({})
  // Answers and address are put aside and brought back together, so that a dashboard doesn't
  // return without the answers it was opened with.
  usePutAside(() => {
    const asked = onboardingData.current
    onboardingData.current = {}
    setSource(model.baseUrl)
    return () => {
      onboardingData.current = asked
      setSource(source)
    }
  })
  const openDashboard = () => setSource(model.dashboardUrl)
  const openExternalLink = useExternalLink()
  const {handleWebViewMessage} = useWebViewActions(
    authModel,
    {team: 'fintech', source: model.currentUrl},
    {
      setHomeOwnerOnboardingData({payload}) {
        // The payload is JSON text here, unlike the object that the seller pages send. Text that
        // can't be parsed throws before anything is kept or opened.
        onboardingData.current = JSON.parse(payload)
        // A guest reaches the dashboard through onSuccessLogin, so one who gives up the login
        // stays with the questions.
        if (isLoggedIn) openDashboard()
        else navigation.navigate(ROUTES.LOGIN_STACK_NAVIGATOR, {handlers: {onSuccessLogin: openDashboard}})
      },
      getHomeOwnerOnboardingData({guid, page}) {
        // The id is read when the page asks, since the user may have signed in after answering. It
        // comes last and so replaces any userData among the answers.
        const answer = {...onboardingData.current, userData: {userId: authModel.userApiId}}
        page?.call('executeWebViewPromise', guid, JSON.stringify(answer))
      },
      navigateToHomeSeller: () => navigation.navigate(ROUTES.HOME_SELLER_SCREEN),
      openExternalLink,
    },
  )
  return (
    <SitePage
      model={model}
      title={useLocale().t('home_value')}
      address={source}
      audience={`${isLoggedIn} ${source}`}
      onMessage={handleWebViewMessage}
    />
  )
})
