import {useEffect, useState} from 'react'
import {login} from './login'

/** No name at all where an earlier version has kept a login without it. */
const signedIn = () => (login.tokens() ? (login.owner() ?? '') : undefined)

/** For whom a page of our site was opened. When their login has ended by itself, it is as they left it once they are back. */
export function useAudience() {
  const [audience, setAudience] = useState(signedIn)
  useEffect(() => {
    const following = login.handovers.subscribe(fate => {
      // Whoever is named later on is the same person.
      if (fate !== 'wait') setAudience(before => (before === '' && fate !== 'go' ? before : signedIn()))
    })
    return () => following.unsubscribe()
  }, [])
  return audience
}
