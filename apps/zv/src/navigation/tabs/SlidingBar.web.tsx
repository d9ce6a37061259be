/*
 * Keeps the bar in place whatever its visibility, which is taken out here so that it doesn't reach
 * the View.
 */
import {View} from 'react-native'
import type {SlidingBarProps} from './SlidingBar.types'

export const SlidingBar = ({visibility: _visibility, height, style, ...props}: SlidingBarProps) => (
  <View {...props} style={[style, {height}]} />
)
