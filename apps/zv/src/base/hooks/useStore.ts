import {useContext} from 'react'
import type {AppStore} from '../store/AppStore'
import type {Members} from '../store/Members'
import {StoreContext} from '../store/StoreContext'

/** The root store. Members beyond the core ones are there for those who name them: `useStore(searchMembers)`. */
export function useStore<Known extends object = AppStore>(_members?: Members<Known>): Known {
  const store = useContext(StoreContext)
  if (!store) throw new Error('useStore must be used within a StoreProvider.')
  return store as Known
}
