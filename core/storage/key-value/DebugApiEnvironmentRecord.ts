import type {Environment} from '@/core/config/Environment'
import {injectable} from '@/core/container/injectable'
import {KeyValueStore} from '@/platform/key-value'
import {MMKVRecord} from './MMKVRecord'

/** Settings of the developer options, apart from what users store. */
export const debugMMKV = new KeyValueStore('debug')
export const DebugApiEnvironmentKey = 'API_ENVIRONMENT'

/** The API environment chosen in the developer options, if any. */
@injectable('Singleton')
export class DebugApiEnvironmentRecord extends MMKVRecord<Environment, Environment | undefined> {
  constructor() {
    super(debugMMKV, DebugApiEnvironmentKey)
  }

  get(): Environment | undefined {
    return this.mmkv.getString(this.key) as Environment | undefined
  }

  set(environment: Environment) {
    this.mmkv.set(this.key, environment)
  }
}
