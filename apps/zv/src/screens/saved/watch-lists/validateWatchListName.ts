import type {TextKey} from '@/core/i18n/older/TextKey'

export const MAX_LENGTH = 50

/** What is wrong with a name, if anything. The service splits names at these two characters. */
export function validateWatchListName(name: string): TextKey | undefined {
  if (!name) return 'market.watch.watchlist_no_name_error'
  if (name.length > MAX_LENGTH) return 'market.watch.watchlist_name_length_error'
  return /[|;]/.test(name) ? 'market.watch.watchlist_name_unsupported_chars_error' : undefined
}
