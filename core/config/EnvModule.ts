import {ContainerModule} from '@/core/container/Container'
import {buildConfig} from '@/platform/build-config'
import {buildProfileId} from './BuildProfile'
import {XClientAuth} from './XClientAuth'

export const EnvModule = new ContainerModule(({bind}) => {
  bind(buildProfileId).toConstantValue(buildConfig.BUILD_PROFILE)
  bind(XClientAuth).toSelf()
})
