import type {Country, LocaleCode} from '@/core/config/markets'
import {namesOf} from './namesOf'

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

/** The service spells the two in different cases. */
export const SearchOptionsRequestType = {Residential: 'RESIDENTIAL', Commercial: 'commercial'} as const
export type SearchOptionsRequestType = (typeof SearchOptionsRequestType)[keyof typeof SearchOptionsRequestType]

/** What a suggestion of the autocomplete service is. */
export const SuggestionObjectType = {
  Location: 'LOCATION',
  Region: 'REGION',
  District: 'DISTRICT',
  OstrelDistrict: 'OSTREL_DISTRICT',
  OstrelZone: 'OSTREL_ZONE',
  Area: 'AREA',
  Neighborhood: 'NEIGHBOURHOOD',
  SubNeighborhood: 'SUBNEIGHBOURHOOD',
  Property: 'PROPERTY',
  OstrelMrtStation: 'OSTREL_MRT_STATION',
  MrtStation: 'MRT_STATION',
  SingleMrtStation: 'SINGLE_MRT_STATION',
  School: 'SCHOOL',
  Transportation: 'TRANSPORTATION',
  Street: 'STREET',
  HdbEstate: 'HDB_ESTATE',
  OstrelHdbEstate: 'OSTREL_HDB_ESTATE',
  FreeText: 'FREE_TEXT',
  FreeTextWithDistrict: 'FREE_TEXT_WITH_DISTRICT',
  None: 'NONE',
  PopularSearchDistrict: 'POPULAR_SEARCH_DISTRICT',
  State: 'STATE',
} as const
export type SuggestionObjectType = (typeof SuggestionObjectType)[keyof typeof SuggestionObjectType]

type SuggestionTypes = Record<Country, readonly SuggestionObjectType[]>

const singaporeCommercial: readonly SuggestionObjectType[] = [
  'DISTRICT',
  'PROPERTY',
  'STREET',
  'MRT_STATION',
  'SCHOOL',
  'NEIGHBOURHOOD',
  'SUBNEIGHBOURHOOD',
]

/** What an autocomplete request asks for. */
export const OBJECT_TYPE_INCLUSION_RESIDENTIAL: SuggestionTypes = {
  sg: ['HDB_ESTATE', ...singaporeCommercial],
  my: ['REGION', 'DISTRICT', 'AREA', 'PROPERTY', 'STREET', 'TRANSPORTATION', 'SCHOOL'],
  th: ['REGION', 'DISTRICT', 'AREA', 'NEIGHBOURHOOD', 'PROPERTY', 'SUBNEIGHBOURHOOD', 'TRANSPORTATION', 'SCHOOL'],
}
export const OBJECT_TYPE_INCLUSION_COMMERCIAL: SuggestionTypes = {...OBJECT_TYPE_INCLUSION_RESIDENTIAL, sg: singaporeCommercial}

/** Property-type groups that it leaves out. */
export const PROPERTY_TYPE_GROUP_EXCLUSION_RESIDENTIAL: readonly string[] = ['COMMERCIAL', 'OTHER']
export const PROPERTY_TYPE_GROUP_EXCLUSION_COMMERCIAL: Record<Country, readonly string[]> = {
  sg: ['CONDO', 'LANDED', 'HDB'],
  my: ['CONDO', 'LANDED', 'BUNGALOW', 'TERRACE', 'SEMI'],
  th: ['CONDO', 'LANDED', 'HOUSE', 'TOWNHOUSE'],
}

/** Suggestions that say where they are: a building's name alone doesn't tell why it is found. */
export const SUGGESTION_TYPE_LIST_WITH_ADDRESS: SuggestionTypes = {
  sg: ['SCHOOL', 'AREA', 'PROPERTY'],
  my: ['SCHOOL', 'AREA', 'DISTRICT', 'PROPERTY', 'STREET'],
  th: ['SCHOOL', 'AREA', 'DISTRICT', 'PROPERTY'],
}

/** Where the filters of a search were last changed. */
export const FilterOrigin = namesOf('MoreFilter', 'QuickFilter', 'None')
export type FilterOrigin = keyof typeof FilterOrigin

/** How a search was started when not from scratch. Events carry these as search types. */
export const SearchOrigin = namesOf('SavedSearch', 'RecentSearch', 'PopularSearch')
export type SearchOrigin = keyof typeof SearchOrigin

/** Tabs of the search options screen. */
export const TabKeys = {Recent: 'RECENT', Saved: 'SAVED', SearchBy: 'SEARCH_BY'} as const
export type TabKeys = (typeof TabKeys)[keyof typeof TabKeys]

export const MAX_SAVED_SEARCHES_ALLOWED = 10

/** How many listings a user can hide from what they find. */
export const MAX_HIDDEN_LISTINGS = 50

/** Views of the new-launch screen. */
export const NewLaunchVariant = {Default: 'default', MapView: 'map_view'} as const
export type NewLaunchVariant = (typeof NewLaunchVariant)[keyof typeof NewLaunchVariant]
