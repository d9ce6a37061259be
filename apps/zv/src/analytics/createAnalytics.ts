import {once} from '@/core/async/once'
import {captureException} from '@/core/report/captureException'
import {whenIdle} from '@/platform/idle'
import {segmentClient} from './client/segmentClient'
import type {Analytics, TrackFunctions} from './useAnalytics'

type Name = keyof TrackFunctions
type AnyFunction = (record: unknown) => void

/** The track functions, before their code is there: it comes when the app has time for it, and calls wait until then. */
export function createAnalytics(load: () => Promise<TrackFunctions>): Analytics {
  const waiting: [Name, unknown][] = []
  let functions: TrackFunctions | undefined

  function call(name: Name, record: unknown) {
    try {
      ;(functions![name] as AnyFunction)(record)
    } catch (error) {
      captureException(error)
    }
  }

  const catchUp = once(async () => {
    functions = await load()
    for (const [name, record] of waiting.splice(0)) call(name, record)
  })

  const standIn = (name: Name) => (record: unknown) => {
    if (functions) return call(name, record)
    waiting.push([name, record])
    // Without a connection the next call tries again.
    whenIdle(() => void catchUp().catch(() => {}))
  }

  const members: Record<string, unknown> = {
    client: segmentClient,
    trackScreen: (name: string) => segmentClient.screen(name),
    trackSyncPreference: () => void segmentClient.flush(),
  }
  // Their names are known to the types; a list would only be carried along.
  return new Proxy(members, {
    get: (_, name: string) => (members[name] ??= /^(track|createEvent)/.test(String(name)) ? standIn(name as Name) : undefined),
  }) as unknown as Analytics
}
