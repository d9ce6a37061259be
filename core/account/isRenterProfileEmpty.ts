/** What people who look for a home to rent tell landlords, as the services send it. */
export interface RenterProfile {
  occupantAdults?: number | string | null
  occupantChildren?: number | string | null
  [answer: string]: unknown
}

/** Whether nothing has been told: "no" and 0 are answers, except to how many will live there. */
export function isRenterProfileEmpty(profile?: RenterProfile | null): boolean {
  const {occupantAdults, occupantChildren, ...answers} = profile ?? {}
  const hasOccupants = [occupantAdults, occupantChildren].some(count => Number(count) > 0)
  return !hasOccupants && Object.values(answers).every(answer => answer == null || answer === '')
}
