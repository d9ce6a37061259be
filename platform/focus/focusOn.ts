import type {HostInstance} from 'react-native'

/** On phones the screen reader stays where it is, and finds what has come into sight. */
export const focusOn = (_part: HostInstance | null) => {}
