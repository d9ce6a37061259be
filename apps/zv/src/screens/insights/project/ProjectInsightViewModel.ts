/*
 * Holds what the project's screen knows and what was chosen on it: the project, the prices, the
 * intent, the bedrooms and the explanation in the sheet. Prices are cached under a key made of
 * intent and bedrooms. The project's own answer fills the entry for the opening choice, and later
 * choices ask only for entries that are missing. After construction `start` has to be called, or
 * the project is never asked for unless its data came along.
 */
import {action, computed, makeObservable, observable} from 'mobx'
import type {Intent} from '@/core/insights/filters/filters'
import {Load} from '@/core/loading/Load'
import {ListingIntent} from '@/core/market-data/codes'
import {type Result, success} from '@/core/network/Result'
import {unknownError} from '@/core/older/network/errorRecords'
import {failedResult} from '@/core/older/network/OlderResult'
import type {SavedPoi} from '@/core/places/Poi'
import type {MapPoiService} from '../../nearby/MapPoiService'
import type {PriceInsights, ProjectInsightsData} from './mapProjectInsights'
import type {ProjectInsightsRepository} from './ProjectInsightsRepository'

/** What the sheet explains. */
export type ModalInfoType =
  | 'PriceListingBottom'
  | 'PriceListingMedian'
  | 'PricePastTransactionsBottom'
  | 'PriceTrendMedianPsfTransacted'
  | 'PriceTrendYearlyPsfGrowth'
  | 'PriceTrendYearlyPsfDistrictComparison'
  | 'LocationSchoolAdmission'

/** Rooms are only let. */
export const ROOM = -1

export interface OpenedProject {
  projectId: number | string
  intent?: string
  bedroom?: number | string
  /** What whoever opens the project knows of it already. */
  data?: ProjectInsightsData
  /** The search that led here. */
  searchId?: string
}

interface Dependencies {
  projectInsightsRepository: Pick<ProjectInsightsRepository, 'fetchProjectInsights' | 'fetchProjectPriceInsights'>
  /** Of this project alone. */
  mapPoiService: MapPoiService
}

/** One project: what it is, what its homes cost, and what is around it. */
export class ProjectInsightViewModel {
  selectedIntent: Intent
  /** 0 stands for all, 5 for five and more. */
  bedroomCount: number
  shouldShowModal = false
  /** Stays while the sheet slides away. */
  selectedModalRef: ModalInfoType | undefined = undefined
  readonly mapPoiService: MapPoiService
  readonly searchId?: string
  readonly project: Load<unknown, Awaited<ReturnType<ProjectInsightsRepository['fetchProjectInsights']>>>
  private readonly prices: Load<string, Awaited<ReturnType<ProjectInsightsRepository['fetchProjectPriceInsights']>>>
  private readonly priceInsightsCache = observable.map<string, PriceInsights>([], {deep: false})

  constructor({projectInsightsRepository: repository, mapPoiService}: Dependencies, opened: OpenedProject) {
    const projectId = String(opened.projectId)
    this.mapPoiService = mapPoiService
    this.searchId = opened.searchId
    // Anything but rent becomes sale, a missing or unknown intent included.
    this.selectedIntent = opened.intent === ListingIntent.Rent ? ListingIntent.Rent : ListingIntent.Sale
    // The text `3` gives 3 and -1 stays -1. A missing value is parsed as the word `undefined`,
    // gives NaN and ends up as 0.
    this.bedroomCount = Number.parseInt(String(opened.bedroom), 10) || 0
    // A function, so that each request reads the choice in force when it is sent. A count of 0 is
    // sent as undefined, which sets no limit, while -1 passes through.
    const asked = () => ({projectId, intent: this.selectedIntent, bedroom: this.bedroomCount || undefined})
    // The prices inside the project's answer belong to the choice at opening. Taking the key now
    // keeps them from being filed under a later one.
    const key = this.cacheKey

    this.project = new Load(
      () => repository.fetchProjectInsights(asked()),
      data => this.take(data, key),
    )
    // Prices are stored under the key that was handed to `start`, not under the one in force when
    // they arrive. An answer that comes late therefore can't pass for the prices of another
    // choice.
    this.prices = new Load(
      async () => {
        // The facts are read at each request, since they are unknown until the project has been
        // loaded.
        const result = await repository.fetchProjectPriceInsights({...asked(), facts: this.facts})
        // The service may answer that it failed. That doesn't mean that there are no prices.
        return result.isSuccessful && !result.data.isSuccess ? failedResult(unknownError) : result
      },
      (prices, asked) => this.priceInsightsCache.set(asked, prices),
    )
    // `priceInsights` and `facts` stay plain getters: they are worked out at each read, and an
    // observer still tracks the observables read through them.
    makeObservable(this, {
      selectedIntent: observable,
      bedroomCount: observable,
      shouldShowModal: observable,
      selectedModalRef: observable,
      cacheKey: computed,
      currentPriceInsights: computed,
      nearestSavedLocation: computed,
      setSelectedIntent: action,
      setBedroomCount: action,
      explain: action,
      closeModal: action,
    })
    // Setting the result directly bypasses the request, so `take` is called by hand. If the prices
    // in this data had failed, the cache stays empty and they can still be asked for.
    if (opened.data) {
      this.take(opened.data, key)
      this.project.result = success(opened.data)
    }
  }

  /** Asks for what isn't known. */
  start() {
    // After a failure, another call asks again.
    if (this.project.result.status !== 'success') void this.project.start()
  }

  /**
   * All homes for sale have the key `sale-0`, rooms for rent have `rent--1`.
   */
  get cacheKey() {
    return `${this.selectedIntent}-${this.bedroomCount}`
  }

  get currentPriceInsights(): PriceInsights | undefined {
    return this.priceInsightsCache.get(this.cacheKey)
  }

  /** What the chosen homes cost, or how far the question is. */
  get priceInsights(): {result: Result<PriceInsights>; again: () => void} {
    // Cached prices win over the state of the latest request, so a known choice shows its prices
    // even while a request for another is running or has failed. `again` can be passed on alone,
    // because it is an arrow function and keeps its `this`.
    const known = this.currentPriceInsights
    return {result: known ? success(known) : this.prices.result, again: this.fetchPriceInsights}
  }

  /** What was told once is there at once; what has failed is asked for again. */
  readonly fetchPriceInsights = () => {
    if (!this.currentPriceInsights) void this.prices.start(this.cacheKey)
  }

  setSelectedIntent(intent: Intent) {
    this.selectedIntent = intent
    // The bedrooms must be put right before fetching, since the key is made of both values: from
    // rented rooms the change to sale leads to `sale-0`, not to `sale--1`.
    if (intent === ListingIntent.Sale && this.bedroomCount === ROOM) this.bedroomCount = 0
    this.fetchPriceInsights()
  }

  setBedroomCount(count: number) {
    this.bedroomCount = count
    this.fetchPriceInsights()
  }

  explain(what: ModalInfoType) {
    this.selectedModalRef = what
    this.shouldShowModal = true
  }

  closeModal() {
    this.shouldShowModal = false
  }

  /** The one with the shortest drive. */
  get nearestSavedLocation(): SavedPoi | undefined {
    // A missing distance, or one of 0, counts as infinitely far and sorts last. The list is copied
    // first because `sort` reorders its array in place. If even the first place has no distance,
    // none has, and the result is undefined. Distances of 7, none and 3 give the place with 3.
    const drive = ({transit}: SavedPoi) => transit.car?.travelDistance || Infinity
    const [nearest] = [...this.mapPoiService.savedLocations].sort((a, b) => drive(a) - drive(b))
    return nearest && drive(nearest) < Infinity ? nearest : undefined
  }

  private get facts() {
    // Before the project is known, or without an overview, the empty object makes each fact
    // undefined instead of raising an error.
    const {district, tenure, completionYear, propertyTypeCode, propertyTypeGroup} =
      (this.project.result.status === 'success' && this.project.result.data.overview) || {}
    return {districtCode: district?.code, propertyTypeCode, propertyTypeGroup, tenureCode: tenure?.code, completionYear}
  }

  /**
   * Failed prices aren't stored, so `fetchPriceInsights` still finds a gap and asks for them. The
   * service for the map is initialized only when both coordinates are there and neither is 0.
   */
  private take({priceInsights, overview}: ProjectInsightsData, key: string) {
    if (priceInsights.isSuccess) this.priceInsightsCache.set(key, priceInsights)
    const {lat: latitude, lon: longitude} = overview?.point ?? {}
    if (latitude && longitude) this.mapPoiService.initialize({latitude, longitude})
  }
}
