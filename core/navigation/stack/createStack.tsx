import {useIsFocused} from '@react-navigation/native'
import {createStackNavigator} from '@react-navigation/stack'
import {type ComponentProps, type ReactElement, use} from 'react'
import {InReach} from '@/platform/announce/InReach'
import {KeyboardRoom} from './KeyboardRoom'
import {PressGuard} from './PressGuard'

/** One function for all screens: another one each time would draw them anew. */
const layOut = ({children}: {children: ReactElement}) => (
  <KeyboardRoom>
    <PressGuard>
      <Reach>{children}</Reach>
    </PressGuard>
  </KeyboardRoom>
)

function Reach({children}: {children: ReactElement}) {
  const isInReach = use(InReach)
  const isFocused = useIsFocused()
  return <InReach value={isInReach && isFocused}>{children}</InReach>
}

/** A stack of screens that end above the keyboard, and none of which takes the second press of the double tap that brought it up. */
export function createStack() {
  const Stack = createStackNavigator()
  const Navigator = (props: ComponentProps<typeof Stack.Navigator>) => <Stack.Navigator screenLayout={layOut} {...props} />
  return {...Stack, Navigator: Navigator as typeof Stack.Navigator}
}
