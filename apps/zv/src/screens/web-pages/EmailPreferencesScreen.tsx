/*
 * Shows the email preferences to signed-in users, and opens the app's saved searches when the page
 * leads to its alerts.
 */
import {useNavigation} from '@react-navigation/native'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {ROUTES} from '@zv/base/routes/routes'
import type {AppNavigation} from '@zv/navigation/ScreenProps'
import {pageMembers} from './pageMembers'
import {SitePage} from './SitePage'
import {useLeaveAfterLogout} from './useLeaveAfterLogout'

export function EmailPreferencesScreen() {
  const {emailPreferencesViewModel: model} = useStore(pageMembers)
  const navigation = useNavigation<AppNavigation>()
  useLeaveAfterLogout({turnsGuestsAway: true})

  // False tells SitePage to leave the address alone, as the app's screen has opened instead. The
  // address must equal that of the alerts exactly; with a query added, it opens in the page.
  function shouldOpen(address: string) {
    if (!model.getIsAlertsUrl(address)) return true
    navigation.navigate(ROUTES.MY_SAVED_SEARCHES_SCREEN)
    return false
  }
  return <SitePage model={model} title={useLocale().t('email_preferences')} isForUsersOnly resets="covered" shouldOpen={shouldOpen} />
}
