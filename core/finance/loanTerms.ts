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

export const LoanType = {NewPurchase: 'New Purchase', Refinancing: 'Refinancing'} as const
export type LoanType = (typeof LoanType)[keyof typeof LoanType]

/** The loan that somebody would buy a home with. */
export interface HomeLoan {
  propertyType: PropertyType
  propertyStatus: typeof BuildingStatus.Complete | typeof BuildingStatus.BuildingUnderConstruction
  loanAmount: number
  /** In years. */
  loanTenure: number
}

/** How far a request for loans has come. */
export const FetchState = {Default: 'DEFAULT', Loading: 'LOADING', Success: 'SUCCESS', Error: 'ERROR'} as const
export type FetchState = (typeof FetchState)[keyof typeof FetchState]
