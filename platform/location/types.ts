export interface Position {
  latitude: number
  longitude: number
}

export interface Geolocation {
  /** Where the device is, or was a moment ago. Fails when the user does not share it or the device can't tell in time. */
  currentPosition(): Promise<Position>
}
