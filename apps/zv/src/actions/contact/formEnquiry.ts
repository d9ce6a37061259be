import type {AnalyticOrigin} from '@/core/analytics/AnalyticOrigin'
import {getOriginPageType} from '@zv/analytics/mapping/pageTypes'
import {PromotedType} from '@zv/listings/listingConstants'
import type {ListingRecord} from '@zv/listings/ListingRecord'

/** What a form tells the services. */
export interface FormEnquiry {
  name: string
  email: string
  phone: string
  message: string
  agentId?: number
  agentUserId?: number
  listingId?: number
  reason: string
  communicationUs?: '0' | '1'
  unitId?: string
  customData?: object | false
}

/** The one product by which a developer advertises a project; null for several. */
export function adProductOf({isHeroVideoProjectListing, isPremium, isPremiumProjectListing, promotedType}: ListingRecord): string | null {
  const isPlain = !isHeroVideoProjectListing && !isPremium && !isPremiumProjectListing && !promotedType
  const products = [
    isHeroVideoProjectListing && 'HVPL',
    isPlain && 'PL',
    isPremium && 'PPL',
    isPremiumProjectListing && 'PLF',
    promotedType === PromotedType.Type1 && 'PDL TYPE 1',
    promotedType === PromotedType.Type3 && 'PDL TYPE 3',
  ].filter(product => typeof product === 'string')
  return products.length === 1 ? products[0] : null
}

interface Circumstances {
  listing?: ListingRecord
  /** Codes of what somebody wants to know of a project. */
  reasons: readonly string[]
  originPage?: AnalyticOrigin
  isFromDeeplink?: boolean
}

/** Developers learn more of where an enquiry comes from than agents do. */
export const aboutListing = ({listing, reasons, originPage, isFromDeeplink}: Circumstances) => ({
  listingId: listing?.id,
  reason: 'Android Enquiry',
  customData: listing &&
    listing.isDeveloperProject === true && {
      INTENT: reasons.join() || null,
      adProduct: adProductOf(listing),
      pageOrigin: originPage && getOriginPageType(originPage),
      enquiryChannel: 'email',
      platform: isFromDeeplink ? 'MOBILE_DL' : 'MOBILE',
    },
})
