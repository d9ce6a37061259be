import {useCallback} from 'react'
import type {ListingEntity} from '@/core/storage/app/tables/ListingEntity'
import {useAnalyticsClient} from './AnalyticsClientProvider'

interface Screen {
  pageType: string
  pageRefererType?: string
  listing?: Pick<ListingEntity, 'listingTypeCode'>
}

/** Counts a screen of the shared features. */
export function useScreen() {
  const client = useAnalyticsClient()
  return useCallback(
    // Reports compare screens by their English names, whatever the language of the app.
    ({pageType, pageRefererType, listing}: Screen) =>
      client.screen(pageType, {locale: 'en', intentType: listing?.listingTypeCode, pageRefererType}),
    [client],
  )
}
