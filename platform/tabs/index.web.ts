import {buildConfig} from '@/platform/build-config'
import type {Tabs} from './types'

export const tabs: Tabs = {
  async oneAtATime(name, work) {
    // Pages from an address without encryption have no locks.
    const locks = globalThis.navigator?.locks as LockManager | undefined
    return locks ? locks.request(`${buildConfig.BUILD_PROFILE}/${name}`, work) : work()
  },
  startAfresh: () => globalThis.location.reload(),
}
