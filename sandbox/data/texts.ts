/*
 * Writes the headline, the description and the kind of home for a listing, in English or Thai.
 * factsOf gathers the words that both texts need, so they agree on place, station and type. A
 * headline is drawn from the lines that are true of the home, while a description is built from
 * paragraphs that drop out when they don't apply. No text is stored: the same listing gives the
 * same words each time.
 */
import {facilities, furnishing as furnishings, unitFeatures} from '../../core/market-data/filterValues.ts'
import {flatTypeNames} from '../../core/market-data/flatTypes.ts'
import type {LocalName} from '../../core/market-data/types.ts'
import {placesOf, stationsNear} from './places.ts'
import {facilitiesOf, propertyTypesOf} from './projects.ts'
import {Random} from './random.ts'
import type {Listing} from './types.ts'

export type Locale = 'en' | 'th'

/**
 * English stands in when a name has no Thai.
 */
export const inLocale = (name: LocalName, locale: Locale) => (locale === 'th' && name.th) || name.en

/**
 * An unknown code gives an empty string, which descriptionOf filters out of the features.
 */
const nameOf = (values: {code: string; name: LocalName}[], code: string, locale: Locale) => {
  const value = values.find(entry => entry.code === code)
  return value ? inLocale(value.name, locale) : ''
}
export const featureName = (code: string, locale: Locale) => nameOf(unitFeatures, code, locale)
export const facilityName = (code: string, locale: Locale) => nameOf(facilities, code, locale)
export const furnishingName = (code: string, locale: Locale) => nameOf(furnishings, code, locale)

/** What kind of home it is, as in the middle of a sentence. */
export function kindOfHome({project}: Listing, locale: Locale): string {
  if (project.group === 'H') return `${flatTypeNames[project.type]} HDB flat`
  // Covers both LAND and RLAND before the lookup by group.
  if (project.type.endsWith('LAND')) return locale === 'th' ? 'ที่ดิน' : 'land'
  // The group has to be among the market's property types, or the next line throws.
  const group = propertyTypesOf[project.market].find(entry => entry.code === project.group)!
  const name = nameOf(group.types, project.type, locale)
  // An official class of houses is a name, and "B1" one of workshops.
  return name === 'Good Class Bungalow' ? name : name.toLowerCase().replace(/\(.+\)/, code => code.toUpperCase())
}

/** What it is about, as words for the texts. */
function factsOf(home: Listing, locale: Locale) {
  const {project, market} = home
  // A home without a point gets neither station nor minutes. The texts test the station before
  // they use either.
  const [near] = home.withoutPoint ? [] : stationsNear(market, project, 1.2)
  // The area is the closer name for a place. The district steps in when there is none.
  const area = project.area && placesOf[market].area(project.area)
  return {
    station: near && inLocale(near.station.name, locale),
    minutes: near?.minutes,
    place: inLocale((area || placesOf[market].district(project.district)).name, locale),
    project: inLocale(project.name, locale),
    type: kindOfHome(home, locale),
    beds: home.bedrooms ?? 0,
  }
}

/** Each line with the condition for it to be true of the home. */
function headlinesOf(home: Listing, locale: Locale): string[] {
  const {station, minutes, place, type, beds} = factsOf(home, locale)
  const {features, intent, landArea, project} = home
  const has = (code: string) => features.includes(code)
  // Gives a list of one line or none, to be spread into the others. Both texts are put together
  // before the condition counts, so a line that is dropped may have held an undefined station.
  const say = (isTrue: unknown, en: string, th: string) => (isTrue ? [locale === 'th' ? th : en] : [])
  // The cases from here on return early, and their order matters: an auction is announced as one,
  // even if it is of a shop or a plot.
  if (home.subType === 'AUC')
    return say(true, `Auction sale: ${type} in ${place}, viewing by appointment`, `ขายทอดตลาด ${type} ทำเล${place} นัดชมได้`)
  if (home.subType === 'PROJ')
    return say(true, `New in ${place}: ${roomsOnOffer(home)} bedrooms, show unit open daily`, `โครงการใหม่ย่าน${place} เปิดชมห้องตัวอย่างทุกวัน`)
  // A room is described by itself and not by the home around it, so this comes before the lines on
  // floor area and features.
  if (home.room)
    return [
      ...say(home.room.utilities, 'Furnished room with its own key, bills included', 'ห้องพักตกแต่งครบ รวมค่าน้ำค่าไฟ มีกุญแจส่วนตัว'),
      ...say(!home.room.ownerStays, 'No owner staying, quiet housemates', 'ไม่มีเจ้าของอยู่ด้วย เพื่อนร่วมบ้านเงียบสงบ'),
      ...say(home.room.type === 'MAS', 'Large room with a bathroom of its own', 'ห้องนอนใหญ่ มีห้องน้ำในตัว'),
      ...say(true, `Bright furnished room in ${place}`, `ห้องสว่าง ตกแต่งครบ ย่าน${place}`),
    ]
  if (project.commercial)
    return [
      ...say(
        station && project.type === 'OFF',
        `Regular-shaped unit facing the lift lobby, ${minutes}-minute walk to ${station}`,
        `ผังสวย หน้าลิฟต์ เดิน ${minutes} นาทีถึงสถานี${station}`,
      ),
      ...say(project.type === 'OFF', 'Fitted out, bring your team', 'ตกแต่งแล้ว พร้อมย้ายทีมเข้า'),
      ...say(project.group === 'I', 'Loading bay at the door, high ceiling', 'มีจุดขนถ่ายสินค้าหน้าประตู เพดานสูง'),
      ...say(/SHOP/.test(project.type), `Good footfall in the middle of ${place}`, `ทำเลค้าขายใจกลาง${place} คนผ่านตลอดวัน`),
      ...say(/SHOP/.test(project.type), 'Wide front, ready to open next month', 'หน้าร้านกว้าง พร้อมเปิดเดือนหน้า'),
    ]
  // Without a floor area it is a plot, and the lines about rooms below would make no sense.
  if (!home.floorArea)
    return [
      ...say(true, `Level plot with road frontage in ${place}`, `ที่ดินถมแล้ว ติดถนน ย่าน${place}`),
      ...say(true, 'Regular shape, ready to build on', 'ที่ดินแปลงสวย พร้อมสร้าง'),
    ]
  // A project still being built can't be well kept or nearly new.
  const isReady = !project.isNew
  // Several lines can hold at once, and the pick is among them all. The one about markets and
  // cafes holds for every home that gets here, so the list is not empty.
  return [
    ...say(
      station && minutes <= 8,
      `${minutes}-minute walk to ${station}, quiet facing`,
      `เดิน ${minutes} นาทีถึงสถานี${station} ${landArea ? 'ซอย' : 'ห้อง'}เงียบสงบ`,
    ),
    ...say(has('HFLO') && has('CITYV'), 'High floor with the city at your feet', 'ชั้นสูง วิวเมืองสวยทั้งกลางวันและกลางคืน'),
    ...say(has('HFLO'), 'High floor, breezy, unblocked view', 'ชั้นสูง ลมดี ไม่มีตึกบัง'),
    ...say(has('RENO'), 'Renovated last year, just bring your bags', 'รีโนเวทใหม่ หิ้วกระเป๋าเข้าอยู่ได้เลย'),
    ...say(has('CORN'), 'Corner unit with light from two sides', 'ห้องมุม แสงเข้าสองด้าน'),
    ...say(has('BALC') && !landArea, 'Big balcony, morning sun', 'ระเบียงกว้าง รับแดดเช้า'),
    ...say(has('PPOOL'), 'Private pool and a garden for the children', 'สระว่ายน้ำส่วนตัว พร้อมสวนสำหรับเด็กๆ'),
    ...say(landArea && beds >= 4, `Family home on a quiet street in ${place}`, `บ้านสำหรับครอบครัวใหญ่ ซอยเงียบ ย่าน${place}`),
    ...say(intent === 'RENT' && home.furnishing === 'FULL', 'Fully furnished, move in any time', 'เฟอร์นิเจอร์ครบ พร้อมเข้าอยู่'),
    ...say(intent === 'RENT' && home.petFriendly, 'Your cat is welcome, too', 'เลี้ยงแมวได้'),
    ...say(intent === 'SALE' && !landArea, 'Efficient layout, no wasted space', 'ผังห้องใช้พื้นที่คุ้มทุกตารางเมตร'),
    ...say(
      isReady && intent === 'SALE' && home.id % 3 === 0,
      `Well kept ${type}, owner moving abroad`,
      `${type}สภาพดี เจ้าของย้ายไปต่างประเทศ`,
    ),
    ...say(isReady && project.completed > 2021, `Nearly new ${type} in ${place}`, `${type}เกือบใหม่ ย่าน${place}`),
    ...say(true, `Markets, cafes & parks on your doorstep in ${place}`, `ใกล้ตลาด คาเฟ่ และสวนสาธารณะย่าน${place}`),
    ...say(home.floorPlans > 0, 'Squarish layout, plenty of storage', 'ห้องทรงสี่เหลี่ยม ที่เก็บของเยอะ'),
    ...say(beds >= 3, 'Room for everyone, and a table for eight', 'พื้นที่กว้างสำหรับทุกคนในครอบครัว'),
  ]
}

export function headlineOf(home: Listing, locale: Locale): string {
  // A headline of the listing's own wins. Otherwise the seed is the same in both languages, and so
  // is the number of lines, as no condition depends on the language: the Thai headline is the
  // translation of the English one. Adding a line can change the headline of other homes.
  return home.headline ? inLocale(home.headline, locale) : new Random(`headline ${home.id}`).pick(headlinesOf(home, locale))
}

/** Bedrooms of the types of home that a project still has: "1 to 3". */
function roomsOnOffer({unitTypes = []}: Listing, to = ' to '): string {
  // Types that are no longer active don't count. At least one must be left, as the smallest of no
  // numbers is Infinity.
  const bedrooms = unitTypes.flatMap(unit => (unit.active ? unit.bedrooms : []))
  return `${Math.min(...bedrooms)}${to}${Math.max(...bedrooms)}`
}

/** "3-bedroom condominium", "Studio condominium"; a public flat is called by its rooms already. */
function whatIsOffered(home: Listing, type: string, locale: Locale): string {
  const {bedrooms, project, room} = home
  // A project offers a range: with "- to " between, one to three bedrooms become "1- to 3-bedroom
  // condominiums".
  if (home.unitTypes)
    return locale === 'th' ? `${type} ${roomsOnOffer(home, '-')} ห้องนอน` : `${roomsOnOffer(home, '- to ')}-bedroom ${type}s`
  if (locale === 'th') {
    // Undefined and 0 differ: without a number nothing is said of bedrooms, while 0 means a
    // studio.
    const rooms = bedrooms === undefined ? '' : bedrooms > 0 ? ` ${bedrooms} ห้องนอน` : ' สตูดิโอ'
    return room ? `ห้องเช่าใน${type}` : type + rooms
  }
  if (room) return `Room in a shared ${type}`
  const rooms = project.group === 'H' || bedrooms === undefined ? '' : bedrooms > 0 ? `${bedrooms}-bedroom ` : 'Studio '
  // The type gets a capital letter only where it opens the sentence. With rooms in front it stays
  // as it is.
  return rooms ? rooms + type : type[0].toUpperCase() + type.slice(1)
}

/**
 * Chosen by the listing's intent, and left out for land, commercial space and new projects.
 */
const conditions = {
  SALE: {en: 'Well kept by its owner.', th: 'สภาพดี พร้อมเข้าอยู่'},
  RENT: {en: 'The owner keeps it in good order and answers quickly.', th: 'สภาพดี เจ้าของดูแลเอง'},
}

export function descriptionOf(home: Listing, locale: Locale): string {
  const {station, minutes, place, project, type} = factsOf(home, locale)
  // The project itself is called "building" here, because "project" is already its name in the
  // right language. A lease without a length counts as one year.
  const {features, agent, intent, project: building, leaseYears = 1} = home
  const th = locale === 'th'
  // Many buildings have the place in their name.
  const where = project.includes(place) ? project : th ? `${project} ย่าน${place}` : `${project} in ${place}`
  const listed = features.map(code => featureName(code, locale)).filter(Boolean)
  // For a new project the shared facilities are not listed.
  const shared = building.isNew ? [] : facilitiesOf(building).map(code => facilityName(code, locale))
  const agentName = inLocale(agent.name, locale)
  // "Land at Chaeng Watthana Land" says it twice.
  const opening = project.toLowerCase().includes(type) ? [where] : [whatIsOffered(home, type, locale), where]
  // Land has no floor area, so it is no home here and gets no sentence about its condition or
  // about shops and schools nearby.
  const isHome = Boolean(home.floorArea) && !building.commercial
  // A paragraph that doesn't apply is false, undefined or empty and is filtered out at the end.
  // Both languages keep the same order, so a new paragraph belongs in both lists. The English
  // lease has words for one to three years.
  const paragraphs = th
    ? [
        [...opening, isHome && !building.isNew && conditions[intent].th].filter(Boolean).join(' '),
        listed.length > 0 && `จุดเด่น\n${listed.map(name => `- ${name}`).join('\n')}`,
        shared.length > 0 && `ส่วนกลาง: ${shared.join(', ')}`,
        station && `เดินทางสะดวก เดินเพียง ${minutes} นาทีถึงสถานี${station}${isHome ? ' ใกล้ร้านอาหาร ตลาด และโรงเรียน' : ''}`,
        building.isNew && `คาดว่าจะแล้วเสร็จปี ${building.completed}`,
        intent === 'RENT' && `สัญญาเช่าขั้นต่ำ ${leaseYears} ปี มัดจำสองเดือน`,
        `นัดชมได้ทุกวัน โทร ${agentName} ${agent.mobile}${agent.lineId ? ` หรือ Line ID: ${agent.lineId}` : ''}`,
      ]
    : [
        `${opening.join(' at ')}.${isHome && !building.isNew ? ` ${conditions[intent].en}` : ''}`,
        listed.length > 0 && `What you get:\n${listed.map(name => `- ${name}`).join('\n')}`,
        shared.length > 0 && `Shared by the residents: ${shared.join(', ').toLowerCase()}.`,
        station &&
          `${station} station is ${minutes} min away on foot.${isHome ? ' Food, groceries and schools are around the corner.' : ''}`,
        building.isNew && `Expected to be ready in ${building.completed}. Floor plans and the price list are at the sales gallery.`,
        intent === 'RENT' && `Minimum ${['one', 'two', 'three'][leaseYears - 1]}-year lease, two months’ deposit.`,
        `Viewings every evening and at weekends. Call or message ${agentName} on ${agent.mobile}.`,
      ]
  // Filtering before joining keeps a dropped paragraph from leaving a gap of blank lines.
  return paragraphs.filter(Boolean).join('\n\n')
}
