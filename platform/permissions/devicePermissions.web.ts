import {geolocation} from '@/platform/location'
import type {DevicePermissions, PermissionStatus} from './types'

async function locationStatus(): Promise<PermissionStatus> {
  const {state} = await navigator.permissions.query({name: 'geolocation'})
  return state === 'prompt' ? 'undetermined' : state
}

const statusOf = (permission: NotificationPermission) => (permission === 'default' ? 'undetermined' : permission)

export const devicePermissions: DevicePermissions = {
  location: {
    check: locationStatus,
    async request() {
      // A page asks by wanting the position. One that cannot be found was allowed all the same.
      await geolocation.currentPosition().catch(() => undefined)
      return locationStatus()
    },
  },
  // iPhones have them for pages on the home screen only.
  notifications:
    'Notification' in globalThis
      ? {check: async () => statusOf(Notification.permission), request: async () => statusOf(await Notification.requestPermission())}
      : undefined,
}

/** A browser has none that a page could open. */
export const openSettings: (() => Promise<void>) | undefined = undefined
