import {useState} from 'react'
import {useAutomationTest} from '@/core/automation/AutomationTestIdProvider'
import {cardOptions} from '@/core/navigation/stack/cardOptions'
import {createStack} from '@/core/navigation/stack/createStack'
import {useLocale} from '@zv/base/hooks/useLocale'
import {LoaderProvider} from '@zv/base/providers/LoaderProvider'
import {ROUTES} from '@zv/base/routes/routes'
import {screenOf} from '@zv/navigation/screenOf'
import type {ScreenProps} from '@zv/navigation/ScreenProps'
import {loginTexts} from '@zv/screens/login/texts/loginTexts'
import {titleBar} from './titleBar'
import {useScreens} from './useScreens'

const Stack = createStack()

export const getInitialRouteName = () => ROUTES.LOGIN

/** Its headers need the texts, too. */
export async function loadLoginStack() {
  void screenOf('LOGIN').preload?.()
  await loginTexts.load()
  return LoginStackNavigator
}

/** The one place to sign in or sign up. It opens over whatever asks for it, and who has signed in is back there. */
function LoginStackNavigator({route}: ScreenProps<'LOGIN_STACK_NAVIGATOR'>) {
  const {t} = useLocale()
  const id = {titleId: useAutomationTest().loginScreen.pageHeading}
  const [initialParams] = useState(() => route.params ?? {})
  const screens = useScreens('LOGIN_STACK_NAVIGATOR', {
    LOGIN: {
      initialParams,
      options: {
        title: t(initialParams.isGatingLeadFlow ? 'log_in_sign_up' : 'welcome'),
        header: titleBar({withAnimation: true, leftButtonType: 'cancel', id}),
      },
    },
  })
  return (
    <LoaderProvider>
      <Stack.Navigator
        initialRouteName={getInitialRouteName()}
        screenOptions={{...cardOptions, header: titleBar({withAnimation: true, leftButtonType: 'back', id})}}
      >
        {screens}
      </Stack.Navigator>
    </LoaderProvider>
  )
}
