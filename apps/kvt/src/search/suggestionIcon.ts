import type {SvgIcon} from '@/design-system/icon/Icon'
import {BuildingOutline} from '@/design-system/icons/BuildingOutline'
import {HomeRoofHouseOutline} from '@/design-system/icons/HomeRoofHouseOutline'
import {LoadingBayOutline} from '@/design-system/icons/LoadingBayOutline'
import {MapOutline} from '@/design-system/icons/MapOutline'
import {MapPinLocationOutline} from '@/design-system/icons/MapPinLocationOutline'
import {NewProjectDeveloperOutline} from '@/design-system/icons/NewProjectDeveloperOutline'
import {SearchMagnifyingGlassOutline} from '@/design-system/icons/SearchMagnifyingGlassOutline'
import {SparkleStarsOutline} from '@/design-system/icons/SparkleStarsOutline'
import {TrainMrtOutline} from '@/design-system/icons/TrainMrtOutline'
import type {Search, Suggestion} from './Search'

/** What stands there, by the first words that fit. */
const buildings: readonly [RegExp, SvgIcon][] = [
  [/factory|warehouse|industrial/i, LoadingBayOutline],
  [/^commercial/i, BuildingOutline],
  [/terrace|townhouse|semi-d|bungalow|cluster|residential land/i, HomeRoofHouseOutline],
]

/** Of what can be picked, and of searches for it. */
const kinds: Partial<Record<string, SvgIcon>> = {
  location: MapPinLocationOutline,
  place: MapPinLocationOutline,
  global: MapPinLocationOutline,
  transportationStation: TrainMrtOutline,
  poi: TrainMrtOutline,
  developer: NewProjectDeveloperOutline,
  development: SparkleStarsOutline,
}

/** Tells a row of houses from a tower, and a township from a town. */
export function suggestionIcon({type = '', label}: Pick<Suggestion, 'type' | 'label'>): SvgIcon {
  const kind = label?.trim() ?? ''
  if (type === 'property') return buildings.find(([words]) => words.test(kind))?.[1] ?? BuildingOutline
  if (type === 'location' && kind === 'Township') return MapOutline
  return kinds[type] ?? SearchMagnifyingGlassOutline
}

/** Tells homes in a place from those around the station of the same name. */
export const searchIcon = ({type, suggestion: [picked]}: Search) => suggestionIcon(picked?.type ? picked : {type})
