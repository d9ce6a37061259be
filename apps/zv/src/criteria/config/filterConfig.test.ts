import {filterFieldOf} from '../filterFields'
import {FILTER_CONFIG} from './filterConfig'
import {filterRows, type FilterRow} from './filterRows'

const withoutField = ['location', 'filter', 'saveSearch']

test.each(['sg', 'my', 'th'] as const)('the rows of %s hang together', country => {
  const {FILTER, QUICK_FILTER, CONDITION} = FILTER_CONFIG[country]
  const searches = [FILTER, QUICK_FILTER].flatMap(({residential, commercial}) =>
    [residential, commercial].flatMap(({sale, rent}) => [sale, rent]),
  )
  const lists = [...searches, FILTER.new_launches, QUICK_FILTER.new_launches_v2].map(({values}) => values)
  for (const rows of lists) {
    const all = rows.flatMap((row): FilterRow[] => [row, ...(row.childFilters ?? [])])
    expect(all.flatMap(({id}) => id).filter(id => !filterFieldOf(id) && !withoutField.includes(id))).toEqual([])
    expect(all.filter(({conditionKey}) => conditionKey && !CONDITION.some(({id}) => id === conditionKey))).toEqual([])
    expect(new Set(rows.map(({id}) => id[0])).size).toBe(rows.length)
  }
})

test('each row is offered somewhere', () => {
  const offered = JSON.stringify(Object.values(FILTER_CONFIG))
  const rows = Object.entries(filterRows({areaUnit: 'filter_sqft', landUnit: 'filter_sqft'}))
  expect(rows.filter(([, {id, type}]) => !offered.includes(JSON.stringify({id, type}).slice(0, -1))).map(([name]) => name)).toEqual([])
})

test('one Malaysian row stands for three toggles', () => {
  expect(FILTER_CONFIG.my.FILTER.residential.sale.values).toContainEqual({
    id: ['onlyOnZorvani'],
    type: 'multi-switch',
    title: 'filter_only_on_zorvani',
    viewAttributes: {},
    defaultSelectedCode: '',
  })
})
