import {useWindowDimensions} from 'react-native'

/** Whether the phone's owner has set texts so large that a row holds less than usual. */
export const useHasLargeText = () => useWindowDimensions().fontScale > 1.3
