/*
 * Splits the object id of a station place into codes, so 'NS1, EW13' gives NS1 and EW13; other
 * places, or none, give an empty list.
 */
import type {SuggestionFields} from '@zv/criteria/AutoSuggestionItem'
import {SuggestionObjectType} from '@zv/criteria/SuggestionObjectType'

const stationTypes: readonly string[] = [SuggestionObjectType.OstrelMrtStation, SuggestionObjectType.SingleMrtStation]

/** The stations that a search looks around. */
export const stationCodesOf = (place?: SuggestionFields) =>
  place && stationTypes.includes(place.objectType) ? String(place.objectId).split(/, ?/) : []
