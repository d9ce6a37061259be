import {BackHandler} from 'react-native'

/** Android's button. Returns how to stop. */
export function onHardwareBack(listener: () => boolean) {
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener)
  return () => subscription.remove()
}
