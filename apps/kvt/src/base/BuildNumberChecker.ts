import {Platform} from 'react-native'
import {apiEnvironment} from '@/core/config/apiEnvironment'
import {serviceAddress} from '@/core/network/serviceAddress'
import {transport} from '@/core/network/transport'
import {parseJson} from '@/core/storage/parseJson'
import {appInfo} from '@/platform/app-info'
import {asyncStorage} from '@/platform/async-storage'
import {buildConfig} from '@/platform/build-config'

interface Minimum {
  etag: string
  /** Absent where the file says nothing of this kind of phone. */
  build?: number
}

const KEY = '@storage:minimumBuild'
const file = `/mobile/forceupdate/consumer/malaysia${buildConfig.FLAVOR === 'internal' ? '-internal' : ''}.json`

const known = () => parseJson(asyncStorage.getItemNow(KEY)) as Minimum | undefined

/** Whether this build may still be used. The maker's file says which is the oldest. */
export const BuildNumberChecker = {
  /** Developers let an old build through. */
  skipped: false,

  /** By what was last heard, at once. */
  passed: () => BuildNumberChecker.skipped || Number(appInfo.buildNumber) >= (known()?.build ?? 0),

  /** Asks anew. Whatever goes wrong on the way keeps nobody out. */
  async test(): Promise<boolean> {
    if (BuildNumberChecker.skipped) return true
    await renew().catch(() => {})
    return BuildNumberChecker.passed()
  },
}

async function renew() {
  const answer = await transport.get(serviceAddress('assets', apiEnvironment()) + file, {
    searchParams: {timestamp: Date.now()},
    headers: {'If-None-Match': known()?.etag ?? ''},
    cache: 'no-cache',
    throwHttpErrors: false,
  })
  if (answer.status !== 200) return
  const {[Platform.OS]: build} = await answer.json<Record<string, number | string | undefined>>()
  // What was read and how to ask for changes of it belong together.
  const minimum: Minimum = {etag: answer.headers.get('etag') ?? '', build: build === undefined ? undefined : Number(build)}
  await asyncStorage.setItem(KEY, JSON.stringify(minimum))
}
