export interface VersionCheck {
  /** Whether the phone's app store has a newer version than this one; no result where the store doesn't tell. */
  checkVersion(app: {version: string; iosStoreURL: string; androidStoreURL: string; country: string}): Promise<{result?: 'new' | 'same'}>
}
