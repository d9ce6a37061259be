/*
 * Binds the start-up tasks to one container token, so that whoever asks for all of its bindings
 * gets the whole list. Some tasks run in every app; the rest depend on the build profile, which is
 * read once when this is loaded.
 */
import {BuildProfile} from '@/core/config/BuildProfile'
import {ContainerModule} from '@/core/container/Container'
import {buildConfig} from '@/platform/build-config'
import {AnalyticsInitializer} from './AnalyticsInitializer'
import {AppInitializer} from './AppInitializer'
import {AppleSignInInitializer} from './AppleSignInInitializer'
import {FeatureFlagInitializer} from './FeatureFlagInitializer'
import {FinanceDetailsInitializer} from './FinanceDetailsInitializer'
import {HideListingInitializer} from './HideListingInitializer'
import {KvtRecentViewInitializer} from './KvtRecentViewInitializer'
import {KvtShortlistInitializer} from './KvtShortlistInitializer'
import {LeadInitializer} from './LeadInitializer'
import {LocaleInitializer} from './LocaleInitializer'
import {SavedLocationInitializer} from './SavedLocationInitializer'
import {SentryInitializer} from './SentryInitializer'
import {ShortlistInitializer} from './ShortlistInitializer'

/** What the two layers of the main app share. Kelmora has no older one. */
const betweenLayers = [FinanceDetailsInitializer, HideListingInitializer, SavedLocationInitializer, ShortlistInitializer]

/**
 * A task runs only if it is listed here. Its place says nothing about when it is done, since the
 * tasks run side by side and can't wait for one another.
 */
const initializers = [
  AnalyticsInitializer,
  AppleSignInInitializer,
  FeatureFlagInitializer,
  LeadInitializer,
  LocaleInitializer,
  SentryInitializer,
  ...(buildConfig.BUILD_PROFILE === BuildProfile.Kelmora ? [KvtRecentViewInitializer, KvtShortlistInitializer] : betweenLayers),
]

export const AppInitializerModule = new ContainerModule(({bind}) => {
  for (const initializer of initializers) bind(AppInitializer).to(initializer)
})
