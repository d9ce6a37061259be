import {buildConfig} from '@/platform/build-config'
import {BrowserStore} from './BrowserStore'
import type {OpenRows} from './RecordDatabase'

// Some browsers have no database: what somebody tells then lasts for this run. All products may be served from one address, where they share their databases.
export const openRows: OpenRows = (name, scheme) =>
  globalThis.indexedDB ? new BrowserStore(`${buildConfig.BUILD_PROFILE}.${name}`, scheme) : undefined
