/*
 * Asks the device for its position and, if wanted, a geocoding service for the address there and
 * whether it lies outside the app's country. The two steps fail separately: without a position the
 * result is a failure, without an address it is still a success with coordinates. Errors of both
 * are reported, not thrown.
 */
import {BaseRemoteRepository} from '@/core/older/network/BaseRemoteRepository'
import {Result} from '@/core/older/network/OlderResult'
import {captureException} from '@/core/report/captureException'
import {buildConfig} from '@/platform/build-config'
import {geolocation, type Position} from '@/platform/location'
import type {CurrentLocation} from '../SearchOptionsViewModel'

interface GeocodingAnswer {
  results?: {formatted_address?: string; address_components?: {short_name: string; types: string[]}[]}[]
}

/** Where the device is, in words that people know the place by. */
export class CurrentLocationRepository extends BaseRemoteRepository {
  async getCurrentLocation(withAddress = true): Promise<Result<CurrentLocation>> {
    try {
      const {latitude, longitude} = await geolocation.currentPosition()
      const known = withAddress && (await this.addressOf({latitude, longitude}))
      // The coordinates serve as address until the spread of a found one replaces them, so it has
      // to come last. Without a lookup isOutside is missing.
      return new Result(true, {latitude, longitude, address: `${latitude}, ${longitude}`, ...known}, 200)
    } catch (error) {
      captureException(error)
      return new Result(false, {message: (error as Error).message, code: '400'}, 400)
    }
  }

  /**
   * Catches its own errors, or a failed lookup would cost the caller the position too.
   */
  private async addressOf({latitude, longitude}: Position) {
    try {
      const {data} = await this.networkService.get<GeocodingAnswer>({
        baseApi: this.urlService.googleMapsProxyReferrerUrl,
        path: '/reverseGeocode',
        data: {latlng: `${latitude},${longitude}`, language: this.regionData.locale},
        options: {ignoreAuth: true},
      })
      if (!data.results) return undefined
      // Where nothing has an address there are no homes of ours either.
      const [place] = data.results
      const country = place?.address_components?.find(({types}) => types.includes('country'))?.short_name
      // No place at all counts as outside, a place without a country does not. The answer is
      // lowercased, so COUNTRY has to be in lower case to match.
      const isOutside = !place || (country !== undefined && country.toLowerCase() !== buildConfig.COUNTRY)
      return {isOutside, ...(place?.formatted_address && {address: place.formatted_address})}
    } catch (error) {
      captureException(error, {extras: {latitude, longitude}})
    }
  }
}
