/*
 * Asks the platform for the position and turns success and failure alike into a Result, so callers
 * needn't catch anything.
 */
import {Result} from '@/core/older/network/OlderResult'
import {captureException} from '@/core/report/captureException'
import {geolocation} from '@/platform/location'
import type {CurrentLocation} from './SearchOptionsViewModel'

/** Where the device is, with its coordinates in place of an address. */
export const deviceLocation = {
  async getCurrentLocation(): Promise<Result<CurrentLocation>> {
    try {
      const {latitude, longitude} = await geolocation.currentPosition()
      // Latitude 1.3 and longitude 103.8 give the address "1.3, 103.8".
      return new Result(true, {latitude, longitude, address: `${latitude}, ${longitude}`}, 200)
    } catch (error) {
      // Reported here, since the error itself goes no further than its message.
      captureException(error)
      return new Result(false, {message: (error as Error).message, code: '400'}, 400)
    }
  },
}
