import {useMemo} from 'react'
import {languageOf} from '@/core/config/markets'
import {useStore} from '@zv/base/hooks/useStore'
import type {ListingRecord} from '@zv/listings/ListingRecord'
import {v5ToListing} from '@zv/listings/mappers/v5ToListing'

/** The listing of a screen's parameters: the app's own screens hand over a record, the shared listing page the service's answer. */
export function useListingMapper(listing?: ListingRecord, listingJson?: string): Partial<ListingRecord> {
  const {locale, country} = useStore().appState
  return useMemo(
    () => listing ?? (listingJson ? v5ToListing(JSON.parse(listingJson), languageOf(locale), country) : {}),
    [listing, listingJson, locale, country],
  )
}
