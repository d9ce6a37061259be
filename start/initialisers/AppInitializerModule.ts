import {ContainerModule} from '@/core/container/Container'
import {AnalyticsInitializer} from './AnalyticsInitializer'
import {AppInitializer} from './AppInitializer'
import {AppleSignInInitializer} from './AppleSignInInitializer'
import {FeatureFlagInitializer} from './FeatureFlagInitializer'
import {FinanceDetailsInitializer} from './FinanceDetailsInitializer'
import {HideListingInitializer} from './HideListingInitializer'
import {KvtRecentViewInitializer} from './KvtRecentViewInitializer'
import {LeadInitializer} from './LeadInitializer'
import {LocaleInitializer} from './LocaleInitializer'
import {SavedLocationInitializer} from './SavedLocationInitializer'
import {SentryInitializer} from './SentryInitializer'
import {ShortlistInitializer} from './ShortlistInitializer'

const initializers = [
  AnalyticsInitializer,
  AppleSignInInitializer,
  FeatureFlagInitializer,
  FinanceDetailsInitializer,
  HideListingInitializer,
  LeadInitializer,
  LocaleInitializer,
  SavedLocationInitializer,
  SentryInitializer,
  ShortlistInitializer,
  KvtRecentViewInitializer,
]

export const AppInitializerModule = new ContainerModule(({bind}) => {
  for (const initializer of initializers) bind(AppInitializer).to(initializer)
})
