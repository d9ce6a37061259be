import {reporterException} from '@/core/network/reporterException'
import {isExpectedError} from '@/core/use-case/isExpectedError'

/** Container token of the start-up tasks. They run side by side, and none of them can keep the app from starting. */
export abstract class AppInitializer {
  protected abstract execute(): Promise<void>

  initialize(): Promise<void> {
    return attempt(() => this.execute())
  }
}

/** Does work whose failure must not keep the work beside it from being done. */
export async function attempt(work: () => unknown): Promise<void> {
  try {
    await work()
  } catch (error) {
    if (!isExpectedError(error)) reporterException(error)
  }
}
