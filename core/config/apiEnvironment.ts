import {DebugApiEnvironmentRecord} from '@/core/storage/key-value/DebugApiEnvironmentRecord'
import {buildConfig} from '@/platform/build-config'
import type {Environment} from './Environment'

/** Where the shared services are asked: internal builds follow the developer options. */
export function apiEnvironment(): Environment {
  return buildConfig.FLAVOR === 'internal' ? (new DebugApiEnvironmentRecord().get() ?? 'Staging') : 'Production'
}
