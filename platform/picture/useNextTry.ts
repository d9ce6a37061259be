import {useEffect, useReducer} from 'react'
import {connectivity, type ConnectionState} from '../connectivity'

const waiting = new Set<() => void>()
let isOffline = false
let isFollowing = false

function followConnection() {
  if (isFollowing) return
  isFollowing = true
  const hear = ({isConnected}: ConnectionState) => {
    isOffline = isConnected === false
    if (isOffline) return
    waiting.forEach(tryAgain => tryAgain())
    waiting.clear()
  }
  void connectivity.fetch().then(hear)
  connectivity.subscribe(hear)
}

/** A picture that can't be had without a connection has not failed for good: it is tried again with the next one. */
export function useNextTry(onError?: () => void) {
  const [tries, tryAgain] = useReducer((count: number) => count + 1, 0)
  useEffect(() => {
    followConnection()
    return () => void waiting.delete(tryAgain)
  }, [])

  function fail() {
    if (isOffline) waiting.add(tryAgain)
    else onError?.()
  }
  return {tries, fail}
}
