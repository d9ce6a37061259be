import {apiEnvironment} from '@/core/config/apiEnvironment'
import {serviceAddress} from '@/core/network/serviceAddress'

/** The page that plays a video. Listers copy ids with what follows them in an address. */
export const buildPlayerUrl = (id: string) =>
  `${serviceAddress('videoPlayer', apiEnvironment())}/embed/${encodeURIComponent(id.split(/[&|?]/)[0])}`
