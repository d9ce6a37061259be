import {manifest} from '@/platform/build-config/manifest'

export const appInfo = {version: manifest.version ?? '0.0.0', buildNumber: '1', bundleId: globalThis.location?.host ?? ''}

/** Starts the app's code afresh. */
export async function relaunch(_reason: string) {
  globalThis.location.reload()
}
