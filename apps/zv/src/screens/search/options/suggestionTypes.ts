import {
  OBJECT_TYPE_INCLUSION_COMMERCIAL,
  OBJECT_TYPE_INCLUSION_RESIDENTIAL,
  PROPERTY_TYPE_GROUP_EXCLUSION_COMMERCIAL,
  PROPERTY_TYPE_GROUP_EXCLUSION_RESIDENTIAL,
  SearchOptionsRequestType,
} from '@/core/constants/search'
import {buildConfig} from '@/platform/build-config'
import type {SearchCriteria} from '@zv/criteria/SearchCriteria'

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
