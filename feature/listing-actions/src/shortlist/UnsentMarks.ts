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

  set(listingId: string, isKept: boolean) {
    this.store({...this.all(), [listingId]: isKept})
  }

  drop(listingId: string) {
    const {[listingId]: known, ...others} = this.all()
    if (known !== undefined) this.store(others)
  }

  private store(marks: Record<string, boolean>) {
    void asyncStorage.setItem(ENTRY, JSON.stringify(marks))
  }
}
