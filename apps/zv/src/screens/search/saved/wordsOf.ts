import type {LocaleCode} from '@/core/config/markets'
import type {t as translate} from '@/core/i18n/older/t'
import type {FilterId} from '@zv/criteria/filterFields'
import type {SearchCriteria} from '@zv/criteria/SearchCriteria'
import {chosenText} from '../filters/fields/chosenText'
import type {FilterDependencies} from '../filters/FilterFieldsModel'
import {PendingFilters} from '../filters/PendingFilters'
import {preparedItems} from '../options/recent/preparedItems'

/** These stand in the short form of a search. */
const told: FilterId[] = [
  ...(['location', 'autoSuggestion', 'listing_type', 'sort', 'property_type', 'minprice', 'rentalType', 'beds'] as const),
  ...(['minsize', 'baths', 'minPricePerArea', 'tenure', 'mintop', 'floor_level', 'distanceToMRT', 'newProject'] as const),
]

/** All that a search looks for, in the words of its filters. */
export function wordsOf(
  criteria: SearchCriteria,
  dependencies: FilterDependencies & {appState: {locale: LocaleCode}},
  t: typeof translate,
) {
  const filters = new PendingFilters(dependencies, criteria)
  const others = filters.filterComponentList
    .flatMap(row => [row, ...(row.childFilters ?? [])])
    .filter(row => !told.includes(row.id[0]) && filters.isVisible(row))
    .flatMap(row => {
      const text = chosenText(row, filters, t)
      // Nobody knows what a mere number counts.
      return text && /^[\d+, ]+$/.test(text) ? `${t(row.title)}: ${text}` : (text ?? [])
    })
  return [...preparedItems(criteria, dependencies.appState.locale), ...others]
}
