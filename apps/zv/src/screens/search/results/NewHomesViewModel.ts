import {action, makeObservable, observable, observableRef, runInAction} from 'mobx'
import {CountryName} from '@/core/config/markets'
import {DateService} from '@/core/dates/DateService'
import {StatusCode} from '@/core/market-data/codes'
import type {AppState} from '@/core/older/AppState'
import {buildConfig} from '@/platform/build-config'
import {NewLaunchVariant} from '@zv/criteria/NewLaunchVariant'
import {SearchCriteria} from '@zv/criteria/SearchCriteria'
import type {SearchParams} from '@zv/criteria/searchParams'
import {
  FeaturedProjectListingBookingType,
  type FeaturedProjectListingsRemoteRepository,
  FeaturedProjectListingTypeCode,
} from '@zv/listings/FeaturedProjectListingsRemoteRepository'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import type {Campaign} from '../../launches/campaign/Campaign'
import {type SearchResultsDependencies, SearchResultsViewModel} from './SearchResultsViewModel'

interface Dependencies extends Omit<SearchResultsDependencies, 'geolocationService' | 'projectInsightsRepository'> {
  appState: SearchResultsDependencies['appState'] & Pick<AppState, 'newHomesDefaultMapView'>
  featuredProjectListingRepository: Pick<FeaturedProjectListingsRemoteRepository, 'fetchFeaturedProjectListings'>
  /** The campaign of the link that opened the new launches. */
  campaignDetail?: Campaign | null
}

/** So long the list waits for the film above it, which would push it down later. */
const FILM_MS = 1000

/** The new launches, with a project's video at their head. */
export class NewHomesViewModel extends SearchResultsViewModel {
  readonly campaignDetail: Campaign | null
  heroListing: ListingRecord | null = null
  heroListingLoaded = false
  viewOption: NewLaunchVariant
  private readonly featuredProjects: Dependencies['featuredProjectListingRepository']
  private film: Promise<void> | undefined = undefined

  constructor({campaignDetail, featuredProjectListingRepository, ...dependencies}: Dependencies) {
    super(dependencies)
    this.campaignDetail = campaignDetail ?? null
    this.featuredProjects = featuredProjectListingRepository
    const startsWithMap = dependencies.appState.newHomesDefaultMapView && !this.campaignDetail
    this.viewOption = startsWithMap ? NewLaunchVariant.MapView : NewLaunchVariant.Default
    makeObservable(this, {heroListing: observableRef, heroListingLoaded: observable, viewOption: observable, setViewOption: action})
  }

  isHidden(id: number) {
    return this.listingHideRepository.hiddenIds.has(Number(id))
  }

  setViewOption(option: NewLaunchVariant) {
    this.viewOption = option
  }

  /** Opened without a search, the screen shows every new launch. */
  override getSearchCriteriaParam() {
    const criteria = this.searchCriteria.getListingType() ? this.searchCriteria : SearchCriteria.forNewLaunches()
    return criteria.toSearchCriteriaParam({locale: this.locale, excludeListingIds: [...this.listingHideRepository.hiddenIds]})
  }

  /** Hidden listings are left out by the service, so they must be known before it is asked. */
  protected override async firstSearchParam() {
    await this.listingHideRepository.ready()
    return this.getSearchCriteriaParam()
  }

  protected override async requestPage(pageNumber: number, param: SearchParams) {
    if (pageNumber > 1 || this.campaignDetail) return super.requestPage(pageNumber, param)
    this.film ??= this.fetchHeroVideo()
    const late = new Promise(resolve => setTimeout(resolve, FILM_MS))
    const [page] = await Promise.all([super.requestPage(pageNumber, param), Promise.race([this.film, late])])
    return page
  }

  async fetchHeroVideo() {
    const today = DateService.today()
    const projects = await this.featuredProjects.fetchFeaturedProjectListings({
      bookingType: FeaturedProjectListingBookingType.HeroVideo,
      country: CountryName[buildConfig.COUNTRY],
      end_date_from: today,
      start_date_to: today,
      statusCode: StatusCode.Act,
      typeCode: FeaturedProjectListingTypeCode.NewHomes,
    })
    await this.listingHideRepository.ready()
    const shown = projects.isSuccessful ? projects.data?.filter(({id}) => !this.isHidden(id)) : undefined
    const first = shown?.[0]
    const details = first && (await this.listingsRepository.fetchListingDetails(first.id))
    runInAction(() => {
      if (details?.isSuccessful) this.heroListing = details.data
      this.heroListingLoaded = true
    })
  }
}
