/*
 * Turns an agent's data into the short facts of the about section, each with an id, a text and an
 * icon. The order of the array is the order on the screen: ratings, experience, transactions,
 * languages.
 */
import type {AgentProfileEntity} from '@/core/storage/in-memory/tables/AgentProfileEntity'
import type {SvgIcon} from '@/design-system/icon/Icon'
import {GlobusMapEarthGlobeOutline} from '@/design-system/icons/GlobusMapEarthGlobeOutline'
import {MedalTrophyBadgeWinnerWinOutline} from '@/design-system/icons/MedalTrophyBadgeWinnerWinOutline'
import {SellResidentialSellResidentialOutline} from '@/design-system/icons/SellResidentialSellResidentialOutline'
import {StarFavoriteAwardFill} from '@/design-system/icons/StarFavoriteAwardFill'
import {StarFavoriteAwardOutline} from '@/design-system/icons/StarFavoriteAwardOutline'
import type {ColorToken} from '@/design-system/theme/VandraTheme'
import {agentText} from '../../texts/agentText'

/** So far back go the transactions that are counted. */
export const TRANSACTION_YEARS = 3

interface AboutItem {
  /**
   * AboutDetails looks up the press handler by this id and uses it as the key, so an id may occur
   * once in a list.
   */
  id: 'ratings' | 'experience' | 'transactions' | 'languages'
  text: string
  icon: SvgIcon
  color?: ColorToken
}

/**
 * Partial, so a caller may pass an agent of whom little is known; every field is checked before
 * use.
 */
type Known = Partial<Pick<AgentProfileEntity, 'reviewsAndRatings' | 'workingSince' | 'agentLanguages'>>

function experienceText(workingSince: string) {
  // Calendar years are subtracted and months ignored: "2019-11" read in January 2024 gives 2024 -
  // 2019 = 5. The caller has made sure that four digits stand at the beginning, so this is never
  // NaN.
  const years = new Date().getFullYear() - Number(workingSince.slice(0, 4))
  if (years === 1) return agentText('agent_work_experience_singular', {years})
  // 0 and negative values, from a start this year or in the future, both take the text for less
  // than one year.
  return agentText(years > 1 ? 'agent_work_experience_plural' : 'agent_work_experience_less_than_one', {years})
}

/** The agent in a few facts; what is not known is left out. */
export function getAboutDetailsItems({reviewsAndRatings, workingSince, agentLanguages}: Known, transactions: number): AboutItem[] {
  // A missing summary leaves both values undefined, and the fact is dropped. That differs from 0
  // reviews, which has a text and an outlined star of its own.
  const {averageRating: ratings, numberOfRatings: reviews} = reviewsAndRatings ?? {}
  const items: (AboutItem | undefined | false)[] = [
    ratings !== undefined &&
      reviews !== undefined &&
      (reviews > 0
        ? {
            id: 'ratings',
            text: agentText('ratings_and_reviews', {ratings, reviews}),
            icon: StarFavoriteAwardFill,
            color: 'icon/brand/gold',
          }
        : {id: 'ratings', text: agentText('ratings_and_reviews_no_reviews'), icon: StarFavoriteAwardOutline}),
    workingSince && /^\d{4}/.test(workingSince)
      ? {id: 'experience', text: experienceText(workingSince), icon: MedalTrophyBadgeWinnerWinOutline}
      : undefined,
    transactions > 0 && {
      id: 'transactions',
      text: agentText('agent_total_transactions', {count: transactions, years: TRANSACTION_YEARS}),
      icon: SellResidentialSellResidentialOutline,
    },
    Boolean(agentLanguages?.length) && {
      id: 'languages',
      text: agentText('agent_languages_spoken', {languages: agentLanguages!.join(', ')}),
      icon: GlobusMapEarthGlobeOutline,
    },
  ]
  // Facts that do not apply have become false or undefined by now, and neither is an object.
  return items.filter(item => typeof item === 'object')
}
