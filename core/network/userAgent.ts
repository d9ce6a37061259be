import {brandOf, type Brand, type BuildProfile} from '@/core/config/BuildProfile'
import {appInfo} from '@/platform/app-info'

const names: Record<Brand, string> = {zv: 'Zorvani', kvt: 'Kelmora'}

/** Names the app to services, image hosts and embedded pages. */
export function getUserAgent(buildProfile: BuildProfile): {'User-Agent': string} {
  return {'User-Agent': `${names[brandOf(buildProfile)]}/${appInfo.version} (${buildProfile})`}
}
