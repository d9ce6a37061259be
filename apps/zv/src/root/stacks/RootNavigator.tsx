import {observer} from 'mobx-react-lite'
import {cardOptions} from '@/core/navigation/stack/cardOptions'
import {createStack} from '@/core/navigation/stack/createStack'
import {SheetHost} from '@/core/sheets/SheetHost'
import {useStore} from '@zv/base/hooks/useStore'
import {ROUTES} from '@zv/base/routes/routes'
import {splashMembers} from '../splash/SplashViewModel'
import {TabsWrapperStackNavigator} from './TabsWrapperStackNavigator'
import {titleBar} from './titleBar'
import {useScreens} from './useScreens'

const Stack = createStack()

export const getInitialRouteName = () => ROUTES.TABS_WRAPPER_STACK

/** Every screen of the app, once the remote switches that some of them read are there. */
export const RootNavigator = observer(() => (useStore(splashMembers).splashViewModel.isFeatureLoading ? null : <RootStackNavigator />))

export function RootStackNavigator() {
  const screens = useScreens('ROOT', {
    TABS_WRAPPER_STACK: {component: TabsWrapperStackNavigator},
    PRIVACY_POLICY_LOGIN: {options: {headerShown: true, header: titleBar({leftButtonType: 'back'})}},
  })
  return (
    <SheetHost>
      <Stack.Navigator initialRouteName={getInitialRouteName()} screenOptions={{headerShown: false, ...cardOptions}}>
        {screens}
      </Stack.Navigator>
    </SheetHost>
  )
}
