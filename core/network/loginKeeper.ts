import type {TokenPair} from '@/core/storage/key-value/AuthRecord'
import {asyncStorage} from '@/platform/async-storage'
import {reporterException} from './reporterException'

let keeper: ((pair: TokenPair) => void) | undefined

/**
 * Names who keeps the login of the running app: the main app's auth model or the second app's tokens. It must take over every pair that
 * the shared client renews, or it would go on with a refresh token that no longer counts.
 */
export function setLoginKeeper(takeOver: (pair: TokenPair) => void) {
  keeper = takeOver
}

/** Until an app runs, its stored login is renewed: the app starts from it. */
export async function handOver(pair: TokenPair): Promise<void> {
  try {
    if (keeper) return keeper(pair)
    await backportSetAuthToken(pair.refreshToken, pair.accessToken)
    await renewStored('@storage:authToken', tokens => ({...tokens, auth_at: pair.accessToken, auth_rt: pair.refreshToken}))
  } catch (error) {
    reporterException(error)
  }
}

export function backportSetAuthToken(refreshToken: string, accessToken: string): Promise<void> {
  return renewStored('auth', login => login.data && {...login, data: {...login.data, refreshToken, accessToken}})
}

async function renewStored(key: string, renewed: (entry: any) => object | undefined) {
  const text = await asyncStorage.getItem(key)
  const entry = text && renewed(JSON.parse(text))
  if (entry) await asyncStorage.setItem(key, JSON.stringify(entry))
}
