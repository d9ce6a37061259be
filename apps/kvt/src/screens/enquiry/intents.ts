/** What somebody may want to know of a developer, and how events call it. */
export const intentTargets = {
  price_deal_discount: 'intentPrice',
  unit_availability: 'intentUnit',
  floor_plans: 'intentFloorPlan',
  brochures: 'intentBrochures',
} as const

export type Intent = keyof typeof intentTargets
export const intentNames = Object.keys(intentTargets) as Intent[]
