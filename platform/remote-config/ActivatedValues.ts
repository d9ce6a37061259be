import {buildConfig} from '@/platform/build-config'
import {KeyValueStore} from '@/platform/key-value'
import {patient} from '@/platform/pace'
import {serviceOrigin} from '@/platform/service-origin'

/** Milliseconds that a start waits for new values. */
const PATIENCE = 1000

const store = new KeyValueStore('remote-config')

type Values = Record<string, unknown>

/** Values by flat key as a service last answered them. They outlive a start without connection. */
export class ActivatedValues {
  private values: Values
  private ahead?: Promise<Values>

  constructor(private readonly path: string) {
    this.values = kept(path)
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
    const patience = new Promise<void>(resolve => (timer = setTimeout(resolve, patient(PATIENCE))))
    await Promise.race([answer, patience]).finally(() => clearTimeout(timer))
    isLate = true
  }

  private async fetch(asker?: Record<string, string>): Promise<Values> {
    const answer = await fetch(`${serviceOrigin}/${this.path}?${new URLSearchParams({region: buildConfig.BUILD_PROFILE, ...asker})}`)
    if (!answer.ok) throw new Error(`GET /${this.path} answered ${answer.status}`)
    const values: unknown = await answer.json()
    if (!isRecord(values)) throw new Error(`GET /${this.path} answered no values`)
    return values
  }
}

/** Every start reads them before anything is shown, so one that can't be read counts as none. */
function kept(path: string): Values {
  try {
    const values: unknown = JSON.parse(store.getString(path) ?? '{}')
    return isRecord(values) ? values : {}
  } catch {
    return {}
  }
}

const isRecord = (value: unknown): value is Values => typeof value === 'object' && value !== null && !Array.isArray(value)
