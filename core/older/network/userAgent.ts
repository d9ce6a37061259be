import {CountryName} from '@/core/config/markets'
import {appInfo} from '@/platform/app-info'
import {buildConfig} from '@/platform/build-config'
import {updates} from '@/platform/updates'

/** The word by which logins and the user agent name a market. */
export const MAP_COUNTRY_TO_SCOPE = CountryName

/** Services know the app by this text; it says "android" on every platform. */
export function getUserAgent(): {'User-Agent': string} {
  return {
    'User-Agent': [MAP_COUNTRY_TO_SCOPE[buildConfig.COUNTRY], 'consumer', 'android', appInfo.version, String(updates.updateId)].join('; '),
  }
}
