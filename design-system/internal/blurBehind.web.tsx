import type {ViewStyle} from 'react-native'
import type {BlurBehind} from './blurBehind.types'

// The blur lies on the view itself: a layer inside it would smear its border too.
export const blurBehind: BlurBehind = intensity => ({style: {backdropFilter: `blur(${intensity / 5}px)`} as ViewStyle})
