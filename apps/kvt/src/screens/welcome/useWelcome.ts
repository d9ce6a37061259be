import {useFocusEffect, useNavigation} from '@react-navigation/native'
import {useCallback, useEffect, useRef, useState} from 'react'
import {afterFirstScreen} from '@/core/first-screen/firstScreen'
import {useNotificationRequest} from '@/core/notifications/useNotificationRequest'
import {useStore} from '@/core/store/useStore'
import {toggleMembers} from '@kvt/base/Toggles'
import {Tokens} from '@kvt/base/Tokens'
import type {AppNavigation} from '@kvt/navigation/ScreenProps'
import {welcomeMembers} from './FirstSteps'

/** Leads newcomers from the home page to the welcome page, once. Whoever reads what it answers is an `observer`. */
export function useWelcome() {
  const {firstSteps} = useStore(welcomeMembers)
  const navigation = useNavigation<AppNavigation>()
  const hasLed = useRef(false)
  const store = useStore(toggleMembers)
  // Asked for while the welcome is read: what is introduced after it depends on them.
  useEffect(() => void afterFirstScreen().then(() => store.toggles), [store])
  // Whoever has read the introduction isn't shown its question again; the phone asks.
  const [wasIntroduced] = useState(firstSteps.isIntroduced)
  useNotificationRequest(wasIntroduced)
  useFocusEffect(
    useCallback(() => {
      if (firstSteps.isWelcomed) return
      // Whoever is back here has left the welcome page, whichever way. It offers nothing to who came by a link and has logged in.
      if (hasLed.current || Tokens.hasValue()) return firstSteps.closeWelcome()
      hasLed.current = true
      navigation.navigate('Welcome')
    }, [firstSteps, navigation]),
  )
  return firstSteps
}
