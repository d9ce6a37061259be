import {View} from 'react-native'
import type {FadingViewProps} from './FadingView.types'

// The browser slides a header with its card, and needs no animation library for that.
export const FadingView = ({progress: _progress, ...props}: FadingViewProps) => <View {...props} />
