import {use, type ReactNode} from 'react'
import {initializedStore} from './initializedStore'
import {StoreContext} from '@/core/store/StoreContext'

/** Nothing below is drawn before screens can use the store. */
export function StoreProvider({children}: {children?: ReactNode}) {
  return <StoreContext value={use(initializedStore())}>{children}</StoreContext>
}
