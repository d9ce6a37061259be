import type {LocaleCode} from '@/core/config/markets'

const feet = {
  SEARCHFILTER_DEFAULT_COMMERCIAL_TYPE: 'ALL_C',
  FLOOR_AREA_UNIT: 'sqft',
  FLOOR_LENGTH_UNIT: 'ft',
  LAND_AREA_UNIT: 'sqft',
  LAND_LENGTH_UNIT: 'ft',
  ELECTRICITY_UNIT: 'watt',
} as const

const metres = {
  SEARCHFILTER_DEFAULT_COMMERCIAL_TYPE: 'C',
  FLOOR_AREA_UNIT: 'sqm',
  FLOOR_LENGTH_UNIT: 'm',
  LAND_AREA_UNIT: 'thai',
  LAND_LENGTH_UNIT: 'm',
  ELECTRICITY_UNIT: 'watt',
} as const

/** Units by locale, as texts and services write them, and the commercial type that a search starts with. */
export const SEARCH_CONFIG = {
  'en-SG': feet,
  'en-MY': feet,
  'en-TH': metres,
  'th-TH': metres,
} as const satisfies Record<LocaleCode, object>
