import type {AgentProfileEntity, AgentMedia} from './tables/AgentProfileEntity'

/** A listing of the agent as the profile answer gives it. */
interface ListingSummary {
  id: number | string
  name?: string
  fullAddress?: string
  price?: {pretty?: string}
  sizes?: {bedrooms?: {value?: number}; bathrooms?: {value?: number}}
  typeText?: string
  media?: {cover?: {V550?: string}}
}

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
  highlightedListings?: ListingSummary[]
  carouselImage?: AgentMedia[]
}
