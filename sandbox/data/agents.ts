/*
 * Builds the directory of agents for the three markets once, when the module loads. In each market
 * the written-out people come first, then agents combined from lists of names, then the unusual
 * ones. That order carries meaning: ids count up along it, the first agent gets the fullest page,
 * and listersOf picks by position. The helpers at the end look up markets and agencies, or derive
 * special listers from a market's first agent without adding them to the directory.
 */
import type {Market} from '../../core/market-data/types.ts'
import type {Agency, Agent} from './types.ts'

/**
 * Agents refer to these by position within their market, so a new agency belongs at the end of its
 * list. The ids must differ across all markets, because agencyById searches them together and
 * returns the first match.
 */
const agencies: Record<Market, Agency[]> = {
  sg: [
    {id: 101, name: 'Northgate Realty', license: 'L3010147A'},
    {id: 102, name: 'Keystead Property Network', license: 'L3009820K'},
    {id: 103, name: 'Islandwide Homes', license: 'L3011265C'},
  ],
  my: [
    {id: 201, name: 'Rimbun Realty', license: 'E(1)1874'},
    {id: 202, name: 'Selat Property Consultants', license: 'E(1)1520/3'},
    {id: 203, name: 'Kinabalu & Partners', license: 'E(1)0962'},
  ],
  th: [
    {id: 301, name: 'Baan Dee Property', license: '0105561028841'},
    {id: 302, name: 'Siam Keys', license: '0105558113027'},
    {id: 303, name: 'Chao Phraya Homes', license: '0105563009912'},
  ],
}

/**
 * The agency is a position in the market's list above, not an id: 0 in Singapore means the agency
 * with id 101. A rating of 0 goes with 0 reviews and stands for an agent not yet rated.
 */
type Person = [
  en: string,
  th: string | undefined,
  mobile: string,
  license: string,
  agency: number,
  rating: number,
  reviews: number,
  look: Agent['look'],
]

/**
 * The first person of each market is the one whose page tells everything, so putting somebody in
 * front moves that page and shifts all ids after it.
 */
const people: Record<Market, Person[]> = {
  sg: [
    ['Rachel Tan', undefined, '+6590010112', 'R041582B', 0, 4.9, 64, 'long'],
    ['Marcus Lim', undefined, '+6590010245', 'R027716E', 1, 4.7, 31, 'short'],
    ['Nur Aisyah Rahman', undefined, '+6590010378', 'R052208H', 2, 5, 18, 'scarf'],
    ['Desmond Koh', undefined, '+6590010491', 'R019934J', 0, 4.4, 9, 'short'],
    ['Priya Nair', undefined, '+6590010534', 'R048871D', 1, 4.8, 42, 'bun'],
    ['Adeline Chua Hui Min', undefined, '+6590010667', 'R060145F', 2, 0, 0, 'long'],
  ],
  my: [
    ['Farah Izzati', undefined, '+60110010112', 'REN 20417', 0, 4.8, 27, 'scarf'],
    ['Jason Wong', undefined, '+60110010245', 'REN 31880', 1, 4.6, 15, 'short'],
    ['Kavitha Subramaniam', undefined, '+60110010378', 'REN 27754', 2, 4.9, 33, 'long'],
    ['Amir Hakim', undefined, '+60110010491', 'REN 40126', 0, 4.2, 6, 'short'],
    ['Lee Siew Ling', undefined, '+60110010534', 'PEA 2217', 1, 5, 11, 'bun'],
  ],
  th: [
    ['Nattaya Srisuk', 'ณัฐยา ศรีสุข', '+66800100112', '1021', 0, 4.8, 22, 'long'],
    ['Krit Wongsakul', 'กฤต วงศ์สกุล', '+66800100245', '1187', 1, 4.5, 12, 'short'],
    ['Pimchanok Boonmee', 'พิมพ์ชนก บุญมี', '+66800100378', '1340', 2, 4.9, 37, 'bun'],
    ['Thanawat Chaiyo', 'ธนวัฒน์ ไชโย', '+66800100491', '1402', 0, 0, 0, 'short'],
    ['Suda Kaewta', 'สุดา แก้วตา', '+66800100534', '1555', 1, 4.7, 16, 'long'],
  ],
}

/** The names of all the others, given names with their looks first. Those of one row go together. */
const otherNames: Record<Market, [given: string, family: string][]> = {
  sg: [
    ['Joanne:long,Michelle:bun,Serene:long,Kelvin:short,Benjamin:short,Joel:short', 'Lee,Ng,Goh,Teo,Ong'],
    ['Siti Hajar:scarf,Farid:short', 'Salleh,Osman,Hashim'],
    ['Anitha:bun,Vikram:short', 'Menon,Pillai,Raj'],
    ['Hui Ling:long,Shu Fen:bun,Wei Jie:short,Jun Hao:short', 'Chan,Low,Toh,Sim,Yeo'],
  ],
  my: [
    ['Nurul Ain:scarf,Aina:scarf,Hafiz:short,Azlan:short', 'Ismail,Yusof,Hamzah,Zainal'],
    ['Vivian:long,Joyce:bun,Kenny:short,Daniel:short', 'Chong,Yap,Tan,Low'],
    ['Shanti:long,Arvind:short', 'Krishnan,Muniandy,Raju'],
    ['Liyana:scarf,Siti Aminah:scarf,Faizal:short', 'Rahim,Othman,Sulaiman,Bakar'],
    ['Mei Yee:long,Pei Shan:bun,Chee Keong:short', 'Teoh,Khoo,Lau,Chin'],
  ],
  th: [
    [
      'Kanya กัญญา:long,Orathai อรทัย:bun,Wipa วิภา:long,Somchai สมชาย:short,Anan อนันต์:short,Phichit พิชิต:short',
      'Thongdee ทองดี,Rattanakul รัตนกุล,Saetang แซ่ตั้ง,Phromma พรหมมา,Suksawat สุขสวัสดิ์,Intharat อินทรัตน์',
    ],
    [
      'Chutima ชุติมา:long,Supaporn สุภาพร:bun,Prasit ประสิทธิ์:short,Kittisak กิตติศักดิ์:short',
      'Charoensuk เจริญสุข,Maneerat มณีรัตน์,Wongchai วงศ์ชัย,Boonsri บุญศรี,Kaewmanee แก้วมณี,Sombat สมบัติ',
    ],
  ],
}

/**
 * Five more digits follow. The made-up ones begin at 20011, which keeps them apart from the
 * numbers written out above.
 */
const mobiles: Record<Market, string> = {sg: '+65900', my: '+6011002', th: '+668002'}

function othersOf(market: Market): Person[] {
  // Goes through the rows in order, and within a row gives each family name all the given names.
  // listersOf relies on the sizes: its 48 for Singapore are the 6 people above plus the 30, 6 and
  // 6 names of the first three rows. Changing a row means checking those limits.
  const names = otherNames[market].flatMap(([given, families]) =>
    families.split(',').flatMap(family => given.split(',').map(person => [person, family.split(' ')] as const)),
  )
  return names.map(([person, family], index) => {
    const [name, look] = person.split(':') as [string, Agent['look']]
    // Thai entries hold the name in both scripts, split at the space. Elsewhere a space belongs to
    // the given name and must stay, and th remains undefined.
    const [en, th] = market === 'th' ? name.split(' ') : [name]
    // The steps of 37, 53 and 7 give each index its own licence: index 2 becomes R061074K, REN
    // 41106 or 1614.
    const license = {sg: `R0${61000 + index * 37}K`, my: `REN ${41000 + index * 53}`, th: String(1600 + index * 7)}[market]
    // Every fifth agent is unrated, and the others get 4.1 to 4.9. Index 7 gets 4.7 and, further
    // down, 3 + 49 % 46 = 6 reviews; a rating of 0 makes the reviews 0 too.
    const rating = index % 5 === 0 ? 0 : 4 + (index % 10) / 10
    return [
      `${en} ${family[0]}`,
      th && `${th} ${family[1]}`,
      `${mobiles[market]}${20011 + index * 113}`,
      license,
      index % agencies[market].length,
      rating,
      rating && 3 + ((index * 7) % 46),
      look,
    ]
  })
}

/**
 * Handed out in turn by position, so two of every six agents in a row have none.
 */
const academies = ['RISING STAR', 'SPECIALIST', undefined, 'EXPERT', 'PROFESSIONAL', undefined]

/** What agents may lack or have, to try screens with. They offer no homes. */
const unusualAgents = (market: Market): (Partial<Agent> & Pick<Agent, 'name'>)[] => [
  {
    name: {en: 'Robin Ash', th: 'โรบิน แอช'},
    agency: undefined,
    lineId: undefined,
    withoutPhoto: true,
    tells: 'nothing',
    rating: 0,
    reviews: 0,
  },
  {name: {en: 'Lane & Daughters', th: 'เลนและลูกสาว'}, isCorporate: true, look: 'desk'},
  {name: {en: 'Noa Quill', th: 'โนอา ควิลล์'}, hidesProfile: true},
  {name: {en: 'Kit Marlow', th: 'คิต มาร์โลว์'}, mobile: '', lineId: undefined},
  {name: {en: 'Jo Fenn', th: 'โจ เฟนน์'}, rating: 5, reviews: 1, isVerified: true},
  {
    name: {en: 'Alex Seven', th: 'อเล็กซ์ เซเว่น'},
    rating: 4.3,
    reviews: 7,
    mobile: {sg: '(+65) 9002-0999', my: '011-0020 0999', th: '080-020-0999'}[market],
  },
]

/**
 * Each market has a block of ids, and marketOfAgent tells markets apart by these bounds alone.
 * Singapore and Malaysia have room for 10,000 each before their ids would count as the next
 * market's.
 */
const firstIds: Record<Market, number> = {sg: 510000, my: 520000, th: 530000}

/** Ids tell it, of companies and developers too. */
export const marketOfAgent = ({id}: Agent): Market => (id < firstIds.my ? 'sg' : id < firstIds.th ? 'my' : 'th')

function makeAgents(market: Market): Agent[] {
  const first = firstIds[market]
  const usual = [...people[market], ...othersOf(market)].map(([en, th, mobile, license, agency, rating, reviews, look], index): Agent => ({
    id: first + index,
    name: {en, th},
    mobile,
    lineId: market === 'th' ? `@${en.split(' ')[0].toLowerCase()}.home` : undefined,
    license,
    agency: agencies[market][agency],
    isVerified: index % 2 === 0,
    academy: academies[index % academies.length],
    tells: index === 0 ? 'everything' : 'usual',
    rating,
    reviews,
    look,
  }))
  // Each unusual agent borrows from a usual one, starting with the second, because the first tells
  // everything. There must be more usual agents than unusual ones, or there is nothing to borrow
  // from.
  const unusual = unusualAgents(market).map((agent, index) => {
    const id = first + usual.length + index
    // The order of the spreads decides: the agent's own fields come last and win, even when they
    // are undefined, which is how an agency or LINE id is taken away. Fields left out keep the
    // borrowed value. The licence gets 99 for its first two digits, so REN 31880 becomes REN
    // 99880.
    return {...usual[index + 1], id, license: usual[index + 1].license.replace(/\d{2}/, '99'), isVerified: false, ...agent}
  })
  return [...usual, ...unusual]
}

/**
 * Runs while the module loads, so the tables that makeAgents reads must be defined above this
 * line. Later calls get these same arrays and objects.
 */
const agents: Record<Market, Agent[]> = {sg: makeAgents('sg'), my: makeAgents('my'), th: makeAgents('th')}

/** Everybody in the market's directory. */
export const agentsOf = (market: Market): readonly Agent[] => agents[market]

/** Who has homes on offer: all but the unusual ones. The first homes go to those that journeys know by name. */
export const listersOf = (market: Market, home: number): readonly Agent[] =>
  agents[market].slice(0, home < 60 ? {sg: 48, my: 43, th: 41}[market] : -unusualAgents(market).length)

/**
 * Gives undefined for an id that no market has.
 */
export const agencyById = (id: number) =>
  Object.values(agencies)
    .flat()
    .find(agency => agency.id === id)

/** A developer that sells its own units, a company, and an agent without an agency. */
export function unusualListers(market: Market): {developer: Agent; company: Agent; independent: Agent} {
  // The first agent lends its mobile, licence and agency. The fields set in lister hide the rest
  // of its record, above all its full page and its reviews.
  const [agent] = agentsOf(market)
  // Offsets from 900 keep these ids clear of the directory, where Singapore's 74 agents end at
  // 510073, and still inside the market's block, so marketOfAgent works for them.
  const lister = (offset: number, en: string, th: string): Agent => ({
    ...agent,
    id: agent.id + offset,
    name: {en, th: market === 'th' ? th : undefined},
    isVerified: false,
    academy: undefined,
    tells: 'nothing',
    rating: 0,
    reviews: 0,
  })
  return {
    developer: {...lister(900, 'Sales Gallery', 'สำนักงานขายโครงการ'), isDeveloper: true, look: 'desk'},
    company: {...lister(901, 'Corporate Leasing Desk', 'ฝ่ายให้เช่าองค์กร'), isCorporate: true, look: 'desk'},
    independent: {...lister(902, 'Sam Alvarez', 'แซม อัลวาเรซ'), agency: undefined, look: 'short'},
  }
}
