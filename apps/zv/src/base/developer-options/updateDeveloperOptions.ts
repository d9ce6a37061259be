import {login} from '@/core/account/login'
import {Environment} from '@/core/config/Environment'
import {DebugApiEnvironmentKey, debugMMKV} from '@/core/storage/key-value/DebugApiEnvironmentRecord'
import type {DeveloperOptions, DeveloperOptionsModel} from './DeveloperOptionsModel'

/** The app is to be started afresh afterwards. */
export const updateDeveloperOptions = (model: DeveloperOptionsModel) => async (options: DeveloperOptions) => {
  if (!Object.values(Environment).includes(options.environment)) throw new Error(`Unsupported environment, ${options.environment}`)
  debugMMKV.set(DebugApiEnvironmentKey, options.environment)
  model.select(options)
  await login.end()
  model.unregisteredHandler()
}
