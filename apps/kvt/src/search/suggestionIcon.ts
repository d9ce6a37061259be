import type {SvgIcon} from '@/design-system/icon/Icon'
import {BuildingOutline} from '@/design-system/icons/BuildingOutline'
import {HomeRoofHouseOutline} from '@/design-system/icons/HomeRoofHouseOutline'
import {LoadingBayOutline} from '@/design-system/icons/LoadingBayOutline'
import {MapOutline} from '@/design-system/icons/MapOutline'
import {MapPinLocationOutline} from '@/design-system/icons/MapPinLocationOutline'
import {NewProjectDeveloperOutline} from '@/design-system/icons/NewProjectDeveloperOutline'
import {SparkleStarsOutline} from '@/design-system/icons/SparkleStarsOutline'
import {TrainMrtOutline} from '@/design-system/icons/TrainMrtOutline'
import type {SuggestionItem} from './fetchSuggestions'

/** What stands there, by the first words that fit. */
const buildings: readonly [RegExp, SvgIcon][] = [
  [/factory|warehouse|industrial/i, LoadingBayOutline],
  [/^commercial/i, BuildingOutline],
  [/terrace|townhouse|semi-d|bungalow|cluster|residential land/i, HomeRoofHouseOutline],
]

/** Tells a row of houses from a tower, and a township from a town. */
export function suggestionIcon({type, label}: Pick<SuggestionItem, 'type' | 'label'>): SvgIcon {
  const kind = label?.trim() ?? ''
  if (type === 'property') return buildings.find(([words]) => words.test(kind))?.[1] ?? BuildingOutline
  if (type === 'location') return kind === 'Township' ? MapOutline : MapPinLocationOutline
  return {transportationStation: TrainMrtOutline, developer: NewProjectDeveloperOutline, development: SparkleStarsOutline}[type]
}
