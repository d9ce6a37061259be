export interface VersionRequest {
  version: string
  iosStoreURL: string
  androidStoreURL: string
  country: string
}

/** Asks the phone's app store whether it has a newer version. This build is in no store, so there is never an answer. */
export const checkVersionService = {
  async checkVersion(_request: VersionRequest): Promise<{result?: 'new' | 'same'}> {
    return {}
  },
}
