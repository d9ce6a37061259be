import {MarketWatchEnabledCountries} from '@/core/config/markets'
import {buildConfig} from '@/platform/build-config'

/** In some markets agents have searches watched, where others save them. */
export const hasWatchLists = ({isAgentUser}: {readonly isAgentUser: boolean}) =>
  isAgentUser && MarketWatchEnabledCountries.includes(buildConfig.COUNTRY)
