import {QuickFilterCode} from '../config/filterCodes'
import type {FilterId} from '../filterFields'

/** The filter that a pill above the results leads to on the filter screen. */
export function mapQuickFilterCode(code: string): FilterId {
  if (code === QuickFilterCode.Bedrooms) return 'beds'
  return code === QuickFilterCode.AnyPrice ? 'maxprice' : 'property_type'
}
