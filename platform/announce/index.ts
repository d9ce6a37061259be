import {AccessibilityInfo} from 'react-native'

/** Has the phone's screen reader say something: at once, or once it has said the rest. */
export function announce(text: string, {queue = true} = {}) {
  AccessibilityInfo.announceForAccessibilityWithOptions(text, {queue})
}
