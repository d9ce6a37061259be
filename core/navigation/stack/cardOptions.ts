import type {StackNavigationOptions} from '@react-navigation/stack'
import {AccessibilityInfo} from 'react-native'

/** Cards slide over each other, and not every screen paints its background. */
export const cardOptions: StackNavigationOptions = {cardStyle: {backgroundColor: '#FFFFFF'}}

void AccessibilityInfo.isReduceMotionEnabled().then(isReduced => {
  if (isReduced) cardOptions.animation = 'fade'
})
