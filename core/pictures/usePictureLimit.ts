import {useWindowDimensions} from 'react-native'

/** On a phone on its side, a picture as wide as its card would leave no room for the price. */
export const usePictureLimit = () => ({
  maxHeight: useWindowDimensions().height * 0.6,
  // Phones would keep its shape, and leave a gap beside it.
  minWidth: '100%' as const,
})
