import type {StackNavigationOptions} from '@react-navigation/stack'
import {AccessibilityInfo} from 'react-native'
import {BaseColors} from '@/design-system/theme/BaseColors'

/** Cards slide over each other, so each is painted. Screens needn't do it again. */
export const cardOptions: StackNavigationOptions = {
  cardStyle: {backgroundColor: BaseColors.surface},
  // As far from the edge as iPhones themselves look for the swipe that leaves a page: sliders and rows of pictures begin beside it.
  gestureResponseDistance: 24,
}

void AccessibilityInfo.isReduceMotionEnabled().then(isReduced => {
  if (isReduced) cardOptions.animation = 'fade'
})
