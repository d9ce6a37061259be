import type {Country} from '@/core/config/markets'
import {buildConfig} from '@/platform/build-config'
import type {SearchCriteria} from '@zv/criteria/SearchCriteria'
import {SuggestionObjectType} from '@zv/criteria/SuggestionObjectType'

/** The service spells the two in different cases. */
export const SearchOptionsRequestType = {Residential: 'RESIDENTIAL', Commercial: 'commercial'} as const
export type SearchOptionsRequestType = (typeof SearchOptionsRequestType)[keyof typeof SearchOptionsRequestType]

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
  my: ['REGION', 'DISTRICT', 'AREA', 'PROPERTY'],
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

/** Names of what a suggestion is that would leave its own name no room. */
export const SUGGESTION_DISPLAY_TYPE_MAPPER: Partial<Record<string, string>> = {
  'Apartment / Condo / Service Residence': 'Condo',
  'Terrace / Link House': 'Terrace',
  'Semi-Detached House': 'Semi-D',
  'Bungalow / Villa': 'Bungalow',
}

export function getSearchOptionsRequestType(criteria?: SearchCriteria): SearchOptionsRequestType {
  return criteria?.isCommercial ? SearchOptionsRequestType.Commercial : SearchOptionsRequestType.Residential
}

/** What the autocomplete service is to suggest and to leave out. */
export function getSearchOptionsRelativeData(requestType?: SearchOptionsRequestType) {
  const country = buildConfig.COUNTRY
  switch (requestType) {
    case SearchOptionsRequestType.Residential:
      return {
        objectType: OBJECT_TYPE_INCLUSION_RESIDENTIAL[country],
        propertyTypeGroupExclude: PROPERTY_TYPE_GROUP_EXCLUSION_RESIDENTIAL,
      }
    case SearchOptionsRequestType.Commercial:
      return {
        objectType: OBJECT_TYPE_INCLUSION_COMMERCIAL[country],
        propertyTypeGroupExclude: PROPERTY_TYPE_GROUP_EXCLUSION_COMMERCIAL[country],
      }
    default:
      return {}
  }
}
