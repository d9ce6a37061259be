import type {BuildProfile} from '@/core/config/BuildProfile'
import {appInfo} from '@/platform/app-info'

/** Names the app to services, image hosts and embedded pages. */
export function getUserAgent(buildProfile: BuildProfile): {'User-Agent': string} {
  const app = buildProfile === 'kvt' ? 'Kelmora' : 'Zorvani'
  return {'User-Agent': `${app}/${appInfo.version} (${buildProfile})`}
}
