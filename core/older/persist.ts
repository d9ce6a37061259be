import {reaction, runInAction} from 'mobx'
import {filter} from 'rxjs'
import {reporterException} from '@/core/network/reporterException'
import {isRecord} from '@/core/storage/isRecord'
import {parseJson} from '@/core/storage/parseJson'
import {lift, type Steps} from '@/core/storage/steps'
import {asyncStorage} from '@/platform/async-storage'

export interface Persisted {
  /**
   * Loads what was kept, before it returns; from then on every change is kept. Without a readable entry the store stays as it is.
   * Further calls do nothing.
   */
  hydrateStore(): Promise<void>
}

type Entry = Record<string, any>

/**
 * Keeps some properties of an observable store on the device, as the JSON text of a record under the store's name. What an earlier version
 * of the app kept is laid over the defaults, so new settings need nothing; a setting that changes its meaning or place needs a step. The
 * store follows when the entry is removed, as those of a user are at sign-out, or brought back.
 */
export function persist<Store extends object>(
  store: Store,
  name: string,
  properties: readonly (keyof Store & string)[],
  steps: Steps<Entry> = [],
  replacements = asyncStorage.replacements,
): Persisted {
  let isHydrated = false

  return {
    async hydrateStore() {
      if (isHydrated) return
      isHydrated = true
      const text = () => {
        const state = Object.fromEntries(properties.map(property => [property, store[property]]))
        return JSON.stringify(steps.length > 0 ? {...state, steps: steps.length} : state)
      }
      const take = (values: Entry) => runInAction(() => properties.forEach(property => (store[property] = values[property])))

      const initial = text()
      const kept = read(name, steps)
      if (kept) take(laidOver(JSON.parse(initial), kept) as Entry)

      let isForgotten = false
      reaction(text, now => {
        if (!isForgotten || now !== initial) void asyncStorage.setItem(name, now)
        isForgotten = false
      })
      replacements.pipe(filter(replaced => replaced === name)).subscribe(() => {
        isForgotten = asyncStorage.getItemNow(name) === null
        take(laidOver(JSON.parse(initial), read(name, steps)) as Entry)
      })
    },
  }
}

function read(name: string, steps: Steps<Entry>): Entry | undefined {
  const kept = parseJson(asyncStorage.getItemNow(name))
  if (!isRecord(kept)) return undefined
  try {
    return lift(kept, Number(kept.steps ?? 0), steps)
  } catch (error) {
    reporterException(error, {name})
  }
}

/** Records are laid over each other member by member, at every depth. */
function laidOver(defaults: unknown, kept: unknown): unknown {
  if (kept === undefined) return defaults
  if (!isRecord(defaults)) return kept
  if (!isRecord(kept)) return defaults
  const members = new Set([...Object.keys(defaults), ...Object.keys(kept)])
  return Object.fromEntries([...members].map(member => [member, laidOver(defaults[member], kept[member])]))
}
