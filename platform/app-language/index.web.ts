import {buildConfig} from '@/platform/build-config'

let current = buildConfig.LOCALE

/** What the app speaks now. Screens get their texts elsewhere; this is for what lies below them: dates, defaults, failures. */
export const appLanguage = {
  get current() {
    return current
  },
  set current(language) {
    current = language
    // The browser reads aloud, breaks lines and offers translations by it.
    globalThis.document?.documentElement.setAttribute('lang', language)
  },
}

appLanguage.current = current
