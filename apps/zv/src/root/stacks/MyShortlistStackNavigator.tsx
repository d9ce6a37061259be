import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {cardOptions} from '@/core/navigation/stack/cardOptions'
import {createStack} from '@/core/navigation/stack/createStack'
import {ROUTES} from '@zv/base/routes/routes'
import type {ScreenProps} from '@zv/navigation/ScreenProps'
import {titleBar} from './titleBar'
import {useScreens} from './useScreens'

const Stack = createStack()

export const getInitialRouteName = () => ROUTES.SHORTLIST

/** The shortlist as a page of its own, outside My activities. */
export function MyShortlistStackNavigator({route: {params: initialParams}}: ScreenProps<'MY_SHORTLIST_STACK_NAVIGATOR'>) {
  const {backButton, pageHeader} = useAutomationTest().shortlist
  const screens = useScreens('MY_SHORTLIST_STACK_NAVIGATOR', {SHORTLIST: {initialParams}})
  return (
    <Stack.Navigator
      initialRouteName={getInitialRouteName()}
      screenOptions={{...cardOptions, header: titleBar({leftButtonType: 'back', id: {leftButtonId: backButton, titleId: pageHeader}})}}
    >
      {screens}
    </Stack.Navigator>
  )
}
