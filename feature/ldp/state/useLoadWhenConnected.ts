import {useAtomValue, useSetAtom} from 'jotai'
import {useEffect} from 'react'
import {ConnectionError} from '@/core/network/errors'
import {connectivity} from '@/platform/connectivity'
import {listingResultAtom, loadActionAtom} from './listingResults'

/** A page that was cut off goes on by itself once the connection is back. */
export function useLoadWhenConnected() {
  const result = useAtomValue(listingResultAtom)
  const load = useSetAtom(loadActionAtom)
  const isCutOff = result.status === 'failure' && result.exception instanceof ConnectionError
  useEffect(() => {
    if (!isCutOff) return undefined
    return connectivity.subscribe(({isConnected, isInternetReachable}) => {
      if (isConnected && isInternetReachable !== false) load()
    })
  }, [isCutOff, load])
}
