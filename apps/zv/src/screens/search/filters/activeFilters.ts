import type {t as translate} from '@/core/i18n/older/t'
import {getFilterCount} from '@zv/criteria/filterCount'
import {chosenText} from './fields/chosenText'
import type {FilterFieldsModel} from './FilterFieldsModel'

/** The filters that narrow a search, each in words. */
export function activeFilters(filters: FilterFieldsModel, t: typeof translate) {
  const {property_type, property_type_code} = filters.searchCriteria
  // A market whose shops and offices are one group starts with it: nobody has chosen it.
  const hasType = getFilterCount({property_type, property_type_code}) > 0
  return filters.narrowingRows.flatMap(row => {
    if (row.id[0] === 'property_type' && !hasType) return []
    const choice = chosenText(row, filters, t)
    const description = row.type === 'switch' ? choice : t('filter_on', {filter: t(row.title), choice})
    return choice && description ? {code: row.id[0], description, row} : []
  })
}
