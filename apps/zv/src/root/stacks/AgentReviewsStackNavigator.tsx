import {useState} from 'react'
import {ROUTES} from '@zv/base/routes/routes'
import type {ScreenProps} from '@zv/navigation/ScreenProps'
import {createStack} from '@/core/navigation/stack/createStack'
import {cardOptions} from './cardOptions'
import {stackScreen} from './stackScreen'
import {titleBar} from './titleBar'

const Stack = createStack()

export const getInitialRouteName = () => ROUTES.AGENT_REVIEWS_SCREEN

export function AgentReviewsStackNavigator({route}: ScreenProps<'AGENT_REVIEWS_STACK_NAVIGATOR'>) {
  const [initialParams] = useState(route.params)
  return (
    <Stack.Navigator initialRouteName={getInitialRouteName()} screenOptions={{headerShown: false, ...cardOptions}}>
      {stackScreen(
        'AGENT_REVIEWS_SCREEN',
        ({route: {params}}) => ({headerShown: true, title: params?.title, header: titleBar({leftButtonType: 'back'})}),
        {initialParams},
      )}
    </Stack.Navigator>
  )
}
