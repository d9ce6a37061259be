/*
 * Turns a listing's project into an address, a map point, and the stations and schools nearby,
 * with names in the reader's language. The functions don't depend on each other or share state.
 * Only locationOf heeds the masked address and the hidden point, so a caller has to leave out
 * stations and schools itself.
 */
import {placesOf, stationsNear, walkBetween} from '../data/places.ts'
import {schoolsNear} from '../data/schools.ts'
import {inLocale} from '../data/texts.ts'
import type {Listing} from '../data/types.ts'
import type {Answering} from './answering.ts'

/**
 * Codes per market in the order region, district, area, which locationOf destructures by position.
 */
const levelsOf = {sg: ['200', '500', ''], my: ['300', '600', '700'], th: ['300', '500', '600']}

export function locationOf({market, project, block, floor, unit, maskAddress, withoutPoint}: Listing, {locale}: Answering) {
  const places = placesOf[market]
  const area = project.area ? places.area(project.area) : undefined
  const estate = places.estates.find(({code}) => code === project.estate)
  const district = places.district(project.district)
  const [regionLevel, districtLevel, areaLevel] = levelsOf[market]
  // The region has to stay first, because the address below takes its name from levels[0]. An area
  // joins only if the market has a code for that level and the project has an area.
  const levels = [
    {level: regionLevel, place: places.regionOfDistrict(project.district)},
    {level: districtLevel, place: district},
    ...(areaLevel && area ? [{level: areaLevel, place: area}] : []),
  ]
  const street = inLocale(project.street, locale)
  // Outside group H the house number comes from the project's id: 125 gives 2 + 5 = 7.
  const number = project.group === 'H' ? block : 2 + (project.id % 60)
  const town = market === 'sg' ? '' : `, ${inLocale((area ?? district).name, locale)}, ${inLocale(levels[0].place.name, locale)}`
  return {
    address: {
      formatted: maskAddress ? street + town : `${number} ${street}${town}`,
      postalCode: maskAddress ? null : project.postalCode,
      block: maskAddress ? null : (block ?? null),
      floor: floor === undefined ? null : String(floor).padStart(2, '0'),
      unit: maskAddress ? null : (unit ?? null),
      maskLocation: Boolean(maskAddress),
      maskUnit: Boolean(maskAddress) || project.id % 2 === 0,
    },
    street,
    point: withoutPoint ? {lat: 0, lon: 0} : {lat: project.lat, lon: project.lon},
    levels: levels.map(({level, place}) => ({level, id: place.code, value: inLocale(place.name, locale)})),
    hdbEstate: estate ? {code: estate.code, text: inLocale(estate.name, locale)} : null,
  }
}

export function stationsOf({market, project}: Listing, {locale}: Answering) {
  // The distance is given twice, as text with two decimals and as a number: 1.2 becomes "1.20" and
  // 1.2.
  return stationsNear(market, project).map(({station, km, minutes}) => ({
    id: station.poiId,
    name: inLocale(station.name, locale),
    stationId: station.codes.join('/'),
    distanceKm: km.toFixed(2),
    walkingDistanceKm: Math.round(km * 100) / 100,
    walkingDurationMins: minutes,
    point: {lat: station.lat, lon: station.lon},
  }))
}

export function schoolsOf({market, project}: Listing, {locale}: Answering) {
  return schoolsNear(market, project, 1.6).map(school => {
    // schoolsNear hands back bare schools, unlike stationsNear, so the walk is worked out here.
    const {km, minutes} = walkBetween(project, school)
    return {
      id: school.id,
      name: inLocale(school.name, locale),
      point: {lat: school.lat, lon: school.lon},
      walkingDistanceKm: Math.round(km * 100) / 100,
      walkingDurationMins: minutes,
    }
  })
}
