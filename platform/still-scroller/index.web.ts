import type {ScrollViewProps, ViewStyle} from 'react-native'

/** With `scrollEnabled` off, a finger that lands on the row couldn’t scroll the page either. */
export const stillScroller: Pick<ScrollViewProps, 'scrollEnabled' | 'style'> = {style: {overflowX: 'hidden'} as ViewStyle}
