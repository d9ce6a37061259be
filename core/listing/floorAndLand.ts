import type {TextParams} from '@/core/i18n/tables'

export interface FloorAndLand {
  floor?: string
  land?: string
}

type FloorKey = 'search_results_floor_area_format' | 'floor_price_format'
type Say = (key: FloorKey | 'search_results_land_area_format', params: TextParams) => string

/** Adds the word that tells floor and land apart, of sizes or of prices. A floor without land needs none. */
export const tellApart = ({floor, land}: FloorAndLand, t: Say, key: FloorKey = 'search_results_floor_area_format'): FloorAndLand => ({
  ...(floor && {floor: land ? t(key, {floorArea: floor}) : floor}),
  ...(land && {land: t('search_results_land_area_format', {landArea: land})}),
})

/** Where only one price per area is shown, it is the land's, if there is land. */
export const mainPriceOf = ({floor, land}: FloorAndLand) => land ?? floor
