import type {Tabs} from './types'

/** A phone shows the app once. */
export const tabs: Tabs = {
  oneAtATime: (_name, work) => work(),
  holdOff() {},
  startAfresh() {},
}
