import {useEffect, useState} from 'react'
import {login} from './login'

/** When a token runs out, if it says so in the way of all JSON web tokens. */
function endOf(token: string): number {
  try {
    return JSON.parse(atob(token.split('.')[1].replaceAll('-', '+').replaceAll('_', '/'))).exp * 1000
  } catch {
    return NaN
  }
}

/** A service has refused the login, or it says itself that it has run out. */
export function hasRunOut() {
  const tokens = login.tokens()
  return tokens !== undefined && (login.isRefused() || endOf(tokens.accessToken) <= Date.now())
}

/**
 * For what takes the login along and can't have it renewed: one that is known to have run out is renewed before. On a slow line that takes
 * a while, without one it fails at once.
 */
export function useFreshLogin(): boolean {
  const [isFresh, setFresh] = useState(() => !hasRunOut())
  useEffect(() => {
    const tokens = login.tokens()
    const goOn = () => setFresh(true)
    if (!isFresh) void Promise.resolve(tokens && login.renewed(tokens.accessToken)).then(goOn, goOn)
  }, [isFresh])
  return isFresh
}
