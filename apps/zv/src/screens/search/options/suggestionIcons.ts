/*
 * Picks the icon that stands beside a suggestion. Most object types map straight to an icon, but a
 * property is looked up by its type label, in a map built once from the property types of all
 * three markets. Whatever can't be placed gets a placeholder, so callers always have something to
 * draw.
 */
import type {ComponentType} from 'react'
import {LISTING_TYPE_GROUP_CONDO, LISTING_TYPE_GROUP_HDB} from '@/core/market-data/codes'
import {propertyTypes as myPropertyTypes} from '@/core/market-data/propertyTypes/my'
import {propertyTypes as sgPropertyTypes} from '@/core/market-data/propertyTypes/sg'
import {propertyTypes as thPropertyTypes} from '@/core/market-data/propertyTypes/th'
import type {PropertyTypeGroup} from '@/core/market-data/types'
import {AreaLandAreaOutline} from '@/design-system/icons/AreaLandAreaOutline'
import {AsteriskPlaceholderOutline} from '@/design-system/icons/AsteriskPlaceholderOutline'
import {BuildingOutline} from '@/design-system/icons/BuildingOutline'
import {BuildingsOutline} from '@/design-system/icons/BuildingsOutline'
import {BusinessShopStoreOutline} from '@/design-system/icons/BusinessShopStoreOutline'
import {GraduateCapStudyEducationAcademicStudentFill} from '@/design-system/icons/GraduateCapStudyEducationAcademicStudentFill'
import {HomeRoofHouseOutline} from '@/design-system/icons/HomeRoofHouseOutline'
import {MapOutline} from '@/design-system/icons/MapOutline'
import {RoadOutline} from '@/design-system/icons/RoadOutline'
import {TrainMrtOutline} from '@/design-system/icons/TrainMrtOutline'
import {SuggestionObjectType} from '@zv/criteria/SuggestionObjectType'

export type SuggestionIcon = ComponentType<any>

/**
 * Property is left out, as its icon depends on the label. A type without an entry gives undefined
 * and ends at the placeholder.
 */
const objectTypeIcons: Partial<Record<string, SuggestionIcon>> = {
  [SuggestionObjectType.Region]: MapOutline,
  [SuggestionObjectType.District]: AreaLandAreaOutline,
  [SuggestionObjectType.Area]: AreaLandAreaOutline,
  [SuggestionObjectType.Neighborhood]: AreaLandAreaOutline,
  [SuggestionObjectType.SubNeighborhood]: AreaLandAreaOutline,
  [SuggestionObjectType.HdbEstate]: BuildingsOutline,
  [SuggestionObjectType.MrtStation]: TrainMrtOutline,
  [SuggestionObjectType.Transportation]: TrainMrtOutline,
  [SuggestionObjectType.School]: GraduateCapStudyEducationAcademicStudentFill,
  [SuggestionObjectType.Street]: RoadOutline,
}

/**
 * Commercial is tested first, so it outweighs the code. Of the rest, any group that is neither HDB
 * nor condo is drawn as a house.
 */
function groupIcon({code, commercial}: PropertyTypeGroup) {
  if (commercial) return BusinessShopStoreOutline
  if (code === LISTING_TYPE_GROUP_HDB) return BuildingsOutline
  return code === LISTING_TYPE_GROUP_CONDO ? BuildingOutline : HomeRoofHouseOutline
}

/** A property is labelled with its type, in the language of the answer. */
const propertyIcons = new Map(
  [...sgPropertyTypes, ...myPropertyTypes, ...thPropertyTypes].flatMap(group =>
    [group.name.en, group.name.th ?? ''].map(name => [name, groupIcon(group)] as const),
  ),
)

/**
 * Both parts are trimmed before the lookup, but the match is otherwise exact, case included.
 */
export function suggestionIconOf(objectType = '', displayType = ''): SuggestionIcon {
  const type = objectType.trim()
  const label = displayType.trim()
  const icon = type === SuggestionObjectType.Property ? propertyIcons.get(label) : objectTypeIcons[type]
  // An icon needs a label as well as a type: a street with an empty display type gets the
  // placeholder although RoadOutline is known. This also keeps an empty label from matching the ''
  // key that groups without a Thai name leave in the map.
  return (type && label && icon) || AsteriskPlaceholderOutline
}
