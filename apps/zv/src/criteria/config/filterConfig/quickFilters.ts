import type {CountryFilterConfig, FilterRow, filterRows} from '../filterRows'

/** The pills above the results. `forHomes` is what homes are narrowed by beside type, price and bedrooms. */
export function quickFilters(rows: ReturnType<typeof filterRows>, forHomes: FilterRow): CountryFilterConfig['QUICK_FILTER'] {
  const always = [rows.allFilters, rows.propertyType, rows.price]
  const home = {values: [...always, rows.beds, forHomes, rows.saveSearch]}
  const work = {values: [...always, rows.floorSize, rows.saveSearch]}
  return {
    residential: {sale: home, rent: home},
    commercial: {sale: work, rent: work},
    new_launches_v2: {values: [...always, rows.beds, rows.completionYear, rows.sort]},
  }
}
