import {appLanguage} from '@/platform/app-language'
import {buildConfig} from '@/platform/build-config'
import {serviceOrigin} from '@/platform/service-origin'

/** Where the pictures of the ground come from, and who has to be named for them. */
export const tiles = {
  get address() {
    return (buildConfig.MAP_TILES || `${serviceOrigin}/tiles/{language}/{z}/{x}/{y}.webp`).replace('{language}', appLanguage.current)
  },
  attribution: buildConfig.MAP_ATTRIBUTION || '© OpenStreetMap contributors',
}
