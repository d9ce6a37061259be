import type {RenterProfile} from './isRenterProfileEmpty'

/** How much of what landlords ask has been told, from 0 to 100. The free message isn't asked for. */
export function getCompletionPercentage(profile?: RenterProfile | null): number {
  const {budgetMin, budgetMax, occupantAdults, occupantChildren, hasPets, ...renting} = profile ?? {}
  const answers = [
    budgetMin || budgetMax,
    Number(occupantAdults) > 0 || Number(occupantChildren) > 0,
    hasPets != null,
    renting.moveInDate,
    renting.leaseTerm,
    renting.occupation,
    renting.furnishingPreference,
    renting.typeOfPass,
    renting.tenantType,
  ]
  return Math.round((answers.filter(Boolean).length / answers.length) * 100)
}
