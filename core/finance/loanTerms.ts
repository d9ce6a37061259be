/** Whether a home is within reach of what somebody can borrow and has saved. */
export const AffordabilityState = {Default: 'default', InBudget: 'in_budget', OverBudget: 'over_budget'} as const
export type AffordabilityState = (typeof AffordabilityState)[keyof typeof AffordabilityState]

// The words in which loans are asked for.

export const PropertyType = {Private: 'Private', Hdb: 'HDB'} as const
export type PropertyType = (typeof PropertyType)[keyof typeof PropertyType]

export const BuildingStatus = {
  UnderConstruction: 'Under Construction',
  BuildingUnderConstruction: 'BUC',
  Complete: 'Completed',
} as const
export type BuildingStatus = (typeof BuildingStatus)[keyof typeof BuildingStatus]
