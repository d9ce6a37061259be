import Constants from 'expo-constants'
import {reloadAppAsync} from 'expo'

const config = Constants.expoConfig

export const appInfo = {
  version: config?.version ?? '0.0.0',
  bundleId: config?.ios?.bundleIdentifier ?? config?.android?.package ?? '',
  buildNumber: config?.ios?.buildNumber ?? String(config?.android?.versionCode ?? 1),
}

/** Starts the app's code afresh. */
export async function relaunch(reason: string) {
  await reloadAppAsync(reason)
}
