import {apiEnvironment} from '@/core/config/apiEnvironment'
import {serviceAddress} from '@/core/network/serviceAddress'
import {buildConfig} from '@/platform/build-config'

/** The sandbox plays them until there is a real site. */
const player = buildConfig.HAS_SITE ? 'https://www.youtube.com' : undefined

/** The page that plays a video. Listers copy ids with what follows them in an address. */
export const buildPlayerUrl = (id: string) =>
  `${serviceAddress('videoPlayer', apiEnvironment(), undefined, player)}/embed/${encodeURIComponent(id.split(/[&|?]/)[0])}`
