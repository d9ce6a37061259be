import {useIsFocused} from '@react-navigation/native'
import {useEffect, useEffectEvent} from 'react'
import {onBackPress} from './history/backPresses'

/** Lets the screen on top answer the phone's or browser's back button first; `true` keeps it open. */
export function useBackPress(onPress: () => boolean) {
  const press = useEffectEvent(onPress)
  const isFocused = useIsFocused()
  useEffect(() => (isFocused ? onBackPress(() => press()) : undefined), [isFocused])
}
