/*
 * Puts one school near the middle of each area, or of the district where there are no areas. The
 * lists are made once, on loading. A school's id and position follow from the place's code, its
 * name from its index in the list.
 */
import type {LocalName, Market, Point} from '../../core/market-data/types.ts'
import {kilometresBetween, placesOf} from './places.ts'
import {inventedName} from './projects/names.ts'
import {Random} from './random.ts'

export interface School extends Point {
  id: string
  name: LocalName
  within: LocalName
}

function makeSchools(market: Market): School[] {
  const districts = placesOf[market].regions.flatMap(region => region.districts)
  const places = districts.flatMap(district => (district.areas.length > 0 ? district.areas : [district]))
  return places.map(({code, name, lat, lon}, index) => {
    const random = new Random(`school ${market} ${code}`)
    return {
      id: `${market}-school-${code}`,
      name: inventedName(market, 'school', index, name),
      within: name,
      lat: lat + random.between(-0.002, 0.002),
      lon: lon + random.between(-0.002, 0.002),
    }
  })
}

/** One in each part of town, so that there are homes around it. */
export const schoolsOf: Record<Market, School[]> = {sg: makeSchools('sg'), my: makeSchools('my'), th: makeSchools('th')}

/**
 * A degree of latitude is about 111 km, so the quick first test lets through a little more than
 * the radius and loses no school within it.
 */
export const schoolsNear = (market: Market, point: Point, withinKm: number) =>
  schoolsOf[market].filter(school => Math.abs(school.lat - point.lat) < withinKm / 100 && kilometresBetween(school, point) <= withinKm)
