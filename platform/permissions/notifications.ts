import {requireOptionalNativeModule} from 'expo'
import {PermissionsAndroid, Platform} from 'react-native'
import type {Permission} from './types'

/** Earlier Androids show them without a question. */
const ASKS_SINCE = 33
const {POST_NOTIFICATIONS} = PermissionsAndroid.PERMISSIONS

const android: Permission = {
  async check() {
    const isGranted = Number(Platform.Version) < ASKS_SINCE || (await PermissionsAndroid.check(POST_NOTIFICATIONS))
    // Whether it would ask again Android tells only to who asks.
    return isGranted ? 'granted' : 'undetermined'
  },
  async request() {
    return (await PermissionsAndroid.request(POST_NOTIFICATIONS)) === 'granted' ? 'granted' : 'denied'
  },
}

/** On iPhones a few lines of our own ask, in `ios/`. */
export const notifications =
  Platform.OS === 'ios' ? (requireOptionalNativeModule<Permission>('NotificationPermission') ?? undefined) : android
