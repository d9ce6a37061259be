/*
 * Describes a search in the words of analytics: how it came about, which filters it used and which
 * view showed it. Each function works on its arguments alone, and the two tables hold the names
 * for suggestion types and availability codes. Unknown values are handled per function, either by
 * a general name or by passing the value through.
 */
import {NewLaunchVariant} from '@zv/criteria/NewLaunchVariant'
import type {SearchCriteria} from '@zv/criteria/SearchCriteria'
import {FilterOrigin, type SearchOrigin} from '@zv/criteria/searchOrigins'
import type {SearchParams} from '@zv/criteria/searchParams'
import {SuggestionObjectType} from '@zv/criteria/SuggestionObjectType'
import type {TransactionFilter} from '../trackedTypes'

const searchTypes: Partial<Record<string, string>> = {
  [SuggestionObjectType.FreeText]: 'FreeText',
  [SuggestionObjectType.OstrelMrtStation]: 'MRTmap',
  [SuggestionObjectType.OstrelHdbEstate]: 'HDBlist',
  [SuggestionObjectType.OstrelDistrict]: 'DistrictList',
  [SuggestionObjectType.OstrelZone]: 'ZoneList',
  [SuggestionObjectType.Location]: 'MapLocation',
  [SuggestionObjectType.HdbEstate]: 'SuggestedHDB',
  [SuggestionObjectType.MrtStation]: 'SuggestedMRT',
  [SuggestionObjectType.District]: 'SuggestedDistrict',
  [SuggestionObjectType.Area]: 'SuggestedArea',
  [SuggestionObjectType.Neighborhood]: 'SuggestedZone',
  [SuggestionObjectType.SubNeighborhood]: 'SuggestedZone',
  [SuggestionObjectType.Street]: 'SuggestedOther',
  [SuggestionObjectType.School]: 'SuggestedOther',
  [SuggestionObjectType.State]: 'SuggestedOther',
  [SuggestionObjectType.Property]: 'SuggestedProject',
  [SuggestionObjectType.PopularSearchDistrict]: 'PopularSearch',
}

/** How the user came to search for this. */
export function getSearchType(
  {autoSuggestionItem}: Pick<SearchCriteria, 'autoSuggestionItem'>,
  filterOrigin?: string,
  searchOrigin?: SearchOrigin,
): string {
  // The order of these checks is the rule. A criteria object can still hold a suggestion when a
  // quick filter or a saved search started the search, so the suggestion is asked last.
  if (filterOrigin === FilterOrigin.QuickFilter) return 'Filter'
  if (searchOrigin) return searchOrigin
  if (autoSuggestionItem?.usesCurrentLocation) return 'Current Location'
  // No suggestion, or one of a type without an entry, counts as 'Filter'.
  return searchTypes[autoSuggestionItem?.objectType ?? ''] ?? 'Filter'
}

/** Nothing when no filter had a part in the search. */
export function getFilterType(filterOrigin: string) {
  return filterOrigin === FilterOrigin.None ? undefined : filterOrigin
}

export function mapBedBathCarPark(param: SearchParams, key: 'bedrooms' | 'bathrooms' | 'carPark') {
  const counts = param[key] as number[] | undefined
  // Duplicates are removed after the counts are turned into text, since different counts can share
  // one: [2, 5, 6, 7] gives ['2', '5+']. An absent list stays undefined and an empty one stays
  // empty.
  return counts && [...new Set(counts.map(count => (count >= 5 ? '5+' : String(count))))]
}

export function mapMaxTenants(maxTenants?: number[]) {
  return maxTenants?.map(String)
}

/**
 * Numeric keys are stored as text, so the string code '0' finds 'ReadyToMoveIn'.
 */
const availabilities: Partial<Record<string, string>> = {
  0: 'ReadyToMoveIn',
  1: 'Within1Month',
  2: 'In1To2Months',
  3: 'In2To3Months',
  4: 'In3MonthsOrLater',
}

export function mapAvailabilityCodesToDescription(codes: string[]) {
  // A code without a description is reported as it is, so the result has as many entries as the
  // input.
  return codes.map(code => availabilities[code] ?? code)
}

export function getToggleViewLabel(label: NewLaunchVariant) {
  return label === NewLaunchVariant.MapView ? 'MapView' : 'ListView'
}

export function mapTransactionFilter({hdbFlatType, bedroom, minSize, maxSize, minLandSize, maxLandSize}: TransactionFilter) {
  // Falling back with || makes 0 count as unset: minSize 0 with minLandSize 500 gives '500'. When
  // both sizes are set, the land size is ignored.
  const texts = {
    Type: hdbFlatType?.join(','),
    MinSize: String(minSize || minLandSize || ''),
    MaxSize: String(maxSize || maxLandSize || ''),
    Bed: bedroom?.join(','),
  }
  // Empty and undefined texts are dropped, so a filter that was not used leaves no key at all.
  return Object.fromEntries(Object.entries(texts).filter(([, text]) => text)) as Partial<Record<keyof typeof texts, string>>
}
