import {serviceAddress} from '@/core/network/serviceAddress'
import {whenIdle} from '@/platform/idle'
import type {AnalyticsEvent} from './AnalyticsClient'

/** Milliseconds in which events gather before they leave together. */
const GATHERING = 3000
/** Without a connection the oldest go first. */
const CAPACITY = 500
/** Characters that a browser still sends for a page that is being closed. */
const PARTING_LIMIT = 60_000

/** Holds events until the app has a moment to send them. */
export class Outbox {
  private events: AnalyticsEvent[] = []
  private timer?: ReturnType<typeof setTimeout>

  constructor(private readonly letter: (events: AnalyticsEvent[]) => object) {}

  add(event: AnalyticsEvent) {
    this.events.push(event)
    this.timer ??= setTimeout(() => whenIdle(() => void this.flush()), GATHERING)
  }

  async flush() {
    clearTimeout(this.timer)
    this.timer = undefined
    const events = this.events
    if (!events.length) return
    this.events = []
    const body = JSON.stringify(this.letter(events))
    const answer = await fetch(`${serviceAddress('analytics', 'Production')}/analytics/events`, {
      method: 'POST',
      headers: {'Content-Type': 'application/json'},
      body,
      keepalive: body.length < PARTING_LIMIT,
    }).catch(() => undefined)
    // A refused letter would be refused again; one that did not arrive goes with the next.
    if (!answer || answer.status >= 500) this.events = [...events, ...this.events].slice(-CAPACITY)
  }
}
