import {useEffect, useState} from 'react'
import {connectivity} from '@/platform/connectivity'
import {AppMetricsModule} from '@/platform/metrics'
import {patient} from '@/platform/pace'
import {updates} from '@/platform/updates'
import {PerformanceMonitor, timed} from '@zv/base/PerformanceMonitor'

/** Milliseconds that the update service has to say whether there is an update. */
const PATIENCE = patient(3000)

/** Brings the newest code before anything is shown. Whatever fails on the way, the app runs with the code it has. */
export function useUpdateGate(): 'checking' | 'updating' | 'ready' {
  const [state, setState] = useState<'checking' | 'updating' | 'ready'>(updates.isEnabled ? 'checking' : 'ready')

  useEffect(() => {
    if (!updates.isEnabled) return
    const update = async () => {
      if (!(await connectivity.fetch()).isConnected) return
      await PerformanceMonitor.startTrace('updateCheck')
      const {isAvailable} = await Promise.race([updates.check(), noAnswer()])
      const checkTime = await PerformanceMonitor.stopTrace('updateCheck')
      if (!isAvailable) return void AppMetricsModule.addMetric('updateCheck', checkTime)
      setState('updating')
      await timed('updateDownload', () => updates.download())
      await updates.reload()
    }
    update()
      .catch(() => {})
      .finally(() => setState('ready'))
  }, [])

  return state
}

function noAnswer(): Promise<{isAvailable: boolean}> {
  return new Promise(resolve => setTimeout(() => resolve({isAvailable: false}), PATIENCE))
}
