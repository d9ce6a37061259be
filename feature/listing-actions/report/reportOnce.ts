import {outcomeOf} from '@/core/loading/outcomeOf'

/** By listing and user. */
const lost = new Set<string>()

/** Tells whether the service has a report. Where its answer got lost the service is asked, before anybody sends it again. */
export async function reportOnce(
  {listingId, userId}: {listingId: string; userId: string},
  send: () => Promise<unknown>,
  isKnown: () => Promise<unknown>,
): Promise<boolean> {
  const report = `${listingId} ${userId}`
  if (lost.has(report) && (await isKnown())) return true
  try {
    return Boolean(await send())
  } catch (error) {
    if (outcomeOf(error) !== 'unknown') throw error
    lost.add(report)
    if (await isKnown().catch(() => false)) return true
    throw error
  }
}
