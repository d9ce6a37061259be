/*
 * Hands the store down the React tree; without a provider, readers get null.
 */
import {createContext} from 'react'
import type {AppStore} from './AppStore'

export const StoreContext = createContext<AppStore | null>(null)
