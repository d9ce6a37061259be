import type {RenterProfile} from '@/core/account/isRenterProfileEmpty'
import {DateService} from '@/core/dates/DateService'
import {t} from '@/core/i18n/modular/t'
import {thousandSeparator} from '@/core/text/numbers'
import {listingText} from '../texts/listingText'

const FACTS_SHOWN = 4

const furnishings = {fully: 'fully_furnished', partially: 'partially_furnished', unfurnished: 'unfurnished'} as const

/** What a renter looks for, in a line. */
export function renterPreferencesText({occupantAdults, occupantChildren, hasPets, ...renting}: RenterProfile): string {
  const occupants = [
    Number(occupantAdults) > 0 && listingText('adult_count', {count: Number(occupantAdults)}),
    Number(occupantChildren) > 0 && listingText('children_count', {count: Number(occupantChildren)}),
  ]
  const facts = [
    renting.moveInDate && DateService.format(String(renting.moveInDate), 'DD MMM YYYY', true),
    renting.leaseTerm,
    occupants.filter(Boolean).join(', '),
    budgetText(renting),
    renting.typeOfPass,
    renting.occupation,
    renting.tenantType,
    hasPets != null && listingText(hasPets ? 'with_pet' : 'without_pet'),
    furnishingText(String(renting.furnishingPreference ?? '')),
  ].filter(Boolean)
  return facts.slice(0, FACTS_SHOWN).join(', ') + (facts.length > FACTS_SHOWN ? listingText('profile_summary_more') : '')
}

const money = (amount: unknown) => (amount ? t('common:money', {amount: thousandSeparator(String(amount))}) : undefined)

function budgetText({budgetMin, budgetMax}: RenterProfile) {
  const least = money(budgetMin)
  const most = money(budgetMax)
  if (least && most) return `${least} - ${most}`
  if (least) return listingText('min_budget', {value: least})
  return most && listingText('max_budget', {value: most})
}

const furnishingText = (preference: string) =>
  preference
    .split(',')
    .map(item => item.trim())
    .filter((item): item is keyof typeof furnishings => Object.hasOwn(furnishings, item))
    .map(item => listingText(furnishings[item]))
    .join(', ')
