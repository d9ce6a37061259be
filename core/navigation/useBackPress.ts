import {useIsFocused, useNavigation} from '@react-navigation/native'
import {useEffect, useEffectEvent} from 'react'
import {onBackPress} from './history/backPresses'

/**
 * Lets the screen on top answer first when somebody goes back, by a button or by the swipe from an iPhone's edge; `true` keeps it open.
 * A swipe has uncovered the page below by then.
 */
export function useBackPress(onPress: (isSwipe: boolean) => boolean) {
  const press = useEffectEvent(onPress)
  const navigation = useNavigation()
  const isFocused = useIsFocused()
  useEffect(() => (isFocused ? onBackPress(() => press(false)) : undefined), [isFocused])
  useEffect(
    () =>
      navigation.addListener('beforeRemove', event => {
        if (event.data.action.type === 'POP' && press(true)) event.preventDefault()
      }),
    [navigation],
  )
}
