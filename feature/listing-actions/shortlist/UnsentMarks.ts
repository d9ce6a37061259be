import {injectable} from '@/core/container/injectable'
import {parseJson} from '@/core/storage/parseJson'
import {asyncStorage} from '@/platform/async-storage'

const ENTRY = 'unsent-shortlist-marks'

/** Hearts whose press the server hasn't heard of yet, also from earlier runs: each listing, and whether it is kept. They go with the user. */
@injectable('Singleton')
export class UnsentMarks {
  all(): Record<string, boolean> {
    return (parseJson(asyncStorage.getItemNow(ENTRY)) as Record<string, boolean> | undefined) ?? {}
  }

  /** Nothing is left to tell of a listing without a word. */
  set(listingId: string, isKept: boolean | undefined) {
    const marks = this.all()
    if (marks[listingId] !== isKept) void asyncStorage.setItem(ENTRY, JSON.stringify({...marks, [listingId]: isKept}))
  }
}
