import {removeUrlQueryParams} from '@/core/enquiry/leadMessage'
import type {Translation} from '@zv/base/providers/TranslationProvider'
import type {ListingRecord} from '@zv/listings/ListingRecord'

/** What the operator reads first of somebody who asks about a developer's project: which one, and who it is. */
export const constructDeveloperMessage = (listing: ListingRecord, umstIds: string | undefined, t: Translation['t']) =>
  t('enquiry_2_listing_message', {name: listing.localizedTitle ?? '', token: umstIds ?? '', url: removeUrlQueryParams(listing.url)}).trim()
