import {BuildingStatus, PropertyType} from '@/core/finance/loanTerms'
import {PreferredRateType} from './loanSearch'

/** What can be chosen of each, in the order in which it is offered. */
export const choiceTexts = {
  propertyType: {[PropertyType.Private]: 'private_property', [PropertyType.Hdb]: 'hdb'},
  propertyStatus: {[BuildingStatus.Complete]: 'completed', [BuildingStatus.BuildingUnderConstruction]: 'under_construction'},
  interestRateType: {[PreferredRateType.Any]: 'filter_any', [PreferredRateType.Fixed]: 'fixed', [PreferredRateType.Floating]: 'floating'},
  list: {lowest_interest: 'lowest_interest', top_selling: 'top_selling'},
} as const
