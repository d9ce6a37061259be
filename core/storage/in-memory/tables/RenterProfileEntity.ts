/*
 * Declares the `renter_profile` row and its record class. Apart from `shareProfile` the columns
 * are optional, so a partly filled profile can be stored.
 */
import {boolean, number, optional, text} from '../../records/columns'
import {recordOf, tableScheme} from '../../records/StoredRecord'

/**
 * The budget limits are text, so convert them before comparing: as strings, '900' sorts after
 * '1000'.
 */
const renterProfileTableScheme = tableScheme('renter_profile', {
  rentingBudgetMax: optional(text()),
  rentingBudgetMin: optional(text()),
  rentingFurnishingPreference: optional(text()),
  rentingHasPets: optional(boolean()),
  rentingLeaseTerm: optional(text()),
  rentingMessageFromEnquirer: optional(text()),
  rentingMoveInDate: optional(text()),
  rentingOccupation: optional(text()),
  rentingOccupantAdults: optional(number()),
  rentingOccupantChildren: optional(number()),
  shareProfile: boolean(),
  rentingTenantType: optional(text()),
  rentingTypeOfPass: optional(text()),
  isRenterProfileEmpty: optional(boolean()),
})

/** What the signed-in user tells landlords; the id is the user's. */
export class RenterProfileEntity extends recordOf(renterProfileTableScheme) {}
