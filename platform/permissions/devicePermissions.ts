import {getForegroundPermissionsAsync, requestForegroundPermissionsAsync} from 'expo-location'
import {Linking} from 'react-native'
import {notifications} from './notifications'
import type {DevicePermissions} from './types'

/** Nobody is tracked across apps in this build, so there is nothing to ask for. */
export const devicePermissions: DevicePermissions = {
  location: {
    check: async () => (await getForegroundPermissionsAsync()).status,
    request: async () => (await requestForegroundPermissionsAsync()).status,
  },
  notifications,
}

/** The app's page in the device's settings. */
export const openSettings: (() => Promise<void>) | undefined = () => Linking.openSettings()
