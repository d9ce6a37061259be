/** What the services tell of agents. Any part may be missing. */

export interface PhoneAnswer {
  /**
   * With country code '65', the subscriber number '90010112' is read as '+6590010112'; without
   * one, the number stays as it is.
   */
  countryCode?: string
  nationalDestinationCodeInternational?: string
  subscriberNumber?: string
}

interface PersonAnswer {
  firstname?: string
  lastname?: string
  contactInformation?: {email?: string; lineId?: string; mobile?: PhoneAnswer; telephone?: PhoneAnswer}
}

export interface BadgesAnswer {
  /**
   * The tier is free text such as 'rising star'. Without a tier there is no badge, and a missing
   * start date is read as empty text.
   */
  academy?: {tier?: string; started?: {date?: string}} | null
  verification?: {code?: string} | null
}

interface AccountAnswer {
  isVerified?: boolean
  companyName?: string
  /**
   * May repeat `licenseId`; the profile then lists the number once.
   */
  ceaSalespersonNo?: string
  licenseId?: string
  description?: string
  photo?: string[]
  website?: string
  jobTitle?: string
  agency?: {name?: string; ceaLicenseNo?: string; licenseId?: string; logo?: string[]} | null
  webUser?: {accountRule?: {accountType?: string}; person?: PersonAnswer}
}

/** An agent whom the search by name, area or month has found. */
export interface FoundAgentAnswer extends AccountAnswer {
  /**
   * Named `id` here but `agentId` in the directory's answer, so each needs its own reader.
   */
  id: number
  badges?: BadgesAnswer | null
}

/** An agent whom the directory knows for a district or a speciality. */
export interface DirectoryAgentAnswer {
  agentId: number
  name: string
  image?: string
  ceaLicenseNo?: string
  /**
   * One logo, where an account's agency has a list of them.
   */
  agency?: {id?: string; name?: string; logo?: string} | null
}

interface PlaceAnswer {
  saleListingCount?: number
  rentalListingCount?: number
}

export interface RegionAnswer extends PlaceAnswer {
  regionCode?: string
  /**
   * A region without this text is left out of the profile, even if it has a code.
   */
  regionText?: string
  areas?: (PlaceAnswer & {areaCode?: string; areaText?: string})[]
}

export interface ProfileAnswer {
  agentId: number
  badges?: BadgesAnswer | null
  listings?: {
    /**
     * Counts that are missing are read as 0.
     */
    resSaleListingCount?: number
    resRentalListingCount?: number
    commSaleListingCount?: number
    commRentalListingCount?: number
    /**
     * Entries may be null or incomplete, so points are checked before use.
     */
    location?: ({latitude?: unknown; longitude?: unknown} | null)[]
  }
  services?: {description?: string}[]
  specialities?: {typeCode: string}[]
  regions?: RegionAnswer[]
  socialProfile?: {
    facebook?: string
    instagram?: string
    linkedin?: string
    youtube?: string
    personalVideo?: string
    profileHeaderImage?: string
  }
  /**
   * Without `showProfile` the profile counts as not shown. A `profileAge` of 2.5 becomes 3 years.
   */
  profile?: AccountAnswer & {showProfile?: boolean; profileAge?: number; logo?: string[]}
}

/** The question under which reviewers write their texts. */
export const EXPERIENCE = 'Describe your experience'

export interface ReviewAnswer {
  recordId: string | number
  customerName?: string
  agentPhotoUrl?: string
  overallRating: number
  /**
   * 'APPROVED' and 'OVERRULED' reviews are shown, 'REJECTED' ones are not.
   */
  approval?: string
  receivedTime?: number | string
  /**
   * Keyed by the wording of the question, so `EXPERIENCE` must match the service's text exactly.
   */
  dataObject: {[EXPERIENCE]: string}
  replies?: {recordId: string | number; reply: string; username?: string; replyDate?: number | string}[] | null
  importedReviewMeta?: {agency?: {displayName?: string; url?: string}} | null
}

export interface VideoAnswer {
  /**
   * Markup of a player, of which only the address is used.
   */
  html?: string
  thumbnail_url?: string
  title?: string
}
