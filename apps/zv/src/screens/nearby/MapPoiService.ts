import {action, computed, makeObservable, observable, observableRef, type ObservableMap, runInAction} from 'mobx'
import type {SavedPlace} from '@/core/change-streams/changeStreams'
import {Load} from '@/core/loading/Load'
import {type Result, success, succeededOr} from '@/core/network/Result'
import {Result as OlderResult} from '@/core/older/network/OlderResult'
import {categoriesOf} from '@/core/places/categoriesOf'
import {shownPoint} from '@/core/places/getApproximateLocation'
import {measuredFrom} from '@/core/places/measuredFrom'
import {placesOfStations} from '@/core/places/placesOfStations'
import type {Poi, SavedPoi, Transit} from '@/core/places/Poi'
import {
  NEARBY_METRES,
  type PoiCategory,
  type PoiCategoryKey,
  SAVED_LOCATION_CATEGORY,
  TRAIN_TYPES,
  TRANSIT_TYPE,
} from '@/core/places/poiCategories'
import {CBD_LOCATION, CBD_TYPE} from '@/core/places/savedPlaceTypes'
import {buildConfig} from '@/platform/build-config'
import type {Coordinate} from '@/platform/map'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import type {MapsRepository} from '@zv/listings/maps/MapsRepository'

const country = buildConfig.COUNTRY

/** Elsewhere stations are searched for like other places. */
const LISTINGS_KNOW_STATIONS = country !== 'my'

const MOST_PLACES = 20
const MOST_SAVED = 10

/** What has to be known of a home, or of a project, to tell what is around it. */
export type PoiListing = Pick<ListingRecord, 'latitude' | 'longitude' | 'isMaskedLocation' | 'isCommercial' | 'mrtStationList'>

/** The ways to each saved place, by its id. */
type Commutes = ObservableMap<string, Transit | 'loading'>

type Search = Load<PoiCategory, OlderResult<Poi[]>>

interface Places {
  readonly result: Result<readonly Poi[]>
  again(): unknown
}

const byDistance = (a: Poi, b: Poi) => (a.walkingDistance ?? 0) - (b.walkingDistance ?? 0)

/** The places around one home by category, and the ways from there to the user's own. Screens that show the same home share what is known. */
export class MapPoiService {
  private readonly mapsRepository: MapsRepository
  private listing: PoiListing | undefined = undefined
  private chosenTab: number | undefined = undefined
  private searches = new Map<PoiCategoryKey, Search>()
  private commutes: Commutes = observable.map([], {deep: false})

  constructor({mapsRepository}: {mapsRepository: MapsRepository}) {
    this.mapsRepository = mapsRepository
    makeObservable<this, 'listing' | 'chosenTab' | 'searches' | 'commutes' | 'stations'>(this, {
      listing: observableRef,
      chosenTab: observable,
      searches: observableRef,
      commutes: observableRef,
      home: computed,
      tabCategories: computed,
      savedLocations: computed,
      stations: computed,
      initialize: action,
      setSelectedTabIndex: action,
      hydrateData: action,
    })
  }

  initialize(listing: PoiListing) {
    this.listing = listing
    this.searches = new Map()
    this.commutes = observable.map([], {deep: false})
  }

  /** Takes over what another service knows of the same home. */
  hydrateData({listing, chosenTab, searches, commutes}: MapPoiService) {
    Object.assign(this, {listing, chosenTab, searches, commutes})
  }

  /** Where the home may be shown, and where everything is measured from; nothing for one without a place. */
  get home(): Coordinate | undefined {
    const {latitude, longitude, isMaskedLocation} = this.listing ?? {}
    return latitude && longitude ? shownPoint({latitude, longitude}, isMaskedLocation) : undefined
  }

  get tabCategories(): readonly PoiCategory[] {
    return categoriesOf(country, this.listing?.isCommercial)
  }

  /** Until people choose, their own places if there are any, else the stations. */
  get selectedTabIndex() {
    return this.chosenTab ?? (this.savedLocations.length > 0 ? 0 : 1)
  }

  setSelectedTabIndex(index: number) {
    this.chosenTab = index
  }

  get selectedCategory() {
    return this.tabCategories[this.selectedTabIndex]
  }

  /** The places of a category, or how far their search is. One that has failed is tried again when people come back to it. */
  getPlaces(category: PoiCategory): Places | Search {
    const {sectionKey} = category
    if (sectionKey === 'saved_places') return known(this.savedLocations)
    if (!this.home) return known([])
    if (sectionKey === 'train' && LISTINGS_KNOW_STATIONS) return known(this.stations)
    return this.searchFor(sectionKey)
  }

  /** Searches for the places of a category, if that hasn't been done. */
  loadPlaces(category: PoiCategory) {
    const search = this.getPlaces(category)
    if (search instanceof Load && !search.isLoading && search.result.status !== 'success') void search.start(category)
  }

  /** What a map shows. */
  get shownPlaces(): readonly Poi[] {
    return succeededOr(this.getPlaces(this.selectedCategory).result, [])
  }

  /** The user's places, the business district of Singapore first. */
  get savedLocations(): SavedPoi[] {
    const {commutes, home} = this
    return this.mapsRepository.getSavedLocations().map(({recordId: id, ...saved}): SavedPoi => {
      const transit = commutes.get(id)
      const place = {
        ...saved,
        id,
        category: id === CBD_TYPE ? CBD_TYPE : SAVED_LOCATION_CATEGORY.sectionKey,
        transit: transit && transit !== 'loading' ? transit : {},
      }
      return home ? measuredFrom(home)(place) : place
    })
  }

  getSavedLocationById(id: string): SavedPlace | undefined {
    return this.mapsRepository.getSavedLocations().find(({recordId}) => recordId === id)
  }

  /** Who deletes the last one stays where they are. */
  deleteSavedLocation({id}: Pick<SavedPoi, 'id'>) {
    this.setSelectedTabIndex(this.selectedTabIndex)
    this.mapsRepository.removeSavedLocation(id)
  }

  get hasReachedMaxSavedLocation() {
    return this.savedLocations.length >= MOST_SAVED
  }
  get isTopAddSavedLocationButtonEnabled() {
    return this.selectedCategory.sectionKey === 'saved_places' && !this.hasReachedMaxSavedLocation
  }
  get isBottomAddSavedLocationButtonEnabled() {
    return this.selectedCategory.sectionKey === 'train' && !this.hasReachedMaxSavedLocation
  }

  /** So many saved places come before the one with the letter A. */
  readonly skipIndex = CBD_LOCATION[country] ? 1 : 0

  isCommuteLoading = (id: string) => this.commutes.get(id) === 'loading'

  /** Works out the ways to saved places that nobody has asked for yet. */
  async initializeSavedLocation() {
    const missing = this.savedLocations.filter(({id}) => !this.commutes.has(id))
    if (missing.length > 0) await this.calculateSavedLocationDistance(missing)
  }

  async calculateSavedLocationDistance(locations: readonly Pick<SavedPoi, 'id' | 'latitude' | 'longitude'>[]) {
    // The home may have changed by the time the answers come.
    const {home, commutes, mapsRepository} = this
    if (!home) return
    runInAction(() => locations.forEach(({id}) => commutes.set(id, 'loading')))
    const ends = locations.map(({latitude, longitude}) => ({latitude, longitude}))
    const [routes, ...directions] = await Promise.all([
      mapsRepository.getRouteTableProfile(home, ends, ['foot', 'car']),
      ...ends.map(end => mapsRepository.fetchDirections(home, end)),
    ])
    const wayOf = (index: number, mode: 'foot' | 'car') => {
      const way = routes.isSuccessful ? routes.data[index]?.[mode] : undefined
      return {travelTime: way?.durationInSeconds, travelDistance: way?.distanceInMeters}
    }
    runInAction(() =>
      locations.forEach(({id}, index) => {
        const byTrain = directions[index]
        commutes.set(id, {foot: wayOf(index, 'foot'), car: wayOf(index, 'car'), ...(byTrain.isSuccessful ? byTrain.data : {train: {}})})
      }),
    )
  }

  /** The listing's own. Their distances are from its door, which three of them would give away. */
  private get stations(): Poi[] {
    const {mrtStationList = [], isMaskedLocation} = this.listing ?? {}
    const stations = placesOfStations(mrtStationList)
    return (isMaskedLocation ? stations.map(measuredFrom(this.home!)) : stations).sort(byDistance).slice(0, MOST_PLACES)
  }

  private searchFor(key: PoiCategoryKey) {
    const search = this.searches.get(key) ?? new Load((category: PoiCategory) => this.search(category))
    this.searches.set(key, search)
    return search
  }

  private async search({placesTypes}: PoiCategory): Promise<OlderResult<Poi[]>> {
    const answers = await Promise.all(
      placesTypes.map(type => this.mapsRepository.getNearbyPlaces({...this.home!, type, radius: NEARBY_METRES[country]})),
    )
    const found = answers.flatMap(answer => (answer.isSuccessful ? answer.data.results : []))
    const failure = answers.find(answer => !answer.isSuccessful)
    if (failure && !answers.some(({isSuccessful}) => isSuccessful)) return failure as OlderResult<never>
    const once = new Map(
      found
        .filter(isNoStationAmongBusStops)
        .reverse()
        .map(place => [place.placeId, place]),
    )
    return new OlderResult(true, [...once.values()].sort(byDistance).slice(0, MOST_PLACES), 200)
  }
}

const known = (places: readonly Poi[]): Places => ({result: success(places), again() {}})

const isNoStationAmongBusStops = ({category, poiTypes}: Poi) =>
  category !== TRANSIT_TYPE || !poiTypes?.some(type => [...TRAIN_TYPES.sg, ...TRAIN_TYPES.my].includes(type))
