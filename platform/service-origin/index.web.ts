import {buildConfig} from '@/platform/build-config'

/** Origin that answers for every back-end service without an address of its own. */
export const serviceOrigin = buildConfig.SERVICE_ORIGIN || (globalThis.location?.origin ?? 'http://localhost')
