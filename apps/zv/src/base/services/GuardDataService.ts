import {runInAction, when} from 'mobx'
import {captureException} from '@/core/report/captureException'

/** The message with which a cancelled wait ends. */
const CANCELLED = 'WHEN_CANCELLED'

/** Holds steps of a view model back until what they need is there. */
export class GuardDataService {
  private disposers: (() => void)[] = []

  /** Resolves to the action's result, or to nothing when the wait was cancelled. */
  async guard<Answer>(condition: () => boolean, action: () => Answer): Promise<Awaited<Answer> | undefined> {
    if (condition()) return await runInAction(action)
    const wait = when(condition)
    this.disposers.push(wait.cancel)
    try {
      await wait
    } catch (error) {
      if ((error as Error | undefined)?.message !== CANCELLED) captureException(error)
      return undefined
    }
    return await runInAction(action)
  }

  /** Cancels every wait, the last one first. */
  clear() {
    for (const dispose of this.disposers.splice(0).reverse()) {
      try {
        dispose()
      } catch (error) {
        captureException(error)
      }
    }
  }
}
