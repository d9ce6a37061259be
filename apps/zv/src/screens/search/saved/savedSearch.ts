import {ANY_CODE, SearchMarket} from '@/core/market-data/codes'
import {criteriaOfWebSearch, listOf, type WebSearchParameters} from '@zv/criteria/criteriaOfWebSearch'
import {filterFields} from '@zv/criteria/filterFields'
import {SearchCriteria} from '@zv/criteria/SearchCriteria'
import {getTopRange, noGroup} from '@zv/criteria/searchQuery'
import {mapArray, mapBeds, mapFeatures, mapListingFeatures} from '@zv/criteria/valueMappers'
import {placeOfSaved, type SavedPlace, savedPlaceOf} from './savedPlace'

/** A search as its service keeps it, in words that the web site shares. */
export interface SavedSearch extends SavedPlace {
  saveSearchId: string
  /** May hold HTML entities. */
  alertName?: string
  /** With or without news of it by email. */
  status: 'ACT' | 'INACT'
  createdOn?: string | number
  searchParams?: WebSearchParameters | null
}

const ALL_BEDS = ['0', '1', '2', '3', '4', '5'].map(code => ({code}))

const counts = (codes: string[] = []) => codes.map(Number).sort((a, b) => a - b)

/** What a search looks for. How its results are sorted doesn't make it another search. */
export function savedParamsOf(criteria: SearchCriteria): WebSearchParameters {
  const filters = Object.entries(filterFields).map(([id, {field}]) => [id, criteria[field]])
  const types = criteria.property_type_code ?? []
  const place = criteria.getSearchCriteriaParamFromAutoSuggestion()
  return withoutEmpty({
    ...Object.fromEntries(filters),
    sort: undefined,
    freetext_placeholder: undefined,
    rentalType: undefined,
    listingFeatures: undefined,
    // The service knows the marks that it stands for, but for that of agents.
    onlyOnZorvani: undefined,
    isVerifiedAgent: undefined,
    completionYear: undefined,
    ...(criteria.completionYear?.length && getTopRange(criteria.completionYear)),
    ...mapListingFeatures(criteria.listingFeatures),
    market: criteria.market,
    property_type: noGroup.includes(criteria.property_type) ? undefined : criteria.property_type,
    property_type_code: types.length > 1 ? types.filter(code => code !== ANY_CODE) : types,
    beds: counts(mapBeds(criteria.rentalType, criteria.beds, ALL_BEDS)),
    baths: counts(mapArray(criteria.baths)),
    carPark: counts(criteria.carPark),
    newProject: criteria.newProject && 'true',
    auctionProperties: criteria.auctionProperties && 'true',
    unitFeatures: mapFeatures(criteria.unitFeatures),
    projectFeatures: mapFeatures(criteria.projectFeatures),
    agent: criteria.agent_id,
    ...place,
    center_lat: place.center_lat ? String(place.center_lat) : undefined,
    center_long: place.center_long ? String(place.center_long) : undefined,
    // Whatever the suggestion has between them.
    mrt_stations: listOf(place.mrt_stations as string | undefined).join(','),
    // Only around a point, whether it is "1" or "1.0" kilometres.
    distance: place.distance && String(Number(place.distance)),
  })
}

export function savedSearchOf(criteria: SearchCriteria): SavedSearch {
  return {saveSearchId: '', status: 'ACT', searchParams: savedParamsOf(criteria), ...savedPlaceOf(criteria)}
}

/** Where it looks, as its user named it. Of a search on the web site those are the words that they typed. */
export const placeTextOf = ({searchParams, mobileParams}: SavedSearch) =>
  mobileParams?.locationLabel || listOf(searchParams?.freetext).join(', ')

export function criteriaOfSaved({searchParams, ...place}: SavedSearch) {
  const params = withoutEmpty(searchParams ?? {})
  // Of all markets, the one that has such homes.
  const found = criteriaOfWebSearch({...params, market: params.market === SearchMarket.All ? undefined : params.market})
  return new SearchCriteria({
    ...found,
    // One choice of the filter may stand for several types.
    property_type_code: params.property_type_code ? [params.property_type_code].flat().map(String) : undefined,
    // The web site keeps codes only.
    _autoSuggestionItem: placeOfSaved(params, place) ?? found._autoSuggestionItem,
  })
}

/** The same for two searches that look for the same, in whatever order it was chosen. */
export function searchKeyOf(criteria: SearchCriteria) {
  const params = Object.entries(savedParamsOf(criteria)).map(([name, value]) => `${name}=${[value].flat().map(String).sort().join()}`)
  return params.sort().join('&')
}

function withoutEmpty(params: Record<string, unknown>) {
  const isEmpty = (value: unknown) => value == null || value === '' || (Array.isArray(value) && value.length === 0)
  return Object.fromEntries(Object.entries(params).filter(([, value]) => !isEmpty(value))) as WebSearchParameters
}
