import {createContext} from 'react'

/** Whether a list is in sight, or waits beside the page that is. */
export const ShownPage = createContext(true)
