import {SuggestionObjectType} from '@/core/constants/search'
import type {SuggestionFields} from '@zv/criteria/AutoSuggestionItem'

const stationTypes: readonly string[] = [SuggestionObjectType.OstrelMrtStation, SuggestionObjectType.SingleMrtStation]

/** The stations that a search looks around. */
export const stationCodesOf = (place?: SuggestionFields) =>
  place && stationTypes.includes(place.objectType) ? String(place.objectId).split(/, ?/) : []
