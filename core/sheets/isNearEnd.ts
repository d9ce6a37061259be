import type {NativeScrollEvent} from 'react-native'

/** Less than four times what is in sight is left below it. */
export const isNearEnd = ({contentOffset, contentSize, layoutMeasurement: {height}}: NativeScrollEvent) =>
  contentSize.height - contentOffset.y - height < 4 * height
