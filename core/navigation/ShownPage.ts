import {createContext} from 'react'

/** Whether something is in sight, or waits on a page beside the one that is. */
export const ShownPage = createContext(true)
