import {useEffect, useEffectEvent} from 'react'
import {login} from './login'

/** Forgets what is held of somebody, and returns how to have it back. */
type PutAside = () => (() => void) | void

/** For what is held only in memory: the next person on the phone must not see it. Whose login has ended by itself has it back once they are. */
export function followHands(putAside: PutAside) {
  let restore: ReturnType<PutAside>
  return login.handovers.subscribe(fate => {
    if (fate === 'join') restore?.()
    else if (fate !== 'stay') {
      const back = putAside()
      restore = fate === 'wait' ? back : undefined
    }
  })
}

/** The same for a screen. */
export function usePutAside(putAside: PutAside) {
  const run = useEffectEvent(putAside)
  useEffect(() => {
    const following = followHands(() => run())
    return () => following.unsubscribe()
  }, [])
}
