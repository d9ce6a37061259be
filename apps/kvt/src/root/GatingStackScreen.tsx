import {useEffect, useEffectEvent} from 'react'
import {login} from '@/core/account/login'
import {createStack} from '@/core/navigation/stack/createStack'
import {useStore} from '@/core/store/useStore'
import {closePage} from '@kvt/navigation/closePage'
import type {ScreenProps} from '@kvt/navigation/ScreenProps'
import {userMembers} from '@kvt/user/useUser'
import {screensIn, useStackOptions} from './stacks'

const Stack = createStack()

/** What somebody has to go through before they may go on with what they pressed. */
export function GatingStackScreen({navigation, route}: ScreenProps<'Gating'>) {
  const {gate} = useStore(userMembers)
  const closePages = useEffectEvent(() => closePage({navigation, route}))
  // Whoever waits hears of the end whichever way it comes.
  useEffect(() => gate.enter(() => closePages()), [gate])
  useEffect(() => {
    // Whoever logs in next may be somebody else.
    const following = login.handovers.subscribe(fate => fate === 'wait' && gate.leave())
    return () => following.unsubscribe()
  }, [gate])
  return <Stack.Navigator screenOptions={useStackOptions()}>{screensIn('Gating')}</Stack.Navigator>
}
