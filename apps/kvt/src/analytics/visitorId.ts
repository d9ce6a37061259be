import {analyticsSink} from '@/platform/analytics-sink'
import {asyncStorage} from '@/platform/async-storage'
import {randomUuid} from '@/platform/random'

const KEY = '@storage:visitorId'

/**
 * Names whoever uses the app to those who count visitors, and who recommend places by what was counted. One that is made here
 * is the user's and goes with them: the next one on the phone is somebody else. The analytics service looks after its own.
 */
export function visitorId(): string {
  if (analyticsSink.userAppID) return analyticsSink.userAppID
  const known = asyncStorage.getItemNow(KEY)
  if (known) return known
  const id = randomUuid()
  void asyncStorage.setItem(KEY, id).catch(() => {})
  return id
}
