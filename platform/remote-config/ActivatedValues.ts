import {KeyValueStore} from '@/platform/key-value'
import {serviceOrigin} from '@/platform/service-origin'
import {buildConfig} from '@/platform/build-config'

const TIMEOUT = 5000

const store = new KeyValueStore('remote-config')

/** Values by flat key as a service last answered them. They outlive a start without connection. */
export class ActivatedValues {
  private values: Record<string, unknown>

  constructor(private readonly path: string) {
    this.values = JSON.parse(store.getString(path) ?? '{}')
  }

  get(key: string): unknown {
    return this.values[key]
  }

  async fetchAndActivate() {
    const abort = new AbortController()
    const timer = setTimeout(() => abort.abort(), TIMEOUT)
    try {
      const answer = await fetch(`${serviceOrigin}/${this.path}?region=${buildConfig.COUNTRY}`, {signal: abort.signal})
      if (!answer.ok) throw new Error(`GET /${this.path} answered ${answer.status}`)
      this.values = await answer.json()
      store.set(this.path, JSON.stringify(this.values))
    } finally {
      clearTimeout(timer)
    }
  }
}
