import {Accuracy, getCurrentPositionAsync} from 'expo-location'
import type {Geolocation} from './types'

export type {Geolocation, Position} from './types'

export const geolocation: Geolocation = {
  async currentPosition() {
    const {coords} = await getCurrentPositionAsync({accuracy: Accuracy.High})
    return {latitude: coords.latitude, longitude: coords.longitude}
  },
}
