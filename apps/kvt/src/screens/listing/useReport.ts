import {useEffect, useState} from 'react'
import {Load} from '@/core/loading/Load'
import {useStore} from '@/core/store/useStore'
import {mapReasonsToApiStrings, type Reason, reasonText, reportOnce} from '@/feature/listing-actions'
import {logEvent} from '@kvt/analytics/logEvent'
import type {Action} from '@kvt/analytics/vocabulary'
import {formatDateText} from '@kvt/base/dates'
import {textsFrom} from '@kvt/base/texts'
import type {Listing} from '@kvt/listings/Listing'
import {listingParameters} from '@kvt/listings/listingParameters'
import {useEmailCheck} from '@kvt/user/useSignIn'
import {userMembers} from '@kvt/user/useUser'
import {reportedOn, sendReport} from './reports'

const t = textsFrom({
  report_listing_success_toast: 'Thank you. We’ll look into this listing.',
  already_reported: 'You reported this listing on {{date}}.',
})

export const alreadyReported = (date: string) => t('already_reported', {date: formatDateText(date) ?? ''})

const feedbackOf = (reason: string) => ({feedback_reason: reason, feedback_type: 'Report'})

/** What somebody has reported of a listing, and the way to do so; whoever reads it is an `observer`. `say` tells them in passing. */
export function useReport(listing: Listing, say: (text: string) => void) {
  const {user} = useStore(userMembers)
  const mayGoOn = useEmailCheck()
  const listingId = listing.id
  const userId = user.account?.id
  const [reported] = useState(() => new Load((asked: {listingId: string; userId: string}, {signal}) => reportedOn(asked, signal)))
  useEffect(() => {
    if (userId) void reported.start({listingId, userId})
    return () => reported.reset()
  }, [reported, listingId, userId])

  function tell(action: Action, feedback?: object) {
    const told = {category: 'listingInteractions', action, source: 'pdp', content: 'Listing'} as const
    logEvent('view_item', told, listingParameters(listing), feedback)
  }

  return {
    /** When they have reported it; nothing if they haven't. */
    date: userId && reported.result.status === 'success' ? reported.result.data : undefined,

    /** Whether they may write a report, once it is known who they are. */
    async begin(): Promise<boolean> {
      const told = {source: 'pdp', target: 'reportListing'} as const
      const tellOfGate = () =>
        logEvent('navigation', {...told, category: 'gatingEnquirer', action: 'gatingReportListing', label: 'intentionLead'})
      if (!(await mayGoOn({...told, triggerPoint: 'reportListing', isListerAgent: true}, tellOfGate))) return false
      // Whoever has just signed in may have reported it long ago. Nobody is kept from it because that can't be told.
      const account = await user.whenKnown().catch(() => undefined)
      const before = account && (await reportedOn({listingId, userId: account.id}).catch(() => undefined))
      if (before) {
        say(alreadyReported(before))
        return false
      }
      if (!user.isLoggedIn) return false
      tell('reportListingClicked')
      return true
    },

    /** Whether the service has taken it. */
    async send(reasons: Reason[], reviewText: string): Promise<boolean> {
      const reviewEnum = mapReasonsToApiStrings(reasons)
      const feedback = feedbackOf(reasonText(reasons[0]))
      tell('reportListingSubmit', feedback)
      try {
        // Whoever has signed in again on the way has an account a moment later.
        const about = {listingId, userId: (await user.whenKnown())!.id}
        const report = {...about, agentId: listing.listers![0].id, review: {reviewEnum, reviewText}}
        await reportOnce(
          about,
          () => sendReport(report),
          () => reportedOn(about),
        )
      } catch {
        tell('reportListingFailed', feedback)
        return false
      }
      tell('reportListingSuccess', feedback)
      void reported.again()
      say(t('report_listing_success_toast'))
      return true
    },

    close: () => tell('reportListingClosed', feedbackOf('')),
  }
}
