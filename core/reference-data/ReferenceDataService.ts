import {makeAutoObservable, observableRef, reaction, runInAction, when} from 'mobx'
import {t} from '@/core/i18n/older/t'
import {PROPERTY_TYPE_GROUP_ALL_COMMERCIAL, PROPERTY_TYPE_GROUP_ALL_RESIDENTIAL, SearchMarket} from '@/core/market-data/codes'
import type {AppState} from '@/core/older/AppState'
import type {Result} from '@/core/older/network/OlderResult'
import {
  convertAreaToReferenceDataItem,
  convertDistrictToReferenceDataItem,
  convertNeighborhoodToReferenceDataItem,
  districtFromReferenceData,
  findChildren,
  findCode,
  mapChilds,
  neighborhoodsFromReferenceData,
} from './converters'
import {firstAtPath} from './firstAtPath'
import type {GeoReferenceDataRepository, ListingReferenceDataRepository} from './repositories'
import type {GeoReferenceData, ListingReferenceData, NeighborhoodReferenceData, ReferenceDataItem, ReferenceNode} from './types'

interface Dependencies {
  listingReferenceDataRepository: Pick<ListingReferenceDataRepository, 'fetchReferenceData'>
  geoReferenceDataRepository: Pick<GeoReferenceDataRepository, 'fetchReferenceData' | 'fetchNeighborhoodReferenceData'>
  appState: Pick<AppState, 'country' | 'locale' | 'data'>
}

type Kind = 'geo' | 'neighborhood' | 'listing'

interface HeldData {
  geo: GeoReferenceData
  neighborhood: NeighborhoodReferenceData
  listing: ListingReferenceData
}

const loading = {isLoading: true, isLoaded: false}
const loaded = {isLoading: false, isLoaded: true}
const failed = {isLoading: false, isLoaded: false}

/** The market's places and coded values. Every look-up waits while its data load, and fails when there are none. */
export class ReferenceDataService {
  geoReferenceData: GeoReferenceData = {}
  neighborhoodReferenceData: NeighborhoodReferenceData = {}
  listingReferenceData: ListingReferenceData = {}
  geoFetchInfo = loading
  neighborhoodFetchInfo = loading
  listingFetchInfo = loading
  private readonly dependencies: Dependencies

  constructor(dependencies: Dependencies) {
    this.dependencies = dependencies
    makeAutoObservable<this, 'dependencies'>(this, {
      dependencies: false,
      geoReferenceData: observableRef,
      neighborhoodReferenceData: observableRef,
      listingReferenceData: observableRef,
      geoFetchInfo: observableRef,
      neighborhoodFetchInfo: observableRef,
      listingFetchInfo: observableRef,
    })
    // Names come in the language of the app.
    reaction(
      () => dependencies.appState.data.locale,
      (_locale, previous) => {
        if (previous) void this.loadReferenceData()
      },
    )
  }

  async loadReferenceData() {
    const isSingapore = this.dependencies.appState.country === 'sg'
    await Promise.all([
      this.loadListingReferenceData(),
      this.loadGeoReferenceData(),
      isSingapore ? this.loadNeighborhoodReferenceData() : undefined,
    ])
  }

  async loadGeoReferenceData() {
    await this.load('geo', () => this.dependencies.geoReferenceDataRepository.fetchReferenceData())
  }
  async loadListingReferenceData() {
    await this.load('listing', () => this.dependencies.listingReferenceDataRepository.fetchReferenceData())
  }
  loadNeighborhoodReferenceData(force = false) {
    return this.load('neighborhood', () => this.dependencies.geoReferenceDataRepository.fetchNeighborhoodReferenceData(force))
  }

  private async load<Type extends Kind>(type: Type, fetch: () => Promise<Result<HeldData[Type]>>) {
    const own = {...loading}
    runInAction(() => (this[`${type}FetchInfo`] = own))
    const result = await fetch().catch(() => undefined)
    // The app speaks another language by now, and its names are on their way.
    if (this[`${type}FetchInfo`] !== own) return
    const data = result?.isSuccessful ? result.data : undefined
    runInAction(() => {
      if (data) this[`${type}ReferenceData`] = {...data} as any
      this[`${type}FetchInfo`] = data ? loaded : failed
    })
  }

  async guardReferenceData<Answer>(type: Kind, lookup: () => Answer | Promise<Answer>): Promise<Answer> {
    await this.fillEmptyCopy(type)
    while (this[`${type}FetchInfo`].isLoading) await when(() => !this[`${type}FetchInfo`].isLoading)
    if (!this[`${type}FetchInfo`].isLoaded) throw new Error(`No reference data were loaded, reference data type: ${type}`)
    return lookup()
  }

  /** A first start without connection ends with an empty copy. Whoever asks later finds out whether the service answers by now. */
  private async fillEmptyCopy(type: Kind) {
    if (!this[`${type}FetchInfo`].isLoaded || Object.keys(this[`${type}ReferenceData`]).length > 0) return
    if (type === 'geo') await this.loadGeoReferenceData()
    if (type === 'listing') await this.loadListingReferenceData()
  }

  getRegions(): Promise<ReferenceDataItem[]> {
    return this.guardReferenceData('geo', () =>
      Object.entries(this.geoReferenceData).map(([code, {region}]) => ({code, description: region})),
    )
  }

  getDistricts(regionCode?: string | null, withAreas = false): Promise<ReferenceDataItem[]> {
    return this.guardReferenceData('geo', () => {
      const region = regionCode ? found(this.geoReferenceData[regionCode], 'region') : undefined
      const districts = region ? (region.districts ?? []) : districtFromReferenceData(this.geoReferenceData)
      return districts
        .map(district => convertDistrictToReferenceDataItem(district, withAreas))
        .sort((one, other) => (one.code < other.code ? -1 : Number(one.code > other.code)))
    })
  }

  getDistrict(code: string, withAreas = false): Promise<ReferenceDataItem> {
    return this.guardReferenceData('geo', () => {
      const district = districtFromReferenceData(this.geoReferenceData).find(({k}) => k === code)
      return convertDistrictToReferenceDataItem(found(district, 'district'), withAreas)
    })
  }

  getAreas(districtCode: string): Promise<ReferenceDataItem[]> {
    return this.guardReferenceData('geo', () => {
      const district = districtFromReferenceData(this.geoReferenceData).find(({k}) => k === districtCode)
      return found(district?.areas, 'areas').map(convertAreaToReferenceDataItem)
    })
  }

  getArea(code: string): Promise<ReferenceDataItem> {
    return this.guardReferenceData('geo', () => {
      const areas = districtFromReferenceData(this.geoReferenceData).flatMap(district => district.areas ?? [])
      return convertAreaToReferenceDataItem(
        found(
          areas.find(({k}) => k === code),
          'area',
        ),
      )
    })
  }

  /** Who asks for the list finds out whether the service answers by now. */
  async getNeighborhoods(): Promise<ReferenceDataItem[]> {
    await when(() => !this.neighborhoodFetchInfo.isLoading)
    if (neighborhoodsFromReferenceData(this.neighborhoodReferenceData).length === 0) await this.loadNeighborhoodReferenceData(true)
    return this.guardReferenceData('neighborhood', () => {
      const {compare} = new Intl.Collator(this.dependencies.appState.locale)
      return neighborhoodsFromReferenceData(this.neighborhoodReferenceData)
        .map(convertNeighborhoodToReferenceDataItem)
        .sort((one, other) => compare(one.description, other.description))
    })
  }

  getNeighborhood(areaId: string): Promise<ReferenceDataItem> {
    return this.guardReferenceData('neighborhood', () => {
      const neighborhood = neighborhoodsFromReferenceData(this.neighborhoodReferenceData).find(entry => entry.areaId === areaId)
      return convertNeighborhoodToReferenceDataItem(found(neighborhood, 'neighborhood'))
    })
  }

  getListingReferenceData(): Promise<ListingReferenceData> {
    return this.guardReferenceData('listing', () => this.listingReferenceData)
  }

  getEstates(): Promise<ReferenceNode[]> {
    return this.guardReferenceData('listing', () => this.listingReferenceData.estates)
  }

  /** The description at a category and the codes below it, joined by dots. */
  getReferenceDataLabel(path: string): Promise<string> {
    return this.guardReferenceData('listing', () => {
      const [category, ...codes] = path.split('.')
      return found(findCode(codes, this.listingReferenceData[category]) || undefined, 'label')
    })
  }

  getAllReferenceDataChildrenFor(path: string, depth?: number): Promise<ReferenceDataItem[]> {
    return this.guardReferenceData('listing', () => {
      const [category, ...codes] = path.split('.')
      const children = mapChilds(findChildren(codes, this.listingReferenceData[category]), depth || 1)
      if (!children) throw new Error(`No children reference data found for code: ${path}, depth: ${depth}`)
      return children
    })
  }

  getAllReferenceDataChildrenByQuery(query: string): Promise<ReferenceDataItem[]> {
    return this.guardReferenceData('listing', () => {
      const node = firstAtPath(query, this.listingReferenceData) as Partial<ReferenceNode> | undefined
      return found(mapChilds(node?.children, 1), 'children')
    })
  }

  async getPropertyGroupLabel(group = ''): Promise<string> {
    if (group.toUpperCase() === PROPERTY_TYPE_GROUP_ALL_RESIDENTIAL) return t('save_search_alert_all_residential')
    if (group.toUpperCase() === PROPERTY_TYPE_GROUP_ALL_COMMERCIAL) return t('save_search_alert_any_commercial')
    return (
      (await this.labelIn('residential', group)) ?? (await this.labelIn('commercial', group)) ?? t('save_search_alert_all_property_types')
    )
  }

  async getMarketLabel(group = ''): Promise<'residential' | 'commercial'> {
    if (group.toUpperCase() === PROPERTY_TYPE_GROUP_ALL_RESIDENTIAL) return SearchMarket.Residential
    if (group.toUpperCase() === PROPERTY_TYPE_GROUP_ALL_COMMERCIAL) return SearchMarket.Commercial
    if (await this.labelIn('residential', group)) return SearchMarket.Residential
    return (await this.labelIn('commercial', group)) ? SearchMarket.Commercial : SearchMarket.Residential
  }

  private labelIn(market: 'residential' | 'commercial', group: string): Promise<string | undefined> {
    return this.getReferenceDataLabel(`propertyTypes.${market}.${group}`).catch(() => undefined)
  }
}

/** Callers that take a missing entry for normal know it by the wording. */
function found<Value>(value: Value | undefined, name: string): Value {
  if (value === undefined) throw new Error(`No ${name} found`)
  return value
}
