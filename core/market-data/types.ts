/** Hand-made reference data of the three markets, shared by the app and the sandbox. Plain data: these files import nothing else. */

export type Market = 'sg' | 'my' | 'th'

export interface LocalName {
  en: string
  th?: string
}

export interface Point {
  lat: number
  lon: number
}

export interface Region {
  code: string
  name: LocalName
  districts: District[]
}

export interface District extends Point {
  code: string
  name: LocalName
  areas: Area[]
}

export interface Area extends Point {
  code: string
  name: LocalName
}

/** A public-housing estate (Singapore). */
export interface Estate extends Point {
  code: string
  name: LocalName
}

export interface StationLine {
  code: string
  name: LocalName
  color: string
  /** The stations in the order of the ride. */
  stations: Station[]
}

export interface Station extends Point {
  /** The same on every line that stops here. */
  poiId: string
  /** Code on this line, such as "NS1". */
  code: string
  name: LocalName
}

export interface PropertyTypeGroup {
  code: string
  name: LocalName
  commercial: boolean
  types: {code: string; name: LocalName}[]
}
