import type {ComponentProps} from 'react'
import {platformStack} from './platformStack'
import {TapGuard} from './TapGuard'

/** A stack of screens, none of which takes the second press of the double tap that opened it. */
export function createStack() {
  const Stack = platformStack()
  const Navigator = (props: ComponentProps<typeof Stack.Navigator>) => (
    <Stack.Navigator
      screenLayout={({navigation, children}) => <TapGuard isOpened={navigation.canGoBack()}>{children}</TapGuard>}
      {...props}
    />
  )
  return {...Stack, Navigator: Navigator as typeof Stack.Navigator}
}
