import {INACTIVE_LISTING_STATUS} from '@/core/network/statuses'
import {NO_NETWORK_STATUS} from '@/core/older/network/errorRecords'
import type {Result} from '@/core/older/network/OlderResult'

const messages = {
  [INACTIVE_LISTING_STATUS]: 'inactive_listing_error',
  [NO_NETWORK_STATUS]: 'no_network_description',
} as const

/** Why a home couldn't be kept, or taken off the shortlist. */
export const shortlistErrorOf = ({status}: Result) => messages[status as keyof typeof messages] ?? 'shortlist_failed'
