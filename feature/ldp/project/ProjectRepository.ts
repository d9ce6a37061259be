/*
 * Hands out projects and their homes from in-memory rows, and calls the service only for what
 * isn't stored yet. Both observe methods work alike: look once at the row, fetch and write if
 * needed, then follow the row, so that values reach callers through the database and not straight
 * from the answer. The homes are written into the project's row, so observeProject must have
 * stored it before observeProjectListings is of use. A failed request ends the observable with its
 * error and stores nothing; subscribing again tries anew.
 */
import {firstValueFrom, from, map, type Observable, of, repeat, switchMap, take} from 'rxjs'
import {MobileBffApi} from '@/core/api/mobile-bff/MobileBffApi'
import {BuildProfile, buildProfileId} from '@/core/config/BuildProfile'
import {installationId} from '@/core/config/installationId'
import {inject, injectable} from '@/core/container/injectable'
import type {ShortListingAnswer} from '@/core/listing/readShortListing'
import {ProjectDao} from '@/core/storage/in-memory/daos/ProjectDao'
import type {ProjectEntity} from '@/core/storage/in-memory/tables/ProjectEntity'
import {CurrentUserIdRecord} from '@/core/storage/key-value/CurrentUserIdRecord'
import {LocaleRecord} from '@/core/storage/key-value/LocaleRecord'
import {unescapeHtml} from '@/core/text/masking'

/** The project of an open listing, by both of its ids: services search for homes by the older one. */
export interface ProjectParams {
  /**
   * Compared as text: the ids in the answers may be numbers, so they are put through String first.
   */
  listingId: string
  projectId: number
  legacyId: number
  /** "R" for homes, "C" for business. */
  categoryCode?: string
  /**
   * Goes along with the request for the project; the search for homes doesn't use it.
   */
  hdbEstateText?: string
  /**
   * Not sent to the service, only stored with the project.
   */
  isDeveloperProject?: boolean
  /**
   * Compared as it stands with the typeCode of stored homes, so "RENT" and "rent" would be two
   * different kinds here.
   */
  listingTypeCode: string
}

/** More than are shown: the open listing may be among them. */
const LISTINGS_ASKED_FOR = 9

/** Fetches projects once in a run of the app, and keeps each with its homes as a row. */
@injectable()
export class ProjectRepository {
  constructor(
    @inject(ProjectDao) private readonly dao: ProjectDao,
    @inject(MobileBffApi) private readonly api: MobileBffApi,
    @inject(buildProfileId) private readonly buildProfile: BuildProfile,
    @inject(LocaleRecord) private readonly locale: LocaleRecord,
    @inject(CurrentUserIdRecord) private readonly userId: CurrentUserIdRecord,
  ) {}

  /**
   * Emits the project and then each change of its row. If the row ends, the whole chain starts
   * over: the count is then zero, so the project is fetched again.
   */
  observeProject(project: ProjectParams): Observable<ProjectEntity> {
    const {projectId} = project
    // The count is taken once. Otherwise the row written by fetchProject would change it, and the
    // chain would switch in the middle of its work.
    return this.dao.observeProjectIdCount(projectId).pipe(
      take(1),
      switchMap(count => (count ? of(undefined) : from(this.fetchProject(project)))),
      switchMap(() => this.dao.observeProject(projectId)),
      // A row ends only when the database is emptied.
      repeat(),
    )
  }

  /** The other homes on offer in a stored project: to buy beside one to buy, to rent beside one to rent. One list serves all of these. */
  observeProjectListings(project: ProjectParams): Observable<ShortListingAnswer[]> {
    const {projectId, listingId, listingTypeCode} = project
    const homes = this.dao
      .observeProject(projectId)
      .pipe(map(({projectListings}) => (projectListings ?? []).filter(({typeCode}) => typeCode === listingTypeCode)))
    // Only the first look decides on fetching. Without take(1), an empty answer written to the row
    // would count as nothing known and set off request after request. The open listing is removed
    // last, on reading, so that the stored list suits each home of the project.
    return homes.pipe(
      take(1),
      switchMap(known => (known.length ? of(undefined) : from(this.fetchListings(project)))),
      switchMap(() => homes),
      map(known => known.filter(({id}) => String(id) !== listingId)),
    )
  }

  private async fetchProject({projectId, legacyId, hdbEstateText, categoryCode, isDeveloperProject}: ProjectParams) {
    const answer = await this.api.getProject({
      id: String(projectId),
      propertyId: String(legacyId),
      hdbEstateText,
      projectCategoryTypeCode: categoryCode,
      language: this.locale.get(),
    })
    // The defaults stand in for fields that are absent; null passes through them, which is why
    // name and description are tested before unescaping. A project without reviews gets undefined
    // for all three review fields.
    const {name = '', description = '', mediaUrl = '', url = '', reviews, greenScore} = answer
    await this.dao.upsertProject({
      projectId,
      name: name && unescapeHtml(name),
      description: description && unescapeHtml(description),
      mediaUrl,
      url,
      isDeveloperProject,
      reviewUrl: reviews?.url,
      reviewRating: reviews?.rating,
      reviewCount: reviews?.count,
      greenScore: greenScore ?? {},
    })
  }

  private async fetchListings({projectId, legacyId, categoryCode, listingTypeCode}: ProjectParams) {
    const isCommercial = categoryCode === 'C'
    const {listings} = await this.api.getProjectListings({
      searchParams: {
        page: 1,
        limit: LISTINGS_ASKED_FOR,
        propertyId: legacyId,
        locale: this.locale.get(),
        region: this.buildProfile,
        isCommercial,
        listingType: listingTypeCode.toLowerCase(),
        ...unitsOf(this.buildProfile),
      },
      products: productsOf(this.buildProfile, isCommercial),
      umstId: this.userId.get() ?? undefined,
      zvutId: installationId(),
    })
    // The row is read after the answer has come, so homes of the other type that were stored
    // during the request are kept.
    const {projectListings} = await firstValueFrom(this.dao.observeProject(projectId))
    const others = (projectListings ?? []).filter(({typeCode}) => typeCode !== listingTypeCode)
    // Homes of the asked type are replaced and those of the other kept: with 8 to buy in the row,
    // an answer of 9 to rent gives 8 and 9. The answer's homes are marked with the type asked for,
    // which the filter on reading relies on.
    await this.dao.updateProjectListings(projectId, [...others, ...listings.map(home => ({...home, typeCode: listingTypeCode}))])
  }
}

/**
 * Only "sg" tells homes from business here. A market without an advertised product of its own
 * leaves a gap in the list, which the filter takes out: "th" ends with two products.
 */
function productsOf(buildProfile: BuildProfile, isCommercial: boolean): string[] {
  const advertised: Partial<Record<BuildProfile, string>> = {
    sg: isCommercial ? 'FEATURED_LISTING' : 'PROMOTED_LISTING',
    my: 'PROJECT_LISTING',
  }
  return ['ORGANIC_LISTING', advertised[buildProfile], 'FEATURED_AGENT'].filter(product => product !== undefined)
}

/**
 * Thailand is the one market with metric units; any other falls to feet.
 */
const unitsOf = (buildProfile: BuildProfile) =>
  buildProfile === BuildProfile.Thailand
    ? {_floorAreaUnits: 'sqm', _floorLengthUnits: 'm', _landAreaUnits: 'thai', _landLengthUnits: 'm'}
    : {_floorAreaUnits: 'sqft', _floorLengthUnits: 'ft', _landAreaUnits: 'sqft', _landLengthUnits: 'ft'}
