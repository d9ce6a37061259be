import {
  AgentPerformanceFeedbackApiModule,
  InternalAgentPerformanceFeedbackApiModule,
} from './agent-performance-feedback/agentPerformanceFeedbackService'
import {AuthApiModule, InternalAuthApiModule} from './auth/authService'
import {EnquiryBotApiModule, InternalEnquiryBotApiModule} from './enquiry-bot/enquiryBotService'
import {FintechApiModule, InternalFintechApiModule} from './fintech/fintechService'
import {InternalListingFeedbackApiModule, ListingFeedbackApiModule} from './listing-feedback/listingFeedbackService'
import {InternalListingHideApiModule, ListingHideApiModule} from './listing-hide/listingHideService'
import {GmapsApiModule, InternalGmapsApiModule} from './maps/mapsService'
import {InternalMarketplaceBffApiModule, MarketplaceBffApiModule} from './marketplace-bff/marketplaceBffService'
import {InternalMobileBffApiModule, MobileBffApiModule} from './mobile-bff/mobileBffService'

export const apiModules = [
  AgentPerformanceFeedbackApiModule,
  AuthApiModule,
  EnquiryBotApiModule,
  FintechApiModule,
  GmapsApiModule,
  ListingFeedbackApiModule,
  ListingHideApiModule,
  MarketplaceBffApiModule,
  MobileBffApiModule,
]

/** Let internal builds talk to the environment chosen in the developer options. Loaded after `apiModules`, before any API class is made. */
export const internalApiModules = [
  InternalAgentPerformanceFeedbackApiModule,
  InternalAuthApiModule,
  InternalEnquiryBotApiModule,
  InternalFintechApiModule,
  InternalGmapsApiModule,
  InternalListingFeedbackApiModule,
  InternalListingHideApiModule,
  InternalMarketplaceBffApiModule,
  InternalMobileBffApiModule,
]
