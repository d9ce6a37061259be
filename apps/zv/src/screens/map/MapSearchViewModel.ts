import {action, computed, makeObservable, observable, observableRef, type ObservableMap, type ObservableSet, runInAction} from 'mobx'
import {Load} from '@/core/loading/Load'
import {ANY_CODE, LISTING_TYPE_GROUP_HDB} from '@/core/market-data/codes'
import type {AppState} from '@/core/older/AppState'
import {geolocation, type Position} from '@/platform/location'
import type {Bounds, Camera, Coordinate} from '@/platform/map'
import {hasPermission, PermissionType} from '@/platform/permissions'
import {randomUuid} from '@/platform/random'
import {type MarkedListDependencies, MarkedListViewModel} from '@zv/actions/marks/MarkedListViewModel'
import {getFilterCount} from '@zv/criteria/filterCount'
import {SearchCriteria} from '@zv/criteria/SearchCriteria'
import {PAGE_SIZE} from '@zv/criteria/searchParams'
import {SuggestionObjectType} from '@zv/criteria/SuggestionObjectType'
import type {ListingRecord, PaginatedListings} from '@zv/listings/ListingRecord'
import type {ListingsRepository} from '@zv/listings/ListingsRepository'
import type {MapCluster} from '@zv/listings/maps/MapCluster'
import type {MapsRepository} from '@zv/listings/maps/MapsRepository'
import {boundsOf, cameraAround, MAP_CONFIG, project, type Size} from './camera'

interface MapSearchDependencies extends MarkedListDependencies {
  appState: Pick<AppState, 'locale' | 'country'>
  mapsRepository: Pick<MapsRepository, 'getMapBound' | 'getMapCluster'>
  listingsRepository: Pick<ListingsRepository, 'loadMapPinListings' | 'checkActiveListingsWithDetails' | 'fetchListings'>
  /** The pins that somebody has pressed, on any map. */
  viewedPins: ObservableSet<string>
  size: Size
  /** The homes in sight are listed, too. */
  hasList?: boolean
}

/** Nobody waits longer for the map than for this. */
const POSITION_MS = 1000

/** What lies around the part in sight is there before it is dragged in. */
const SURROUNDINGS = 1.3

const isWithin = ({latitude, longitude}: Coordinate, {northEast, southWest}: Bounds) =>
  latitude <= northEast.latitude && latitude >= southWest.latitude && longitude <= northEast.longitude && longitude >= southWest.longitude

const {School, MrtStation, Transportation, Location} = SuggestionObjectType
const POINTS: readonly string[] = [School, MrtStation, Transportation, Location]

const withPoint = ({northEast, southWest}: Bounds, {latitude, longitude}: Coordinate): Bounds => ({
  northEast: {latitude: Math.max(northEast.latitude, latitude), longitude: Math.max(northEast.longitude, longitude)},
  southWest: {latitude: Math.min(southWest.latitude, latitude), longitude: Math.min(southWest.longitude, longitude)},
})

/** Homes that nobody has placed lie off Africa for the services. */
const isPlaced = ({latitude, longitude}: Coordinate) => latitude !== 0 || longitude !== 0

/** The homes of a search on the map, and as a list those of the pin that was pressed or, on some maps, all that are in sight. */
export class MapSearchViewModel extends MarkedListViewModel {
  readonly searchId = randomUuid()
  searchCriteria = new SearchCriteria()
  /** Where the map is to look. Where people move it from there is `camera`. */
  goal: Camera
  camera: Camera
  clusters: MapCluster[] = []
  selectedMarker: MapCluster | undefined = undefined
  /** Whether this map lists what is in sight, and whether somebody wants to see it. */
  readonly hasList: boolean
  isListOpen: boolean
  /** The part of the map whose homes are listed, unless those of a pin are. */
  private listed: Bounds | undefined = undefined
  readonly mapBounds = new Load(
    (_: 'asked', abortController) => this.whereToLook(abortController),
    camera => camera && this.moveTo(camera),
  )
  readonly mapClusters = new Load(
    (bounds: Bounds, abortController) =>
      this.mapsRepository.getMapCluster({
        searchCriteriaParam: this.mapParam,
        zoom: this.camera.zoom,
        bounds,
        requestOptions: {abortController},
      }),
    ({clusters}) => this.setClustersData(clusters),
  )
  readonly mapPins = new Load(
    (ids: number[], abortController) => this.listingsRepository.loadMapPinListings(ids, {abortController}),
    ({items}, ids) =>
      ids.forEach(id =>
        this.pinListings.set(
          id,
          items.find(listing => listing.id === id),
        ),
      ),
  )
  private readonly pinListings: ObservableMap<number, ListingRecord | undefined> = observable.map([], {deep: false})
  private readonly appState: MapSearchDependencies['appState']
  private readonly mapsRepository: MapSearchDependencies['mapsRepository']
  private readonly listingsRepository: MapSearchDependencies['listingsRepository']
  private readonly viewedPins: ObservableSet<string>
  size: Size
  private searched: {place?: string; all?: string; hidden?: string} = {}
  /** No home fits the search, wherever people look. */
  isNowhere = false

  constructor({appState, mapsRepository, listingsRepository, viewedPins, size, hasList = false, ...marks}: MapSearchDependencies) {
    super(marks)
    this.appState = appState
    this.mapsRepository = mapsRepository
    this.listingsRepository = listingsRepository
    this.viewedPins = viewedPins
    this.size = size
    this.hasList = this.isListOpen = hasList
    this.goal = this.camera = MAP_CONFIG[appState.country].initialCamera
    makeObservable<this, 'moveTo'>(this, {
      searchCriteria: observableRef,
      goal: observableRef,
      camera: observableRef,
      clusters: observableRef,
      selectedMarker: observableRef,
      isListOpen: observable,
      isNowhere: observable,
      zoom: computed,
      markers: computed,
      countInSight: computed,
      moveTo: action,
      look: action,
      loadSearchCriteria: action,
      setClustersData: action,
      selectClusterMarker: action,
      deselectClusterMarker: action,
      openList: action,
    })
  }

  get locale() {
    return this.appState.locale
  }
  get country() {
    return this.appState.country
  }

  /** As exact as the eye is: the map itself tells a little more or less after every move. */
  get zoom() {
    return Math.round(this.camera.zoom * 20) / 20
  }

  /** What is drawn. The chosen one stays while the map moves on. */
  get markers() {
    const {selectedMarker, clusters} = this
    const isLost = selectedMarker && !clusters.some(({markerId}) => markerId === selectedMarker.markerId)
    return isLost ? [...clusters, selectedMarker] : clusters
  }

  /** What homes are searched around. A district that was chosen after it keeps the point, too. */
  get searchedPoint(): Coordinate | undefined {
    const {objectType = '', latitude, longitude} = this.searchCriteria.autoSuggestionItem ?? {}
    return POINTS.includes(objectType) && latitude && longitude ? {latitude, longitude} : undefined
  }

  get countInSight() {
    const inSight = boundsOf(this.camera, this.size)
    return this.clusters.reduce((sum, cluster) => (isWithin(cluster, inSight) ? sum + cluster.count : sum), 0)
  }

  /** Why homes are missing on the map. */
  get mapFailure() {
    return this.mapClusters.failure ?? this.mapPins.failure
  }

  /** Whether the map shows about all there is: most searches have a filter, and those for a home to rent two. */
  get isFiltersUnchanged() {
    const {isNewLaunchSearch, isCommercial} = this.searchCriteria
    const isRental = this.searchCriteria.getListingType() === SearchCriteria.LISTING_TYPE_RENT && !isCommercial
    return getFilterCount(this.searchCriteria) <= (isNewLaunchSearch ? 0 : isRental ? 2 : 1)
  }

  /** The service of the map finds flats of every type, whichever are searched for. */
  get hasAllFlats() {
    const {property_type, property_type_code = []} = this.searchCriteria
    return property_type === LISTING_TYPE_GROUP_HDB && property_type_code.some(code => code !== ANY_CODE)
  }

  private get mapParam() {
    return this.paramOf(this.searchCriteria)
  }

  private paramOf(criteria: SearchCriteria) {
    return criteria.toSearchCriteriaParam({locale: this.locale, excludeListingIds: this.hiddenIds, transformSearchCriteria: false})
  }

  private get hiddenIds() {
    const {hiddenIds} = this.listingHideRepository
    return hiddenIds.size ? [...hiddenIds] : undefined
  }

  /** Another place moves the map there; other filters change what is shown where people are looking. */
  loadSearchCriteria(criteria: SearchCriteria) {
    this.searchCriteria = criteria
    const {exclude_listing_id, ...asked} = this.mapParam
    const parts = [criteria.getSearchCriteriaParamFromAutoSuggestion(), asked, exclude_listing_id]
    const [place, all, hidden] = parts.map(part => JSON.stringify(part))
    const last = this.searched
    if (all === last.all && hidden === last.hidden) return
    this.searched = {place, all, hidden}
    this.isNowhere = false
    // Who comes back from a home finds the pin's homes again, unless they have hidden some of them.
    const {hiddenIds} = this.listingHideRepository
    if (all !== last.all || this.selectedMarker?.listingIds.some(id => hiddenIds.has(id))) this.deselectClusterMarker()
    if (place === last.place) void this.loadHere()
    else void this.frame()
  }

  /** Whoever moves the map by hand before it is known where the homes are wants to look there. */
  look(camera: Camera, {isGesture, size}: {isGesture: boolean; size: Size}) {
    const isResized = size.width !== this.size.width || size.height !== this.size.height
    this.size = size
    const [from, to] = [project(this.camera.center), project(camera.center)]
    const points = 256 * 2 ** camera.zoom
    // The map also tells of moves that were made for it.
    const isSame = Math.hypot(from.x - to.x, from.y - to.y) * points < 2 && Math.abs(camera.zoom - this.camera.zoom) < 0.02
    if (isSame && !isResized) return
    this.camera = camera
    if (isGesture) this.mapBounds.reset()
    if (!this.mapBounds.isLoading) void this.loadClusters()
  }

  readonly loadAgain = () => void (this.clusters.length ? this.loadClusters() : this.frame())

  isPinViewed = ({markerId, listingIds}: MapCluster) =>
    this.viewedPins.has(markerId) || (listingIds.length === 1 && Boolean(this.pinListings.get(listingIds[0])?.isViewed))

  /** The first of the homes behind a pin, once it is there. */
  listingOf = ({listingIds}: MapCluster) => this.pinListings.get(listingIds[0])

  selectClusterMarker(cluster: MapCluster) {
    this.viewedPins.add(cluster.markerId)
    const isThere = this.selectedMarker?.markerId === cluster.markerId && !this.failure
    this.selectedMarker = cluster
    this.listed = undefined
    if (!isThere) void this.loadFirst()
  }

  deselectClusterMarker() {
    if (!this.selectedMarker) return
    this.selectedMarker = undefined
    // Nobody waits for its homes any more.
    if (this.isLoading || this.failure) this.fetchInfo.reset()
    this.listInSight()
  }

  openList(isOpen: boolean) {
    this.isListOpen = isOpen
    this.listInSight()
  }

  private listInSight() {
    if (this.isListOpen && !this.selectedMarker) void this.loadCompleteListing(boundsOf(this.camera, this.size))
  }

  /** The homes in a part of the map, page by page. Those of the last part stay until they have come. */
  loadCompleteListing(bounds: Bounds) {
    const isMoved = this.listed && this.data.length > 0
    this.listed = bounds
    return isMoved ? this.refresh() : this.loadFirst()
  }

  /** How many homes the sheet is about. */
  get listingCount() {
    if (this.listed) return this.shownCount
    return this.additionalCount || !this.data.length ? (this.selectedMarker?.count ?? 0) : this.data.length
  }

  /** Those that the sheet doesn't list. */
  get additionalCount() {
    return Math.max(0, (this.selectedMarker?.listingIds.length ?? 0) - PAGE_SIZE)
  }

  /** What events tell of a press on a pin: one of a new project is a search for these. */
  extractSearchCriteriaParamFromCluster(cluster: MapCluster) {
    const param = this.searchCriteria.toSearchCriteriaParam({locale: this.locale})
    return !this.searchCriteria.getNewProject() && this.listingOf(cluster)?.isDeveloperProject ? {...param, newProject: true} : param
  }

  /** All homes of the building whose first ones are listed. */
  prepareSeeMoreSearchCriteria() {
    const criteria = new SearchCriteria(this.searchCriteria)
    criteria.removeAutoSuggestionItem()
    criteria.setDistance(undefined)
    criteria.setPropertyId(this.data[0]?.propertyId)
    return criteria
  }

  protected override markViewed(id: number) {
    super.markViewed(id)
    const pin = this.pinListings.get(id)
    if (pin) this.pinListings.set(id, {...pin, isViewed: true})
  }

  protected fetchPage(pageNumber: number, abortController: AbortController) {
    if (this.listed) {
      const {southWest, northEast} = this.listed
      const searchCriteriaParam = {
        ...this.searchCriteria.toSearchCriteriaParam({locale: this.locale, excludeListingIds: this.hiddenIds}),
        min_latitude: southWest.latitude,
        max_latitude: northEast.latitude,
        min_longitude: southWest.longitude,
        max_longitude: northEast.longitude,
      }
      return this.listingsRepository.fetchListings({pageNumber, searchCriteriaParam, requestOptions: {abortController}})
    }
    return this.listingsRepository.checkActiveListingsWithDetails(this.selectedMarker!.listingIds.slice(0, PAGE_SIZE), {abortController})
  }

  protected override takePage(answer: PaginatedListings, pageNumber: number) {
    if (this.listed) return super.takePage(answer, pageNumber)
    const {listingIds} = this.selectedMarker!
    // The home whose price the pin shows comes first.
    const items = [...answer.items].sort((a, b) => listingIds.indexOf(a.id) - listingIds.indexOf(b.id))
    super.takePage({...answer, items}, pageNumber)
  }

  private async frame() {
    if (!this.listingHideRepository.isReady) await this.listingHideRepository.ready()
    await this.mapBounds.start('asked')
    // Without an answer the homes here are still worth a look.
    if (this.mapBounds.failure) await this.loadClusters()
  }

  private async loadHere() {
    await this.loadClusters()
    // Is there nothing here, or nothing at all?
    if (!this.clusters.length) await this.boundsOfHomes()
  }

  private async boundsOfHomes(abortController?: AbortController) {
    const {searched} = this
    const answer = await this.mapsRepository.getMapBound(this.mapParam, {abortController})
    if (answer.isSuccessful && searched === this.searched) runInAction(() => void (this.isNowhere = !answer.data.bounds))
    return answer
  }

  private async whereToLook(abortController: AbortController) {
    const place = this.searchCriteria.autoSuggestionItem
    const [bounds, position] = await Promise.all([
      this.boundsOfHomes(abortController),
      // What is listed is little: near the user there may be nothing.
      place || this.hasList ? undefined : knownPosition(),
    ])
    if (!bounds.isSuccessful) return bounds
    let around = bounds.data.bounds
    // Where no home fits, its surroundings are still what people want to see.
    if (!around && place) {
      const anything = SearchCriteria.newResidential()
      anything.setListingType(this.searchCriteria.getListingType())
      anything.setAutoSuggestionItem(place)
      const unfiltered = await this.mapsRepository.getMapBound(this.paramOf(anything), {abortController})
      if (unfiltered.isSuccessful) around = unfiltered.data.bounds
    }
    const {initialCamera, currentLocationCameraZoom: zoom} = MAP_CONFIG[this.appState.country]
    if (!around || !isPlaced(around.southWest)) return initialCamera
    if (position && isWithin(position, around)) return {...initialCamera, center: position, zoom}
    return cameraAround(this.searchedPoint ? withPoint(around, this.searchedPoint) : around, this.size)
  }

  private moveTo(camera: Camera) {
    this.goal = this.camera = camera
    void this.loadClusters()
  }

  private loadClusters() {
    const {width, height} = this.size
    this.listInSight()
    return this.mapClusters.start(boundsOf(this.camera, {width: width * SURROUNDINGS, height: height * SURROUNDINGS}))
  }

  setClustersData(clusters: MapCluster[]) {
    // What hasn't changed isn't drawn again.
    const known = new Map(this.clusters.map(cluster => [cluster.id, cluster]))
    const next = clusters.filter(isPlaced).map(cluster => {
      const before = known.get(cluster.id)
      return before?.count === cluster.count ? before : cluster
    })
    if (next.length !== known.size || next.some(cluster => known.get(cluster.id) !== cluster)) this.clusters = next
    const ids = this.clusters.flatMap(({listingIds: [first]}) => first ?? []).filter(id => !this.pinListings.has(id))
    if (ids.length) void this.mapPins.start(ids)
    else this.mapPins.reset()
  }
}

/** Where the user is, if the app may know and the device is quick to tell. */
async function knownPosition(): Promise<Position | undefined> {
  if (!(await hasPermission(PermissionType.Location))) return undefined
  const late = new Promise<undefined>(resolve => void setTimeout(() => resolve(undefined), POSITION_MS))
  return Promise.race([geolocation.currentPosition().catch(() => undefined), late])
}
