import type {Country} from '@/core/config/markets'
import {operatorSettings} from '@/core/config/operatorSettings'
import type {Coordinate} from '@/platform/map/types'
import type {TravelMode} from './TravelMode'

const WALK_METRES = 1000

/** How people get to a place, by how far it is on foot. */
export const getDefaultTravelMode = (walkingDistance: number | null | undefined, country: Country): TravelMode => {
  if ((walkingDistance ?? 0) <= WALK_METRES) return 'foot'
  return country === 'sg' ? 'train' : 'car'
}

const modes: Record<TravelMode, string> = {foot: 'walking', car: 'driving', train: 'transit'}

const pointText = ({latitude, longitude}: Coordinate) => `${latitude},${longitude}`

/** "Blk 12 #05-01" and "Toys & Co" must arrive whole. iPhones encode all of a link anew that holds any letter beyond ASCII. */
const inQuery = (text: string) => encodeURIComponent(text).replaceAll('%20', '+')

/** The public maps page with the way from a point to a point or an address. */
export function directionsLink(way: {origin: Coordinate; destination: Coordinate | string; travelMode: TravelMode}): string {
  const destination = typeof way.destination === 'string' ? inQuery(way.destination) : pointText(way.destination)
  return `${operatorSettings.mapsWebsite}/maps/dir/?api=1&origin=${pointText(way.origin)}&destination=${destination}&travelmode=${modes[way.travelMode]}`
}
