import {useEffect} from 'react'
import {succeededOr} from '@/core/network/Result'
import {useStore} from '@zv/base/hooks/useStore'
import {adMembers} from './adMembers'

/** Asked for by whichever of its places comes first. For observers. */
export function useMastheadAd() {
  const {mastheadAd} = useStore(adMembers)
  useEffect(() => {
    if (!mastheadAd.isLoading && !mastheadAd.isLoaded) void mastheadAd.start()
  }, [mastheadAd])
  return {ad: succeededOr(mastheadAd.result, undefined), isLoaded: mastheadAd.isLoaded}
}
