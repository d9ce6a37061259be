import {AppState} from 'react-native'
import {randomUuid} from '@/platform/random'
import {Outbox} from './Outbox'
import {trackLifecycle} from './trackLifecycle'

export interface UserInfo {
  /** Names the installation, whoever uses it. */
  anonymousId?: string
  userId?: string
  traits?: object
}

/** One thing that happened, as Segment takes it. */
export interface AnalyticsEvent extends UserInfo {
  type: 'track' | 'screen' | 'identify'
  /** A repeated batch holds events that have already arrived. */
  messageId: string
  timestamp: string
  /** What was done, */
  event?: string
  /** or which screen was seen. */
  name?: string
  properties?: object
  context?: object
}

/** Sees every event on its way and may add to it. */
export interface AnalyticsPlugin {
  execute(event: AnalyticsEvent): AnalyticsEvent
}

export interface AnalyticsConfig {
  /** Names the project that the events belong to. */
  writeKey?: string
  /** Tells when the app is installed, opened and left. */
  trackAppLifecycleEvents: boolean
}

const SEGMENT = 'https://api.segment.io'

/** Takes down what people do. Nothing here waits or fails: events leave in batches when the app has time. */
export class AnalyticsClient {
  private user: UserInfo = {}
  private moment?: Date
  private readonly plugins = new Set<AnalyticsPlugin>()
  private readonly outbox: Outbox

  constructor({writeKey, trackAppLifecycleEvents}: AnalyticsConfig) {
    const letter = (events: AnalyticsEvent[]) => ({
      writeKey,
      // The first events may come before the installation has its name.
      batch: events.map(event => ({...event, anonymousId: event.anonymousId ?? this.user.anonymousId})),
    })
    this.outbox = new Outbox(letter, writeKey && SEGMENT)
    // The plugins of this client are about to be added.
    queueMicrotask(() => {
      if (trackAppLifecycleEvents) trackLifecycle(this)
      // This comes after the lifecycle's own listener, so that the last letter also tells that the app was left.
      AppState.addEventListener('change', state => {
        if (state !== 'active') void this.flush()
      })
    })
  }

  readonly userInfo = {
    get: () => this.user,
    set: (update: (info: UserInfo) => UserInfo) => {
      this.user = update(this.user)
    },
  }

  add(plugin: AnalyticsPlugin) {
    this.plugins.add(plugin)
  }

  track(event: string, properties?: object) {
    this.record({type: 'track', event, properties})
  }

  screen(name: string, properties?: object) {
    this.record({type: 'screen', name, properties})
  }

  /** From now on events belong to this user, or to nobody. */
  identify(userId: string | undefined, traits: object) {
    this.user = {...this.user, userId, traits: {...this.user.traits, ...traits}}
    this.record({type: 'identify', traits: this.user.traits})
  }

  /** Forgets the user. The installation keeps its name. */
  reset() {
    this.user = {anonymousId: this.user.anonymousId}
  }

  /** Dates what is reported from now on to an earlier moment, until called without one. */
  backdate(moment?: Date) {
    this.moment = moment
  }

  flush() {
    return this.outbox.flush()
  }

  private record(fields: Pick<AnalyticsEvent, 'type' | 'event' | 'name' | 'properties' | 'traits'>) {
    const {anonymousId, userId} = this.user
    const timestamp = (this.moment ?? new Date()).toISOString()
    const event: AnalyticsEvent = {messageId: randomUuid(), timestamp, anonymousId, userId, ...fields}
    this.outbox.add([...this.plugins].reduce((changed, plugin) => plugin.execute(changed), event))
  }
}
