import type {TextParams} from '@/core/i18n/tables'

export interface FloorAndLand {
  floor?: string
  land?: string
}

type Say = (key: 'search_results_floor_area_format' | 'search_results_land_area_format', params: TextParams) => string

/** Adds the word that tells floor and land apart. A floor without land needs none. */
export const tellApart = ({floor, land}: FloorAndLand, t: Say): FloorAndLand => ({
  ...(floor && {floor: land ? t('search_results_floor_area_format', {floorArea: floor}) : floor}),
  ...(land && {land: t('search_results_land_area_format', {landArea: land})}),
})

/** Where only one price per area is shown, it is the land's, if there is land. */
export const mainPriceOf = ({floor, land}: FloorAndLand) => land ?? floor
