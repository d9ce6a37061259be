/*
 * Defines the table of agent profiles: the shapes of its nested values, the column scheme, and the
 * record class built from that scheme. Lists and objects go into JSON columns, typed by the
 * interfaces above the scheme or by loose entries where the fields are left open. The class takes
 * its field types from the scheme, so a column changed there also changes what the profile answer
 * type and the DAO accept.
 */
import {boolean, json, number, optional, text} from '../../records/columns'
import {recordOf, tableScheme} from '../../records/StoredRecord'

type Entry = Record<string, unknown>

export interface AgentMedia {
  mediaUrl?: string
  mimeType?: string
}

export interface AgentContact {
  mobile?: string
  mobileCountry?: string
  lineId?: string
  phones?: {label?: string; number?: string; via?: string}[]
}

export interface AgentPost {
  id: number | string
  title?: string
  description?: string
  link?: string
  featuredMedia?: AgentMedia[]
}

/** A listing that the agent puts forward, as its card shows it. */
export interface HighlightedListing {
  id: number | string
  title?: string
  address?: string
  price?: string
  beds?: string
  baths?: string
  propertyType?: string
  image?: string
}

/**
 * Market, type and region are required, while the map part may be absent, as in the default filter
 * that a freshly filled profile gets.
 */
export interface ActiveListingsFilter {
  market: 'residential' | 'commercial'
  listingType: string
  /** Empty for every region. */
  regionCode: string
  /** Corners and zoom of the map that was searched. */
  sw?: string
  ne?: string
  zoom?: number
}

/**
 * The listings and their filter are separate columns, so either can be updated without the other.
 * Columns wrapped in optional may go without a value.
 */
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
  agentAwards: optional(json<({id: number | string} & Entry)[]>()),
  agencyName: text(),
  agencyLogoUrl: text(),
  agencyLicenceId: text(),
  backgroundMedia: optional(json<AgentMedia[]>()),
  frameColor: optional(text()),
  frameText: optional(text()),
  personalVideoLinkLegacy: optional(text()),
  socialProfile: optional(json<Record<string, string | undefined>>()),
  reviewsAndRatings: optional(json<Entry>()),
  highlightedListings: optional(json<HighlightedListing[]>()),
  featuredReviews: optional(json<Entry[]>()),
  agentLanguages: optional(json<string[]>()),
  agentSkills: optional(json<Entry[]>()),
  services: optional(json<({description?: string} & Entry)[]>()),
  operatesIn: optional(json<Entry[]>()),
  transactionHistory: optional(json<Entry>()),
  /** The latest answer for the filter below. */
  activeListings: optional(json<Entry[]>()),
  activeListingsFilter: optional(json<ActiveListingsFilter>()),
  contact: optional(json<AgentContact>()),
  shouldShowActiveListings: optional(boolean()),
  agentEvents: optional(json<Entry[]>()),
  posts: optional(json<AgentPost[]>()),
})

/** An agent whose profile was opened; the id is the agent's as text. */
export class AgentProfileEntity extends recordOf(agentProfileTableScheme) {}
