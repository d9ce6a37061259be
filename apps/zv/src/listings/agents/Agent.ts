import type {AgentRating} from '@/core/listing/ListingFacts'

/** Who offers homes, as their cards, the ways to reach them and their pages need it. Sources differ in how much they tell. */
export interface Agent {
  agentId: number
  agentName?: string
  jobTitle?: string
  companyName?: string
  photoUrl?: string
  logoUrl?: string
  agentLicenseNo?: string
  agencyCeaLicenseNo?: string
  agencyLicenseId?: string | number
  alternativeCeaRegistrationNo?: string | null
  /** Their mobile. */
  phoneNumber?: string
  officeNumber?: string
  lineId?: string
  /** Of the academy: an `AgentBadge`, or what a listing tells of it. */
  badge?: unknown
  /** Has the badge of older checks, which says less than `isVerified`. */
  verified?: boolean
  /** Has shown who they are, and their licence. */
  isVerified?: boolean
  /** What they are experts in; featured agents are. */
  specialities?: readonly string[]
  isCorporateAgent?: boolean
  isDeveloper?: boolean
  rating?: AgentRating
}
