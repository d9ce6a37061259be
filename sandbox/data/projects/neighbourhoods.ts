/*
 * Fills a market with generated projects around its estates, areas, stations, towns and districts.
 * neighbourhoodsOf lists the places in a fixed order, neighbourhoodBuildings goes over them in
 * rounds and chooses a kind of home for each, and build draws the details. Those draws come from a
 * Random seeded by the place and the kind, so they don't depend on other buildings. Names do: one
 * nextName is shared by the whole market, and a change in the order of places moves them.
 */
import type {LocalName, Market, Point} from '../../../core/market-data/types.ts'
import {nearest, placesOf} from '../places.ts'
import {Random} from '../random.ts'
import type {Project} from '../types.ts'
import {newNames, type Use} from './names.ts'
import {isDowntown, priceAt} from './prices.ts'

/** A place that people look for homes by. */
interface Neighbourhood {
  /**
   * Chooses the row in the table of buildings. A place of the kind "district" also counts as
   * remote and has its turn last.
   */
  kind: 'estate' | 'area' | 'station' | 'town' | 'district'
  name: LocalName
  near: Point
  district: string
  /**
   * Missing where the district has no areas. An estate or a station has the area of the nearest
   * spot.
   */
  area?: string
  estate?: string
}

/** The buildings of a neighbourhood by group and type. Of a list it has one, the next neighbourhood has the next. */
const buildings: Record<Market, Partial<Record<Neighbourhood['kind'], string[]>>> = {
  sg: {
    estate: ['H 3NG,H 3A,H 3I', 'H 4A,H 4NG,H 4S', 'H 5I,H 5A', 'H EA,H 2RF,H EM'],
    area: ['N CONDO', 'L TERRA,N APT,L SEMI,N CONDO,L DETAC,N WALK,L SHOPH', 'O OFF,R SHOP,I LIGHT'],
    station: ['N CONDO,N CONDO,N EXCON,N APT'],
  },
  my: {
    area: ['N CONDO,N SRES', 'T TER2,S SEMI,T TERRA,B BUNG,T TOWN', 'D SHOPO,D OFF,D SHOP'],
    station: ['N CONDO,N SRES,N APT'],
    town: ['N CONDO,N APT', 'T TER2,T TERRA', 'D SHOPO', 'L RLAND'],
    district: ['T TERRA,T TER2,S SEMI,T TERRA,B BUNG'],
  },
  th: {
    area: ['N CONDO', 'T TOWN,B BUNG,N CONDO,V VIL', 'C SHOP,C OFF'],
    station: ['N CONDO'],
    town: ['N CONDO', 'B BUNG,T TOWN', 'C SHOP', 'L LAND'],
    district: ['B BUNG,T TOWN,B BUNG,S SEMI'],
  },
}

interface Build {
  use: Use
  floors: [low: number, high: number]
  /** The price as a share of that of a new condo at the same place. */
  sale: number
  /**
   * A share of a new condo's rent, which is its price times the market's yield, and not a share of
   * the price itself.
   */
  rent: number
}

const tower: Build = {use: 'flats', floors: [8, 38], sale: 1, rent: 1}
/**
 * Also what build falls back on when neither type nor group is in the table below, as with "T
 * TERRA" or "B BUNG".
 */
const house: Build = {use: 'houses', floors: [2, 3], sale: 0.55, rent: 0.42}
const trade: Build = {use: 'work', floors: [3, 5], sale: 0.6, rent: 0.7}

/** How homes are built, by type or else by group. */
const builds: Partial<Record<string, Build>> = {
  WALK: {...tower, floors: [4, 4], sale: 0.85, rent: 0.85},
  APT: {...tower, floors: [5, 18], sale: 0.8, rent: 0.85},
  EXCON: {...tower, floors: [12, 18], sale: 0.85, rent: 0.9},
  OFF: {...trade, floors: [9, 30], sale: 0.9, rent: 1.3},
  LAND: {use: 'land', floors: [0, 0], sale: 0.2, rent: 0},
  RLAND: {use: 'land', floors: [0, 0], sale: 0.2, rent: 0},
  N: tower,
  H: {...tower, floors: [10, 16], sale: 0.38, rent: 0.78},
  R: {...trade, sale: 1.3, rent: 1.6},
  I: {...trade, floors: [4, 9], sale: 0.4, rent: 0.5},
  D: trade,
  C: trade,
}

/** A year's rent beside the price. */
const yields: Record<Market, number> = {sg: 0.034, my: 0.045, th: 0.048}

/**
 * Repeated entries weight the draw: in Singapore L99 comes up half the time, in Thailand F three
 * times in four.
 */
const tenures: Record<Market, string[]> = {sg: ['F', 'L99', 'L99', 'L999'], my: ['F', 'F', 'L99'], th: ['F', 'F', 'F', 'L30']}

export const developers: Record<Market, LocalName[]> = {
  sg: ['Eastwick Land', 'Corvane Homes', 'Pinnock Development', 'Harrowgate Properties'].map(en => ({en})),
  my: ['Selasih Land', 'Tanjung Merbau Development', 'Bayu Heights', 'Anggerik Properties'].map(en => ({en})),
  th: [
    {en: 'Malirin Asset', th: 'มะลิริน แอสเสท'},
    {en: 'Thara Nakhon', th: 'ธารานคร'},
    {en: 'Phufa Estate', th: 'ภูฟ้า เอสเตท'},
  ],
}

/**
 * What follows the two leading digits. No range crosses a power of ten, so all codes of a market
 * have the same length.
 */
const postalRange: Record<Market, [number, number]> = {sg: [1000, 9999], my: [100, 999], th: [100, 999]}

/** How postal codes begin in Singapore's districts and Malaysia's states. In Thailand they begin like the codes of districts. */
const postalCodes = new Map(
  `D01 01 D02 07 D03 14 D04 09 D05 11 D06 17 D07 18 D08 20 D09 22 D10 24 D11 30 D12 31 D13 34 D14 38 D15 42 D16 46 D17 49 D18 51 D19 53
  D20 56 D21 58 D22 60 D23 65 D24 69 D25 72 D26 77 D27 75 D28 79 01 80 02 05 03 15 04 75 05 70 06 25 07 11 08 30 09 01 10 47 11 20 12 88
  13 93 14 50 15 87 16 62`
    .match(/\w+ \d\d/g)!
    .map(pair => pair.split(' ') as [string, string]),
)

export const postalCodeIn = (market: Market, district: string, random: Random) => {
  const state = district.slice(0, 2)
  // D09 in Singapore gives 22 and four more digits. In Malaysia the first two characters of the
  // district are looked up, so 01 gives 80 and three more.
  return (postalCodes.get(market === 'sg' ? district : state) ?? state) + random.whole(...postalRange[market])
}

const streets = ['Road', 'Drive', 'Lane', 'Crescent', 'Walk', 'Close']

function streetIn(market: Market, {name: place, kind, area}: Neighbourhood, use: Use, random: Random): LocalName {
  // Drawn before the market is known to need it. Moving it would change the later draws of the
  // building.
  const number = random.whole(2, 46)
  // A street in an estate is called after the area the estate lies in, and after the estate itself
  // if no area is found.
  const name = (kind === 'estate' && area && placesOf[market].area(area)?.name) || place
  if (market === 'th') return {en: `${name.en} Soi ${number}`, th: `ซอย${name.th} ${number}`}
  if (market === 'my') {
    // Keeps a place whose name already begins with Jalan from getting the word twice.
    const road = name.en.startsWith('Jalan ') ? name.en : `Jalan ${name.en}`
    return {en: use === 'houses' ? `${road} ${number}/${random.whole(1, 9)}` : road}
  }
  return {en: kind === 'estate' ? `${name.en} ${random.pick(['Avenue', 'Street'])} ${number}` : `${name.en} ${random.pick(streets)}`}
}

/** Well known, though no capital. */
const otherTowns =
  `Hat Yai,Pak Chong,Si Racha,Ko Samui,Sattahip,Cha-am,Mae Sot,Hang Dong,San Sai,Bang Phli,Khlong Luang,Lam Luk Ka,Pak Kret,
Langkawi,Kulim,Manjung,Sandakan,Tawau,Miri,Sibu,Bintulu,Muar,Batu Pahat,Kluang,Port Dickson,Cameron Highlands`.split(/,\s*/)

/** All places that homes are searched by, the best known first. */
function neighbourhoodsOf(market: Market): Neighbourhood[] {
  const {regions, estates, stations} = placesOf[market]
  const districts = regions.flatMap((region, order) =>
    region.districts.map(({code, name, lat, lon, areas}, index) => {
      // A country's first region is its capital, and so is a region's first district.
      const isTown = order === 0 || index === 0 || otherTowns.includes(name.en)
      // A town takes part in all the rounds, a district in a single one after them.
      const kind = isTown ? ('town' as const) : ('district' as const)
      return {kind, name, near: {lat, lon}, district: code, areas}
    }),
  )
  const areas = districts.flatMap(({district, areas: inside}) =>
    inside.map(({code, name, lat, lon}) => ({kind: 'area' as const, name, near: {lat, lon}, district, area: code})),
  )
  // A district with areas is represented by them. The list of areas is taken off here because
  // build copies the fields it doesn't know into the project.
  const others = districts.filter(district => district.areas.length === 0).map(({areas: _none, ...district}) => district)
  const spots = [...areas, ...others].map(place => ({...place.near, place}))
  const around = (kind: 'estate' | 'station', {name, lat, lon}: Point & {name: LocalName}): Neighbourhood => {
    const near = {lat, lon}
    // The nearest spot lends its district and area. The fields after the spread must stay there,
    // or the spot's own kind, name and point would win.
    return {...nearest(spots, near).place, kind, name, near}
  }
  // The order counts twice: it decides who gets the next name and, through the index, which home
  // of a list.
  return [
    ...estates.map(estate => ({...around('estate', estate), estate: estate.code})),
    ...areas,
    ...stations.map(station => around('station', station)),
    ...others.toSorted((a, b) => Number(a.kind === 'district') - Number(b.kind === 'district')),
  ]
}

/** Enough buildings that whatever place someone thinks of has homes. Each place gets its first one before any gets its second. */
export function neighbourhoodBuildings(market: Market): Project[] {
  const nextName = newNames(market)
  const places = neighbourhoodsOf(market)
  const known = places.filter(({kind}) => kind !== 'district')
  // The round is the outer loop, so all known places have had their first turn before a second
  // begins.
  const rounds = [0, 1, 2, 3].flatMap(round => known.map((place, index) => ({place, index, round})))
  const others = places.filter(({kind}) => kind === 'district').map((place, index) => ({place, index, round: 0}))
  return [...rounds, ...others].flatMap(({place, index, round}) => {
    // A kind with fewer lists than rounds, or with none in this market, gets no building. With
    // three choices, the places at index 0, 3 and 6 get the same one.
    const choices = buildings[market][place.kind]?.[round]?.split(',')
    return choices ? build(market, place, choices[index % choices.length], nextName) : []
  })
}

function build(market: Market, neighbourhood: Neighbourhood, kindOfHome: string, nextName: ReturnType<typeof newNames>): Project {
  // The point, district, area and estate stay together in "where" and go into the project as they
  // are.
  const {kind, name: place, ...where} = neighbourhood
  // The seed holds the home as the list has it, before a downtown plot turns it into a condo. Any
  // change to this text changes every draw below.
  const random = new Random(`${market} ${kind} ${place.en} ${where.district} ${kindOfHome}`)
  // The groups in the pattern can be stacked in a tall building. Others, land included, become
  // condos where ground is dear.
  const needsGround = !/^[NHORIDC] /.test(kindOfHome)
  const [group, type] = (needsGround && isDowntown(market, where.near) ? 'N CONDO' : kindOfHome).split(' ')
  // The type goes before the group: "D OFF" is built as an office of 9 to 30 floors, while "D
  // SHOP" finds no type and takes the build of group D.
  const {use, floors, sale, rent} = builds[type] ?? builds[group] ?? house
  const isFlat = group === 'H'
  const isLand = use === 'land'
  const completed = isFlat ? random.whole(1978, 2019) : random.whole(1992, 2025)
  const level = priceAt(market, where.near) * random.between(0.9, 1.1)
  const street = streetIn(market, neighbourhood, use, random)
  // Drawn for all homes though only flats of group H show it, so the draws after it stay in step.
  const block = `${random.whole(101, 899)}${random.pick(['', '', 'A', 'B', 'C'])}`
  // The fields draw in the order they are written, so moving one changes others. Rent is by month:
  // at a level of 2000, a Singapore condo completed in 2005 sells at 2000 * (1 - 20 / 140), about
  // 1714, and rents at 2000 * 0.034 * 0.9 / 12 = 5.1.
  return {
    ...where,
    isRemote: kind === 'district',
    name: isFlat ? {en: `${block} ${street.en}`} : nextName(use, place),
    group,
    type,
    street,
    postalCode: postalCodeIn(market, where.district, random),
    completed: isLand ? 0 : completed,
    tenure: isFlat ? 'L99' : random.pick(tenures[market]),
    units: isFlat || isLand ? undefined : random.whole(2, 12) * floors[0] * 4,
    floors: random.whole(...floors),
    // In forty years a building loses a quarter of its price and a fifth of its rent.
    salePerArea: level * sale * (1 - (isLand ? 0 : (2025 - completed) / 140)),
    rentPerArea: (level * rent * yields[market] * (1 - (2025 - completed) / 200)) / 12,
    developer: isFlat || isLand ? undefined : random.pick(developers[market]),
  }
}
