import {useEffect, useEffectEvent} from 'react'
import {distinctUntilChanged, filter, map, skip} from 'rxjs'
import {login} from '@/core/account/login'

/** For what a screen holds only in memory: the next person on the phone must not see it. */
export function useAfterSignOut(forget: () => void) {
  const run = useEffectEvent(forget)
  useEffect(() => {
    const signOuts = login.observe().pipe(
      map(Boolean),
      distinctUntilChanged(),
      skip(1),
      filter(isSignedIn => !isSignedIn),
    )
    const following = signOuts.subscribe(() => run())
    return () => following.unsubscribe()
  }, [])
}
