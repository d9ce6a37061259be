import {KeyValueStore} from '@/platform/key-value'
import {serviceOrigin} from '@/platform/service-origin'
import {buildConfig} from '@/platform/build-config'

/** Milliseconds that a start waits for new values. */
const PATIENCE = 1000

const store = new KeyValueStore('remote-config')

/** Values by flat key as a service last answered them. They outlive a start without connection. */
export class ActivatedValues {
  private values: Record<string, unknown>
  private ahead?: Promise<Record<string, unknown>>

  constructor(private readonly path: string) {
    this.values = JSON.parse(store.getString(path) ?? '{}')
  }

  get(key: string): unknown {
    return this.values[key]
  }

  /** Asks right away what `fetchAndActivate` will want to know. */
  fetchAhead() {
    this.ahead = this.fetch()
    this.ahead.catch(() => {})
  }

  /** An answer that takes too long is kept for the next start: values never change under the screens that read them. */
  async fetchAndActivate(asker?: Record<string, string>) {
    let isLate = false
    const asked = this.ahead ?? this.fetch(asker)
    this.ahead = undefined
    const answer = asked.then(values => {
      store.set(this.path, JSON.stringify(values))
      if (!isLate) this.values = values
    })
    let timer: ReturnType<typeof setTimeout>
    const patience = new Promise<void>(resolve => (timer = setTimeout(resolve, PATIENCE)))
    await Promise.race([answer, patience]).finally(() => clearTimeout(timer))
    isLate = true
  }

  private async fetch(asker?: Record<string, string>): Promise<Record<string, unknown>> {
    const answer = await fetch(`${serviceOrigin}/${this.path}?${new URLSearchParams({region: buildConfig.COUNTRY, ...asker})}`)
    if (!answer.ok) throw new Error(`GET /${this.path} answered ${answer.status}`)
    return answer.json()
  }
}
