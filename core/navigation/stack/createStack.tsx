import {createStackNavigator} from '@react-navigation/stack'
import type {ComponentProps, ReactElement} from 'react'
import {KeyboardRoom} from './KeyboardRoom'
import {PressGuard} from './PressGuard'

/** One function for all screens: another one each time would draw them anew. */
const layOut = ({children}: {children: ReactElement}) => (
  <KeyboardRoom>
    <PressGuard>{children}</PressGuard>
  </KeyboardRoom>
)

/** A stack of screens that end above the keyboard, and none of which takes the second press of the double tap that brought it up. */
export function createStack() {
  const Stack = createStackNavigator()
  const Navigator = (props: ComponentProps<typeof Stack.Navigator>) => <Stack.Navigator screenLayout={layOut} {...props} />
  return {...Stack, Navigator: Navigator as typeof Stack.Navigator}
}
