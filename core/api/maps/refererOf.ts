import {appInfo} from '@/platform/app-info'
import {buildConfig} from '@/platform/build-config'

/** The header by which the maps proxy knows the app, letter by letter: it lets nobody else in. Browsers name the page themselves. */
export function refererOf(platform: string): {referer?: string} {
  const {COUNTRY} = buildConfig
  const app = {android: `android.app.consumer.${COUNTRY.toUpperCase()}`, ios: `iOS.app.consumer.${COUNTRY}`}[platform]
  return app ? {referer: `https://${appInfo.buildNumber}.${app}`} : {}
}
