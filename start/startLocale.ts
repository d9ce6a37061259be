import {BuildProfile, marketOf} from '@/core/config/BuildProfile'
import {DEFAULT_LOCALE, type Locale, type LocaleCode} from '@/core/config/markets'
import {buildConfig} from '@/platform/build-config'
import {storedEntry} from './initialisers/storedEntry'

/** The language of the build, where its market has it: both layers must start in the same one. */
export function defaultLocale(profile: BuildProfile): LocaleCode {
  const locales: Partial<Record<Locale, LocaleCode>> & {en: LocaleCode} = DEFAULT_LOCALE[marketOf(profile)]
  return locales[buildConfig.LOCALE] ?? locales.en
}

/** What the user has chosen, if anything. Fails on an unreadable entry. */
export const chosenLocale = () => storedEntry<{data: {locale?: LocaleCode}}>('locale').data?.locale
