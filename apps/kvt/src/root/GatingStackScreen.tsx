import {useEffect} from 'react'
import {createStack} from '@/core/navigation/stack/createStack'
import {useStore} from '@/core/store/useStore'
import {userMembers} from '@kvt/user/useUser'
import {screensIn, useStackOptions} from './stacks'

const Stack = createStack()

/** What somebody has to go through before they may go on with what they pressed. */
export function GatingStackScreen() {
  const {gate} = useStore(userMembers)
  // Whoever waits hears of the end whichever way it comes.
  useEffect(() => gate.enter(), [gate])
  return <Stack.Navigator screenOptions={useStackOptions()}>{screensIn('Gating')}</Stack.Navigator>
}
