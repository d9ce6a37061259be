import type {StackNavigationOptions} from '@react-navigation/stack'
import {AccessibilityInfo} from 'react-native'

/** Cards slide over each other, and not every screen paints its background. */
export const cardOptions: StackNavigationOptions = {
  cardStyle: {backgroundColor: '#FFFFFF'},
  // As far from the edge as iPhones themselves look for the swipe that leaves a page: sliders and rows of pictures begin beside it.
  gestureResponseDistance: 24,
}

void AccessibilityInfo.isReduceMotionEnabled().then(isReduced => {
  if (isReduced) cardOptions.animation = 'fade'
})
