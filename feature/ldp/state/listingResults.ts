import {atom} from 'jotai'
import {EMPTY, of} from 'rxjs'
import {buildProfileId} from '@/core/config/BuildProfile'
import {getRootContainerAtom} from '@/core/container/rootContainer'
import {mortgageConfigs} from '@/core/finance/mortgageConfig'
import {Loading, type Result, success} from '@/core/network/Result'
import type {ListingEntity} from '@/core/storage/in-memory/tables/ListingEntity'
import {LocaleRecord} from '@/core/storage/key-value/LocaleRecord'
import {atomWithResult} from '@/core/use-case/atomWithResult'
import {newAttempts} from '@/core/use-case/newAttempts'
import {LoadAgentRatingUseCase} from '../data/LoadAgentRatingUseCase'
import {LoadListingUseCase} from '../data/LoadListingUseCase'
import {RefreshListingUseCase} from '../data/RefreshListingUseCase'
import {listingIdParamAtom} from './params'

/** Loads the listing anew, from the loading state. */
export const loadActionAtom = newAttempts()

export const listingResultAtom = atomWithResult<Result<ListingEntity>, typeof Loading>(
  (run, read) => {
    read(loadActionAtom)
    return run(LoadListingUseCase, read(listingIdParamAtom))
  },
  {initialValue: Loading},
)

export const RefreshListingAction = {Refresh: 'refresh', Reset: 'reset'} as const
export type RefreshListingAction = (typeof RefreshListingAction)[keyof typeof RefreshListingAction]

/** A new object for each pull. */
const refreshAtom = atom<object | undefined>(undefined)

export const refreshActionAtom = atom(null, (_get, set, action: RefreshListingAction) =>
  set(refreshAtom, action === RefreshListingAction.Refresh ? {} : undefined),
)

/** Nothing before the first pull and after a reset. */
export const refreshResultAtom = atomWithResult<Result<undefined> | undefined, undefined>(
  (run, read) => (read(refreshAtom) ? run(RefreshListingUseCase, read(listingIdParamAtom)) : of(undefined)),
  {initialValue: undefined},
)

const isStoredAtom = atom(get => get(listingResultAtom).status === 'success')

export const agentRatingResultAtom = atomWithResult(
  (run, read) => (read(isStoredAtom) ? run(LoadAgentRatingUseCase, read(listingIdParamAtom)) : EMPTY),
  {initialValue: undefined},
)

export const getBuildProfileResultAtom = atom(get => success(get(getRootContainerAtom).get(buildProfileId)))
export const getLocaleResultAtom = atom(get => success(get(getRootContainerAtom).get(LocaleRecord).get()))
export const getMortgageConfigAtom = atom(get => success(mortgageConfigs[get(getBuildProfileResultAtom).data]))
