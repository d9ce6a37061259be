import {BehaviorSubject, Subject} from 'rxjs'

// Changes of shared data on their way between the older stores, the modular data and the second app.
// "port" runs into the modular data, "backport" out of it. Changes aren't replayed: who needs one listens before it comes.

/** A place that the user wants to know the way to, under a name of their own. */
export interface SavedPlace {
  recordId: string
  placeId: string
  name: string
  address: string
  latitude: number
  longitude: number
}

export interface FinanceDetails {
  yearOfBirth: number
  monthlyIncome: number
  monthlyExpenses: number
  cash: number
  providentFund: number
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

/** The user's own places, always the newest list; the one that was saved last comes last. */
export const savedPlaces = new BehaviorSubject<readonly SavedPlace[]>([])

/** What the user has told of their finances, always the newest; nothing where no bank could reckon with it. */
export const financeDetails = new BehaviorSubject<FinanceDetails | null>(null)

/** A heart that is pressed in the older layer. The modular one turns it over, tells the server, and settles it with what went wrong. */
export const portShortlistMarkSubject = new Subject<{listingId: string; isShortListed: boolean; settle?: (failure?: unknown) => void}>()
/** Something has joined the shortlist elsewhere: these entries, if somebody has seen them. */
export const portShortlistCreateSubject = new Subject<readonly {shortlistId: string; listingId: string}[] | void>()
export const portShortlistDeleteSubject = new Subject<string[]>()
/** A home that Kelmora's own service has taken off. */
export const portKvtShortlistDeleteSubject = new Subject<{listingId: string} & Asked<unknown>>()
export const portFinanceDetailsSyncSubject = new Subject<FinanceDetails>()
/** The older layer wants to know all that is hidden. */
export const portHiddenListingsSubject = new Subject<Asked<readonly HiddenListing[]>>()
/** Listings that are hidden or restored in the older layer. The modular one tells the service, and answers whether that has done so. */
export const portHideListingMarkSubject = new Subject<{listingIds: readonly number[]; isHidden: boolean} & Asked<boolean>>()
/** Why the user has hidden a listing. */
export const portHideListingReasonSubject = new Subject<{listingId: number; reasons: string[]; freeText: string} & Asked<boolean>>()
/** A place that is saved in the older layer, it may be instead of another one. */
export const portSavedLocationSyncSubject = new Subject<{place: SavedPlace; replacedId?: string} & Asked<unknown>>()
export const portDeleteSavedLocationSyncSubject = new Subject<string>()

export const backportShortlistSyncSubject = new Subject<void>()
export const backportRecentListingSyncSubject = new Subject<{id: string | number}>()

/** The services have noted whom the user has got in touch with. */
export const enquirySubject = new Subject<void>()
