/*
 * A stack with one screen, HomeScreen, which draws without a header.
 */
import {HomeScreen} from '../../home/HomeScreen'
import {ROUTES} from '../routes'
import {createStack} from '../stack/createStack'

/**
 * Made once, outside the component: a new navigator on each render would mount its screens afresh.
 */
const Stack = createStack()

export const getInitialRouteName = () => ROUTES.HOME

export const Home = () => (
  <Stack.Navigator initialRouteName={getInitialRouteName()}>
    <Stack.Screen name={ROUTES.HOME} component={HomeScreen} initialParams={{isTabbedScreen: true}} options={{headerShown: false}} />
  </Stack.Navigator>
)
