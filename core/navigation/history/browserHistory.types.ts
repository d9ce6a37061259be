import type {InitialState} from '@react-navigation/native'

export interface BrowserHistory {
  /** What was open before a reload, or what the address names. */
  initialState?: InitialState
  /** Keeps address and history in line with the app, from its first screen on. */
  follow: () => () => void
}
