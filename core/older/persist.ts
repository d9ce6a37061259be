import {reaction, runInAction} from 'mobx'
import {asyncStorage} from '@/platform/async-storage'

export interface Persisted {
  /** Loads what was kept; from then on every change is kept. Without a readable entry the store stays as it is. */
  hydrateStore(): Promise<void>
}

/** Keeps some properties of an observable store on the device, as the JSON text of a record under the store's name. */
export function persist<Store extends object>(store: Store, name: string, properties: readonly (keyof Store & string)[]): Persisted {
  let hydrating: Promise<void> | undefined

  const hydrate = async () => {
    const kept = await read(name)
    runInAction(() => {
      for (const property of properties) if (kept && property in kept) store[property] = kept[property] as Store[typeof property]
    })
    reaction(
      () => JSON.stringify(Object.fromEntries(properties.map(property => [property, store[property]]))),
      text => void asyncStorage.setItem(name, text),
    )
  }
  return {hydrateStore: () => (hydrating ??= hydrate())}
}

async function read(name: string): Promise<Record<string, unknown> | undefined> {
  const text = await asyncStorage.getItem(name)
  if (!text) return undefined
  try {
    const kept: unknown = JSON.parse(text)
    return kept && typeof kept === 'object' ? (kept as Record<string, unknown>) : undefined
  } catch {
    return undefined
  }
}
