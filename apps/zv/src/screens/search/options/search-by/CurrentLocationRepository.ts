import {BaseRemoteRepository} from '@/core/older/network/BaseRemoteRepository'
import {Result} from '@/core/older/network/OlderResult'
import {captureException} from '@/core/report/captureException'
import {geolocation, type Position} from '@/platform/location'
import type {CurrentLocation} from '../SearchOptionsViewModel'

interface GeocodingAnswer {
  results?: {formatted_address?: string}[]
}

/** Where the device is, in words that people know the place by. */
export class CurrentLocationRepository extends BaseRemoteRepository {
  async getCurrentLocation(withAddress = true): Promise<Result<CurrentLocation>> {
    try {
      const {latitude, longitude} = await geolocation.currentPosition()
      const address = withAddress && (await this.addressOf({latitude, longitude}))
      return new Result(true, {latitude, longitude, address: address || `${latitude}, ${longitude}`}, 200)
    } catch (error) {
      captureException(error)
      return new Result(false, {message: (error as Error).message, code: '400'}, 400)
    }
  }

  private async addressOf({latitude, longitude}: Position) {
    try {
      const {data} = await this.networkService.get<GeocodingAnswer>({
        baseApi: this.urlService.googleMapsProxyReferrerUrl,
        path: '/reverseGeocode',
        data: {latlng: `${latitude},${longitude}`, language: this.regionData.locale},
        options: {ignoreAuth: true},
      })
      return data.results?.[0]?.formatted_address
    } catch (error) {
      captureException(error, {extras: {latitude, longitude}})
    }
  }
}
