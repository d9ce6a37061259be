import type {ScrollViewProps} from 'react-native'

/** Keeps a row from moving under a finger. */
export const stillScroller: Pick<ScrollViewProps, 'scrollEnabled' | 'style'> = {scrollEnabled: false}
