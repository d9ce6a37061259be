import type {Listing} from '../Listing'
import {isNew} from '../listingFacts'

/** What a card can say of a home below its price, its title and where it is. */
export type SummaryField =
  | 'dealTag'
  | 'pricePerSizeMeasure'
  | 'monthlyRepayment'
  | 'owner'
  | 'propertyType'
  | 'builtUpSize'
  | 'landArea'
  | 'minimumStay'
  | 'furnishing'
  | 'generalFeatures'
  | 'roomTypes'

/** The homes of a project differ in all the rest. */
const ofProject: readonly SummaryField[] = ['dealTag', 'propertyType', 'builtUpSize']
const ofHome: readonly SummaryField[] = ['pricePerSizeMeasure', 'propertyType', 'builtUpSize', 'landArea', 'furnishing', 'generalFeatures']

export const usualFields = (listing: Listing) => (isNew(listing) ? ofProject : ofHome)
