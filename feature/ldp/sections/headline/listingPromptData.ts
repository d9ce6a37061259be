/*
 * Maps a listing's prompt type and source to the variant and text keys that ListingPrompt draws,
 * or to undefined when there is nothing to show. An ongoing offer gives an info prompt whatever
 * the source, while a confirmed "not available" gives a critical one only for the sources in the
 * table.
 */
import {ListingPromptSource, ListingPromptType} from '@/core/listing/listingPrompts'
import type {ListingTextKey} from '../../texts/listingText'

export const ListingPromptVariant = {Critical: 'critical', Info: 'info'} as const
export type ListingPromptVariant = (typeof ListingPromptVariant)[keyof typeof ListingPromptVariant]

export interface ListingPromptData {
  variant: ListingPromptVariant
  textKey: ListingTextKey
  subTextKey?: ListingTextKey
}

const notAvailable: Partial<Record<string, ListingTextKey>> = {
  [ListingPromptSource.Internal]: 'listing_prompt_not_available_internal_text',
  [ListingPromptSource.Organic]: 'listing_prompt_not_available_organic_text',
}

/** What people should know before they fall in love with a home: that others have made an offer, or that it is gone. */
export function listingPromptData(type?: string, source?: string): ListingPromptData | undefined {
  if (type === ListingPromptType.InOfferPrompt)
    return {
      variant: ListingPromptVariant.Info,
      textKey: 'listing_prompt_ongoing_offer_text',
      subTextKey: 'listing_prompt_ongoing_offer_sub_text',
    }
  // For any other type this is false, and for a source without an entry it is undefined. Both end
  // as no prompt, so a new source stays silent until it has a text above.
  const textKey = type === ListingPromptType.NotAvailableConfirmedPrompt && notAvailable[source ?? '']
  return textKey ? {variant: ListingPromptVariant.Critical, textKey} : undefined
}
