import {useContext} from 'react'
import type {Members} from './Members'
import {StoreContext} from './StoreContext'

/** The app's store with the members that the caller names, and so imports. */
export function useStore<Known extends object>(_members?: Members<Known>): Known {
  const store = useContext(StoreContext)
  if (!store) throw new Error('useStore must be used within a StoreContext.')
  return store as Known
}
