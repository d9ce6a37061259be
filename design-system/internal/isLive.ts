import type {ViewProps} from 'react-native'

/** Whether a screen reader is to say what comes to stand there. */
export const isLive = ({role, 'aria-live': live}: Pick<ViewProps, 'role' | 'aria-live'>) =>
  role === 'status' || role === 'alert' || live !== undefined
