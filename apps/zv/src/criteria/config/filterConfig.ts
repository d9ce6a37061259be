import type {Market} from '@/core/market-data/types'
import {myFilterConfig} from './filterConfig/my'
import {sgFilterConfig} from './filterConfig/sg'
import {thFilterConfig} from './filterConfig/th'
import type {CountryFilterConfig, FilterRow} from './filterRows'

/** Which filters each market offers, in their order on the screen. */
export const FILTER_CONFIG: Record<Market, CountryFilterConfig> = {sg: sgFilterConfig, my: myFilterConfig, th: thFilterConfig}

/** The rows of one kind of search; none for a search over both markets. */
export function filterRowsOf(country: Market, market = 'residential', intent = 'sale'): FilterRow[] {
  const {residential, commercial} = FILTER_CONFIG[country].FILTER
  const byIntent = {residential, commercial}[market]
  return byIntent?.[intent as keyof typeof byIntent]?.values ?? []
}
