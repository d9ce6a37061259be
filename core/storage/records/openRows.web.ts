import {buildConfig} from '@/platform/build-config'
import {BrowserStore} from './BrowserStore'
import type {OpenRows} from './RecordDatabase'

// All products may be served from one address, where they share their databases.
export const openRows: OpenRows = (name, scheme) => new BrowserStore(`${buildConfig.BUILD_PROFILE}.${name}`, scheme)
