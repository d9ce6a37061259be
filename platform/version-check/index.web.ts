import type {VersionCheck} from './types'

/** Browsers have no store. */
export const checkVersionService: VersionCheck = {checkVersion: async () => ({})}
