import type {AnalyticsClient} from '@/core/analytics/AnalyticsClient'
import {once} from '@/core/async/once'
import {afterFirstScreen} from '@/core/first-screen/firstScreen'
import {captureException} from '@/core/report/captureException'
import type {Campaign} from './campaign/UTMProvider'
import type {Analytics} from './useAnalytics'

/** All that the app's screens and features can ask of analytics. */
export interface Tracker extends Analytics, Pick<AnalyticsClient, 'track' | 'screen'> {
  /** What happens from now on is credited to this campaign, or to none. */
  updateCampaignContext(campaign?: Campaign): void
  backdate(moment?: Date): void
}

type Name = keyof Tracker

/** More than a start brings: should the code never come, records don't pile up. */
const CAPACITY = 200

/** Takes down what happens until the code that reports it is there. That code comes after the first screen. */
export function createTracker(load: () => Promise<Tracker>): Tracker {
  const waiting: {at: Date; name: Name; values: unknown[]}[] = []
  let tracker: Tracker | undefined

  function report(name: Name, values: unknown[]) {
    try {
      ;(tracker![name] as (...values: unknown[]) => void)(...values)
    } catch (error) {
      captureException(error)
    }
  }

  const catchUp = once(async () => {
    await afterFirstScreen()
    tracker = await load()
    for (const {at, name, values} of waiting.splice(0)) {
      tracker.backdate(at)
      report(name, values)
    }
    tracker.backdate()
  })

  const standIn =
    (name: Name) =>
    (...values: unknown[]) => {
      if (tracker) return report(name, values)
      if (waiting.length < CAPACITY) waiting.push({at: new Date(), name, values})
      // Should the code not come, the next call asks again.
      catchUp().catch(() => {})
    }

  // Only the types know all the names: a list of them would have to be loaded, too.
  const operations: Partial<Record<string, unknown>> = {}
  return new Proxy(operations, {
    get: (_, name) => (typeof name === 'string' && isOperation(name) ? (operations[name] ??= standIn(name)) : undefined),
  }) as unknown as Tracker
}

function isOperation(name: string): name is Name {
  return /^(track|screen$|createEvent$|updateCampaignContext$)/.test(name)
}
