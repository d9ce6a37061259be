/*
 * Holds the state behind hiding and reporting a listing, and the writes that carry both out. The
 * two result atoms follow the signed-in user and the listing and are merged into
 * listingActionUiAtom for the buttons. The write atoms read the user id straight from the
 * container when they run, pass the request to a use case and give its outcome back as a promise.
 * Hiding also leaves its promise in hidingAtom, which the reasons wait for.
 */
import {atom} from 'jotai'
import {atomWithObservable} from 'jotai/utils'
import {lastValueFrom, type Observable, of} from 'rxjs'
import {getRootContainerAtom} from '@/core/container/rootContainer'
import {type Failure, type Success, succeededOr, success} from '@/core/network/Result'
import {CurrentUserIdRecord} from '@/core/storage/key-value/CurrentUserIdRecord'
import {atomWithResult} from '@/core/use-case/atomWithResult'
import {
  HideListingUseCase,
  type HideOutcome,
  type Reason,
  ReportListingUseCase,
  SubmitHideListingReasonUseCase,
  SubscribeToListingHiddenUseCase,
  SubscribeToListingReportedUseCase,
} from '@/feature/listing-actions'
import {getBuildProfileResultAtom} from '../state/listingResults'
import {listingUiAtom} from '../state/listingUi'
import {pageParts} from '../state/pageParts'
import {listingIdParamAtom} from '../state/params'

/**
 * Undefined until the record reports a user, so the first render treats everybody as a guest.
 */
const userIdAtom = atomWithObservable(get => get(getRootContainerAtom).get(CurrentUserIdRecord).observe(), {initialValue: undefined})

const canHideAtom = atom(get => pageParts[get(getBuildProfileResultAtom).data].canHide)

const hiddenResultAtom = atomWithResult(
  (run, read) => {
    // Where the page has no hiding, the user id isn't even read. In that case, and for guests, the
    // result is a constant false and no use case runs.
    const userId = read(canHideAtom) && read(userIdAtom)
    return userId ? run(SubscribeToListingHiddenUseCase, read(listingIdParamAtom), userId) : of(success(false))
  },
  {initialValue: success(false)},
)

const reportedResultAtom = atomWithResult(
  (run, read) => {
    // A guest has reported nothing: undefined stands for “no report”, and listingActionUiAtom
    // tests for exactly that.
    const userId = read(userIdAtom)
    return userId ? run(SubscribeToListingReportedUseCase, read(listingIdParamAtom), userId) : of(success(undefined))
  },
  {initialValue: success(undefined)},
)

/**
 * A failure counts as false, so an unanswered question never shows a listing as hidden.
 */
const isTrue = (result: Success<boolean> | Failure) => result.status === 'success' && result.data

/** What can be done with the listing beside keeping it. */
export const listingActionUiAtom = atom(get => {
  const reportedOn = succeededOr(get(reportedResultAtom), undefined)
  return {
    visibility: true,
    listingHidden: isTrue(get(hiddenResultAtom)),
    isListingReported: reportedOn !== undefined,
    reportedOn,
    displayHideAction: get(canHideAtom),
  }
})

/** The sheet that is open. */
export const actionSheetAtom = atom<'menu' | 'hide' | 'already' | 'full' | 'report' | undefined>(undefined)

/** Whether the service has done it. */
const isDone = async (answer: Observable<Success<boolean> | Failure>) => isTrue(await lastValueFrom(answer))

/**
 * Starts out as done, so reasons sent before this page has hidden anything are not held back.
 */
const hidingAtom = atom(Promise.resolve<HideOutcome>('done'))

/** Hides the listing, or restores one that was hidden when the button was pressed. */
export const toggleHiddenActionAtom = atom(null, (get, set, wasHidden: boolean) => {
  const container = get(getRootContainerAtom)
  // Right after a login nobody else knows yet who it is.
  const umstId = container.get(CurrentUserIdRecord).get() ?? ''
  const answer = container.get(HideListingUseCase).invoke({shouldHide: wasHidden, listingId: get(listingIdParamAtom), umstId})
  // lastValueFrom settles when the stream completes, with its last value. A failed result becomes
  // 'refused', which lets callers deal with one set of outcomes.
  const hiding = lastValueFrom(answer).then((result): HideOutcome => (result.status === 'success' ? result.data : 'refused'))
  // Stored while still pending: the sheet with the reasons can be answered before the service has
  // replied.
  set(hidingAtom, hiding)
  return hiding
})

interface Feedback {
  reasons: Reason[]
  feedback: string
}

/**
 * Gives true when the reasons have arrived. If the hiding ended in anything but 'done', it gives
 * false and sends nothing.
 */
export const hideWithReasonsActionAtom = atom(null, async (get, _set, feedback: Feedback) => {
  // Hiding a listing forgets its reasons.
  if ((await get(hidingAtom)) !== 'done') return false
  const container = get(getRootContainerAtom)
  const umstId = container.get(CurrentUserIdRecord).get() ?? ''
  return isDone(container.get(SubmitHideListingReasonUseCase).invoke({...feedback, listingId: get(listingIdParamAtom), umstId}))
})

export const reportActionAtom = atom(null, (get, _set, feedback: Feedback) => {
  const container = get(getRootContainerAtom)
  const userId = container.get(CurrentUserIdRecord).get() ?? ''
  // The fallback stands inside String, as String(undefined) would send the word 'undefined'. Agent
  // 5 becomes '5', no agent becomes an empty string.
  const agentId = String(get(listingUiAtom).agentId ?? '')
  return isDone(container.get(ReportListingUseCase).invoke({...feedback, listingId: get(listingIdParamAtom), userId, agentId}))
})
