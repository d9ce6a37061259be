/*
 * Builds a card's short tags from kindTexts and adds at most one of its own. A new launch returns
 * first, so neither the welcome nor the auction tag can join it. Rentals may end with the welcome
 * tag, and a sale by auction may begin with its date.
 */
import type {LocaleCode} from '@/core/config/markets'
import {kindTexts} from '@/core/listing/wording'
import type {SvgIcon} from '@/design-system/icon/Icon'
import {MedalTrophyBadgeWinnerWinOutline} from '@/design-system/icons/MedalTrophyBadgeWinnerWinOutline'
import type {Translation} from '@zv/base/providers/TranslationProvider'
import type {ListingRecord} from '@zv/listings/ListingRecord'

export interface PillTag {
  text: string
  icon?: SvgIcon
  /** Opens what it means that everyone is welcome. */
  isDiversityFriendly?: boolean
}

const MOST_BESIDE_WELCOME = 2

/** What kind of home it is, in a few words each. */
export function createPillTags(listing: ListingRecord, t: Translation['t'], locale: LocaleCode): PillTag[] {
  const {isDiversityFriendly, auctionDate} = listing
  const facts = kindTexts(listing, t).map((text): PillTag => ({text}))
  if (listing.isNewLaunch) return facts
  if (listing.isRent) {
    if (!isDiversityFriendly) return facts
    // With three facts such as Condo, Furnished and a year, the year gives way and the card still
    // has three tags.
    return [...facts.slice(0, MOST_BESIDE_WELCOME), {text: t('search_results_diversity_friendly_listing'), isDiversityFriendly}]
  }
  const isAuction = listing.isAuction && listing.isSale && auctionDate && locale.endsWith('MY')
  return isAuction ? [{text: t('auction_date_format', {date: auctionDate}), icon: MedalTrophyBadgeWinnerWinOutline}, ...facts] : facts
}
