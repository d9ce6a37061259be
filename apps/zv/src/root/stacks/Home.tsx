/*
 * Puts the home screen in a stack of its own, without a header, and tells it through
 * isTabbedScreen that it is shown in a tab.
 */
import {createStack} from '@/core/navigation/stack/createStack'
import {ROUTES} from '@zv/base/routes/routes'
import {HomeScreen} from '@zv/screens/home/HomeScreen'

const Stack = createStack()

export const getInitialRouteName = () => ROUTES.HOME

export const Home = () => (
  <Stack.Navigator initialRouteName={getInitialRouteName()}>
    <Stack.Screen name={ROUTES.HOME} component={HomeScreen} initialParams={{isTabbedScreen: true}} options={{headerShown: false}} />
  </Stack.Navigator>
)
