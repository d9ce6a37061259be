import {parseJson} from '@/core/storage/parseJson'
import {buildConfig} from '@/platform/build-config'
import {FeatureHelper} from '@/platform/remote-config'
import {remoteSwitches, type RemoteSwitches, type RemoteValue} from './remoteConfig'

/** What the device last received under a key, in the form of the fallback that stands in until then. */
export async function receivedOr<Value>(key: string, fallback: Value): Promise<Value> {
  const read = async (): Promise<unknown> => {
    if (typeof fallback === 'boolean') return FeatureHelper.getBooleanValue(key, fallback)
    if (typeof fallback === 'number') return FeatureHelper.getIntValue(key, fallback)
    if (typeof fallback === 'string') return FeatureHelper.getStringValue(key, fallback)
    const record = parseJson(await FeatureHelper.getStringValue(key, ''))
    return record && typeof record === 'object' ? record : fallback
  }
  return (await read()) as Value
}

export const initialOf = <Value>({initial}: RemoteValue<Value>): Value => initial[buildConfig.BUILD_PROFILE]

export const readRemoteValue = <Value>(remote: RemoteValue<Value>): Promise<Value> => receivedOr(remote.key, initialOf(remote))

/** What stands under each key until the service has told another value. */
export const initialValuesOf = (values: Record<string, RemoteValue<unknown>>): Record<string, unknown> =>
  Object.fromEntries(Object.values(values).map(remote => [remote.key, initialOf(remote)]))

export async function readRemoteSwitches(): Promise<RemoteSwitches> {
  const entries = Object.entries(remoteSwitches).map(async ([name, remote]) => [name, await readRemoteValue<unknown>(remote)])
  return Object.fromEntries(await Promise.all(entries))
}
