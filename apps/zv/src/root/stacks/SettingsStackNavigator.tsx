import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {cardOptions} from '@/core/navigation/stack/cardOptions'
import {createStack} from '@/core/navigation/stack/createStack'
import {ROUTES} from '@zv/base/routes/routes'
import {titleBar} from './titleBar'
import {useScreens} from './useScreens'

const Stack = createStack()

export const getInitialRouteName = () => ROUTES.SETTINGS_SCREEN

export function SettingsStackNavigator() {
  const {backButton: leftButtonId, pageHeader, pageHeading} = useAutomationTest().settingsScreen
  const bar = {withAnimation: true, leftButtonType: 'back'} as const
  const screens = useScreens('SETTINGS_STACK', {
    SETTINGS_SCREEN: {options: {header: titleBar({...bar, id: {leftButtonId, titleId: pageHeader}})}},
  })
  return (
    <Stack.Navigator
      initialRouteName={getInitialRouteName()}
      screenOptions={{...cardOptions, header: titleBar({...bar, id: {leftButtonId, titleId: pageHeading}})}}
    >
      {screens}
    </Stack.Navigator>
  )
}
