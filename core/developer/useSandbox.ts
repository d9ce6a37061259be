import {useFocusEffect} from '@react-navigation/native'
import {useCallback, useState} from 'react'
import {orUnknown} from '@/core/async/orUnknown'
import {captureException} from '@/core/report/captureException'
import {steerSandbox, type Switches} from './steerSandbox'

interface SandboxState {
  switches: Switches
  /** Remote-configuration values that were changed on purpose. */
  configuration: Record<string, unknown>
  /** All that an app receives, by market. */
  sent: Record<string, Record<string, unknown>>
  /** The names of all services. */
  services: string[]
}

export interface Sandbox extends SandboxState {
  tell(path: 'switches' | 'configuration', settings: object): Promise<void>
}

/** The sandbox as it stands, also after others have steered it: null where there is none, undefined until that is known. */
export function useSandbox(): Sandbox | null | undefined {
  const [state, setState] = useState<SandboxState | null>()
  const refresh = useCallback(
    // Other servers may have an answer of their own, or none for a long time.
    () => orUnknown(steerSandbox<SandboxState>('state')).then(answer => setState(answer?.services ? answer : null)),
    [],
  )
  useFocusEffect(useCallback(() => void refresh(), [refresh]))

  async function tell(path: string, settings: object) {
    // The next press may come before the answer.
    setState(before => before && {...before, [path]: settings})
    try {
      await steerSandbox(path, settings)
    } catch (error) {
      captureException(error)
    }
    await refresh()
  }
  return state && {...state, tell}
}
