import type {ViewStyle} from 'react-native'

export const hiddenTab: ViewStyle = {display: 'none'}
