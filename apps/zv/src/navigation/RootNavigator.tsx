/*
 * Renders nothing while the splash view model says that features are loading, then mounts the root
 * stack within the sheet host. `observer` makes the gate react to that flag without any
 * subscription of its own.
 */
import {observer} from 'mobx-react-lite'
import {SheetHost} from '@/core/sheets/SheetHost'
import {useLocale} from '../hooks/useLocale'
import {useStore} from '../hooks/useStore'
import {ROUTES} from './routes'
import {createStack} from './stack/createStack'
import {cardOptions} from './stacks/cardOptions'
import {stackScreen} from './stacks/stackScreen'
import {TabsWrapperStackNavigator} from './stacks/TabsWrapperStackNavigator'
import {titleBar} from './stacks/titleBar'

/**
 * Created once, outside the components: a stack made during render would bring new component types
 * each time and remount its screens.
 */
const Stack = createStack()

export const getInitialRouteName = () => ROUTES.TABS_WRAPPER_STACK

/** Every screen of the app, once the remote switches that some of them read are there. */
export const RootNavigator = observer(() => (useStore().splashViewModel.isFeatureLoading ? null : <RootStackNavigator />))

/**
 * Kept apart from the gate, so that the stack mounts only after loading. Should the flag turn true
 * again, the stack would unmount and its screens lose their local state.
 */
export function RootStackNavigator() {
  const {t} = useLocale()
  return (
    <SheetHost>
      <Stack.Navigator initialRouteName={getInitialRouteName()} screenOptions={{headerShown: false, ...cardOptions}}>
        <Stack.Screen name={ROUTES.TABS_WRAPPER_STACK} component={TabsWrapperStackNavigator} />
        {stackScreen('LOGIN_STACK_NAVIGATOR')}
        {stackScreen('LEAD_OTP_SUCCESS_SCREEN')}
        {stackScreen('PRIVACY_POLICY_LOGIN', {headerShown: true, title: t('privacy_policy'), header: titleBar({leftButtonType: 'back'})})}
      </Stack.Navigator>
    </SheetHost>
  )
}
