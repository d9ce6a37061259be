import type {Geolocation} from './types'

export type {Geolocation, Position} from './types'

const TIMEOUT = 10_000

export const geolocation: Geolocation = {
  currentPosition: () =>
    new Promise((resolve, reject) => {
      if (!navigator.geolocation) return reject(new Error('No location provider available.'))
      navigator.geolocation.getCurrentPosition(
        ({coords}) => resolve({latitude: coords.latitude, longitude: coords.longitude}),
        ({code, PERMISSION_DENIED}) => {
          reject(new Error(code === PERMISSION_DENIED ? 'User did not share the location' : 'No location provider available.'))
        },
        {enableHighAccuracy: true, timeout: TIMEOUT},
      )
    }),
}
