import {t} from '@/core/i18n/older/t'
import {ANY_CODE, LISTING_TYPE_GROUP_HDB, LISTING_TYPE_GROUP_LAND} from '@/core/market-data/codes'
import {buildConfig} from '@/platform/build-config'
import type {FilterChoice} from '../config/filterReference'

// Lists of choices, as filters offer them.

/** Puts a choice of that name in front, which stands for no choice. One that is there already becomes it. */
export function addDefaultValue(list: readonly FilterChoice[] = [], description: string): FilterChoice[] {
  if (!list.some(choice => choice.description === description)) return [{code: ANY_CODE, description}, ...list]
  return list.map(choice => (choice.description === description ? {...choice, code: ANY_CODE} : choice))
}

export function addDefaultSelection({list, text = t('all')}: {list?: readonly FilterChoice[]; text?: string}) {
  return addDefaultValue(list, text)
}

/** A long list of counts ends in one choice for all the higher ones. */
export function mergeMultiSelectionList({list, isBed = true, length = 5}: {list: FilterChoice[]; isBed?: boolean; length?: number}) {
  if (list.length <= length) return list
  return [...list.slice(0, length), {code: t(isBed ? 'beds_5plus' : 'baths_5plus'), description: '5+'}]
}

/** "3 bedrooms" becomes "3". */
export function removeExcessDescription({list}: {list: FilterChoice[]}): FilterChoice[] {
  return list.map(({code, description}) => ({code, description: description.split(' ')[0]}))
}

/** New launches are neither public housing nor bare land. */
export function processNewLaunchPropertyList({list}: {list: FilterChoice[]}) {
  const unfit = buildConfig.COUNTRY === 'sg' ? LISTING_TYPE_GROUP_HDB : LISTING_TYPE_GROUP_LAND
  return list.filter(({code}) => code !== unfit)
}

/** The choices below a path of codes, without what lies below them unless they are wanted whole. */
export function getFilterReferenceDataChildrenFor(
  tree: FilterChoice[] | undefined,
  path: readonly string[],
  isFlat = true,
): FilterChoice[] | undefined {
  const children = path.reduce((choices, code) => choices?.find(choice => choice.code === code)?.children, tree)
  return isFlat ? children?.map(({code, description, isHidden}) => ({code, description, ...(isHidden && {isHidden})})) : children
}
