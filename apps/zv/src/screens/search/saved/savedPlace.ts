/*
 * Turns the place of a search into a label and a type for saving, and builds a place from them
 * again without asking a service. The codes themselves travel in the search's own parameters, so
 * reading needs both halves. The stored type is first put back into the app's word. That type then
 * decides which parameters are read and how their codes are joined into the item's id. A type
 * without an entry in the table of codes is read as free text.
 */
import {AutoSuggestionItem, type SuggestionFields} from '@zv/criteria/AutoSuggestionItem'
import {TypeCode} from '@zv/criteria/config/filterCodes'
import {listOf, type WebSearchParameters} from '@zv/criteria/criteriaOfWebSearch'
import {formatSelectionText} from '@zv/criteria/formatSelectionText'
import type {SearchCriteria} from '@zv/criteria/SearchCriteria'
import {SuggestionObjectType as Type} from '@zv/criteria/SuggestionObjectType'

/** What the parameters of a search don't tell of its place. */
export interface SavedPlace {
  /**
   * The type is in the words of savedTypes, so a list of districts stands here as DISTRICT_LIST.
   */
  mobileParams?: {locationLabel?: string | null; locationType?: string | null} | null
  /**
   * The id of a school, which no entry of codesOfType could supply.
   */
  additionalParams?: {SCHOOL?: number} | null
}

/** The web site has names of its own for places that were picked from a list. */
export const savedTypes: Partial<Record<string, string>> = {
  [Type.OstrelDistrict]: 'DISTRICT_LIST',
  [Type.OstrelZone]: 'ZONE_LIST',
  [Type.OstrelMrtStation]: 'MRT_MAP',
  [Type.OstrelHdbEstate]: 'HDB_LIST',
  [Type.FreeTextWithDistrict]: Type.FreeText,
}

/** The parameters that hold the codes of a place, and what its item puts between them. */
const codesOfType: Partial<Record<string, {in: string[]; separator?: string}>> = {
  [Type.Region]: {in: ['region_code']},
  [Type.State]: {in: ['area_code', 'district_code', 'region_code']},
  [Type.District]: {in: ['district_code']},
  [Type.OstrelDistrict]: {in: ['district_code']},
  [Type.PopularSearchDistrict]: {in: ['district_code']},
  [Type.Area]: {in: ['area_code'], separator: ','},
  [Type.OstrelZone]: {in: ['zone_ids', 'sub_zone_ids']},
  [Type.Neighborhood]: {in: ['zone_ids'], separator: ','},
  [Type.SubNeighborhood]: {in: ['sub_zone_ids'], separator: ','},
  [Type.HdbEstate]: {in: ['hdb_estate'], separator: ','},
  [Type.MrtStation]: {in: ['mrt_stations']},
  [Type.OstrelMrtStation]: {in: ['mrt_stations']},
  [Type.Property]: {in: ['property_id']},
  [Type.Street]: {in: ['STREET']},
  // These go by their names.
  [Type.OstrelHdbEstate]: {in: []},
  [Type.School]: {in: []},
  [Type.Transportation]: {in: []},
}

/** Whether a search's name tells where it looks. Long places are cut in the names that the app gives. */
export function isPlaceIn(name: string, place: string, {autoSuggestionItem}: SearchCriteria) {
  // Only the text before the first ellipsis is compared. For "Boat Quay, Mar…" that is "Boat Quay,
  // Mar", with which the place "Boat Quay, Marina" starts. Without an ellipsis, rest is undefined
  // and the whole text has to be in the name.
  const [beginning, rest] = name.split('…')
  const isTold = (text: string) => name.includes(text) || (rest !== undefined && text.startsWith(beginning))
  return isTold(place) || (autoSuggestionItem !== undefined && isTold(formatSelectionText(autoSuggestionItem)))
}

export function savedPlaceOf(criteria: SearchCriteria): SavedPlace {
  // A search without a place leaves both undefined, and then neither a type nor a school is kept.
  const {objectType, objectId} = criteria.autoSuggestionItem ?? {}
  return {
    mobileParams: {locationLabel: criteria.getLocationLabel(), locationType: objectType && (savedTypes[objectType] ?? objectType)},
    additionalParams: objectType === Type.School ? {SCHOOL: Number(objectId)} : undefined,
  }
}

/** The place as it was chosen, without a question to any service. */
export function placeOfSaved(params: WebSearchParameters, {mobileParams, additionalParams}: SavedPlace): SuggestionFields | undefined {
  // From here on the type is the app's own, which the comparisons and codesOfType below rely on.
  const type = typeOf(mobileParams?.locationType ?? undefined)
  const label = mobileParams?.locationLabel ?? ''
  const codes = (name: string) => listOf(params[name])
  const freetext = codes('freetext').join(', ')
  // Without a type only typed words make a place. Undefined lets criteriaOfSaved fall back on what
  // it found in the parameters.
  if (!type) return freetext ? AutoSuggestionItem.fromFreeText(freetext) : undefined

  // Saved degrees are strings, so "1.3" becomes 1.3. What is missing or no number becomes
  // undefined, and so does 0.
  const [latitude, longitude] = [params.center_lat, params.center_long].map(degrees => Number(degrees) || undefined)
  // A point has no codes to go by, so it takes both coordinates or there is no place.
  if (type === Type.Location) return latitude && longitude ? AutoSuggestionItem.fromLocation(label, latitude, longitude) : undefined

  const known = codesOfType[type]
  // Free text ends here with its districts, if it has any. The label stands in when no words were
  // kept.
  if (!known) return AutoSuggestionItem.fromFreeText(freetext || label, codes('district_code'))
  const zones = (name: string, typeCode: string) => codes(name).map(code => ({code, typeCode}))
  // A school's number comes first as the id, then the joined codes, then the label if there are
  // none. Areas A1 and A2 give "A1,A2", while two stations get the default ", " between them.
  return new AutoSuggestionItem({
    objectType: type,
    objectId: additionalParams?.SCHOOL ?? (known.in.flatMap(codes).join(known.separator ?? ', ') || label),
    displayText: label,
    latitude,
    longitude,
    ...(type === Type.OstrelHdbEstate && {extraValues: codes('hdb_estate').join(', ')}),
    ...(type === Type.OstrelZone && {
      objectData: [...zones('zone_ids', TypeCode.Neighborhood), ...zones('sub_zone_ids', TypeCode.SubNeighborhood)],
    }),
  })
}

/**
 * Reads savedTypes backwards: DISTRICT_LIST gives OstrelDistrict. Saved free text always comes
 * back as FreeTextWithDistrict, as that key holds its value. Types without an entry stay as they
 * are, so two keys must not share a value.
 */
const typeOf = (savedType?: string) => Object.keys(savedTypes).find(type => savedTypes[type] === savedType) ?? savedType
