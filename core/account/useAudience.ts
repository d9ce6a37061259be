import {useEffect, useState} from 'react'
import {login} from './login'

const signedIn = () => (login.tokens() ? login.owner() : undefined)

/** For whom a page of our site was opened. When their login has ended by itself, it is as they left it once they are back. */
export function useAudience() {
  const [audience, setAudience] = useState(signedIn)
  useEffect(() => {
    const following = login.handovers.subscribe(fate => fate === 'wait' || setAudience(signedIn))
    return () => following.unsubscribe()
  }, [])
  return audience
}
