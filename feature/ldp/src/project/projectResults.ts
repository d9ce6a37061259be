import {atom} from 'jotai'
import {atomWithObservable, atomWithReducer, selectAtom} from 'jotai/utils'
import {of} from 'rxjs'
import {hiddenListings} from '@/core/change-streams/changeStreams'
import type {ShortListingAnswer} from '@/core/listing/readShortListing'
import {Loading, type Result, success} from '@/core/network/Result'
import type {ProjectEntity} from '@/core/storage/app/tables/ProjectEntity'
import type {ListingEntity} from '@/core/storage/app/tables/ListingEntity'
import {atomWithResult} from '@/core/use-case/atomWithResult'
import {listingUiAtom} from '../state/listingUi'
import {sameContent} from '../state/sameContent'
import {LoadProjectListingsUseCase} from './LoadProjectListingsUseCase'
import {LoadProjectUseCase} from './LoadProjectUseCase'
import type {ProjectParams} from './ProjectRepository'

/** Nothing without the older id: services would take a search without it for one of the whole country. */
function paramsOf(listing: ListingEntity): ProjectParams | undefined {
  const project = listing.projectMetaDataByType
  if (!project?.projectId || !project.legacyId) return undefined
  return {
    listingId: listing.id,
    projectId: project.projectId,
    legacyId: project.legacyId,
    categoryCode: project.categoryType?.code,
    hdbEstateText: listing.locationHdbEstateText || undefined,
    isDeveloperProject: listing.isDeveloperProject,
    listingTypeCode: listing.listingTypeCode,
  }
}

export const projectParamsAtom = selectAtom(listingUiAtom, ({listing}) => paramsOf(listing), sameContent)

/** Set when the page has come near its project. */
export const isProjectWantedAtom = atom(false)

/** Writing them asks again. */
export const projectAttemptAtom = atomWithReducer(0, (attempt: number) => attempt + 1)
export const projectListingsAttemptAtom = atomWithReducer(0, (attempt: number) => attempt + 1)

export const projectResultAtom = atomWithResult<Result<ProjectEntity | undefined>, typeof Loading>(
  (run, read) => {
    read(projectAttemptAtom)
    const project = read(projectParamsAtom)
    if (!project) return of(success(undefined))
    return read(isProjectWantedAtom) ? run(LoadProjectUseCase, project) : of(Loading)
  },
  {initialValue: Loading},
)

const listingsResultAtom = atomWithResult<Result<ShortListingAnswer[]>, typeof Loading>(
  (run, read) => {
    read(projectListingsAttemptAtom)
    const project = read(projectParamsAtom)
    return project ? run(LoadProjectListingsUseCase, project) : of(success([]))
  },
  {initialValue: Loading},
)

const hiddenIdsAtom = atomWithObservable(() => hiddenListings, {initialValue: hiddenListings.value})

/** Nobody is offered what they have hidden. */
export const projectListingsResultAtom = atom(get => {
  const result = get(listingsResultAtom)
  const hidden = get(hiddenIdsAtom)
  return result.status === 'success' ? success(result.data.filter(({id}) => !hidden.has(Number(id)))) : result
})
