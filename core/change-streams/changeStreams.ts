import {BehaviorSubject, Subject} from 'rxjs'

// Changes of shared data on their way between the older stores, the modular data and the second app.
// "port" runs into the modular data, "backport" out of it. Changes aren't replayed: who needs one listens before it comes.

export interface LegacySavedLocation {
  id: string
  placeId: string
  name: string
  address: string
  latitude: number
  longitude: number
}

export interface SavedPlaceRecord extends LegacySavedLocation {
  createdTime: Date
  shortName: string
}

export interface FinanceDetails<Value = number> {
  yearOfBirth: Value
  monthlyIncome: Value
  monthlyExpenses: Value
  cash: Value
  providentFund: Value
}

/** What waits for an answer from the other side. */
interface Asked<Answer> {
  settle: (answer: Promise<Answer>) => void
}

/** The listings that the user keeps, always the newest. Both layers' hearts show it. */
export const shortlistedListings = new BehaviorSubject<ReadonlySet<number>>(new Set())

export interface HiddenListing {
  id: number
  /** When it was hidden, as far as the service tells. */
  createdOn?: string
}

/** The listings that the user has hidden, as far as somebody has asked. Nobody is offered them. */
export const hiddenListings = new BehaviorSubject<ReadonlySet<number>>(new Set())

/** A heart that is pressed in the older layer. The modular one turns it over, tells the server, and settles it with what went wrong. */
export const portShortlistMarkSubject = new Subject<{listingId: string; isShortListed: boolean; settle?: (failure?: unknown) => void}>()
export const portShortlistCreateSubject = new Subject<void>()
export const portShortlistDeleteSubject = new Subject<string[]>()
export const portKvtShortlistDeleteSubject = new Subject<string>()
export const portFinanceDetailsSyncSubject = new Subject<FinanceDetails<number | string>>()
/** The older layer wants to know all that is hidden. */
export const portHiddenListingsSubject = new Subject<Asked<readonly HiddenListing[]>>()
/** Listings that are hidden or restored in the older layer. The modular one tells the service, and answers whether that has done so. */
export const portHideListingMarkSubject = new Subject<{listingIds: readonly number[]; isHidden: boolean} & Asked<boolean>>()
/** Why the user has hidden a listing. */
export const portHideListingReasonSubject = new Subject<{listingId: number; reasons: string[]; freeText: string} & Asked<boolean>>()
export const portSavedLocationSyncSubject = new Subject<LegacySavedLocation>()
export const portDeleteSavedLocationSyncSubject = new Subject<string>()

export const backportShortlistSyncSubject = new Subject<void>()
export const backportFinanceDetailsSyncSubject = new Subject<FinanceDetails>()
export const backportSavedLocationSyncSubject = new Subject<SavedPlaceRecord>()
export const backportEditLegacyLocationSyncSubject = new Subject<SavedPlaceRecord & {prevRecordId: string}>()
export const backPortDeleteSavedLocationSyncSubject = new Subject<string>()
export const backportRecentListingSyncSubject = new Subject<{id: string | number}>()

/** The services have noted whom the user has got in touch with. */
export const enquirySubject = new Subject<void>()
