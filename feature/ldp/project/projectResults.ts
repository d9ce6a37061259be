/*
 * Turns the open listing into the parameters of its project, and these into two results: the
 * project and its other homes. Both depend on projectParamsAtom and on an attempt atom each, so a
 * change of either runs the use case again. The project also waits until it is wanted; the homes
 * don't, as the components that read them are mounted after it has loaded.
 */
import {atom} from 'jotai'
import {selectAtom} from 'jotai/utils'
import {of} from 'rxjs'
import type {ShortListingAnswer} from '@/core/listing/readShortListing'
import {Loading, type Result, success} from '@/core/network/Result'
import type {ListingEntity} from '@/core/storage/in-memory/tables/ListingEntity'
import type {ProjectEntity} from '@/core/storage/in-memory/tables/ProjectEntity'
import {atomWithResult} from '@/core/use-case/atomWithResult'
import {newAttempts} from '@/core/use-case/newAttempts'
import {listingUiAtom} from '../state/listingUi'
import {sameContent} from '../state/sameContent'
import {withoutHidden} from '../state/withoutHidden'
import {LoadProjectListingsUseCase} from './LoadProjectListingsUseCase'
import {LoadProjectUseCase} from './LoadProjectUseCase'
import type {ProjectParams} from './ProjectRepository'

/** Nothing without the older id: services would take a search without it for one of the whole country. */
function paramsOf(listing: ListingEntity): ProjectParams | undefined {
  const project = listing.projectMetaDataByType
  // Zero counts as missing too, for either id.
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

/**
 * While the content is the same, the former object is kept. Without the comparison each change of
 * the listing would give a new object and load the project again.
 */
export const projectParamsAtom = selectAtom(listingUiAtom, ({listing}) => paramsOf(listing), sameContent)

/** Set when the page has come near its project. */
export const isProjectWantedAtom = atom(false)

/** Writing them asks again. */
export const projectAttemptAtom = newAttempts()
export const projectListingsAttemptAtom = newAttempts()

export const projectResultAtom = atomWithResult<Result<ProjectEntity | undefined>, typeof Loading>(
  (run, read) => {
    // The value isn't used; reading it makes this atom depend on it, so that writing the attempt
    // runs the function again.
    read(projectAttemptAtom)
    const project = read(projectParamsAtom)
    // A listing without a project is a success with nothing in it, so it doesn't stay at Loading.
    // This comes before the question whether the project is wanted.
    if (!project) return of(success(undefined))
    return read(isProjectWantedAtom) ? run(LoadProjectUseCase, project) : of(Loading)
  },
  {initialValue: Loading},
)

/**
 * Homes that the user has hidden are taken out after loading, so hiding one changes the list
 * without a new request.
 */
export const projectListingsResultAtom = withoutHidden(
  atomWithResult<Result<ShortListingAnswer[]>, typeof Loading>(
    (run, read) => {
      read(projectListingsAttemptAtom)
      const project = read(projectParamsAtom)
      return project ? run(LoadProjectListingsUseCase, project) : of(success([]))
    },
    {initialValue: Loading},
  ),
)
