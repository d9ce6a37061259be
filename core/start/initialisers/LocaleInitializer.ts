import {inject, injectable, multiInject} from '@/core/container/injectable'
import {type BuildProfile, buildProfileId, marketOf} from '@/core/config/BuildProfile'
import {DEFAULT_LOCALE, languageOf, type Locale, type LocaleCode} from '@/core/config/markets'
import {afterFirstScreen} from '@/core/first-screen/firstScreen'
import {initializeI18n, registerNamespace} from '@/core/i18n/modular/t'
import {TranslationRegistry} from '@/core/i18n/modular/TranslationRegistry'
import {LocaleRecord} from '@/core/storage/key-value/LocaleRecord'
import {appLanguage} from '@/platform/app-language'
import {buildConfig} from '@/platform/build-config'
import {AppInitializer, attempt} from './AppInitializer'
import {storedEntry} from './storedEntry'

/** The language of the build, where its market has it: both layers must start in the same one. */
function defaultLocale(profile: BuildProfile): LocaleCode {
  const locales: Partial<Record<Locale, LocaleCode>> & {en: LocaleCode} = DEFAULT_LOCALE[marketOf(profile)]
  return locales[buildConfig.LOCALE] ?? locales.en
}

@injectable()
export class LocaleInitializer extends AppInitializer {
  constructor(
    @multiInject(TranslationRegistry) private readonly registries: TranslationRegistry[],
    @inject(LocaleRecord) private readonly record: LocaleRecord,
    @inject(buildProfileId) private readonly buildProfile: BuildProfile,
  ) {
    super()
  }

  async execute() {
    let locale = defaultLocale(this.buildProfile)
    await attempt(() => {
      locale = storedEntry<{data: {locale?: LocaleCode}}>('locale').data?.locale ?? locale
    })
    appLanguage.current = languageOf(locale)
    this.record.set(locale)
    await initializeI18n(locale)
    void afterFirstScreen().then(() =>
      this.registries.map(registry => attempt(() => registerNamespace(registry.namespace(), registry.resource()))),
    )
  }
}
