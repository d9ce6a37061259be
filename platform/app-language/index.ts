import {buildConfig} from '@/platform/build-config'

/** What the app speaks now. Screens get their texts elsewhere; this is for what lies below them: dates, defaults, failures. */
export const appLanguage = {current: buildConfig.LOCALE}
