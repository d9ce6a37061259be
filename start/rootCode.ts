import {once} from '@/core/async/once'
import {BuildProfile} from '@/core/config/BuildProfile'
import {buildConfig} from '@/platform/build-config'
import {chosenLocale, defaultLocale} from './startLocale'

/** Each root is code of its own: only that of the running product is loaded. */
export const rootCode = once(async () =>
  buildConfig.BUILD_PROFILE === BuildProfile.Kelmora ? import('@kvt/root/KelmoraApp') : import('@zv/root/ZorvaniApp'),
)

/** The first screens' texts, where they aren't part of the code: it would ask for them only once it is there. */
export async function firstTexts() {
  if ((chosenLocale() ?? defaultLocale(buildConfig.BUILD_PROFILE)) === 'th-TH') await import('@zv/root/firstThaiTexts')
}
