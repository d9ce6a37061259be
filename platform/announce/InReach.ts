import {createContext} from 'react'

/** Whether a phone's screen reader can get to something: not on a hidden tab, on a page below another one, or below a sheet. */
export const InReach = createContext(true)
