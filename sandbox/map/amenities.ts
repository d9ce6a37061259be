/*
 * Makes up shops, clinics, stations and the like for the neighbourhoods of a market and finds
 * those around a point. amenitiesNear narrows the market to the areas within reach, gets the
 * places of each from amenitiesOf and sorts them by distance. amenitiesOf puts them on streets of
 * the ground and remembers what it made, so later searches find the same places under the same
 * ids. Parks come straight from the ground, where the map draws them too.
 */
import type {LocalName, Market, Point} from '../../core/market-data/types.ts'
import {kilometresBetween, placesOf} from '../data/places.ts'
import {Random} from '../data/random.ts'
import {groundOf} from './ground.ts'

export interface Amenity extends Point {
  id: string
  name: LocalName
}

/** What each neighbourhood has, by place type; "@" is its name. */
const names: Partial<Record<string, string[]>> = {
  transit_station: ['@ Road|ถนน@', 'Opposite @ Market|ตรงข้ามตลาด@', '@ Interchange|สถานีขนส่ง@'],
  shopping_mall: ['@ Mall|@ มอลล์', 'Junction @|จังชัน @'],
  supermarket: ['Daily Fresh @|เดลี่เฟรช @', 'Green Basket @|กรีนบาสเก็ต @'],
  hospital: ['@ Hospital|โรงพยาบาล@'],
  doctor: ['@ Family Clinic|คลินิก@', 'Bright Smile Dental @|ทันตกรรมยิ้มใส @'],
  restaurant: [
    'Noodle House @|ก๋วยเตี๋ยว@',
    'Corner Kitchen @|ครัวหัวมุม@',
    'Spice Garden @|สวนเครื่องเทศ@',
    '@ Coffee|กาแฟ@',
    'Night Market @|ตลาดโต้รุ่ง@',
    'Tiffin Room @|ปิ่นโต@',
    'The Oven @|เตาอบ@',
  ],
  church: ['@ Church|คริสตจักร@'],
  hindu_temple: ['Sri @ Temple|วัดฮินดู@'],
  mosque: ['Masjid @|มัสยิด@'],
  atm: ['Sample Bank ATM @|ตู้เอทีเอ็มธนาคารตัวอย่าง @'],
  bank: ['Sample Bank @|ธนาคารตัวอย่าง @'],
  post_office: ['@ Post Office|ไปรษณีย์@'],
}

const known = new Map<string, Amenity[]>()

/** They stand on the streets that the map draws. */
function amenitiesOf(market: Market, type: string, {code, name: place, ...area}: Point & {code: string; name: LocalName}): Amenity[] {
  const key = `${market}-${type}-${code}`
  const streets = () => groundOf(market).streetsNear(area, 0)
  const taken = new Set<Point>()
  const made =
    known.get(key) ??
    (names[type] ?? []).flatMap((name, index) => {
      const random = new Random(`${key} ${index}`)
      // `taken` compares points by identity, which works because streetsNear hands out the same
      // roads again. Streets of neighbouring areas may be among them, hence the limit of 0.7 km.
      const near = streets().filter(({points: [, middle]}) => !taken.has(middle) && kilometresBetween(middle, area) < 0.7)
      // The name is left out, yet the others keep their ids, since `index` counts names and not
      // places.
      if (near.length === 0) return []
      const [en, th] = name.split('|')
      const spot = random.pick(near).points[1]
      taken.add(spot)
      const {lat, lon} = spot
      return [{id: `${key}-${index}`, name: {en: en.replace('@', place.en), th: th.replace('@', place.th ?? place.en)}, lat, lon}]
    })
  known.set(key, made)
  return made
}

/** Places of a type around a point, the nearest first. */
export function amenitiesNear(market: Market, type: string, centre: Point, withinKm: number): Amenity[] {
  // The latitude is compared first, as that is cheap: a degree is about 111 km, so for 2 km the
  // 0.018 degrees allowed are a little too many, not too few.
  const isNear = (place: Point, km: number) => Math.abs(place.lat - centre.lat) < km / 110 && kilometresBetween(place, centre) <= km
  const districts = placesOf[market].regions.flatMap(region => region.districts)
  // One kilometre more, as a place may stand up to 0.7 km from the middle of its area.
  const areas = districts
    .flatMap(district => (district.areas.length > 0 ? district.areas : [district]))
    .filter(area => isNear(area, withinKm + 1))
  const places = type === 'park' ? groundOf(market).parks : areas.flatMap(area => amenitiesOf(market, type, area))
  // filter copies the list, so sorting doesn't reorder the ground's own parks.
  return places
    .filter(place => isNear(place, withinKm))
    .sort((a, b) => kilometresBetween(a, centre) - kilometresBetween(b, centre))
    .slice(0, 20)
}
