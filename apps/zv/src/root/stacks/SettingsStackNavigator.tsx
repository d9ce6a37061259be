import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {isDeveloperBuild} from '@zv/base/developer-options/isDeveloperBuild'
import {useLocale} from '@zv/base/hooks/useLocale'
import {ROUTES} from '@zv/base/routes/routes'
import {createStack} from '@/core/navigation/stack/createStack'
import {cardOptions} from './cardOptions'
import {stackScreen} from './stackScreen'
import {titleBar} from './titleBar'

const Stack = createStack()

export const getInitialRouteName = () => ROUTES.SETTINGS_SCREEN

export function SettingsStackNavigator() {
  const {t} = useLocale()
  const {backButton: leftButtonId, pageHeader, pageHeading} = useAutomationTest().settingsScreen
  const bar = {withAnimation: true, leftButtonType: 'back'} as const
  return (
    <Stack.Navigator
      initialRouteName={getInitialRouteName()}
      screenOptions={{...cardOptions, header: titleBar({...bar, id: {leftButtonId, titleId: pageHeading}})}}
    >
      {stackScreen('SETTINGS_SCREEN', {title: t('settings'), header: titleBar({...bar, id: {leftButtonId, titleId: pageHeader}})})}
      {stackScreen('DELETE_ACCOUNT_SCREEN', {title: t('delete_account')})}
      {isDeveloperBuild && stackScreen('DEVELOPER_OPTIONS', {title: t('developer_options')})}
      {isDeveloperBuild && stackScreen('NOTIFICATIONS_SCREEN', {title: t('content_cards_origin')})}
      {stackScreen('LANGUAGE_PREFERENCES_SCREEN', {title: t('language_preferences')})}
      {stackScreen('ENQUIRY_PREFERENCES_SCREEN', {title: t('enquiry_preferences')})}
      {stackScreen('MY_ENQUIRIES_SCREEN', {title: t('my_enquiries')})}
      {stackScreen('EMAIL_PREFERENCES_SCREEN', {title: t('email_preferences')})}
      {stackScreen('MY_SAVED_SEARCHES_SCREEN', {title: t('my_saved_searches')})}
    </Stack.Navigator>
  )
}
