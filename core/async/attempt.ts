import {reporterException} from '@/core/network/reporterException'
import {isExpectedError} from '@/core/use-case/isExpectedError'

/** Does work whose failure must not keep the work beside it from being done. */
export async function attempt(work: () => unknown): Promise<void> {
  try {
    await work()
  } catch (error) {
    if (!isExpectedError(error)) reporterException(error)
  }
}
