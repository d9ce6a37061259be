import {succeededOr} from '@/core/network/Result'
import {useStore} from '@zv/base/hooks/useStore'
import {useDailyLoad} from '../sections/useDailyLoad'
import {adMembers} from './adMembers'

/** Asked for by whichever of its places comes first. For observers. */
export function useMastheadAd() {
  const {mastheadAd} = useStore(adMembers)
  useDailyLoad(mastheadAd)
  return {ad: succeededOr(mastheadAd.result, undefined), isLoaded: mastheadAd.isLoaded}
}
