import {atom} from 'jotai'
import {atomWithObservable} from 'jotai/utils'
import {map} from 'rxjs'
import {login} from '@/core/account/login'
import {getRootContainerAtom} from '@/core/container/rootContainer'
import {success} from '@/core/network/Result'
import {atomWithResult} from '@/core/use-case/atomWithResult'
import {LoadShortlistedUseCase, SaveShortlistUseCase} from '@/feature/listing-actions'
import {listingIdParamAtom} from '../state/params'

export const isLoggedInAtom = atomWithObservable(() => login.observe().pipe(map(Boolean)), {initialValue: Boolean(login.tokens())})

const shortlistedResultAtom = atomWithResult((run, read) => run(LoadShortlistedUseCase, read(listingIdParamAtom)), {
  initialValue: success(false),
})

/** Whether the user keeps the listing. */
export const shortlistedAtom = atom(get => {
  const result = get(shortlistedResultAtom)
  return get(isLoggedInAtom) && result.status === 'success' && result.data
})

/** Turns the heart over from what it showed when it was pressed: who had to sign in first wants to keep the home. */
export const toggleShortlistActionAtom = atom(null, (get, _set, saved: boolean) => {
  const listingId = get(listingIdParamAtom)
  get(getRootContainerAtom).get(SaveShortlistUseCase).invoke({listingId, saved}).subscribe()
})
