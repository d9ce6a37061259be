import type {Country} from '@/core/config/markets'
import type {ListingPromptBrand} from '@/core/listing/listingPrompts'
import {buildConfig} from '@/platform/build-config'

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
