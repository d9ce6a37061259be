import {once} from '@/core/async/once'
import {BuildProfile} from '@/core/config/BuildProfile'
import {buildConfig} from '@/platform/build-config'

/** Each root is code of its own: only that of the running product is loaded. */
export const rootCode = once(async () =>
  buildConfig.BUILD_PROFILE === BuildProfile.Kelmora ? import('@kvt/KelmoraApp') : import('@zv/root/ZorvaniApp'),
)
