import type {AnalyticOrigin} from '@/core/analytics/AnalyticOrigin'
import {useAnalyticsClient} from '@/core/analytics/AnalyticsClientProvider'
import type {ListingFacts} from '@/core/listing/ListingFacts'
import type {GalleryReport} from './useSeenMedia'

/** What the page hands over, so that its galleries count for the same listing. */
export interface GallerySubject {
  listing?: ListingFacts
  analyticsInfo?: {originPage?: string}
  /** Where it was opened from. */
  originAction?: string
}

/** How events call the two screens, the second time for developers' projects. */
const pages = {
  list: ['ListingDetail', 'ProjectListingDetail'],
  fullScreen: ['ListingMediaGallery', 'ProjectMediaGallery'],
} satisfies Record<string, AnalyticOrigin[]>

export function useGalleryReport(screen: keyof typeof pages, {listing, analyticsInfo, originAction}: GallerySubject): GalleryReport {
  const client = useAnalyticsClient()
  return (action, seen) => {
    if (!listing) return
    // What each action tells is checked where it is reported.
    const report = client[`track${action}`] as ((gallery: object) => void) | undefined
    const currentPage = pages[screen][listing.isDeveloperProject ? 1 : 0]
    const label = action === 'GalleryView' ? originAction : undefined
    report?.({currentPage, originPage: analyticsInfo?.originPage, listing, label, ...seen})
  }
}
