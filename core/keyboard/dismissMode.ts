import {Platform} from 'react-native'

/** Who drags a list puts the keyboard away. Browsers tell of every scroll, also of the page's own: a field would let go in the middle of a word. */
export const dismissMode = Platform.OS === 'web' ? 'none' : 'on-drag'
