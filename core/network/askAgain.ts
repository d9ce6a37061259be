import {race, timer} from 'rxjs'
import {reconnected} from './reconnected'

const LONGEST_PAUSE = 60_000

/** When to ask once more after so many tries. A service that is down doesn't tell when it is back, and is asked less and less. */
export const askAgain = (tries: number) => race(reconnected, timer(Math.min(1000 * 2 ** (tries - 1), LONGEST_PAUSE)))
