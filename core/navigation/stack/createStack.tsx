import {createStackNavigator} from '@react-navigation/stack'
import type {ComponentProps} from 'react'
import {guarded} from './PressGuard'

/** A stack of screens, none of which takes the second press of the double tap that brought it up. */
export function createStack() {
  const Stack = createStackNavigator()
  const Navigator = (props: ComponentProps<typeof Stack.Navigator>) => <Stack.Navigator screenLayout={guarded} {...props} />
  return {...Stack, Navigator: Navigator as typeof Stack.Navigator}
}
