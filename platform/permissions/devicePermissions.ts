import {getForegroundPermissionsAsync, requestForegroundPermissionsAsync} from 'expo-location'
import {Linking} from 'react-native'
import type {DevicePermissions} from './types'

/** Nobody is tracked across apps in this build, so there is nothing to ask for. */
export const devicePermissions: DevicePermissions = {
  check: async type => (type === 'location' ? [(await getForegroundPermissionsAsync()).status] : []),
  request: async type => (type === 'location' ? [(await requestForegroundPermissionsAsync()).status] : []),
  openSettings: () => Linking.openSettings(),
}
