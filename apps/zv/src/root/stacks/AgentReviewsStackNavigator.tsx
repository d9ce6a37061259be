/*
 * Gives the agent's reviews a stack of their own, so that they can be nested as one page in
 * another navigator. The params of the route are passed on to the reviews screen, which shows its
 * own title bar with a back button.
 */
import {useState} from 'react'
import {cardOptions} from '@/core/navigation/stack/cardOptions'
import {createStack} from '@/core/navigation/stack/createStack'
import {ROUTES} from '@zv/base/routes/routes'
import type {ScreenProps} from '@zv/navigation/ScreenProps'
import {titleBar} from './titleBar'
import {useScreens} from './useScreens'

const Stack = createStack()

export const getInitialRouteName = () => ROUTES.AGENT_REVIEWS_SCREEN

export function AgentReviewsStackNavigator({route}: ScreenProps<'AGENT_REVIEWS_STACK_NAVIGATOR'>) {
  // Held from the first render, so the initial params stay the same object.
  const [initialParams] = useState(route.params)
  const screens = useScreens('AGENT_REVIEWS_STACK_NAVIGATOR', {
    AGENT_REVIEWS_SCREEN: {initialParams, options: {headerShown: true, header: titleBar({leftButtonType: 'back'})}},
  })
  return (
    <Stack.Navigator initialRouteName={getInitialRouteName()} screenOptions={{headerShown: false, ...cardOptions}}>
      {screens}
    </Stack.Navigator>
  )
}
