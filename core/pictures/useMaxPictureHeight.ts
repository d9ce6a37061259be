import {useWindowDimensions} from 'react-native'

/** On a phone on its side, a picture as wide as its card would leave no room for the price. */
export const useMaxPictureHeight = () => useWindowDimensions().height * 0.6
