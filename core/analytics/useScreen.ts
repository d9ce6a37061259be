import {useCallback} from 'react'
import type {ListingEntity} from '@/core/storage/in-memory/tables/ListingEntity'
import {useAnalyticsClient} from './AnalyticsClientProvider'

interface ScreenView {
  pageType: string
  /** The page that led there. */
  pageRefererType?: string
  listing?: Pick<ListingEntity, 'listingTypeCode'>
}

/** Counts what the shared features show like a screen of its own, though no route leads there. */
export function useScreen() {
  const client = useAnalyticsClient()
  return useCallback(
    ({pageType, pageRefererType, listing}: ScreenView) =>
      // Analysts compare these in one language, whatever the app's.
      client.screen(pageType, {locale: 'en', intentType: listing?.listingTypeCode, pageRefererType}),
    [client],
  )
}
