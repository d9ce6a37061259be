/*
 * Expands short rows into full projects for buildings that aren't finished yet. newLaunches looks
 * up each row's area, derives the price level from it and draws the remaining facts from a
 * generator seeded with the name. projects.ts appends the result to its market's other buildings,
 * where isNew and launch keep these projects apart from the ordinary homes.
 */
import {PriceType} from '../../../core/market-data/codes.ts'
import type {LocalName, Market} from '../../../core/market-data/types.ts'
import {placesOf} from '../places.ts'
import {Random} from '../random.ts'
import type {Project} from '../types.ts'
import {developers, postalCodeIn} from './neighbourhoods.ts'
import {priceAt} from './prices.ts'

const {Range, Start, Ask} = PriceType

/** Name, area, group and type of home, year, floors, how prices are told, and whether there is a film of it. */
type Launch = [name: string, area: string, kind: string, completed: number, floors: number, prices: PriceType, isFilmed?: true]

// All made up, as everywhere here.
const launches: Record<Market, Launch[]> = {
  sg: [
    ['Solenne', 'N0902', 'N CONDO', 2029, 36, Range, true],
    ['Wrenfield Park', 'N1902', 'N CONDO', 2028, 18, Start],
    ['Marisma Coast', 'N1504', 'N CONDO', 2028, 21, Range, true],
    ['Quillmark One-North', 'N0503', 'N CONDO', 2029, 28, Start],
    ['Fernhollow', 'N2103', 'N CONDO', 2027, 12, Range],
    ['Calloway Suites', 'N0201', 'N APT', 2030, 44, Ask],
    ['Lorne at Bidadari', 'N1302', 'N CONDO', 2028, 17, Start, true],
    ['Saltmere Grove', 'N1802', 'N EXCON', 2029, 14, Start],
    ['Thistledown Residences', 'N2802', 'N EXCON', 2028, 15, Range],
    ['Ardmoor Terraces', 'N1602', 'L TERRA', 2027, 3, Start],
    ['Hartsmoor Villas', 'N1003', 'L SEMI', 2027, 3, Ask],
    ['Orrery Lakeside', 'N2202', 'N CONDO', 2029, 25, Range],
    ['Tidewell Bayshore', 'N1603', 'N CONDO', 2030, 31, Start],
  ],
  my: [
    ['Anjung Merak', '140101', 'N SRES', 2029, 52, Range, true],
    ['Residensi Jentara', '140102', 'N CONDO', 2028, 41, Start],
    ['Laman Cempakasari', '100103', 'T TER2', 2027, 2, Start],
    ['Teduhan Lakeside', '100501', 'N SRES', 2028, 33, Range, true],
    ['Serambi Meranti', '100101', 'N CONDO', 2028, 38, Range],
    ['Dahliana Bangsar', '140103', 'N CONDO', 2029, 30, Ask],
    ['Taman Embun Pagi', '100202', 'T TER2', 2027, 2, Range],
    ['Pesisir Tanjung', '070102', 'N CONDO', 2029, 35, Start, true],
    ['Kayuh Suites', '010101', 'N SRES', 2028, 40, Start],
    ['Laman Kenyalang', '010102', 'S SEMI', 2027, 2, Start],
    ['Villa Ombakan', '070105', 'B BUNG', 2028, 3, Ask],
    ['Puncak Serunai', '060201', 'N SRES', 2029, 28, Range],
  ],
  th: [
    ['Lalin Thong Lo|ลลิล ทองหล่อ', '103901', 'N CONDO', 2029, 42, Range, true],
    ['Rueandao Rama 9|เรือนดาว พระราม 9', '101701', 'N CONDO', 2028, 36, Start],
    ['Chandara Ari|ชานดารา อารีย์', '101401', 'N CONDO', 2028, 8, Range],
    ['Wimandin Sathon|วิมานดิน สาทร', '102802', 'N CONDO', 2030, 45, Ask],
    ['Saifah On Nut|สายฟ้า อ่อนนุช', '103401', 'N CONDO', 2027, 29, Start, true],
    ['Phloenchai Kaset|เพลินใจ เกษตร', '103003', 'N CONDO', 2028, 8, Start],
    ['Baan Lomtung King Kaeo|บ้านลมทุ่ง กิ่งแก้ว', '110301', 'T TOWN', 2027, 3, Start],
    ['Baan Namkhang Rattanathibet|บ้านน้ำค้าง รัตนาธิเบศร์', '120101', 'B BUNG', 2027, 2, Range],
    ['Khlunsai Pattaya|คลื่นใส พัทยา', '200401', 'N CONDO', 2029, 38, Range, true],
    ['Thara Muean Charoen Nakhon|ธาราเหมือน เจริญนคร', '101801', 'N CONDO', 2029, 40, Range],
    ['Nuea Mek Udom Suk|เหนือเมฆ อุดมสุข', '104701', 'N CONDO', 2028, 24, Start],
    ['Baan Fahrin Rangsit|บ้านฟ้าริน รังสิต', '130301', 'B BUNG', 2027, 2, Ask],
  ],
}

/**
 * Only the Thai version fills in a Thai name. An area called Bangsar would give "Persiaran
 * Bangsar" in Malaysia.
 */
const streets: Record<Market, (place: LocalName) => LocalName> = {
  sg: ({en}) => ({en: `${en} Rise`}),
  my: ({en}) => ({en: `Persiaran ${en}`}),
  th: ({en, th}) => ({en: `${en} Soi 9`, th: `ซอย${th} 9`}),
}

/** What developers are about to build. */
export function newLaunches(market: Market): Project[] {
  // An area is looked up without its district, so the districts are flattened here once and
  // searched for each row.
  const districts = placesOf[market].regions.flatMap(region => region.districts)
  return launches[market].map(([name, area, kind, completed, floors, prices, isFilmed]) => {
    // Thai rows hold both names, divided by a bar. Without a bar, th is undefined.
    const [en, th] = name.split('|')
    // Only the English half is the seed, so correcting a Thai name changes no figures, while a new
    // English name draws them all afresh.
    const random = new Random(en)
    // "N EXCON" gives group N and type EXCON. Both halves matter later: the group decides the
    // price level here, and the type the tenure.
    const [group, type] = kind.split(' ')
    // The area code in a row must exist in this market's places. A wrong one gives undefined
    // despite the exclamation mark, and reading the place's name below would throw.
    const place = placesOf[market].area(area)!
    // Flats cost 5 to 25 percent more than the area's level, land and houses 30 percent less per
    // unit of area. A level of 2,000 becomes 2,100 to 2,500 for group N and 1,400 for the others.
    const level = priceAt(market, place) * (group === 'N' ? random.between(1.05, 1.25) : 0.7)
    const {code: district} = districts.find(({areas}) => areas.some(({code}) => code === area))!
    // An EXCON is always leasehold, for 99 years here, and other types are in about four of ten
    // cases, with 30 years in Thailand. Units grow with the height: 36 floors at 10 each make 360.
    // Rent is 0.3 percent of the sale price per area, so 2,000 gives 6. isFilmed stays undefined
    // unless the row ends in true.
    return {
      name: {en, th},
      group,
      type,
      district,
      area,
      street: streets[market](place.name),
      postalCode: postalCodeIn(market, district, random),
      completed,
      tenure: type === 'EXCON' || random.chance(0.4) ? (market === 'th' ? 'L30' : 'L99') : 'F',
      units: floors * random.whole(5, 14),
      floors,
      salePerArea: level,
      rentPerArea: level * 0.003,
      developer: random.pick(developers[market]),
      isNew: true,
      launch: {prices, isFilmed},
    }
  })
}
