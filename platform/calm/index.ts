import {AccessibilityInfo} from 'react-native'

let isWanted = false
const hear = (isReduced: boolean) => void (isWanted = isReduced)
// Known before the first thing moves, and heard again when somebody changes it.
void AccessibilityInfo.isReduceMotionEnabled().then(hear)
AccessibilityInfo.addEventListener('reduceMotionChanged', hear)

/** Whether the device's owner wants things to be there at once, in place of sliding, fading or taking turns. */
export const isCalm = () => isWanted
