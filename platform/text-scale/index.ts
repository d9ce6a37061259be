import {useWindowDimensions} from 'react-native'

/** How much larger texts are than they are written, as people have set it; a text that grows up to a limit tells it. */
export const useTextScale = (limit = Infinity) => Math.min(useWindowDimensions().fontScale, limit)
