import {filterSteps} from '@/core/market-data/filterSteps'
import * as values from '@/core/market-data/filterValues'
import {propertyTypes} from '@/core/market-data/propertyTypes/my'
import type {MicroChannelCombination} from './FiltersModel'

/** A coded choice, as people read it. */
export interface Option<Id = string> {
  id: Id
  title: string
}

export interface PropertyTypeOption extends Option {
  /** Everything of one market: a heading of the list. */
  highlight?: boolean
  /** Its own types, after the whole of them. */
  subBuildingType?: Option[]
}

/** A number of rooms; without a `min` any will do. */
export interface CountOption {
  title: string
  min: string | null
  max?: string
}

const coded = (list: values.FilterValue[]): Option[] => list.map(({code: id, name}) => ({id, title: name.en}))

/** What stands for a single room where bedrooms are counted. */
export const ROOM = '-1'

const any: CountOption = {title: 'Any', min: null}
const atLeast = (most: number): CountOption[] =>
  Array.from({length: most}, (_, index) => ({title: `${index + 1}+`, min: String(index + 1)}))

const typesOf = (isCommercial: boolean): PropertyTypeOption[] =>
  propertyTypes
    .filter(({commercial}) => commercial === isCommercial)
    .map(({code: id, name, types}) => ({
      id,
      title: name.en,
      subBuildingType: types.length > 1 ? [{id, title: 'All of these'}, ...coded(types)] : undefined,
    }))

/** What comes after the start: up to each end in steps of its own. */
const steps = (start: number, ...stretches: [end: number, step: number][]) =>
  stretches.flatMap(([end, step], index) => {
    const from = index ? stretches[index - 1][0] : start
    return Array.from({length: (end - from) / step}, (_, place) => from + (place + 1) * step)
  })

/** All that the filters offer. The first of `channel` and `propertyType` are the defaults. */
export const filterOptions = {
  channel: [
    {id: 'combined', title: 'All'},
    {id: 'subsale', title: 'Subsale'},
    {id: 'new', title: 'New launch'},
    {id: 'auction', title: 'Auction'},
  ] satisfies Option<MicroChannelCombination>[],
  propertyType: [
    {id: 'AR', title: 'All residential', highlight: true},
    ...typesOf(false),
    {id: 'AC', title: 'All commercial', highlight: true},
    ...typesOf(true),
  ] as PropertyTypeOption[],
  bedrooms: [any, {title: 'Room', min: ROOM}, {title: 'Studio', min: '0', max: '0'}, ...atLeast(5)] as CountOption[],
  bathrooms: [any, ...atLeast(4)],
  carparks: [any, ...atLeast(4)],
  furnishing: coded(values.furnishing),
  tenure: [
    {id: 'F', title: 'Freehold'},
    {id: 'L', title: 'Leasehold'},
  ],
  roomType: coded(values.roomTypes),
  builtUp: filterSteps.my.floorSize.residential,
  landSize: filterSteps.my.landSize,
  // A slider has no field for a price that it leaves out.
  salePrice: steps(
    50_000,
    [1_000_000, 50_000],
    [2_000_000, 100_000],
    [3_000_000, 250_000],
    [5_000_000, 1_000_000],
    [10_000_000, 2_500_000],
  ),
  rentPrice: steps(200, [2000, 100], [4000, 250], [6000, 500], [10_000, 1000], [20_000, 5000]),
} as const

/** Plots of every kind, which people come to from what was paid for such: the list has them by what may be built there. */
export const ALL_LAND: Option = {id: 'G', title: 'All land'}

/** What the chosen property type, or the sub-type, is called. */
export function propertyTypeTitle(id: string | null): string | undefined {
  const {propertyType} = filterOptions
  const types = [...propertyType, ...propertyType.flatMap(({subBuildingType}) => subBuildingType ?? []), ALL_LAND]
  return types.find(option => option.id === id)?.title
}
