import type {Country} from '@/core/config/markets'
import type {TextKey} from '@/core/i18n/older/TextKey'
import {buildConfig} from '@/platform/build-config'
import type {ListingPromptBrand} from './listingPrompts'

/** Where maps open when nothing better is known. */
export const DEFAULT_LOCATION: Record<Country, {latitude: number; longitude: number}> = {
  sg: {latitude: 1.303841, longitude: 103.8308637},
  my: {latitude: 3.1343385, longitude: 101.6819597},
  th: {latitude: 13.7237337, longitude: 100.5272805},
}

/** How far around a home places are searched for. Singapore is dense. */
export const NEARBY_METRES: Record<Country, number> = {sg: 1000, my: 2000, th: 2000}

/** Bus stops, to the places service. */
export const TRANSIT_TYPE = 'transit_station'

export type PoiCategoryKey =
  | 'saved_places'
  | 'train'
  | 'bus'
  | 'school'
  | 'shopping'
  | 'healthcare'
  | 'food'
  | 'park'
  | 'worship'
  | 'bank'
  | 'post_office'

export interface PoiCategory {
  /** Names the tab, too. */
  sectionKey: PoiCategoryKey
  placesTypes: readonly string[]
}

export const TRAIN_TYPES: Record<Country, readonly string[]> = {
  sg: ['subway_station', 'train_station'],
  my: ['subway_station', 'light_rail_station', 'train_station'],
  th: ['subway_station', 'light_rail_station', 'train_station'],
}

export const SAVED_LOCATION_CATEGORY: PoiCategory = {sectionKey: 'saved_places', placesTypes: ['saved_places']}
export const TRAIN_CATEGORY: PoiCategory = {sectionKey: 'train', placesTypes: TRAIN_TYPES[buildConfig.COUNTRY]}

/** The categories in tab order. */
export const POI_CATEGORIES: readonly PoiCategory[] = [
  SAVED_LOCATION_CATEGORY,
  TRAIN_CATEGORY,
  {sectionKey: 'bus', placesTypes: [TRANSIT_TYPE]},
  {sectionKey: 'school', placesTypes: ['school']},
  {sectionKey: 'shopping', placesTypes: ['shopping_mall', 'supermarket']},
  {sectionKey: 'healthcare', placesTypes: ['hospital', 'doctor']},
  {sectionKey: 'food', placesTypes: ['restaurant']},
  {sectionKey: 'park', placesTypes: ['park']},
  {sectionKey: 'worship', placesTypes: ['church', 'hindu_temple', 'mosque']},
  {sectionKey: 'bank', placesTypes: ['atm', 'bank']},
  {sectionKey: 'post_office', placesTypes: ['post_office']},
]

const residential: readonly PoiCategoryKey[] = ['saved_places', 'train', 'school', 'shopping', 'healthcare', 'food', 'park', 'worship']
const residentialWithBus: readonly PoiCategoryKey[] = [
  'saved_places',
  'train',
  'bus',
  'school',
  'shopping',
  'healthcare',
  'food',
  'park',
  'worship',
]
const commercial: readonly PoiCategoryKey[] = ['saved_places', 'train', 'bus', 'shopping', 'food', 'bank', 'post_office']

/** Section keys of the categories that a listing shows, by market and brand. */
export const SUPPORTED_CATEGORY: Record<Country, Record<Exclude<ListingPromptBrand, 'hlx'>, readonly PoiCategoryKey[]>> = {
  sg: {zv: residentialWithBus, wdx: commercial},
  my: {zv: residential, wdx: commercial},
  th: {zv: residential, wdx: commercial},
}

export const TravelMode = {Walk: 'foot', Drive: 'car', Train: 'train'} as const
export type TravelMode = (typeof TravelMode)[keyof typeof TravelMode]

/** What a saved place is to the user. */
export const LocationType = {Work: 'WORK', School: 'SCHOOL', Family: 'FAMILY', Others: 'OTHER'} as const
export type LocationType = (typeof LocationType)[keyof typeof LocationType]

export const SavedLocationType: readonly {code: LocationType; description: TextKey}[] = [
  {code: 'WORK', description: 'work'},
  {code: 'SCHOOL', description: 'school'},
  {code: 'FAMILY', description: 'friends_and_family'},
  {code: 'OTHER', description: 'other'},
]

/** Letters of map markers and their rows, by position. */
export const UPPER_CASE_ALPHABET: readonly string[] = 'ABCDEFGHIJKLMNOPQRSTUVWXYZ'.split('')

export const PoiSubCategories = {
  Mrt: 'MRT',
  Lrt: 'LRT',
  Ktm: 'KTM',
  KtmIntercity: 'KTM INTERCITY',
  KtmEts: 'KTM ETS',
  KtmKomuter: 'KTM KOMUTER',
  Erl: 'ERL',
  Brt: 'BRT',
  Monorail: 'MONORAIL',
  AirportLink: 'AIRPORTLINK',
  Bts: 'BTS',
  Srt: 'SRT',
  PrimarySchool: 'PRIMARY SCHOOL',
  SecondarySchool: 'SECONDARY SCHOOL',
  JuniorCollege: 'JUNIOR COLLEGE',
  MixedLevelsSchool: 'MIXED LEVELS SCHOOL',
  Polytechnic: 'POLYTECHNIC',
  PrivateSchool: 'PRIVATE SCHOOL',
  University: 'UNIVERSITY',
  School: 'SCHOOL',
  Preschool: 'PRESCHOOL',
  College: 'COLLEGE',
  FinancialDistrict: 'FINANCIAL DISTRICT',
} as const
export type PoiSubCategories = (typeof PoiSubCategories)[keyof typeof PoiSubCategories]

/** Id and type of the central business district. */
export const CBD_TYPE = 'CBD'

const singaporeCbd = {
  id: CBD_TYPE,
  placeId: CBD_TYPE,
  name: 'CBD',
  shortName: 'CBD',
  address: 'Raffles Places',
  latitude: 1.284067,
  longitude: 103.851459,
}

/** A saved place that every user has. */
export const CBD_LOCATION: Record<Country, typeof singaporeCbd | undefined> = {sg: singaporeCbd, my: undefined, th: undefined}
