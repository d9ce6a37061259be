import {observer} from 'mobx-react-lite'
import {SheetHost} from '@/core/sheets/SheetHost'
import {useLocale} from '@zv/base/hooks/useLocale'
import {useStore} from '@zv/base/hooks/useStore'
import {ROUTES} from '@zv/base/routes/routes'
import {createStack} from '@/core/navigation/stack/createStack'
import '../screens'
import {cardOptions} from './cardOptions'
import {stackScreen} from './stackScreen'
import {TabsWrapperStackNavigator} from './TabsWrapperStackNavigator'
import {titleBar} from './titleBar'

const Stack = createStack()

export const getInitialRouteName = () => ROUTES.TABS_WRAPPER_STACK

/** Every screen of the app, once the remote switches that some of them read are there. */
export const RootNavigator = observer(() => (useStore().splashViewModel.isFeatureLoading ? null : <RootStackNavigator />))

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
