import type {AppState} from '@/core/older/AppState'
import type {ListingRecord} from '@zv/listings/ListingRecord'

/** Whether the lister of a home has a profile to show. Developers have none, and companies one only where it is said. */
export const hasProfile = (
  {agent, isDeveloperProject, isCorporateListing}: ListingRecord,
  {isARREnabled}: Pick<AppState, 'isARREnabled'>,
) => Boolean(agent) && !isDeveloperProject && ((isARREnabled && !isCorporateListing) || Boolean(agent?.shouldShowAgentProfile))
