import {PriceType} from '../../core/market-data/codes.ts'
import {unusualListers} from './agents.ts'
import type {Listing, UnitType} from './types.ts'

const SQM = 0.0929

/** Floor areas of a project's types of home in square feet, and the bedrooms of the smallest. */
const layouts = {flats: {sizes: [480, 710, 1020, 1460], from: 1}, houses: {sizes: [1850, 2300, 2900], from: 3}}

function unitTypes({id, project, market}: Listing): UnitType[] {
  const {sizes, from} = layouts[project.group === 'N' ? 'flats' : 'houses']
  return sizes.map((size, index) => {
    const area = market === 'th' ? Math.round(size * SQM) : size
    const bedrooms = from + index
    return {
      id: id * 10 + index,
      unitTypeId: project.id * 10 + index,
      // The largest homes are the first to be sold.
      active: index < (project.launch && project.id % 3 === 0 ? 2 : 3),
      name: `${'ABCD'[index]}${bedrooms}`,
      bedrooms,
      bathrooms: Math.max(1, bedrooms - 1),
      minArea: area,
      maxArea: Math.round(area * 1.12),
      minPrice: Math.round((area * project.salePerArea) / 10000) * 10000,
      maxPrice: Math.round((area * 1.12 * project.salePerArea * 1.08) / 10000) * 10000,
    }
  })
}

/** What is different when a developer offers the whole project. */
export function wholeProject(home: Listing): Partial<Listing> {
  const types = unitTypes(home)
  const [smallest] = types
  const {launch} = home.project
  return {
    subType: 'PROJ',
    agent: unusualListers(home.market).developer,
    unitTypes: types,
    bedrooms: smallest.bedrooms,
    bathrooms: smallest.bathrooms,
    floorArea: smallest.minArea,
    landArea: undefined,
    price: smallest.minPrice,
    priceOnRequest: launch?.prices === PriceType.Ask,
    videos: launch?.isFilmed ? ['file'] : [],
    floor: undefined,
    floorLevel: undefined,
    block: undefined,
    unit: undefined,
    extraRooms: undefined,
    features: [],
    pictures: 9,
    // Each type of home has its own.
    floorPlans: 0,
  }
}
