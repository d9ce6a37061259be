import {atom} from 'jotai'
import {atomWithObservable} from 'jotai/utils'
import {of} from 'rxjs'
import {buildProfileId} from '@/core/config/BuildProfile'
import {getRootContainerAtom} from '@/core/container/rootContainer'
import type {ListingAnswer} from '@/core/listing/ListingAnswer'
import {Loading, type Result} from '@/core/network/Result'
import type {ActiveListings, ActiveListingsFilter, AgentProfileEntity} from '@/core/storage/in-memory/tables/AgentProfileEntity'
import {atomWithResult} from '@/core/use-case/atomWithResult'
import {newAttempts} from '@/core/use-case/newAttempts'
import {ActiveListingClustersUseCase} from '../data/ActiveListingClustersUseCase'
import {ActiveListingsUseCase} from '../data/ActiveListingsUseCase'
import type {Cluster} from '../data/AgentProfileRepository'
import {GetListingDetailsUseCase} from '../data/GetListingDetailsUseCase'
import {LoadAgentProfileUseCase} from '../data/LoadAgentProfileUseCase'
import {LoadAgentRatingUseCase} from '../data/LoadAgentRatingUseCase'
import {RefreshAgentProfileUseCase} from '../data/RefreshAgentProfileUseCase'
import {AgentFilters} from './AgentFilters'
import {agentIdParamAtom, isAboveProfileAtom} from './params'

export const buildProfileAtom = atom(get => get(getRootContainerAtom).get(buildProfileId))

/** Loads the profile anew, from the loading state. */
export const loadActionAtom = newAttempts()

export const agentProfileResultAtom = atomWithResult<Result<AgentProfileEntity>, typeof Loading>(
  (run, read) => {
    read(loadActionAtom)
    return run(LoadAgentProfileUseCase, read(agentIdParamAtom), read(isAboveProfileAtom))
  },
  {initialValue: Loading},
)

/** Nothing before the service has answered. */
export const agentProfileAtom = atom(get => {
  const result = get(agentProfileResultAtom)
  return result.status === 'success' ? result.data : undefined
})

export const RefreshAgentProfileAction = {Refresh: 0, Reset: 1} as const
export type RefreshAgentProfileAction = (typeof RefreshAgentProfileAction)[keyof typeof RefreshAgentProfileAction]

/** A new object for each pull. */
const refreshAtom = atom<object | undefined>(undefined)

export const refreshActionAtom = atom(null, (_get, set, action: RefreshAgentProfileAction) =>
  set(refreshAtom, action === RefreshAgentProfileAction.Refresh ? {} : undefined),
)

/** Nothing before the first pull and after a reset. */
export const refreshResultAtom = atomWithResult<Result<undefined> | undefined, undefined>(
  (run, read) => (read(refreshAtom) ? run(RefreshAgentProfileUseCase, read(agentIdParamAtom)) : of(undefined)),
  {initialValue: undefined},
)

export const agentRatingResultAtom = atomWithResult((run, read) => run(LoadAgentRatingUseCase, read(agentIdParamAtom)), {
  initialValue: undefined,
})

const filterAtom = atomWithObservable(get => get(getRootContainerAtom).get(AgentFilters).of(get(agentIdParamAtom)))

/** What is looked for among the agent's homes. All open pages of the agent follow it, and those of nobody else. */
export const activeListingsFilterActionAtom = atom(
  get => get(filterAtom) as ActiveListingsFilter,
  (get, _set, filter: ActiveListingsFilter) => get(getRootContainerAtom).get(AgentFilters).of(get(agentIdParamAtom)).next(filter),
)

export const loadActiveListingsActionAtom = newAttempts()

export const activeListingsFilterResultAtom = atomWithResult<Result<ActiveListings>, typeof Loading>(
  (run, read) => {
    read(loadActiveListingsActionAtom)
    return run(ActiveListingsUseCase, read(agentIdParamAtom), read(activeListingsFilterActionAtom))
  },
  {initialValue: Loading},
)

/** The part of the map that is in sight; nothing until the map has said so. */
export const mapAreaAtom = atom<{sw: string; ne: string; zoom: number} | undefined>(undefined)

export const activeListingsClustersParamsResultAtom = atomWithResult<Result<Cluster[]> | undefined, undefined>(
  (run, read) => {
    read(loadActiveListingsActionAtom)
    const area = read(mapAreaAtom)
    return area
      ? run(ActiveListingClustersUseCase, read(agentIdParamAtom), {...read(activeListingsFilterActionAtom), ...area})
      : of(undefined)
  },
  {initialValue: undefined},
)

/** The home whose details are wanted; empty for none. */
export const getListingActionAtom = atom('')

export const getListingResultAtom = atomWithResult<Result<ListingAnswer> | undefined, undefined>(
  (run, read) => (read(getListingActionAtom) ? run(GetListingDetailsUseCase, read(getListingActionAtom)) : of(undefined)),
  {initialValue: undefined},
)
