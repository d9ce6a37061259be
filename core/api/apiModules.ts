/*
 * Pairs up the container modules of the API services and splits the pairs into two lists in the
 * same order. As `defineService` builds them, the regular module binds a service's client and the
 * internal one replaces the endpoint that gives the address. A client reads that address once,
 * when it is made, so a module loaded later no longer moves it. A service left out of the table is
 * in neither list, and its API classes then find no client.
 */
import type {ContainerModule} from '@/core/container/Container'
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

/** The second of a pair lets internal builds talk to the environment chosen in the developer options. */
const modules: [api: ContainerModule, internal: ContainerModule][] = [
  [AgentPerformanceFeedbackApiModule, InternalAgentPerformanceFeedbackApiModule],
  [AuthApiModule, InternalAuthApiModule],
  [EnquiryBotApiModule, InternalEnquiryBotApiModule],
  [FintechApiModule, InternalFintechApiModule],
  [GmapsApiModule, InternalGmapsApiModule],
  [ListingFeedbackApiModule, InternalListingFeedbackApiModule],
  [ListingHideApiModule, InternalListingHideApiModule],
  [MarketplaceBffApiModule, InternalMarketplaceBffApiModule],
  [MobileBffApiModule, InternalMobileBffApiModule],
]

/**
 * Loaded without the internal list, these leave the clients on their production addresses.
 */
export const apiModules = modules.map(([api]) => api)

/** Loaded after `apiModules`, before any API class is made. */
export const internalApiModules = modules.map(([, internal]) => internal)
