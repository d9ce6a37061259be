import {reloadAppAsync} from 'expo'
import {applicationId, nativeApplicationVersion, nativeBuildVersion} from 'expo-application'

/** As the installed app itself says, whoever has set it: the oldest version that may still be used is compared with it. */
export const appInfo = {
  version: nativeApplicationVersion ?? '0.0.0',
  buildNumber: nativeBuildVersion ?? '1',
  bundleId: applicationId ?? '',
}

/** Starts the app's code afresh. */
export async function relaunch(reason: string) {
  await reloadAppAsync(reason)
}
