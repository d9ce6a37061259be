import {useEffect, useEffectEvent} from 'react'
import {login} from '@/core/account/login'

/** For what a screen does when its user has left. Whose login has ended by itself finds it again. */
export function useAfterSignOut(leave: () => void) {
  const run = useEffectEvent(leave)
  useEffect(() => {
    const following = login.left.subscribe(() => run())
    return () => following.unsubscribe()
  }, [])
}
