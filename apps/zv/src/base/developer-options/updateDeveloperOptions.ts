import {login} from '@/core/account/login'
import {Environment} from '@/core/config/Environment'
import {DebugApiEnvironmentKey, debugMMKV} from '@/core/storage/key-value/DebugApiEnvironmentRecord'
import {provide} from '../store/AppStore'
import type {DeveloperOptions} from './DeveloperOptionsModel'

declare module '../store/AppStore' {
  interface StoreMembers {
    /** The app is to be started afresh afterwards. */
    updateDeveloperOptions(options: DeveloperOptions): Promise<void>
  }
}

provide('updateDeveloperOptions', store => async options => {
  if (!Object.values(Environment).includes(options.environment)) throw new Error(`Unsupported environment, ${options.environment}`)
  debugMMKV.set(DebugApiEnvironmentKey, options.environment)
  store.developerOptionsModel.select(options)
  await login.end()
  store.developerOptionsModel.unregisteredHandler()
})
