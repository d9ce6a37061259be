import {from, type Observable} from 'rxjs'
import {FeatureHelper} from '@/platform/remote-config'
import {initialOf, receivedOr} from './readRemoteValue'
import {remoteSwitches, type RemoteValue, type SwitchesByKey} from './remoteConfig'

export type FeatureFlag = keyof SwitchesByKey

const streams = new Map<FeatureFlag, Observable<unknown>>()

export async function init() {
  await FeatureHelper.fetchAndActivate()
}

/** Emits the flag's value once. Each is read once a run, so that screens never see it change under them. */
export function observeFeatureFlag<Flag extends FeatureFlag>(flag: Flag): Observable<SwitchesByKey[Flag]> {
  const remote: RemoteValue<unknown> = Object.values(remoteSwitches).find(({key}) => key === flag)!
  const stream = streams.get(flag) ?? from(receivedOr(flag, remote.initialWhenShared ?? initialOf(remote)))
  streams.set(flag, stream)
  return stream as Observable<SwitchesByKey[Flag]>
}
