import {ListingIntent} from '@/core/market-data/codes'
import {buildConfig} from '@/platform/build-config'
import {filterRowsOf} from './config/filterConfig'
import {filterFieldOf} from './filterFields'

const idsOf = (market: string | undefined, intent: string) =>
  filterRowsOf(buildConfig.COUNTRY, market, intent).flatMap(({id, childFilters = []}) => [
    ...id,
    ...childFilters.flatMap(child => child.id),
  ])

/** What only homes to buy, or only those to rent, are narrowed by. Prices are asked for on both sides and mean something else on each. */
export function fieldsOfIntent(intent: string, market?: string) {
  const otherSide = idsOf(market, intent === ListingIntent.Rent ? ListingIntent.Sale : ListingIntent.Rent)
  return idsOf(market, intent).flatMap(id => {
    const filter = filterFieldOf(id)
    return filter && (filter.perIntent || !otherSide.includes(id)) ? filter.field : []
  })
}
