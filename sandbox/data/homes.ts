import type {Market} from '../../core/market-data/types.ts'
import {agentsOf} from './agents.ts'
import {projectsOf} from './projects.ts'
import {Random} from './random.ts'
import type {Listing, PlacedProject} from './types.ts'

interface Layout {
  bedrooms?: number
  bathrooms?: number
  extraRooms?: number
  floorArea?: number
  landArea?: number
}

const SQFT_PER_SQM = 10.764

/** Floor areas of flats by bedrooms, in square feet. */
const flatSizes = [
  [280, 420],
  [440, 590],
  [640, 890],
  [960, 1280],
  [1380, 1750],
  [2100, 2900],
]

/** Landed homes: floor area, land area and bedrooms. */
const houses: Record<string, {floor: [number, number]; land: [number, number]; bedrooms: [number, number]}> = {
  TERRA: {floor: [1900, 2800], land: [1500, 2000], bedrooms: [3, 5]},
  TER2: {floor: [1700, 2400], land: [1300, 1700], bedrooms: [4, 4]},
  TOWN: {floor: [1250, 2300], land: [900, 1500], bedrooms: [3, 4]},
  SEMI: {floor: [3000, 4200], land: [2900, 3800], bedrooms: [4, 6]},
  BUNG: {floor: [3600, 7000], land: [4500, 9500], bedrooms: [4, 7]},
  VIL: {floor: [2200, 4100], land: [3600, 6200], bedrooms: [3, 5]},
}

const publicFlats: Record<string, Layout> = {
  '3NG': {bedrooms: 2, bathrooms: 2, floorArea: 721},
  '4A': {bedrooms: 3, bathrooms: 2, floorArea: 990},
  '5I': {bedrooms: 3, bathrooms: 2, extraRooms: 1, floorArea: 1216},
  EM: {bedrooms: 4, bathrooms: 3, floorArea: 1571},
}

function layoutOf({group, type, commercial}: PlacedProject, random: Random, market: Market): Layout {
  if (group === 'L' && type.endsWith('LAND')) return {landArea: random.whole(40, 120) * 100}
  if (commercial) return {floorArea: random.whole(6, 38) * 100 + random.whole(0, 99), bathrooms: random.whole(1, 2)}
  if (group === 'H') return publicFlats[type]
  // A detached house in Thailand is the size of a villa.
  const house = group === 'N' ? undefined : houses[market === 'th' && type === 'BUNG' ? 'VIL' : type]
  if (house) {
    const bedrooms = random.whole(...house.bedrooms)
    return {
      bedrooms,
      bathrooms: Math.max(2, bedrooms - random.whole(0, 1)),
      extraRooms: random.chance(0.4) ? 1 : undefined,
      floorArea: random.whole(...house.floor),
      landArea: random.whole(...house.land),
    }
  }
  const bedrooms = random.pick(market === 'th' ? [0, 1, 1, 1, 2, 2, 3] : [1, 2, 2, 3, 3, 3, 4, 5])
  const [low, high] = flatSizes[bedrooms]
  return {
    bedrooms,
    bathrooms: Math.max(1, bedrooms - (bedrooms > 2 ? 1 : 0)),
    extraRooms: bedrooms > 2 && random.chance(0.25) ? 1 : undefined,
    floorArea: random.whole(low, high),
  }
}

/** Asked prices are round, or end in a lucky number. */
function asked(price: number, intent: Listing['intent'], market: Market, random: Random): number {
  const step = {sg: {SALE: 10000, RENT: 100}, my: {SALE: 5000, RENT: 50}, th: {SALE: 10000, RENT: 500}}[market][intent]
  const round = Math.max(step, Math.round(price / step) * step)
  return intent === 'SALE' && market !== 'th' && random.chance(0.3) ? Math.floor(round / 100000) * 100000 + 88000 : round
}

export const firstId: Record<Market, number> = {sg: 25000001, my: 41000001, th: 61000001}

const featureChoices = ['AIRC', 'BALC', 'BTHTB', 'CITYV', 'CORN', 'RENO', 'WICL', 'WAS', 'WHEAT', 'MAID']

/** The home at this place in the market's list. The same place always gives the same home. */
export function makeHome(market: Market, index: number, project: PlacedProject, intent: Listing['intent']): Listing {
  const random = new Random(`${market} ${index}`)
  const layout = layoutOf(project, random, market)
  if (market === 'th') {
    if (layout.floorArea) layout.floorArea = Math.round(layout.floorArea / SQFT_PER_SQM)
    if (layout.landArea) layout.landArea = Math.round(layout.landArea / SQFT_PER_SQM / 4) * 4
  }
  // Land decides the price of a Singapore house, the building elsewhere.
  const pricedArea = (market === 'sg' && layout.landArea) || layout.floorArea || layout.landArea || 1
  const perArea = (intent === 'SALE' ? project.salePerArea : project.rentPerArea) * random.between(0.92, 1.1)
  const floor = layout.landArea || project.floors < 3 ? undefined : random.whole(2, project.floors)
  const share = floor === undefined ? 0 : floor / project.floors
  const features = random.some(featureChoices, 0.4)
  if (share > 0.65) features.push('HFLO')
  return {
    id: firstId[market] + index,
    market,
    intent,
    subType: null,
    project,
    agent: random.pick(agentsOf(market)),
    ...layout,
    price: asked(pricedArea * perArea, intent, market, random),
    floor,
    block: project.group === 'H' ? project.name.en.split(' ')[0] : floor ? String(random.whole(1, 48)) : undefined,
    unit: floor ? String(random.whole(1, 24)).padStart(2, '0') : undefined,
    floorLevel: floor === undefined ? undefined : share > 0.65 ? 'HIGH' : share > 0.3 ? 'MID' : 'LOW',
    furnishing: intent === 'RENT' ? random.pick(['FULL', 'FULL', 'PART', 'UNFUR']) : random.pick(['PART', 'UNFUR', 'FULL']),
    features: layout.floorArea && !project.commercial ? features : [],
    postedDaysAgo: random.whole(0, 48),
    availableInDays: intent === 'RENT' ? random.pick([-20, -3, 12, 40, 75]) : undefined,
    leaseYears: intent === 'RENT' ? random.pick([1, 1, 2]) : undefined,
    petFriendly: random.chance(0.3),
    diversityFriendly: false,
    parking: project.group === 'H' ? 0 : random.whole(0, 2),
    verified: random.chance(0.15),
    pictures: random.whole(4, 11),
    floorPlans: layout.floorArea && random.chance(0.6) ? 1 : 0,
    videos: [],
  }
}

/** The building with ten homes in the list. */
export const crowdedProject = (market: Market) => projectsOf[market][4]

/** Where a house stands in its row. */
export const lotOf = ({id, landArea}: Listing) => (landArea ? ['INTER', 'INTER', 'END', 'CORNER'][id % 4] : undefined)
