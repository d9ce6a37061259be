import {useNavigation} from '@react-navigation/native'
import {useEffect, useEffectEvent} from 'react'

/** Tells that the screen is about to leave, whichever way. */
export function useBeforeClose(tell: () => void) {
  const navigation = useNavigation()
  const leave = useEffectEvent(tell)
  useEffect(() => navigation.addListener('beforeRemove', () => leave()), [navigation])
}
