import {useState} from 'react'
import {cardOptions} from '@/core/navigation/stack/cardOptions'
import {createStack} from '@/core/navigation/stack/createStack'
import {ROUTES} from '@zv/base/routes/routes'
import type {ScreenProps} from '@zv/navigation/ScreenProps'
import {transitionOf} from './deeplinkTransitionSpec'
import {titleBar} from './titleBar'
import {useScreens} from './useScreens'

const Stack = createStack()

export const getInitialRouteName = () => ROUTES.VERAVARIDU_SCREEN

/** Listings picked for the user. */
export function VeravAriduStackNavigator({route}: ScreenProps<'VERAVARIDU_HOME_STACK'>) {
  const [initialParams] = useState(route.params)
  const header = titleBar({withAnimation: true, leftButtonType: 'back'})
  const screens = useScreens('VERAVARIDU_HOME_STACK', {
    VERAVARIDU_SCREEN: {initialParams, options: props => transitionOf(props.route)},
  })
  return (
    <Stack.Navigator initialRouteName={getInitialRouteName()} screenOptions={{...cardOptions, header}}>
      {screens}
    </Stack.Navigator>
  )
}
