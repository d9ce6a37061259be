/*
 * Makes up one home at a time from a market, an index, a building and an intent. makeHome seeds a
 * generator, has layoutOf choose rooms and areas, turns the area into a price through asked, and
 * fills in the rest. singleRoom and auctioned return only the fields that differ, for makeListings
 * to spread over a finished home. withFittingFacts comes last, because features are drawn without
 * regard to what the home can have.
 */
import type {Market} from '../../core/market-data/types.ts'
import {listersOf} from './agents.ts'
import {projectsOf} from './projects.ts'
import {Random} from './random.ts'
import type {Listing, PlacedProject} from './types.ts'

/**
 * Areas are in square feet until makeHome converts them for Thailand. A plot of land has only
 * landArea, and a missing floorArea is how makeHome recognises it.
 */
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
  [350, 440],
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
  SHOPH: {floor: [2200, 3600], land: [1100, 1800], bedrooms: [3, 5]},
  TOWN: {floor: [1250, 2300], land: [900, 1500], bedrooms: [3, 4]},
  SEMI: {floor: [3000, 4200], land: [2900, 3800], bedrooms: [4, 6]},
  DETAC: {floor: [3400, 5200], land: [4100, 6000], bedrooms: [4, 6]},
  BUNG: {floor: [3600, 7000], land: [4500, 9500], bedrooms: [4, 7]},
  VIL: {floor: [2200, 4100], land: [3600, 6200], bedrooms: [3, 5]},
}

/**
 * A non-commercial project of group H needs its type in this table, since makeHome reads the
 * layout's areas without checking that there is a layout.
 */
const publicFlats: Record<string, Layout> = {
  '2RF': {bedrooms: 1, bathrooms: 1, floorArea: 506},
  '3NG': {bedrooms: 2, bathrooms: 2, floorArea: 721},
  '3I': {bedrooms: 2, bathrooms: 1, floorArea: 646},
  '3A': {bedrooms: 2, bathrooms: 2, floorArea: 807},
  '4A': {bedrooms: 3, bathrooms: 2, floorArea: 990},
  '4NG': {bedrooms: 3, bathrooms: 2, floorArea: 1001},
  '4S': {bedrooms: 3, bathrooms: 2, floorArea: 904},
  '5I': {bedrooms: 3, bathrooms: 2, extraRooms: 1, floorArea: 1216},
  '5A': {bedrooms: 3, bathrooms: 2, extraRooms: 1, floorArea: 1453},
  EA: {bedrooms: 3, bathrooms: 3, extraRooms: 1, floorArea: 1539},
  EM: {bedrooms: 4, bathrooms: 3, floorArea: 1571},
}

/**
 * The first case that fits wins: plot, commercial space, public flat, house, and at last an
 * ordinary flat. Land has to come first, or a plot in a commercial group would get a floor area
 * and bathrooms.
 */
function layoutOf({group, type, commercial}: PlacedProject, random: Random, market: Market): Layout {
  if (['L', 'A'].includes(group) && type.endsWith('LAND')) return {landArea: random.whole(40, 120) * 100}
  if (commercial) return {floorArea: random.whole(6, 38) * 100 + random.whole(0, 99), bathrooms: random.whole(1, 2)}
  // This hands out the table's own object, not a copy, so a write to such a layout reaches later
  // flats of the same type. makeHome writes to layouts only for Thailand.
  if (group === 'H') return publicFlats[type]
  // A detached house in Thailand is the size of a villa.
  const house = group === 'N' ? undefined : houses[market === 'th' && type === 'BUNG' ? 'VIL' : type]
  // Group N skips the table of houses even when its type has an entry there, and a type without an
  // entry goes on to the flats below.
  if (house) {
    // Bathrooms follow from this number: as many or one fewer, but at least 2. Three bedrooms give
    // 3 or 2 bathrooms.
    const bedrooms = random.whole(...house.bedrooms)
    return {
      bedrooms,
      bathrooms: Math.max(2, bedrooms - random.whole(0, 1)),
      extraRooms: random.chance(0.4) ? 1 : undefined,
      floorArea: random.whole(...house.floor),
      landArea: random.whole(...house.land),
    }
  }
  // Repeats are weights. In Singapore 3 stands in four of twelve places, so a third of the picks
  // have three bedrooms, while a studio, 0, has one place in twelve.
  const choices = {sg: [0, 1, 1, 2, 2, 2, 3, 3, 3, 3, 4, 5], my: [0, 1, 2, 2, 3, 3, 3, 3, 4], th: [0, 1, 1, 1, 2, 2, 3]}
  const bedrooms = type === 'EXCON' ? random.whole(2, 4) : random.pick(choices[market])
  // The number of bedrooms is also the index into flatSizes, so no choice above may exceed 5
  // unless a size is added there. A studio reads index 0, 350 to 440 square feet.
  const [low, high] = flatSizes[bedrooms]
  // Flats with more than two bedrooms have one bathroom fewer than bedrooms, and a studio still
  // has one: 0 gives 1, 2 gives 2, 3 gives 2.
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
  // At least one step, so a very low price can't round down to zero. A Singapore sale at 1,234,567
  // becomes 1,230,000.
  const round = Math.max(step, Math.round(price / step) * step)
  // Only sales outside Thailand can get the lucky ending, about three in ten of them.
  if (intent === 'RENT' || market === 'th' || !random.chance(0.3)) return round
  // The unit keeps the two leading digits: 1,230,000 has seven, so the unit is 100,000. The next
  // line cuts to 1,200,000 and adds 88,000, which makes 1,288,000. The result can lie above or
  // below the round price.
  const unit = 10 ** (String(round).length - 2)
  return Math.floor(round / unit) * unit + unit * 0.88
}

/**
 * A home's id is this number plus its index. The markets lie millions apart, so the indexes from
 * 800000 and 900000 that makeListings uses stay clear of the next market.
 */
export const firstId: Record<Market, number> = {sg: 25000001, my: 41000001, th: 61000001}

const featureChoices = ['AIRC', 'BALC', 'BTHTB', 'CITYV', 'CORN', 'RENO', 'WICL', 'WAS', 'WHEAT', 'MAID']

/** What only some homes can have. */
const requirements: Partial<Record<string, (home: Listing) => boolean>> = {
  BALC: ({project}) => project.group !== 'H',
  // The default 0 also rules out plots and commercial space, which have no bedrooms, and a single
  // room fails with its -1.
  BTHTB: ({project, bedrooms = 0}) => project.group !== 'H' && bedrooms > 0,
  CITYV: ({floorLevel}) => floorLevel === 'HIGH' || floorLevel === 'MID',
  CORN: ({floor}) => floor !== undefined,
  MAID: ({bedrooms = 0}) => bedrooms > 2,
  RENO: ({project}) => project.completed < 2012,
  WAS: ({furnishing, project}) => furnishing !== 'UNFUR' && !project.isNew,
  WICL: ({bedrooms = 0}) => bedrooms > 1,
}

/** The home without what can't be true of it: nobody has moved into a home that isn't built yet, and no studio has a maid's room. */
export function withFittingFacts(home: Listing): Listing {
  // The checks below still see the furnishing the home came with, which is why WAS asks about
  // isNew itself.
  const furnishing = home.project.isNew ? 'UNFUR' : home.furnishing
  const features = home.features.filter(code => requirements[code]?.(home) ?? true)
  // Filtering only removes, so an equal length means the same features, and an unchanged home is
  // returned as the same object.
  return features.length === home.features.length && furnishing === home.furnishing ? home : {...home, furnishing, features}
}

/** One rented flat in so many is let room by room. */
export const ROOM_EVERY = 9

/** What is different when one room of a flat is let. */
export function singleRoom({market, id}: Listing) {
  // Every second home is for rent.
  const turn = Math.floor(id / ROOM_EVERY / 2)
  // Rooms come 18 ids apart in makeListings, so turn goes up by one from room to room and these
  // remainders vary the traits separately.
  const isLarge = turn % 3 === 0
  const isShared = turn % 5 === 1
  // Cooking builds on this: turn 4 has a resident owner and light cooking, turn 8 a resident owner
  // and none.
  const ownerStays = turn % 4 === 0
  // The undefined fields must be spelled out, because the caller spreads this over the whole flat
  // and a left-out key would keep the flat's value. Shared goes before large: turn 6 is both, so
  // it is a SHARE for four, though its price still rises by the doubled step.
  return {
    bedrooms: -1,
    bathrooms: undefined,
    extraRooms: undefined,
    floorArea: (market === 'th' ? 14 : 150) + (id % 5) * (market === 'th' ? 1 : 10),
    price: {sg: 1050, my: 550, th: 4500}[market] + (id % 9) * {sg: 50, my: 50, th: 500}[market] * (isLarge ? 2 : 1),
    parking: 0,
    floorPlans: 0,
    furnishing: 'FULL',
    room: {
      type: isShared ? 'SHARE' : isLarge ? 'MAS' : 'COM',
      maxTenants: isShared ? 4 : isLarge ? 2 : 1,
      gender: ['ANY', 'FEMA', 'MALE'][(turn >> 1) % 3],
      cooking: ownerStays ? (turn % 8 === 0 ? 'NOT' : 'LIGHT') : 'ANY',
      ownerStays,
      wifi: turn % 7 > 0,
      utilities: turn % 2 === 0,
      visitors: !ownerStays,
    },
  }
}

/** What is different when a bank sells a home to whoever offers most. */
export const auctioned = ({id, price}: Listing) => ({
  subType: 'AUC' as const,
  auctionInDays: 3 + (id % 40),
  price: Math.round((price * 0.8) / 1000) * 1000,
})

/** The home at this place in the market's list. The same place always gives the same home. */
export function makeHome(market: Market, index: number, project: PlacedProject, intent: Listing['intent']): Listing {
  // All draws for the home come from this one generator, so their order is part of the result: a
  // draw added in the middle can change what follows it.
  const random = new Random(`${market} ${index}`)
  const layout = layoutOf(project, random, market)
  // This has to happen before pricing, which multiplies the area by the project's price per area.
  // A flat of 1,280 square feet becomes 119 square metres, and land is rounded to a multiple of 4:
  // 4,000 becomes 372.
  if (market === 'th') {
    if (layout.floorArea) layout.floorArea = Math.round(layout.floorArea / SQFT_PER_SQM)
    if (layout.landArea) layout.landArea = Math.round(layout.landArea / SQFT_PER_SQM / 4) * 4
  }
  // Land decides the price of a Singapore house, the building elsewhere.
  const pricedArea = (market === 'sg' && layout.landArea) || layout.floorArea || layout.landArea || 1
  const perArea = (intent === 'SALE' ? project.salePerArea : project.rentPerArea) * random.between(0.92, 1.1)
  // Homes with land and buildings of fewer than three floors get no floor, and so no unit number
  // or floor level either.
  const floor = layout.landArea || project.floors < 3 ? undefined : random.whole(2, project.floors)
  // In a building of 20 floors, floor 14 has share 0.7 and is HIGH, floor 10 is MID, and floor 6,
  // at exactly 0.3, is LOW. HFLO uses the same limit as HIGH, so the two agree.
  const share = floor === undefined ? 0 : floor / project.floors
  const features = random.some(featureChoices, 0.4)
  if (share > 0.65) features.push('HFLO')
  return {
    id: firstId[market] + index,
    market,
    intent,
    subType: null,
    project,
    agent: random.pick(listersOf(market, index)),
    ...layout,
    price: asked(pricedArea * perArea, intent, market, random),
    floor,
    block: project.group === 'H' ? project.name.en.split(' ')[0] : floor ? String(random.whole(1, 48)) : undefined,
    unit: floor ? String(random.whole(1, 24)).padStart(2, '0') : undefined,
    floorLevel: floor === undefined ? undefined : share > 0.65 ? 'HIGH' : share > 0.3 ? 'MID' : 'LOW',
    furnishing: intent === 'RENT' ? random.pick(['FULL', 'FULL', 'PART', 'UNFUR']) : random.pick(['PART', 'UNFUR', 'FULL']),
    features: layout.floorArea && !project.commercial ? features : [],
    postedDaysAgo: random.between(0.01, 49),
    availableInDays: intent === 'RENT' ? random.pick([-20, -3, 12, 40, 75]) : undefined,
    leaseYears: intent === 'RENT' ? random.pick([1, 1, 2]) : undefined,
    petFriendly: random.chance(0.3),
    diversityFriendly: false,
    parking: project.group === 'H' || !layout.floorArea ? 0 : random.whole(0, 2),
    verified: random.chance(0.15),
    pictures: random.whole(4, 11),
    floorPlans: layout.floorArea && random.chance(0.6) ? (layout.landArea ? 2 : 1) : 0,
    videos: [],
  }
}

/** The building with ten homes in the list. */
export const crowdedProject = (market: Market) => projectsOf[market][4]

/** Where a house stands in its row. */
export const lotOf = ({id, landArea}: Listing) => (landArea ? ['INTER', 'INTER', 'END', 'CORNER'][id % 4] : undefined)
