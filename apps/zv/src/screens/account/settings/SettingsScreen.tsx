import {observer} from 'mobx-react-lite'
import {ScrollView, StyleSheet} from 'react-native'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {isOffered} from '@/core/navigation/offeredRoutes'
import {buildConfig} from '@/platform/build-config'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {ROUTES} from '@zv/base/routes/routes'
import {Menu} from '@zv/kit/layouts/menu/Menu'
import type {ScreenProps} from '@zv/navigation/ScreenProps'
import {languages} from './languages'

/** Nobody’s finances are asked for in Thailand. */
const hasBudgets = buildConfig.COUNTRY !== 'th'

export const SettingsScreen = observer(function SettingsScreen({navigation}: Pick<ScreenProps<'SETTINGS_SCREEN'>, 'navigation'>) {
  const {t} = useLocale()
  const {appState, authModel} = useStore()
  const {buttons} = useAutomationTest().settingsScreen
  const {isLoggedIn} = authModel
  const rows = [
    {titleId: 'language_preferences', route: 'LANGUAGE_PREFERENCES_SCREEN', id: 'changeLocaleButton', isShown: languages.length > 1},
    {
      titleId: 'enquiry_preferences',
      route: 'ENQUIRY_PREFERENCES_SCREEN',
      id: 'enquiryPreferenceButton',
      isShown: isLoggedIn && !appState.isLegacyLeadFlowSupported,
    },
    {titleId: 'email_preferences', route: 'EMAIL_PREFERENCES_SCREEN', id: 'emailPreferenceButton', isShown: isLoggedIn},
    {titleId: 'financial_details', route: 'FINANCIAL_DETAILS_SCREEN', id: 'financialDetailsButton', isShown: hasBudgets},
    {titleId: 'delete_account', route: 'DELETE_ACCOUNT_SCREEN', id: 'deleteAccountButton', isShown: isLoggedIn},
  ] as const
  const items = rows
    .filter(({route, isShown}) => isShown && isOffered(ROUTES[route]))
    .map(({titleId, id, route}) => ({code: route, description: t(titleId), id: buttons[id]}))

  return (
    <ScrollView style={styles.page}>
      <Menu items={items} onPress={({code}) => navigation.navigate(ROUTES[code])} />
    </ScrollView>
  )
})

const styles = StyleSheet.create({page: {flex: 1}})
