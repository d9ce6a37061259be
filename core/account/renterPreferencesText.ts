import {DateService} from '@/core/dates/DateService'
import {t} from '@/core/i18n/modular/t'
import {thousandSeparator} from '@/core/text/numbers'
import type {RenterProfile} from './isRenterProfileEmpty'
import type {SayOfRenter} from './texts/renterProfileTexts'

const FACTS_SHOWN = 4

const furnishings = {fully: 'fully_furnished', partially: 'partially_furnished', unfurnished: 'unfurnished'} as const

/** What a renter looks for, in a line. */
export function renterPreferencesText({occupantAdults, occupantChildren, hasPets, ...renting}: RenterProfile, say: SayOfRenter): string {
  const occupants = [
    Number(occupantAdults) > 0 && say('adult_count', {count: Number(occupantAdults)}),
    Number(occupantChildren) > 0 && say('children_count', {count: Number(occupantChildren)}),
  ]
  const facts = [
    moveInText(String(renting.moveInDate ?? '')),
    renting.leaseTerm,
    occupants.filter(Boolean).join(', '),
    budgetText(renting, say),
    renting.typeOfPass,
    renting.occupation,
    renting.tenantType,
    hasPets != null && say(hasPets ? 'with_pet' : 'without_pet'),
    furnishingText(String(renting.furnishingPreference ?? ''), say),
  ].filter(Boolean)
  return facts.slice(0, FACTS_SHOWN).join(', ') + (facts.length > FACTS_SHOWN ? say('profile_summary_more') : '')
}

/** People may also have written "1 February at the latest", which browsers take for a date. */
const moveInText = (date: string) => (/^\d{4}-\d\d-\d\d/.test(date) ? DateService.format(date, 'D MMM YYYY', true) : date)

const money = (amount: unknown) => (amount ? t('common:money', {amount: thousandSeparator(String(amount))}) : undefined)

function budgetText({budgetMin, budgetMax}: RenterProfile, say: SayOfRenter) {
  const least = money(budgetMin)
  const most = money(budgetMax)
  if (least && most) return `${least} - ${most}`
  if (least) return say('min_budget', {value: least})
  return most && say('max_budget', {value: most})
}

const furnishingText = (preference: string, say: SayOfRenter) =>
  preference
    .split(',')
    .map(item => item.trim())
    .filter((item): item is keyof typeof furnishings => Object.hasOwn(furnishings, item))
    .map(item => say(furnishings[item]))
    .join(', ')
