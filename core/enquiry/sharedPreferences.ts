/*
 * Renames the budget fields of a renter's profile, turns the occupant counts into numbers and
 * drops what is empty. Without a profile the result is an empty object.
 */
import type {RenterProfile} from '@/core/account/isRenterProfileEmpty'
import {withoutEmpty} from '@/core/network/withoutEmpty'

/**
 * Number('') and Number(null) are both 0, which would tell of no occupants where nothing was
 * answered.
 */
const numberOf = (count: unknown) => (count == null || count === '' ? undefined : Number(count))

/** What a renter has told, as enquiries carry it; nothing for what they left open. */
export function sharedPreferences({occupantAdults, occupantChildren, ...renting}: RenterProfile = {}): Record<string, unknown> {
  return withoutEmpty({
    minPrice: renting.budgetMin,
    maxPrice: renting.budgetMax,
    leaseTerm: renting.leaseTerm,
    moveInDate: renting.moveInDate,
    occupantAdults: numberOf(occupantAdults),
    occupantChildren: numberOf(occupantChildren),
    occupation: renting.occupation,
    hasPets: renting.hasPets,
    furnishingPreference: renting.furnishingPreference,
    typeOfPass: renting.typeOfPass,
    tenantType: renting.tenantType,
    messageFromEnquirer: renting.messageFromEnquirer,
  })
}
