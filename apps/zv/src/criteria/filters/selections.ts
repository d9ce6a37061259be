import type {t as translate} from '@/core/i18n/older/t'
import {Icon} from '@zv/kit/icons/font/Icon'
import {QuickFilterCode} from '../config/codes'
import type {FilterChoice} from '../config/filterReference'
import type {FilterId} from '../filterFields'

// What was chosen, as filters keep and show it.

/** A list without a choice is no value. */
export const processMultiChipValue = (list: string[]) => (list[0] ? list : undefined)

/** What a closed row says: how many were chosen, or the one value that it has. */
export function getExpandableViewValue<Value>(value: Value, t: typeof translate) {
  if (!Array.isArray(value)) return value
  return value.length ? t('filter_selected', {number: value.length}) : ''
}

export const getQuickFilterViewValue = (list: readonly string[]) => list.join(', ')

export const keyExtractor = ({description}: FilterChoice, index: number) => `${index}-${description}`

export function getQuickFilterIcon(id: string, isSaved: boolean) {
  if (id === 'saveSearch') return isSaved ? Icon.SavedSearchFilled : Icon.SavedSearch
  return {filter: Icon.Filter, sort: Icon.Sort}[id]
}

/** The filter that a pill above the results leads to on the filter screen. */
export function mapQuickFilterCode(code: string): FilterId {
  if (code === QuickFilterCode.Bedrooms) return 'beds'
  return code === QuickFilterCode.AnyPrice ? 'maxprice' : 'property_type'
}
