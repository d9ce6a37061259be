import {BackHandler} from 'react-native'

/** Who is asked before the back button leaves a screen, the newest first. Returns how to stop. */
export function onBackPress(listener: () => boolean) {
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener)
  return () => subscription.remove()
}
