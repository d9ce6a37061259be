import type {LocaleCode} from '@/core/config/markets'
import {completionText, tenureText} from '@/core/listing/wording'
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
  const {propertyTypeText, furnishingText, isDiversityFriendly, auctionDate} = listing
  const tags = (...texts: (string | undefined)[]) => texts.flatMap(text => (text ? {text} : []))
  const tenure = tenureText(listing, t)
  const built = completionText(listing, t, 'card')

  if (listing.isNewLaunch) return tags(built, propertyTypeText, tenure)
  if (listing.isRent) {
    const facts = tags(propertyTypeText, furnishingText, built)
    if (!isDiversityFriendly) return facts
    return [...facts.slice(0, MOST_BESIDE_WELCOME), {text: t('search_results_diversity_friendly_listing'), isDiversityFriendly}]
  }
  const facts = tags(propertyTypeText, tenure, built)
  const isAuction = listing.isAuction && listing.isSale && auctionDate && locale.endsWith('MY')
  return isAuction ? [{text: t('auction_date_format', {date: auctionDate}), icon: MedalTrophyBadgeWinnerWinOutline}, ...facts] : facts
}
