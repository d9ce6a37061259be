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

/** A minimum that isn't told, or is no number, keeps nobody out. */
const reaches = (minimum?: number) => !(Number(appInfo.buildNumber) < (minimum ?? 0))

/** Whether this build may still be used. The maker's file says which is the oldest. */
export const BuildNumberChecker = {
  /** Developers let an old build through. */
  skipped: false,

  /** By what was last heard, at once. */
  passed: () => BuildNumberChecker.skipped || reaches(known()?.build),

  /** Asks anew. Whoever can't hear that their build is too old may use it, as without a connection. */
  async test(): Promise<boolean> {
    return BuildNumberChecker.skipped || reaches(await askMinimum().catch(() => undefined))
  },
}

async function askMinimum(): Promise<number | undefined> {
  const answer = await transport.get(serviceAddress('assets', apiEnvironment()) + file, {
    searchParams: {timestamp: Date.now()},
    headers: {'If-None-Match': known()?.etag ?? ''},
    cache: 'no-cache',
    throwHttpErrors: false,
  })
  if (answer.status === 304) return known()?.build
  if (answer.status !== 200) return undefined
  const {[Platform.OS]: build} = await answer.json<Record<string, number | string | undefined>>()
  // What was read and how to ask for changes of it belong together.
  const minimum: Minimum = {etag: answer.headers.get('etag') ?? '', build: build === undefined ? undefined : Number(build)}
  await asyncStorage.setItem(KEY, JSON.stringify(minimum))
  return minimum.build
}
