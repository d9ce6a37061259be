import {useEffect, useEffectEvent} from 'react'
import {login} from '@/core/account/login'

/** For what a screen holds only in memory: the next person on the phone must not see it. Whose login has ended by itself finds it again. */
export function useAfterSignOut(forget: () => void) {
  const run = useEffectEvent(forget)
  useEffect(() => {
    const following = login.left.subscribe(() => run())
    return () => following.unsubscribe()
  }, [])
}
