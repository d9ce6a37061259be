import {ANY_CODE, LISTING_TYPE_GROUP_CONDO, LISTING_TYPE_GROUP_HDB} from '@/core/market-data/codes'
import {buildConfig} from '@/platform/build-config'
import {SuggestionObjectType} from './SuggestionObjectType'

export interface CodedName {
  code: string
  description: string
}

export interface ZoneCode {
  code: string
  /** `TypeCode`: a neighbourhood or a part of one. */
  typeCode?: string
  areaType?: string
}

/** What a listing tells about its place. */
export interface SuggestedListing {
  propertyTypeGroup?: string
  propertyTypeText?: string
  hdbTypeCode?: string
  propertyId?: number
  propertyName?: string
  districtCode?: string
  districtText?: string
}

/** An item, or a plain record with its fields. */
export type SuggestionFields = AutoSuggestionItem

const copiedFields = [
  'objectType',
  'objectId',
  'displayText',
  'displayDescription',
  'displayType',
  'latitude',
  'longitude',
  'isAlert',
  'extraValues',
  'objectData',
] as const satisfies (keyof SuggestionFields)[]

/**
 * What a search is about: a place, a set of places, a property or typed words.
 * Only fields that are set are keys of an item: a criteria lays a new item over the old one, key by key.
 */
export class AutoSuggestionItem {
  objectType: string
  /** The codes that the item stands for, joined as its type wants it. */
  objectId: string | number
  displayText: string
  displayDescription?: string
  displayType?: string
  latitude?: number
  longitude?: number
  /** Rebuilt from a saved alert: its location can't be edited. */
  isAlert?: boolean
  extraValues?: string
  objectData?: ZoneCode[]
  /** The point is where the device is. Copies forget it. */
  usesCurrentLocation?: boolean

  constructor(source?: SuggestionFields) {
    this.objectType = source?.objectType ?? SuggestionObjectType.None
    this.objectId = source?.objectId ?? ''
    this.displayText = source?.displayText ?? ''
    if (source) assignDefined<SuggestionFields>(this, Object.fromEntries(copiedFields.map(name => [name, source[name]])))
  }

  static fromFreeText(text: string, districtCodes?: string[], isAlert?: boolean) {
    return make({
      objectType: districtCodes?.length ? SuggestionObjectType.FreeTextWithDistrict : SuggestionObjectType.FreeText,
      objectId: districtCodes?.join(', ') || text,
      displayText: text,
      isAlert,
    })
  }

  static fromDistricts(districts: CodedName[], isAlert?: boolean) {
    // In the districts' own order, as the search box names them, whichever was pressed first.
    const chosen = [...withoutSelectAll(districts)].sort((one, other) => one.code.localeCompare(other.code))
    const names = chosen.map(({code, description}) => (isAlert ? description : `${code} ${description}`).trim())
    return make({
      objectType: SuggestionObjectType.OstrelDistrict,
      objectId: codesOf(districts),
      isAlert,
      ...(districts.length && {displayText: names.join(', '), displayType: 'Districts'}),
    })
  }

  static fromZones(zones: (CodedName & ZoneCode)[], isAlert?: boolean) {
    const names = withoutSelectAll(zones).map(({description}) => description.trim())
    return make({
      objectType: SuggestionObjectType.OstrelZone,
      objectId: codesOf(zones),
      objectData: zones.map(({code, typeCode, areaType}) => ({code, typeCode, areaType})),
      isAlert,
      ...(zones.length && {displayText: names.join(', '), displayType: 'Zones'}),
    })
  }

  static fromHDBEstates(estates: CodedName[]) {
    const chosen = withoutSelectAll(estates)
    const names = chosen.map(({description}) => description).join(', ')
    return make({
      objectType: SuggestionObjectType.OstrelHdbEstate,
      objectId: names,
      ...(chosen.length && {displayText: names, extraValues: codesOf(chosen), displayType: 'HDB Estates'}),
    })
  }

  static fromLocation(text: string, latitude: number, longitude: number, isAlert?: boolean, usesCurrentLocation?: boolean) {
    return make({
      objectType: SuggestionObjectType.Location,
      objectId: `${latitude}-${longitude}`,
      displayText: text,
      latitude,
      longitude,
      isAlert,
      usesCurrentLocation,
    })
  }

  static fromMRT(stationCodes: string[], text?: string) {
    const objectId = stationCodes.join(', ')
    return make({objectType: SuggestionObjectType.OstrelMrtStation, objectId, displayText: text ?? objectId, displayType: 'MRT'})
  }

  /** The areas come first and the state last; `getStateDataFromAutoSuggestionItem` takes them apart again. */
  static fromState(state: CodedName, district?: CodedName, areas: CodedName[] = [], isAlert?: boolean) {
    const parts = [...areas, district, state].filter(part => part !== undefined)
    return make({
      objectType: SuggestionObjectType.State,
      objectId: codesOf(parts),
      displayText: parts.map(({description}) => description).join(', '),
      isAlert,
    })
  }

  static fromPlace(id: string | string[], text: string, objectType: string) {
    return make({objectType, objectId: Array.isArray(id) ? id.join(', ') : id, displayText: text})
  }

  /** Condominiums and public housing are searched by property, anything else by district. */
  static fromListing(listing: SuggestedListing) {
    const isHdb = listing.propertyTypeGroup === LISTING_TYPE_GROUP_HDB
    if (!isHdb && listing.propertyTypeGroup !== LISTING_TYPE_GROUP_CONDO) {
      const district = listing.districtCode ?? ''
      // People know Singapore's districts by their codes, and no others.
      const displayText = (buildConfig.COUNTRY !== 'sg' && listing.districtText) || district
      return make({objectType: SuggestionObjectType.OstrelDistrict, objectId: district, displayText, extraValues: district})
    }
    return make({
      objectType: SuggestionObjectType.Property,
      objectId: String(listing.propertyId ?? ''),
      displayText: listing.propertyName ?? '',
      displayType: (isHdb ? listing.hdbTypeCode : listing.propertyTypeText) ?? '',
    })
  }

  static fromProperty(propertyId: string | number, text: string) {
    return make({objectType: SuggestionObjectType.Property, objectId: propertyId, displayText: text})
  }

  static fromStreet(streetId: string, text: string) {
    return make({objectType: SuggestionObjectType.Street, objectId: streetId, displayText: text})
  }
}

/** An item of a row of the autocomplete answer; a point that the caller doesn't know stays out of it. */
export function createAutoSuggestionItem(row: SuggestionFields, latitude?: number, longitude?: number) {
  const {objectId, displayText, objectType, displayDescription, displayType, extraValues, objectData} = row
  return make({objectId, displayText, objectType, displayDescription, displayType, extraValues, objectData, latitude, longitude})
}

export interface StateData {
  state: Partial<CodedName>
  district: Partial<CodedName>
  areas: CodedName[]
}

export function getStateDataFromAutoSuggestionItem({objectId, displayText}: SuggestionFields): StateData {
  const codes = String(objectId).split(', ')
  const names = displayText.split(', ')
  return {
    state: {code: codes.at(-1), description: names.at(-1)},
    district: {code: codes.at(-2), description: names.at(-2)},
    areas: codes.slice(0, -2).map((code, index) => ({code, description: names[index]})),
  }
}

function make(fields: Partial<SuggestionFields>) {
  return assignDefined(new AutoSuggestionItem(), fields)
}

function assignDefined<T extends object>(target: T, fields: Partial<T>): T {
  for (const [name, value] of Object.entries(fields)) if (value !== undefined) Object.assign(target, {[name]: value})
  return target
}

function codesOf(list: {code: string}[]) {
  return list.map(({code}) => code).join(', ')
}

function withoutSelectAll<T extends {code: string}>(list: T[]) {
  return list.filter(({code}) => code !== ANY_CODE)
}
