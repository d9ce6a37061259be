/*
 * Settles the app's language during the start: the chosen locale if there is one, otherwise the
 * build profile's default. The start waits until i18n is ready in it, while the texts of the
 * registries follow after the first screen.
 */
import {attempt} from '@/core/async/attempt'
import {type BuildProfile, buildProfileId} from '@/core/config/BuildProfile'
import {languageOf} from '@/core/config/markets'
import {inject, injectable, multiInject} from '@/core/container/injectable'
import {afterFirstScreen} from '@/core/first-screen/firstScreen'
import {initializeI18n, registerNamespace} from '@/core/i18n/modular/t'
import {TranslationRegistry} from '@/core/i18n/modular/TranslationRegistry'
import {LocaleRecord} from '@/core/storage/key-value/LocaleRecord'
import {appLanguage} from '@/platform/app-language'
import {chosenLocale, defaultLocale} from '../startLocale'
import {AppInitializer} from './AppInitializer'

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
    // The default is in place before this, so a stored choice that can't be read leaves it
    // standing: '{broken' in the Thai app gives en-TH.
    await attempt(() => {
      locale = chosenLocale() ?? locale
    })
    appLanguage.current = languageOf(locale)
    this.record.set(locale)
    await initializeI18n(locale)
    void afterFirstScreen().then(() =>
      this.registries.map(registry => attempt(() => registerNamespace(registry.namespace(), registry.resource()))),
    )
  }
}
