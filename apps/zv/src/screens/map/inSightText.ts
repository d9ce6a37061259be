import {formatThousands} from '@/core/text/numbers'
import type {Translation} from '@zv/base/providers/TranslationProvider'
import {formatSelectionText} from '@zv/criteria/formatSelectionText'
import type {MapSearchViewModel} from './MapSearchViewModel'

/** How many homes of the search are in sight. Wherever people look, those of its place alone are counted. */
export function inSightText({searchCriteria, isNowhere, locale}: MapSearchViewModel, count: number, t: Translation['t']) {
  const {autoSuggestionItem, freetext} = searchCriteria
  const place = autoSuggestionItem ? formatSelectionText(autoSuggestionItem) : freetext
  if (isNowhere) return t('map_search_nowhere')
  if (!count) return t(place ? 'map_search_place_not_in_sight' : 'map_search_none_in_sight', {place})
  return t(place ? 'map_search_place_in_sight' : 'map_search_in_sight', {count, number: formatThousands(count, locale), place})
}
