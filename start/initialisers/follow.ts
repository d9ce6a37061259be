import {type Observable, retry, type Subject} from 'rxjs'
import {askAgain} from '@/core/network/askAgain'
import {reporterException} from '@/core/network/reporterException'

/** Tells the older layer what a database holds. Where that can't be read now it is asked again: an error would end the stream for everybody. */
export function follow<Value>(held: Observable<Value>, stream: Subject<Value>) {
  const later = (error: unknown, tries: number) => {
    if (tries === 1) reporterException(error)
    return askAgain(tries)
  }
  held.pipe(retry({delay: later})).subscribe(value => stream.next(value))
}
