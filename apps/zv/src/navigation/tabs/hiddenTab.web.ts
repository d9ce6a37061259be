import type {ViewStyle} from 'react-native'

/** Keeps its size, so that its lists keep their place. */
export const hiddenTab = {visibility: 'hidden'} as ViewStyle
