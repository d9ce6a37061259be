import {buildConfig} from '@/platform/build-config'
import * as filterIds from './filterIds'
import {injectViewId} from './injectViewId'
import {newHomesScreen} from './tables/home'
import {ldpScreen} from './tables/listing'

jest.mock('@/platform/build-config', () => ({buildConfig: {}}))

test.each([
  ['true', 'list', {testID: 'list'}],
  ['true', 12, {testID: '12'}],
  ['true', '', {}],
  ['true', 0, {}],
  ['true', undefined, {}],
  ['TRUE', 'list', {}],
  ['1', 'list', {}],
  [undefined, 'list', {}],
])('with the switch at %s the id %p gives %p', (enabled, id, props) => {
  Object.assign(buildConfig, {IS_AUTOMATION_UTILS_ENABLED: enabled})
  expect(injectViewId(id)).toEqual(props)
})

test.each([
  ['minprice', 'priceDropDown', undefined, 'priceMin', 'priceFilter'],
  ['maxprice', 'priceDropDown', undefined, 'priceMax', 'priceFilter'],
  ['mintop', 'buildYearDropDown', undefined, 'buildYearMin', undefined],
  ['freetext', 'keywordsDropDown', 'keywordTextBox', undefined, undefined],
  ['keyword', 'keywordsDropDown', 'keywordTextBox', undefined, undefined],
  ['floor_level', 'floorLevelDropDown', undefined, undefined, undefined],
  ['sort', undefined, undefined, undefined, 'sortFilter'],
  ['toString', undefined, undefined, undefined, undefined],
])('ids of the filter %s', (id, row, field, picker, quick) => {
  const {getFilterExpandableId, getFilterFieldId, getFilterDropdownId, getQuickFilterId} = filterIds
  expect([getFilterExpandableId(id), getFilterFieldId(id), getFilterDropdownId(id), getQuickFilterId(id)]).toEqual([
    row,
    field,
    picker,
    quick,
  ])
})

test('options are numbered from the base id', () => {
  expect(filterIds.getFilterFieldOptionsId('minprice', 0)).toEqual(['minprice'])
  expect(filterIds.getFilterFieldOptionsId('minprice', 2)).toEqual(['minprice-0', 'minprice-1'])
})

test('ids that the UI suite knows by another name than their key', () => {
  expect([ldpScreen.backButton, ldpScreen.priceComparison.title, newHomesScreen.saveSearchButton]).toEqual([
    'backBtn',
    'priceInsight',
    'newHomeSaveSearchButton',
  ])
})
