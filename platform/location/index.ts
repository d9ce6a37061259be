import {Accuracy, getCurrentPositionAsync, getLastKnownPositionAsync} from 'expo-location'
import type {Geolocation} from './types'

export type {Geolocation, Position} from './types'

/** By then the place where the phone was last has to do. */
const PATIENCE_MS = 3000
const FRESH_MS = 15 * 60_000

/** Phones themselves would look for satellites for ever. */
const LIMIT_MS = 7000

const nothingAfter = (time: number) => new Promise<undefined>(resolve => void setTimeout(resolve, time))

export const geolocation: Geolocation = {
  async currentPosition() {
    const search = getCurrentPositionAsync({accuracy: Accuracy.High})
    const found =
      (await Promise.race([search, nothingAfter(PATIENCE_MS)]).catch(() => undefined)) ??
      (await getLastKnownPositionAsync({maxAge: FRESH_MS})) ??
      (await Promise.race([search, nothingAfter(LIMIT_MS)]))
    if (!found) throw new Error('No location provider available.')
    return {latitude: found.coords.latitude, longitude: found.coords.longitude}
  },
}
