import {useEffect, useState} from 'react'
import {claimsOf} from './claimsOf'
import {login} from './login'

/** Not every token can be read, or says when it runs out. */
function isOver(token: string) {
  try {
    return claimsOf(token).exp! * 1000 <= Date.now()
  } catch {
    return false
  }
}

/** Somebody has asked for another token, or this one says itself that it has run out. */
export function hasRunOut() {
  const tokens = login.tokens()
  return tokens !== undefined && (login.isRefused() || isOver(tokens.accessToken))
}

/** Renews a login that is known to have run out, as far as that is possible now. */
export async function renewLogin() {
  const tokens = hasRunOut() && login.tokens()
  if (tokens) await login.renewed(tokens.accessToken).catch(() => {})
}

/**
 * For what takes the login along and can't have it renewed: one that is known to have run out is renewed before. On a slow line that takes
 * a while, without one it fails at once.
 */
export function useFreshLogin(): boolean {
  const [isFresh, setFresh] = useState(() => !hasRunOut())
  useEffect(() => {
    if (!isFresh) void renewLogin().then(() => setFresh(true))
  }, [isFresh])
  return isFresh
}
