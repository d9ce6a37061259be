import {createContext} from 'react'

/** The running app's one store; who reads it names the members that they need. */
export const StoreContext = createContext<object | null>(null)
