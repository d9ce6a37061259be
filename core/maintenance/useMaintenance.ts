import {useEffect, useEffectEvent, useState} from 'react'
import {AppState} from 'react-native'
import {connectivity} from '@/platform/connectivity'
import {FeatureHelper} from '@/platform/remote-config'
import {checkMaintenanceSchedule, type Probing} from './checkMaintenanceSchedule'

const AGAIN_MS = 60_000

/**
 * Whether the app is to be covered. Asked until the answer is no: at the start, whenever the user or the connection comes back, and every
 * minute for who waits.
 */
export function useMaintenance(serviceAnswers: () => Promise<boolean>, probing?: Probing): boolean {
  const askSchedule = useEffectEvent(() => checkMaintenanceSchedule(serviceAnswers, probing))
  const [isUnderMaintenance, setUnderMaintenance] = useState(false)

  useEffect(() => {
    let newest = 0
    let isCovered = false
    const check = async () => {
      const own = ++newest
      if (!(await connectivity.fetch()).isInternetReachable) return
      // It may end earlier than was announced. Nobody sees the screens that read other values.
      if (isCovered) await FeatureHelper.fetchAndActivate().catch(() => {})
      const answer = await askSchedule()
      // A late answer is about a time that has passed.
      if (own !== newest) return
      isCovered = answer
      setUnderMaintenance(answer)
      if (!answer) stop()
    }
    const ask = () => void check().catch(() => {})
    const foreground = AppState.addEventListener('change', state => state === 'active' && ask())
    const stopListening = connectivity.subscribe(ask)
    const timer = setInterval(() => isCovered && ask(), AGAIN_MS)
    const stop = () => {
      newest++
      clearInterval(timer)
      foreground.remove()
      stopListening()
    }
    ask()
    return stop
  }, [])

  return isUnderMaintenance
}
