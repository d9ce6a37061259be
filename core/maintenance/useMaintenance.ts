import {useEffect, useEffectEvent, useState} from 'react'
import {AppState} from 'react-native'
import {connectivity} from '@/platform/connectivity'
import {checkMaintenanceSchedule, type Probing} from './checkMaintenanceSchedule'

/** Whether the app is to be covered. Asked until the answer is no: at the start, and whenever the user or the connection comes back. */
export function useMaintenance(serviceAnswers: () => Promise<boolean>, probing?: Probing): boolean {
  const askSchedule = useEffectEvent(() => checkMaintenanceSchedule(serviceAnswers, probing))
  const [isUnderMaintenance, setUnderMaintenance] = useState(false)

  useEffect(() => {
    let newest = 0
    const check = async () => {
      const own = ++newest
      if (!(await connectivity.fetch()).isInternetReachable) return
      const answer = await askSchedule()
      // A late answer is about a time that has passed.
      if (own !== newest) return
      setUnderMaintenance(answer)
      if (!answer) stop()
    }
    const ask = () => void check().catch(() => {})
    const foreground = AppState.addEventListener('change', state => state === 'active' && ask())
    const stopListening = connectivity.subscribe(ask)
    const stop = () => {
      newest++
      foreground.remove()
      stopListening()
    }
    ask()
    return stop
  }, [])

  return isUnderMaintenance
}
