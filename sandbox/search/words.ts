import {facilities, furnishing, tenure, unitFeatures} from '../../core/market-data/filterValues.ts'
import type {LocalName} from '../../core/market-data/types.ts'
import {placesOf, stationsNear} from '../data/places.ts'
import {facilitiesOf, projectsOf, propertyTypesOf} from '../data/projects.ts'
import {schoolsNear} from '../data/schools.ts'
import {kindOfHome} from '../data/texts.ts'
import type {Listing, PlacedProject} from '../data/types.ts'
import {plain, sound, spelledOut} from './typed.ts'

type Test = (home: Listing) => boolean

/** How far people walk to a station or a school. */
const WALK_KM = 1.2

const codeNames = (values: {code: string; name: LocalName}[], codes: (string | undefined)[]) =>
  values.filter(({code}) => codes.includes(code)).map(({name}) => name)

/** A name in both languages, each word between blanks. */
const asText = (names: (LocalName | undefined)[]) => ` ${plain(names.flatMap(name => [name?.en, name?.th]).join(' '))} `

interface Names {
  text: string
  sound: string
}
const known = new WeakMap<PlacedProject, Names>()

/** What a building and the places around it are called. */
function namesOf(project: PlacedProject): Names {
  let names = known.get(project)
  if (!names) {
    const {market, district, area, estate} = project
    const places = placesOf[market]
    const text = asText([
      {en: district},
      project.name,
      project.street,
      places.district(district).name,
      places.regionOfDistrict(district).name,
      places.area(area ?? '')?.name,
      ...codeNames(places.estates, [estate]),
      ...stationsNear(market, project, WALK_KM).flatMap(({station}) => [station.name, {en: station.codes.join(' ')}]),
      ...schoolsNear(market, project, WALK_KM).map(({name}) => name),
    ])
    names = {text, sound: market === 'th' ? sound(text) : ''}
    known.set(project, names)
  }
  return names
}

/** What can be said of the home itself, for words that have no meaning of their own below. */
function factsOf(home: Listing): string {
  const {project, market, features, floorArea} = home
  const group = propertyTypesOf[market].find(({code}) => code === project.group)!
  return asText([
    group.name,
    ...codeNames(group.types, [project.type]),
    {en: kindOfHome(home, 'en')},
    ...codeNames(unitFeatures, features),
    ...codeNames(facilities, facilitiesOf(project)),
    ...codeNames(furnishing, floorArea ? [home.furnishing] : []),
    ...codeNames(tenure[market], [project.tenure]),
  ])
}

/** Whether a text has this word. Longer ones may still be being typed, or stand in the plural. */
function has(text: string, word: string): boolean {
  // Thai has no blanks: a part may have been cut off the name of a town.
  if (/[\u0e00-\u0e7f]/.test(word)) return ['', 'บ้าน', 'เมือง'].some(start => text.includes(` ${start}${word}`))
  return text.includes(word.length > 3 ? ` ${word.replace(/s$/, '')}` : ` ${word} `)
}

const isCalled = (word: string): Test => {
  const heard = /^[a-z]{5}/.test(word) && sound(word)
  return ({project}) => {
    const names = namesOf(project)
    return has(names.text, word) || (heard !== false && names.sound.includes(heard))
  }
}

const isOf =
  (...codes: string[]): Test =>
  ({project}) =>
    codes.includes(project.group) || codes.includes(project.type)
const ofProject =
  (test: (project: PlacedProject) => boolean): Test =>
  ({project}) =>
    test(project)

/** A public flat counts its living room. */
const hasRooms =
  (count: string): Test =>
  ({project, bedrooms}) =>
    project.group === 'H' ? project.type.startsWith(count) : bedrooms === Number(count)

const amounts: Partial<Record<string, number>> = {k: 1e3, m: 1e6, mil: 1e6, million: 1e6, แสน: 1e5, ล้าน: 1e6}

/** What people type besides names, and which homes they mean by it. Longer expressions come before their parts. */
const meanings: [source: string, means: (...found: string[]) => Test][] = [
  ...[...unitFeatures, ...facilities].map(({code, name}): [string, () => Test] => [
    plain(name.en),
    () => home => home.features.includes(code) || facilitiesOf(home.project).includes(code),
  ]),
  ['gym|ฟิตเนส', () => ofProject(project => facilitiesOf(project).includes('GYM'))],
  ['air ?con(?:ditioned)?|แอร์', () => home => home.features.includes('AIRC')],
  [
    '(?:under|below|less than|up to|max|bawah|ไม่เกิน|ต่ำกว่า) ?(?:s?\\$|rm|sgd|myr|thb|฿)? ?([\\d.]+) ?(k|m|mil|million|แสน|ล้าน)?(?: ?บาท)?',
    (amount, unit = '') =>
      home =>
        home.price <= Number(amount) * (amounts[unit] ?? 1),
  ],
  ['(\\d) ?(?:bedrooms?|bedders?|beds?|bdr|br|bhk|bilik tidur|ห้องนอน|นอน)', count => home => home.bedrooms === Number(count)],
  ['(\\d) ?(?:rooms?|bilik|ห้อง)', hasRooms],
  ['studios?|สตูดิโอ', () => home => home.bedrooms === 0],
  ['executive condo(?:minium)?s?|ec', () => isOf('EXCON')],
  ['condo(?:minium)?s?|apartments?|apts?|kondo(?:minium)?|pangsapuri|คอนโด(?:มิเนียม)?|อพาร์ท(?:เมนท์|เม้นท์|เมนต์)', () => isOf('N', 'A')],
  ['hdb(?: flats?)?', () => isOf('H')],
  ['penthouses?|เพนต์เฮาส์|เพนท์เฮาส์', () => home => home.floor !== undefined && home.floor === home.project.floors && isOf('N')(home)],
  ['flats?', () => home => isOf(home.market === 'sg' ? 'H' : 'N')(home)],
  ['(?:terraced?|link|teres)(?: houses?)?|rumah teres', () => ofProject(({type}) => type.startsWith('TER'))],
  ['semi ?d(?:etached)?(?: houses?)?|berkembar|บ้านแฝด', () => isOf('SEMI')],
  ['bungalows?|detached(?: houses?)?|banglo|บ้านเดี่ยว', () => isOf('BUNG', 'DETAC')],
  ['villas?|วิลล่า|วิลลา', () => isOf('VIL')],
  ['town ?(?:houses?|homes?)|ทาวน์(?:เฮ้าส์|เฮาส์|โฮม)', () => isOf('TOWN')],
  ['landed(?: house| home| propert)?(?:s|y|ies)?|houses?|rumah|บ้าน', () => home => Boolean(home.landArea && home.floorArea)],
  ['land|plots?|tanah|ที่ดิน', () => home => !home.floorArea],
  ['offices?|pejabat|สำนักงาน|ออฟฟิศ', () => isOf('OFF')],
  ['shop(?: ?house| ?lot)?s?|kedai|ตึกแถว|ร้านค้า', () => ofProject(({type}) => type.startsWith('SHOP'))],
  [
    '(?:near |close to |next to |by |ใกล้ ?|ติด ?)?(?:an? |the )?(?:mrt|lrt|bts|train|skytrain|รถไฟฟ้า)(?: stations?)?',
    () => ofProject(project => stationsNear(project.market, project, WALK_KM).length > 0),
  ],
  ['rooms?|bilik|ห้องเช่า|ห้องพัก', () => home => home.room !== undefined],
  ['(?:pets?|cats?|dogs?)(?: friendly| allowed| ok)?|เลี้ยงสัตว์(?:ได้)?', () => home => home.petFriendly],
  ['new launch(?:es)?|new projects?|โครงการใหม่', () => ofProject(({isNew}) => Boolean(isNew))],
  // Said in passing: whether to buy or to rent is asked for in another way.
  [
    'an?|the|in|at|on|of|for|to|near|by|with|and|around|close|i|want|looking|find|buy|sale|rent|rental|cheap|homes?|property|properties|units?|singapore|malaysia|thailand|di|dekat|sewa|jual',
    () => () => true,
  ],
  ['ให้เช่า|เช่า|ขาย|ซื้อ|ใกล้|ติด|ย่าน|ราคาถูก|ใน|ประเทศไทย', () => () => true],
]

const patterns = meanings.map(([source, means]) => ({pattern: new RegExp(`(?<![a-z0-9.])(?:${source})(?![a-z0-9])`, 'g'), means}))

const buildings = new Map<string, PlacedProject[]>()
for (const project of Object.values(projectsOf).flat()) {
  for (const name of [project.name.en, project.name.th]) {
    if (name) buildings.set(plain(name), [...(buildings.get(plain(name)) ?? []), project])
  }
}

const placeNames = Object.values(placesOf)
  .flatMap(({regions}) => regions.flatMap(region => [region, ...region.districts.flatMap(district => [district, ...district.areas])]))
  .map(({name}) => plain(name.en))
  .filter(name => name.includes(' '))

/** The homes that a typed text is about. Every part of it counts, by its meaning or as part of a name. */
export function aboutText(freetext: string): Test {
  // The whole name of a building says where, and nothing besides.
  const called = buildings.get(plain(freetext))
  if (called) return ({project}) => called.includes(project)
  const tests: Test[] = []
  let rest = spelledOut(freetext)
  for (const {pattern, means} of patterns) {
    for (const [words, ...found] of rest.matchAll(pattern)) {
      const [isMeant, isName] = [means(...found), isCalled(words)]
      tests.push(home => isMeant(home) || isName(home))
    }
    rest = rest.replace(pattern, ' ')
  }
  // "Petaling Jaya" isn't Subang Jaya in the district of Petaling.
  for (const name of placeNames.filter(name => ` ${rest} `.includes(` ${name} `))) {
    tests.push(({project}) => namesOf(project).text.includes(` ${name} `))
  }
  for (const word of rest.split(' ').filter(Boolean)) {
    const isName = isCalled(word)
    tests.push(home => isName(home) || has(factsOf(home), word))
  }
  return home => tests.every(test => test(home))
}
