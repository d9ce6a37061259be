import {t} from '@/core/i18n/older/t'
import type {SuggestionFields} from './AutoSuggestionItem'
import {SuggestionObjectType} from './SuggestionObjectType'

/** A chosen place in a few words: its name, or the first of several with the number of the others. */
export function formatSelectionText({objectType, displayText}: SuggestionFields) {
  if (objectType === SuggestionObjectType.FreeText || objectType === SuggestionObjectType.Location) return displayText
  const isState = objectType === SuggestionObjectType.State
  const names = displayText.split(',').map(name => name.trim())
  // The last two of a state search are the district and the state around the chosen areas.
  if (isState && names.length === 2) return displayText
  const places = (isState && names.length > 2 ? names.slice(0, -2) : names).sort(
    (one, other) => Number(isRest(one)) - Number(isRest(other)) || one.localeCompare(other),
  )
  return places.length > 1 ? t('filter_search_selected', {selection: places[0], number: places.length - 1}) : places[0]
}

const isRest = (name: string) => name.toLowerCase().startsWith('other')
