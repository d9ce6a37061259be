import {useAtomValue} from 'jotai'
import type {AnalyticOrigin} from '@/core/analytics/AnalyticOrigin'
import {type EventSender, useAnalyticsClient} from '@/core/analytics/AnalyticsClientProvider'
import type {OwnEvents} from '@/core/analytics/OwnEvents'
import {fullListingAtom} from './listingUi'
import {analyticsOriginPageParamAtom} from './params'

const hasOwn = (client: EventSender): client is EventSender & OwnEvents => client.trackLead !== undefined

/** The app's own events for a developer's project, and what each of them tells of the page. Nothing for other homes. */
export function useProjectEvents() {
  const client = useAnalyticsClient()
  const listing = useAtomValue(fullListingAtom)
  const originPage = useAtomValue(analyticsOriginPageParamAtom) as AnalyticOrigin | undefined
  if (!listing.isDeveloperProject || !hasOwn(client)) return undefined
  return {events: client, page: {currentPage: 'ProjectListingDetail', originPage, listing} as const}
}
