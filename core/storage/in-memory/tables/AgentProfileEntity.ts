import type {ListingFacts} from '@/core/listing/ListingFacts'
import type {AgentsListingAnswer} from '@/core/listing/readShortListing'
import {boolean, json, number, optional, text} from '../../records/columns'
import {recordOf, tableScheme} from '../../records/StoredRecord'

export interface AgentMedia {
  id?: number | string
  mediaId?: number | string
  mediaUrl?: string
  /** Missing for the page of a player. */
  mimeType?: string | null
  /** The still picture of a video. */
  thumbnail?: string
}

export interface AgentContact {
  mobile?: string
  mobileCountry?: string
  lineId?: string
  phones?: {label?: string; number?: string; via?: string}[]
}

export interface AgentAward {
  id: number | string
  title?: string
  description?: string
  /** From 1 to 12. */
  issuedMonth?: number
  issuedYear?: number
}

export interface AgentPost {
  id: number | string
  title?: string
  description?: string
  link?: string
  featuredMedia?: AgentMedia[]
}

export interface AgentEvent {
  id: number | string
  eventName?: string
  /** "Online" or "Offline", in any case. */
  eventType?: string
  eventLocation?: string
  eventFormat?: string
  /** Day first: "31-12-2026". */
  startDate?: string
  endDate?: string
  startTime?: string
  endTime?: string
  featuredMedia?: AgentMedia[]
  listingId?: number | string
  externalEventLink?: string
  description?: string
}

export interface FeaturedReview {
  reviewText?: string
  rating?: number
}

/** Codes name what is drawn beside the words. */
export interface AgentSkill {
  code?: string
  name?: string
}
export interface AgentServiceEntry {
  code?: string
  description?: string
}

export interface OperatingAreas {
  regions?: {code?: string}[]
  hdbEstates?: {name?: string}[]
}

interface Deals {
  count?: number
}
export type PropertyKind = 'condo' | 'hdb' | 'landed'
export type TransactionKind = 'newSale' | 'resale' | 'roomRental' | 'wholeRental'
export type ClientCount = 'sellerCount' | 'buyerCount' | 'landLordCount' | 'tenantCount'

export interface TransactionHistory {
  transactionType?: Partial<Record<TransactionKind, Deals & Partial<Record<PropertyKind, Deals & {locations?: string[]}>>>>
  clientType?: Partial<Record<ClientCount, number>>
}

/** What the agent offers in answer to a filter. */
export interface ActiveListings {
  listings?: AgentsListingAnswer[]
  /** Homes to buy and to rent in the chosen market and region. */
  counts?: {sale?: number; rent?: number}
}

export interface ActiveListingsFilter {
  market: 'residential' | 'commercial'
  listingType: 'sale' | 'rent'
  /** Empty for every region. */
  regionCode: string
  /** Corners and zoom of the map that was searched. */
  sw?: string
  ne?: string
  zoom?: number
}

const agentProfileTableScheme = tableScheme('agent_profile', {
  agentId: number(),
  statusCode: text(),
  firstName: text(),
  lastName: text(),
  isVerified: boolean(),
  jobTitle: text(),
  aboutYou: text(),
  accountType: text(),
  workingSince: optional(text()),
  emailId: text(),
  profileImage: optional(json<AgentMedia[]>()),
  agentLicenceId: text(),
  agentAwards: optional(json<AgentAward[]>()),
  agencyName: text(),
  agencyLogoUrl: text(),
  agencyLicenceId: text(),
  backgroundMedia: optional(json<AgentMedia[]>()),
  frameColor: optional(text()),
  frameText: optional(text()),
  personalVideoLinkLegacy: optional(text()),
  socialProfile: optional(json<Record<string, string | undefined>>()),
  reviewsAndRatings: optional(json<{averageRating?: number; numberOfRatings?: number}>()),
  highlightedListings: optional(json<ListingFacts[]>()),
  featuredReviews: optional(json<FeaturedReview[]>()),
  agentLanguages: optional(json<string[]>()),
  agentSkills: optional(json<AgentSkill[]>()),
  services: optional(json<AgentServiceEntry[]>()),
  operatesIn: optional(json<OperatingAreas>()),
  transactionHistory: optional(json<TransactionHistory>()),
  /** The latest answer for the filter below. */
  activeListings: optional(json<ActiveListings>()),
  activeListingsFilter: optional(json<ActiveListingsFilter>()),
  contact: optional(json<AgentContact>()),
  shouldShowActiveListings: optional(boolean()),
  agentEvents: optional(json<AgentEvent[]>()),
  posts: optional(json<AgentPost[]>()),
})

/** An agent whose profile was opened; the id is the agent's as text. */
export class AgentProfileEntity extends recordOf(agentProfileTableScheme) {}
