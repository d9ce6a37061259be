import type {AdServer} from './types'

export type * from './types'

/** Advertisements need an account at an ad server. This build has none. */
export const adServer: AdServer = {
  loadMastheadImage: async () => undefined,
  loadBanner: async () => undefined,
  performClick: async () => undefined,
}
