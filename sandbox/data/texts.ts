import {facilities, furnishing as furnishings, unitFeatures} from '../../core/market-data/filterValues.ts'
import type {LocalName} from '../../core/market-data/types.ts'
import {placesOf, stationsNear} from './places.ts'
import {propertyTypesOf} from './projects.ts'
import {Random} from './random.ts'
import type {Listing} from './types.ts'

export type Locale = 'en' | 'th'

export const inLocale = (name: LocalName, locale: Locale) => (locale === 'th' && name.th) || name.en

const nameOf = (values: {code: string; name: LocalName}[], code: string, locale: Locale) => {
  const value = values.find(entry => entry.code === code)
  return value ? inLocale(value.name, locale) : ''
}
export const featureName = (code: string, locale: Locale) => nameOf(unitFeatures, code, locale)
export const facilityName = (code: string, locale: Locale) => nameOf(facilities, code, locale)
export const furnishingName = (code: string, locale: Locale) => nameOf(furnishings, code, locale)

export function typeName({project}: Listing, locale: Locale): string {
  const group = propertyTypesOf[project.market].find(entry => entry.code === project.group)!
  return group.code === 'H' ? inLocale(group.name, locale) : nameOf(group.types, project.type, locale)
}

/** What it is about, as words for the texts. */
function factsOf(home: Listing, locale: Locale) {
  const {project, market} = home
  const [near] = stationsNear(market, project, 1.2)
  const area = project.area && placesOf[market].area(project.area)
  return {
    station: near && inLocale(near.station.name, locale),
    minutes: near && Math.max(1, Math.round(near.km * 12)),
    place: inLocale((area || placesOf[market].district(project.district)).name, locale),
    project: inLocale(project.name, locale),
    type: project.group === 'H' ? 'HDB flat' : locale === 'th' ? typeName(home, locale) : typeName(home, locale).toLowerCase(),
    beds: home.bedrooms ?? 0,
  }
}

/** Each line with the condition for it to be true of the home. */
function headlinesOf(home: Listing, locale: Locale): string[] {
  const {station, minutes, place, project, type, beds} = factsOf(home, locale)
  const {features, intent, landArea} = home
  const has = (code: string) => features.includes(code)
  const say = (isTrue: unknown, en: string, th: string) => (isTrue ? [locale === 'th' ? th : en] : [])
  if (home.subType === 'AUC')
    return say(true, `Auction sale: ${type} in ${place}, viewing by appointment`, `ขายทอดตลาด ${type} ทำเล${place} นัดชมได้`)
  if (home.subType === 'PROJ')
    return say(true, `New in ${place}: one to four bedrooms, show flat open daily`, `โครงการใหม่ย่าน${place} เปิดชมห้องตัวอย่างทุกวัน`)
  if (home.room) return say(true, 'Furnished room with its own key, bills included', 'ห้องพักตกแต่งครบ รวมค่าน้ำค่าไฟ มีกุญแจส่วนตัว')
  if (home.project.commercial)
    return [
      ...say(
        station,
        `Regular layout, lift lobby frontage, ${minutes} minutes to ${station}`,
        `ผังสวย หน้าลิฟต์ เดิน ${minutes} นาทีถึงสถานี${station}`,
      ),
      ...say(true, 'Fitted and ready to open next month', 'ตกแต่งแล้ว พร้อมเปิดทำการเดือนหน้า'),
      ...say(true, `Good footfall in the middle of ${place}`, `ทำเลค้าขายใจกลาง${place} คนผ่านตลอดวัน`),
    ]
  if (!home.floorArea)
    return [
      ...say(true, `Level plot with road frontage in ${place}`, `ที่ดินถมแล้ว ติดถนน ย่าน${place}`),
      ...say(true, 'Regular shape, ready to build on', 'ที่ดินแปลงสวย พร้อมสร้าง'),
    ]
  return [
    ...say(
      station && minutes! <= 8,
      `${minutes} minutes on foot to ${station}, quiet facing`,
      `เดิน ${minutes} นาทีถึงสถานี${station} ห้องเงียบสงบ`,
    ),
    ...say(has('HFLO') && has('CITYV'), 'High floor with the city at your feet', 'ชั้นสูง วิวเมืองสวยทั้งกลางวันและกลางคืน'),
    ...say(has('HFLO'), 'High floor, breezy and unblocked', 'ชั้นสูง ลมดี ไม่มีตึกบัง'),
    ...say(has('RENO'), 'Renovated last year, just bring your bags', 'รีโนเวทใหม่ หิ้วกระเป๋าเข้าอยู่ได้เลย'),
    ...say(has('CORN'), 'Corner unit with light from two sides', 'ห้องมุม แสงเข้าสองด้าน'),
    ...say(has('BALC') && !landArea, 'Big balcony, morning sun', 'ระเบียงกว้าง รับแดดเช้า'),
    ...say(has('PPOOL'), 'Private pool and a garden for the children', 'สระว่ายน้ำส่วนตัว พร้อมสวนสำหรับเด็ก ๆ'),
    ...say(landArea && beds >= 4, `Family home on a quiet street in ${place}`, `บ้านสำหรับครอบครัวใหญ่ ซอยเงียบ ย่าน${place}`),
    ...say(intent === 'RENT' && home.furnishing === 'FULL', 'Fully furnished, move in any time', 'ตกแต่งครบ พร้อมเข้าอยู่'),
    ...say(intent === 'SALE' && !landArea, `Efficient layout at ${project}, no wasted corners`, `ผังห้องใช้พื้นที่คุ้ม โครงการ${project}`),
    ...say(intent === 'SALE' && home.id % 3 === 0, `Well kept ${type}, owner moving abroad`, `${type}สภาพดี เจ้าของย้ายไปต่างประเทศ`),
    ...say(true, `Markets, cafes and parks of ${place} at the door`, `ใกล้ตลาด คาเฟ่ และสวนสาธารณะย่าน${place}`),
    ...say(home.floorPlans > 0, 'Squarish rooms, plenty of storage', 'ห้องทรงสี่เหลี่ยม ที่เก็บของเยอะ'),
    ...say(beds >= 3, 'Room for everyone, and a table for eight', 'พื้นที่กว้างสำหรับทุกคนในครอบครัว'),
  ]
}

export function headlineOf(home: Listing, locale: Locale): string {
  return home.headline ? inLocale(home.headline, locale) : new Random(`headline ${home.id}`).pick(headlinesOf(home, locale))
}

const roomsIn = (beds: number, locale: Locale) => {
  if (locale === 'th') return beds > 0 ? `${beds} ห้องนอน` : beds === 0 ? 'สตูดิโอ' : 'ห้องเช่า'
  return beds > 0 ? `${beds}-bedroom` : beds === 0 ? 'Studio' : 'Room in a'
}

export function descriptionOf(home: Listing, locale: Locale): string {
  const {station, minutes, place, project, type} = factsOf(home, locale)
  const {features, agent, intent, project: building} = home
  const th = locale === 'th'
  const rooms = home.bedrooms === undefined ? '' : roomsIn(home.bedrooms, locale)
  const listed = features.map(code => featureName(code, locale)).filter(Boolean)
  const agentName = inLocale(agent.name, locale)
  const paragraphs = th
    ? [
        `${type}${rooms ? ` ${rooms}` : ''} ที่ ${project} ย่าน${place} ${intent === 'RENT' ? 'ให้เช่า' : 'ขาย'}โดยเจ้าของ ดูแลอย่างดีมาตลอด`,
        listed.length > 0 && `จุดเด่น\n${listed.map(name => `- ${name}`).join('\n')}`,
        station && `เดินทางสะดวก เดินเพียง ${minutes} นาทีถึงสถานี${station} ใกล้ร้านอาหาร ตลาด และโรงเรียน`,
        building.isNew && `คาดว่าจะแล้วเสร็จปี ${building.completed + 543}`,
        intent === 'RENT' && 'สัญญาเช่าขั้นต่ำหนึ่งปี มัดจำสองเดือน',
        `นัดชมห้องได้ทุกวัน โทร ${agentName} ${agent.mobile}${agent.lineId ? ` หรือ LINE ${agent.lineId}` : ''}`,
      ]
    : [
        `${rooms ? `${rooms} ${type}` : `${type[0].toUpperCase()}${type.slice(1)}`} at ${project} in ${place}. ${
          intent === 'RENT' ? 'The owner keeps it in good order and answers quickly.' : 'One owner since it was built, and it shows.'
        }`,
        listed.length > 0 && `What you get:\n${listed.map(name => `- ${name}`).join('\n')}`,
        station && `${station} station is ${minutes} minutes away on foot. Food, groceries and schools are around the corner.`,
        building.isNew && `Expected to be ready in ${building.completed}. Floor plans and the price list are at the show flat.`,
        intent === 'RENT' && 'One-year lease or longer, two months deposit.',
        `Viewings every evening and at weekends. Call or message ${agentName} at ${agent.mobile}.`,
      ]
  return paragraphs.filter(Boolean).join('\n\n')
}
