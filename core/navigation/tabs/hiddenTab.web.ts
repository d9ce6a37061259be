import type {ViewStyle} from 'react-native'

/** Keeps its size, so that its lists keep their place. Opacity acts at once where a text inside is about to fade. */
export const hiddenTab = {visibility: 'hidden', opacity: 0} as ViewStyle
