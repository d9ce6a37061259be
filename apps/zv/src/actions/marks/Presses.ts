import {abortedError} from '@/core/older/network/errorRecords'
import {failedResult, type Result} from '@/core/older/network/OlderResult'

interface Press {
  ids: readonly number[]
  isMarked: boolean
  /** `isLast` holds until the same homes are pressed again. */
  tell: (isLast: () => boolean) => Promise<Result>
  /** Shows a home as the service still has it. */
  takeBack: (id: number, isMarked: boolean) => void
}

/** What is pressed on homes reaches their service in that order, home by home, and never with the next user's login. */
export class Presses {
  /** Whether the service has a home marked, once it has heard of all that was pressed. */
  private standing = new Map<number, Promise<boolean>>()
  count = 0

  async press({ids, isMarked, tell, takeBack}: Press): Promise<Result> {
    this.count++
    const {standing} = this
    const before = ids.map(id => standing.get(id) ?? Promise.resolve(!isMarked))
    const isLast = (): boolean => ids.every((id, index) => this.standing.get(id) === after[index])
    const told = Promise.all(before).then(() => (standing === this.standing ? tell(isLast) : failedResult(abortedError)))
    const after = before.map(async was => ((await told).isSuccessful ? isMarked : was))
    ids.forEach((id, index) => standing.set(id, after[index]))
    const [result, ...stands] = await Promise.all([told, ...after])
    ids.forEach((id, index) => {
      if (this.standing.get(id) !== after[index]) return
      standing.delete(id)
      if (!result.isSuccessful) takeBack(id, stands[index])
    })
    return result
  }

  /** Resolves once the service has heard of all so far. */
  async heard() {
    await Promise.all(this.standing.values())
  }

  /** What becomes of them changes nothing for the next user. */
  forget() {
    this.standing = new Map()
  }
}
