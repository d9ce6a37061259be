import {buildConfig} from '@/platform/build-config'
import {serviceOrigin} from '@/platform/service-origin'

/** Where the pictures of the ground come from, and who has to be named for them. */
export const tiles = {
  address: (buildConfig.MAP_TILES || `${serviceOrigin}/tiles/{language}/{z}/{x}/{y}.webp`).replace('{language}', buildConfig.LOCALE),
  attribution: buildConfig.MAP_ATTRIBUTION || '© OpenStreetMap contributors',
}
