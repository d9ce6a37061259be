/*
 * Stacks the help page and the pages that open from it under a common title bar with a back
 * button. The bar settings are shared, and the help page overrides the header only to add its test
 * ids.
 */
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {cardOptions} from '@/core/navigation/stack/cardOptions'
import {createStack} from '@/core/navigation/stack/createStack'
import {ROUTES} from '@zv/base/routes/routes'
import {titleBar} from './titleBar'
import {useScreens} from './useScreens'

const Stack = createStack()

export const getInitialRouteName = () => ROUTES.HELP_AND_SUPPORT_SCREEN

export function HelpAndSupportStackNavigator() {
  const {backButton, pageHeader} = useAutomationTest().supportScreen
  const bar = {withAnimation: true, leftButtonType: 'back'} as const
  // The ids stay off the stack's default header, so the other pages do not carry those of the help
  // page.
  const screens = useScreens('HELP_AND_SUPPORT_STACK_NAVIGATOR', {
    HELP_AND_SUPPORT_SCREEN: {options: {header: titleBar({...bar, id: {leftButtonId: backButton, titleId: pageHeader}})}},
  })
  return (
    <Stack.Navigator initialRouteName={getInitialRouteName()} screenOptions={{...cardOptions, header: titleBar(bar)}}>
      {screens}
    </Stack.Navigator>
  )
}
