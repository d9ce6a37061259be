import {serviceAddress} from '@/core/network/serviceAddress'
import {whenIdle} from '@/platform/idle'
import type {AnalyticsEvent} from './AnalyticsClient'

/** Milliseconds in which events gather before they leave together. */
const GATHERING = 3000
/** Without a connection the oldest go first. */
const CAPACITY = 500
/** Events in one letter; the service refuses more than 500 KB. */
const MOST = 100
/** Characters that a browser still sends for a page that is being closed. */
const PARTING_LIMIT = 60_000

/** Holds events until the app has a moment to send them. */
export class Outbox {
  private events: AnalyticsEvent[] = []
  private timer?: ReturnType<typeof setTimeout>

  constructor(
    private readonly letter: (events: AnalyticsEvent[]) => object,
    /** Where they go, unless the build names another address. */
    private readonly home?: string,
  ) {}

  add(event: AnalyticsEvent) {
    this.events.push(event)
    this.timer ??= setTimeout(() => whenIdle(() => void this.flush()), GATHERING)
  }

  async flush() {
    clearTimeout(this.timer)
    this.timer = undefined
    const events = this.events.splice(0, MOST)
    if (!events.length) return
    const body = JSON.stringify(this.letter(events))
    const answer = await fetch(`${serviceAddress('analytics', 'Production', undefined, this.home)}/v1/batch`, {
      method: 'POST',
      headers: {'Content-Type': 'application/json'},
      body,
      keepalive: body.length < PARTING_LIMIT,
    }).catch(() => undefined)
    // A refused letter would be refused again; one that did not arrive goes with the next.
    if (!answer || answer.status >= 500) this.events = [...events, ...this.events].slice(-CAPACITY)
    else if (events.length === MOST) await this.flush()
  }
}
