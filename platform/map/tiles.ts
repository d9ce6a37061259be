import {appLanguage} from '@/platform/app-language'
import {buildConfig} from '@/platform/build-config'
import type {ColorScheme} from '@/platform/color-scheme'
import {serviceOrigin} from '@/platform/service-origin'

/** Where the pictures of the ground come from, and who has to be named for them. */
export const tiles = {
  address: (theme: ColorScheme) =>
    (buildConfig.MAP_TILES || `${serviceOrigin}/tiles/{theme}/{language}/{z}/{x}/{y}.webp`)
      .replace('{theme}', theme)
      .replace('{language}', appLanguage.current),
  attribution: buildConfig.MAP_ATTRIBUTION || '© OpenStreetMap contributors',
}
