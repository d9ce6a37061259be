import type {Market} from '@/core/market-data/types'
import type {ListingAnswer} from './ListingAnswer'

/** Which level of the location hierarchy is a market's region, district and area. */
const levels: Record<Market, {region: string; district: string; area?: string}> = {
  my: {region: '300', district: '600', area: '700'},
  sg: {region: '200', district: '500'},
  th: {region: '300', district: '500', area: '600'},
}

/** Region, district and area of a listing. */
export function placeOf(list: NonNullable<ListingAnswer['location']>['levels'] = [], market: Market) {
  const at = (level?: string) => list.findLast(entry => entry.level === level)
  const [region, district, area] = [levels[market].region, levels[market].district, levels[market].area].map(at)
  return {
    regionCode: region?.id,
    regionText: region?.value,
    districtCode: district?.id,
    districtText: district?.value,
    areaCode: area?.id,
    areaText: area?.value,
  }
}
