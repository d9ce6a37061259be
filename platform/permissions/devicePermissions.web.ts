import {geolocation} from '@/platform/location'
import type {DevicePermissions, PermissionStatus} from './types'

async function locationStatus(): Promise<PermissionStatus> {
  const {state} = await navigator.permissions.query({name: 'geolocation'})
  return state === 'prompt' ? 'undetermined' : state
}

export const devicePermissions: DevicePermissions = {
  check: async type => (type === 'location' ? [await locationStatus()] : []),

  async request(type) {
    if (type !== 'location') return []
    // A page asks by wanting the position. One that cannot be found was allowed all the same.
    await geolocation.currentPosition().catch(() => undefined)
    return [await locationStatus()]
  },
}
