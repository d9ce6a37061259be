import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {useLocale} from '@zv/base/hooks/useLocale'
import {ROUTES} from '@zv/base/routes/routes'
import {createStack} from '@/core/navigation/stack/createStack'
import {cardOptions} from './cardOptions'
import {stackScreen} from './stackScreen'
import {titleBar} from './titleBar'

const Stack = createStack()

export const getInitialRouteName = () => ROUTES.HELP_AND_SUPPORT_SCREEN

export function HelpAndSupportStackNavigator() {
  const {t} = useLocale()
  const {backButton, pageHeader} = useAutomationTest().supportScreen
  const bar = {withAnimation: true, leftButtonType: 'back'} as const
  return (
    <Stack.Navigator initialRouteName={getInitialRouteName()} screenOptions={{...cardOptions, header: titleBar(bar)}}>
      {stackScreen('HELP_AND_SUPPORT_SCREEN', {
        title: t('help_support'),
        header: titleBar({...bar, id: {leftButtonId: backButton, titleId: pageHeader}}),
      })}
      {stackScreen('TERMS_OF_SERVICE_SCREEN', {title: t('terms_of_service')})}
      {stackScreen('ABOUT_US_SCREEN', {title: t('about_us')})}
      {stackScreen('FEEDBACK_SCREEN', {title: t('feedback')})}
      {stackScreen('VIEW_PRIVACY_POLICY_SCREEN', {title: t('privacy_policy')})}
    </Stack.Navigator>
  )
}
