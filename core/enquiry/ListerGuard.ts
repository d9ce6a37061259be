import {createContext} from 'react'

/** What an app asks of people who are signed in before they reach a lister from pages that it shares with another one. */
export const ListerGuard = createContext<(() => Promise<boolean>) | undefined>(undefined)
