import type {InitialState} from '@react-navigation/native'

// Only a browser has an address and a history of its own.
export const initialState: InitialState | undefined = undefined
export const followHistory = () => () => {}
