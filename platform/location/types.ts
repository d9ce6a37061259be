export interface Position {
  latitude: number
  longitude: number
}

export interface Geolocation {
  /** One precise position. Fails when the user does not share it or the device can't tell. */
  currentPosition(): Promise<Position>
}
