/*
 * Describes the profile answer as types alone. Fields that the record holds under the same name
 * and shape are picked from the entity; the others are spelled out because the assignment
 * flattens, renames or reshapes them.
 */
import type {AgentsListingAnswer} from '@/core/listing/readShortListing'
import type {AgentProfileEntity, AgentMedia} from './tables/AgentProfileEntity'

type Shared =
  | 'profileImage'
  | 'agentAwards'
  | 'featuredReviews'
  | 'socialProfile'
  | 'frameColor'
  | 'frameText'
  | 'personalVideoLinkLegacy'
  | 'agentSkills'
  | 'services'
  | 'operatesIn'
  | 'transactionHistory'
  | 'contact'
  | 'shouldShowActiveListings'
  | 'agentEvents'
  | 'posts'

/** The `data` of the agent profile answer. */
export type AgentProfileData = Partial<Pick<AgentProfileEntity, Shared>> & {
  /**
   * The one required part, since the record's id is made from its id.
   */
  agent: {
    id: number
    statusCode?: string
    firstName?: string
    lastName?: string
    isVerified?: boolean
    jobTitle?: string
    emailId?: string
    aboutYou?: string
    accountType?: string
    workingSince?: string
    licenseId?: string
  }
  agency?: {name?: string; agencyLogo?: string; licenseId?: string}
  ratings?: AgentProfileEntity['reviewsAndRatings']
  agentLanguages?: {language: string}[]
  highlightedListings?: AgentsListingAnswer[]
  carouselImage?: AgentMedia[]
}
