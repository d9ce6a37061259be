import {createStackNavigator, type StackNavigationOptions} from '@react-navigation/stack'
import type {ComponentProps} from 'react'
import {guarded} from './PressGuard'

/** As far from the edge as iPhones themselves look for the swipe that leaves a page: sliders and rows of pictures begin beside it. */
const EDGE = 24

/** A stack of screens, none of which takes the second press of the double tap that brought it up. */
export function createStack() {
  const Stack = createStackNavigator()
  const Navigator = ({screenOptions, ...props}: ComponentProps<typeof Stack.Navigator>) => (
    <Stack.Navigator
      screenLayout={guarded}
      screenOptions={{gestureResponseDistance: EDGE, ...(screenOptions as StackNavigationOptions)}}
      {...props}
    />
  )
  return {...Stack, Navigator: Navigator as typeof Stack.Navigator}
}
