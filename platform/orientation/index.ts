import {lockAsync, OrientationLock} from 'expo-screen-orientation'

/** Whether the app turns with the phone. It stands upright unless something wants the whole screen. */
export function allowRotation(isAllowed: boolean) {
  // Where the phone can't, it stays as it is.
  lockAsync(isAllowed ? OrientationLock.DEFAULT : OrientationLock.PORTRAIT_UP).catch(() => {})
}
