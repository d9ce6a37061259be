import {reaction, runInAction} from 'mobx'
import {parseJson} from '@/core/storage/parseJson'
import {asyncStorage} from '@/platform/async-storage'

export interface Persisted {
  /**
   * Loads what was kept, before it returns; from then on every change is kept. Without a readable entry the store stays as it is.
   * Further calls do nothing.
   */
  hydrateStore(): Promise<void>
}

const resets = new Map<string, () => void>()

/** Keeps some properties of an observable store on the device, as the JSON text of a record under the store's name. */
export function persist<Store extends object>(store: Store, name: string, properties: readonly (keyof Store & string)[]): Persisted {
  let isHydrated = false

  return {
    async hydrateStore() {
      if (isHydrated) return
      isHydrated = true
      const state = () => JSON.stringify(Object.fromEntries(properties.map(property => [property, store[property]])))
      const take = (values: Record<string, unknown>, names: typeof properties) =>
        runInAction(() => names.forEach(property => (store[property] = values[property] as Store[typeof property])))

      const initial = state()
      const kept = read(name)
      if (kept) {
        take(
          kept,
          properties.filter(property => property in kept),
        )
      }
      reaction(state, text => void asyncStorage.setItem(name, text))
      resets.set(name, () => take(JSON.parse(initial), properties))
    },
  }
}

function read(name: string): Record<string, unknown> | undefined {
  const kept = parseJson(asyncStorage.getItemNow(name))
  return kept && typeof kept === 'object' ? (kept as Record<string, unknown>) : undefined
}

/** Takes stores back to how a first start finds them, whether or not anybody has used them in this run. */
export function forget(names: readonly string[]) {
  for (const name of names) {
    resets.get(name)?.()
    void asyncStorage.removeItem(name)
  }
}
